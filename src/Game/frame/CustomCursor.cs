/*
 * Keeps one pointer object for the whole game and shows the picture that fits its type. Instance
 * builds the object from its template on first use, or again once it no longer exists; setting
 * Type then passes the matching picture to MouseCursor through Apply.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The pointer. Its picture tells what a click would do.</summary>
public sealed class CustomCursor : Component
{
    private static CustomCursor? mInstance;

    private CustomCursorType mType = CustomCursorType.eNormal;

    /// <summary>A picture for each type; all point with their upper left corner.</summary>
    public string attack = "cursor_attack", attacking = "cursor_attacking", normal = "cursor_normal", click = "cursor_click",
        hammer = "cursor_hammer", task = "cursor_task", shop = "cursor_shop", magicAttack = "cursor_magicAttack";

    public static CustomCursor Instance
    {
        get
        {
            if (mInstance.Exists()) return mInstance;
            var made = Templates.Instantiate(GameData.GetBattlePrefabPath("custom_cursor"));
            made.Name = "custom_cursor";
            made.KeepAcrossScenes();
            mInstance = made.Need<CustomCursor>();
            // The setter of Type ignores an unchanged value, and a new pointer already is eNormal,
            // so its first picture has to be set here.
            mInstance.Apply();
            return mInstance;
        }
    }

    public CustomCursorType Type
    {
        get => mType;
        set
        {
            // Callers may set the type as often as they like: the picture is handed over only on a
            // change.
            if (value == mType) return;
            mType = value;
            Apply();
        }
    }

    private void Apply() => MouseCursor.Set(mType switch
    {
        CustomCursorType.eAttack => attack,
        CustomCursorType.eAttacking => attacking,
        CustomCursorType.eNormal => normal,
        CustomCursorType.eClick => click,
        CustomCursorType.eHammer => hammer,
        CustomCursorType.eTask => task,
        CustomCursorType.eShop => shop,
        CustomCursorType.eMagicAttack => magicAttack,
        _ => "", // the system's own
    });
}
