/*
 * Groups equipment by how it is used or worn, 1 to 7.
 */
namespace Gorvath;

public enum EquipClassType
{
    eUnknow,
    eSwingClass,
    eJabClass,
    eRodClass,
    eGeneralRemoteClass,
    eDressedClass,
    eHelpHandClass,
    eDecorateClass,
    eMax,
}
