namespace Gorvath;

// How his run begins, and how it goes on.
public sealed partial class Hero
{
    private void BeginRun()
    {
        foreach (int itemId in baseEquipList) TakeFirst(itemId);
        SkillUI.CheckDefaultSkill();
        if (GameData.curSceneType != SceneType.eTutorial) ResetStash();
        Appear();
        TakeChosen();
        RestoreAllMagic();
        RestoreAllHp();
        InitCurArmor(); // his first coat counts from the start
        if (GameData.IsInitialLevel()) GameData.StashData(false); // what was chosen for him waits from now on
    }

    /// <summary>With all that he had, on a floor that is made anew.</summary>
    private void GoOn()
    {
        GameSaveManager.GetInstance().HeroDataInit();
        Appear();
        InitCurArmor(); // as on every new floor
        LevelManager.OfferLeftReward();
        bool isArriving = GameSaveManager.GetInstance().GetGameStash() is { isArriving: true };
        GameData.isNewGame = isArriving || GameData.IsInitialLevel(); // his floor is still to begin
    }

    private void Appear()
    {
        avatarSprite.SpriteName = avatarName;
        TellEvents();
        MorvaneManager.CheckIsHasMorvane();
        Reappear();
        isInit = true;
    }

    private void TakeFirst(int itemId)
    {
        if (!GameData.equipBaseMap!.TryGetValue(itemId, out var row)) return;
        var item = row.DeepClone<EquipAttribute>();
        if (item.attackMode == AttackMode.eMagicAttack) item.magicType = MagicType.eFire;
        if (!PutOnEquipIfNotEquiped(item) && GetEmptyItemCount() > 0) Store(item);
    }

    /// <summary>What the player had chosen in the gatehouse for another hero.</summary>
    private static void TakeChosen()
    {
        foreach (var prop in GameData.propListInShop ?? []) PropUIManager.AddProp(prop, 0);
        ConquerFactory.InitByType(GameData.conquerInShop);
        (GameData.propListInShop, GameData.conquerInShop) = (null, ConquerType.eUnknow);
    }

    private void TellEvents()
    {
        bool isWitch = heroType == HeroType.eWitch, isVampire = heroType == HeroType.eVampire, isAdventurer = heroType == HeroType.eAdventurer;
        GameData.SetCondState(QuestEventCondType.eHeroWitch, isWitch);
        GameData.SetCondState(QuestEventCondType.eHeroVampire, isVampire);
        GameData.SetCondState(QuestEventCondType.eHeroAdventurer, isAdventurer);
        GameData.SetCondState(QuestEventCondType.eHeroAdventurerOrVampire, isVampire || isAdventurer);
        GameData.SetCondState(QuestEventCondType.eHeroAdventurerOrWitchOrVampire, isWitch || isVampire || isAdventurer);
    }
}
