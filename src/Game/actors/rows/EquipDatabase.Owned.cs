using Gorvath.Engine;

namespace Gorvath;

public static partial class EquipDatabase
{
    /// <summary>The last touches of an item that the hero gets. It is no row: 0 is its id.</summary>
    public static int AddEquip(int userHeroId, EquipAttribute? attr)
    {
        if (attr is null || GameData.curSceneType == SceneType.eTutorial) return 0;
        if (attr is { attackMode: AttackMode.eMagicAttack, magicType: MagicType.eUnknow })
            attr.magicType = (MagicType)Chance.Rules.Range((int)MagicType.eFire, (int)MagicType.eMax);
        if (attr.quality == EquipQuality.eRare) SteamWork.UnlockAchievement(AchType.eACH12);
        return 0;
    }

    public static void DeleteEquip(Hero hero, EquipAttribute attr)
    {
        UserHeroEquipAttribute.DeleteById(attr.userEquipId);
        EquipBindPrefixAttribute.DeleteEquipPrefix(attr.userEquipId);
        EquipBindSuffixAttribute.DeleteEquipSuffix(attr.userEquipId);
    }
}
