/*
 * Works just as ResistMAffix does: resistRate rises, not for fire alone.
 */
namespace Gorvath;

public sealed class ResistFireAffix : ResistMAffix;
