/*
 * Pairs the gradient ends that House paints from top to foot.
 */
using Gorvath.Engine;

namespace Gorvath;

internal readonly record struct HouseColors(Color WallTop, Color WallFoot, Color RoofTop, Color RoofFoot);
