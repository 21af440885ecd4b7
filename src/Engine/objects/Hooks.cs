using System.Reflection;

namespace Gorvath.Engine;

/// <summary>Which frame hooks a class of component overrides, found once per class: the others never enter a list.</summary>
internal readonly record struct Hooks(bool HasStep, bool HasLateStep)
{
    private static readonly Dictionary<Type, Hooks> Known = [];

    public static Hooks Of(Type type)
    {
        if (!Known.TryGetValue(type, out var hooks))
        {
            Known[type] = hooks = new Hooks(Overrides(type, "OnStep"), Overrides(type, "OnLateStep"));
        }
        return hooks;
    }

    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
