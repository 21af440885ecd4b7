using Gorvath.Engine;

namespace Gorvath;

/// <summary>Gives all widgets of a tree the look that was made for a language.</summary>
public sealed class UILocalization : Component
{
    /// <summary>A widget without a look for the language, nor for its next of kin, stays as it is.</summary>
    public static void DoRestore(SceneObject root, LanguageType language)
    {
        var (wanted, fallback) = language switch
        {
            LanguageType.eChs => (LanguageType.eChs, LanguageType.eEn),
            LanguageType.eJap => (LanguageType.eJap, LanguageType.eChs),
            LanguageType.eRus => (LanguageType.eRus, LanguageType.eEn),
            LanguageType.eChsHexie => (LanguageType.eChsHexie, LanguageType.eChs),
            _ => (LanguageType.eEn, LanguageType.eEn),
        };
        var looks = root.Components.OfType<UILocalizationWidget>().ToList();
        (looks.Find(look => look.type == wanted) ?? looks.FindLast(look => look.type == fallback))?.Restore();
        foreach (var child in root.Children.ToArray()) DoRestore(child, language);
    }

    /// <summary>Keeps the present look of all labels, and of other widgets that want it, as that of a language.</summary>
    public static void DoSave(SceneObject root, LanguageType language)
    {
        foreach (var widget in root.Components.OfType<Widget>().Where(static widget => widget is Label || widget.VariesByLanguage).ToList())
        {
            var look = widget switch
            {
                Label => LookOf<UILocalizationLabel>(root, language),
                Sprite => LookOf<UILocalizationSprite>(root, language),
                _ => LookOf<UILocalizationWidget>(root, language),
            };
            look.target = widget;
            look.Save();
        }
        foreach (var child in root.Children.ToArray()) DoSave(child, language);
    }

    protected override void OnCreated() => DoRestore(Owner, MorvaneConfig.GetInstance().language);

    private static UILocalizationWidget LookOf<T>(SceneObject one, LanguageType language) where T : UILocalizationWidget, new() =>
        one.Components.OfType<T>().FirstOrDefault(look => look.GetType() == typeof(T) && look.type == language) ?? one.Add(new T { type = language });
}
