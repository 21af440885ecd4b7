/*
 * Inherits all its work from ResistMAffix; thunder has no separate rate.
 */
namespace Gorvath;

public sealed class ResistThunderAffix : ResistMAffix;
