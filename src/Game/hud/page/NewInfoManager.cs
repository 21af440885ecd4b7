using Gorvath.Engine;

namespace Gorvath;

/// <summary>The button that tells of a monster that the player meets for the first time.</summary>
public sealed class NewInfoManager : Component
{
    public static SceneObject? infoBtn;
    public static MonsterBase? monsterInfo;

    public static void DisplayNewInfo(MonsterBase? monster)
    {
        if (monster != null) monsterInfo = monster;
        infoBtn.OrNone()?.SetActive(true);
    }

    public static void HideNewInfo()
    {
        monsterInfo = null;
        infoBtn.OrNone()?.SetActive(false);
    }

    public static void OnClick() => HideNewInfo();

    protected override void OnCreated()
    {
        infoBtn = Owner;
        Owner.SetActive(false);
    }
}
