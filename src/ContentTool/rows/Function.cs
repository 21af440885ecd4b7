namespace Gorvath.ContentTool;

/// <summary>A function of <c>formulas.inc</c>.</summary>
internal sealed record Function(string[] Parameters, Func<Scope, object> Body);
