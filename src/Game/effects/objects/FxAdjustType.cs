/*
 * Chooses the depth FxRenderAdjust gives particles: Before -1000, After 1000.
 */
namespace Gorvath;

public enum FxAdjustType
{
    Before,
    After,
}
