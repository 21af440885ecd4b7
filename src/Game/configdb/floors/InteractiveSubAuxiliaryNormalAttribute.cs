/*
 * Closes InteractiveSubRows over normal auxiliary rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubAuxiliaryNormalAttribute : InteractiveSubRows<InteractiveSubAuxiliaryNormalAttr, AuxiliaryType>;
