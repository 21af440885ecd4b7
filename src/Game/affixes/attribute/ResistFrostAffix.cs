/*
 * Adds nothing to ResistMAffix, so it helps against more than frost.
 */
namespace Gorvath;

public sealed class ResistFrostAffix : ResistMAffix;
