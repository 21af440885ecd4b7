using Gorvath.Engine;

namespace Gorvath;

/// <summary>Chooses one value by the language, also when that changes.</summary>
public abstract class UILocalizeValue<T> : Component, ILocalized where T : class
{
    /// <summary>By the number of the language; one beyond the end has none.</summary>
    public T?[] values = [];

    public void OnLocalize()
    {
        int language = (int)MorvaneConfig.GetInstance().language;
        if (language < values.Length && values[language] is { } value) Show(value);
    }

    protected abstract void Show(T value);

    protected override void OnStarted() => OnLocalize();

    protected override void OnEnabled() => OnLocalize();
}
