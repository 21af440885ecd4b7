/*
 * Raises the common resistRate through ResistMAffix; poison gets no special treatment.
 */
namespace Gorvath;

public sealed class ResistPoisonAffix : ResistMAffix;
