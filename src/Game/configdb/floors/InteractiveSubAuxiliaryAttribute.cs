/*
 * Holds the columns shared by the auxiliary pool tables; Kind lets the generic InteractiveSubRows
 * read the type.
 */
namespace Gorvath;

public abstract class InteractiveSubAuxiliaryAttribute : Clonable, IInteractiveSubRow<AuxiliaryType>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("type")] public AuxiliaryType type;

    AuxiliaryType IInteractiveSubRow<AuxiliaryType>.Kind => type;
}
