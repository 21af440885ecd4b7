namespace Gorvath.ContentTool;

/// <summary>The names that a formula knows: loop variables, parameters, the shared functions.</summary>
internal sealed class Scope(IReadOnlyDictionary<string, Function> functions)
{
    private readonly Dictionary<string, object> values = [];

    /// <summary>A number, a text, or a row whose columns are read by name.</summary>
    public object? Find(string name) => values.GetValueOrDefault(name);

    public Function? FindFunction(string name) => functions.GetValueOrDefault(name);

    public Scope With(string name, object value)
    {
        var inner = new Scope(functions);
        foreach (var (known, old) in values) inner.values[known] = old;
        inner.values[name] = value;
        return inner;
    }

    /// <summary>A function sees its parameters only.</summary>
    public Scope Call(Function function, object[] arguments)
    {
        var inner = new Scope(functions);
        for (int i = 0; i < arguments.Length; i++) inner.values[function.Parameters[i]] = arguments[i];
        return inner;
    }
}
