namespace Gorvath;

/// <summary>A call to the database that can't be carried out, or a row that can't be read.</summary>
public sealed class DbException(string message, Exception? inner = null) : Exception(message, inner);
