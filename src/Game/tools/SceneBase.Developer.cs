/*
 * Gives developers keys for riches, levels, shops and tools. ReadDeveloperKeys leaves at once in
 * builds without these keys; otherwise it reads the hero's keys if there is a hero, then those for
 * levels and shops. F1 and F2 only flip a flag, and Show then makes or destroys the overlay to
 * match it.
 */
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath;

// Shortcuts for developers. Builds for players don't react to them.
public abstract partial class SceneBase<T>
{
    private const int Riches = 1000, ManyStones = 99;

    /// <summary>
    /// A static field of a generic class exists once for each T, so scenes with another T have a
    /// flag and a propIndex of their own.
    /// </summary>
    private static bool isShowDebugGui;

    /// <summary>The prop that the developer's key drops.</summary>
    private static int propIndex = 1;

    private bool isShowToolGui;
    private PixelOverlay? toolGui, debugGui;

    /// <summary>
    /// Names the builds that have the keys, so a new build type has none until it is added here.
    /// </summary>
    private static bool HasDeveloperKeys => MorvaneConfig.GetInstance().buildType is BuildType.eDevelopment or BuildType.eTesting or BuildType.eStore;

    partial void ReadDeveloperKeys()
    {
        if (!HasDeveloperKeys) return;
        if (Hero.GetCurHero() is { } hero) ReadHeroKeys(hero);
        ReadLevelKeys();
        ReadShopKeys();
        if (Input.KeyDown(Keys.F1)) isShowToolGui = !isShowToolGui;
        if (Input.KeyDown(Keys.F2)) isShowDebugGui = !isShowDebugGui;
        // Comes after the keys are read, so a flipped flag takes effect in the same call.
        Show(ref toolGui, isShowToolGui, ShowToolGui);
        Show(ref debugGui, isShowDebugGui, ShowDebugGui);
    }

    /// <summary>
    /// Runs once each time the overlay is made, not at every step. A derived scene can override it
    /// to offer other tools.
    /// </summary>
    protected virtual void ShowToolGui(PixelOverlay gui)
    {
        (string Text, Action Work)[] tools =
        [
            ("Prefix Templete", Xml2Sqlite_Affix.PrefixTempleteWork),
            ("Suffix Templete", Xml2Sqlite_Affix.SuffixTempleteWork),
            ("Equip Prefix Templete", Xml2Sqlite.EquipPrefixTempleteWork),
            ("Equip Suffix Templete", Xml2Sqlite.EquipSuffixTempleteWork),
            ("Tc Templete", Xml2Sqlite_Tc.TcTempleteWork),
            ("Generate Prefix Package", EquipPackage.GeneratePrefixPackage),
            ("Generate Suffix Package", EquipPackage.GenerateSuffixPackage),
            ("Generate Unique Package", EquipPackage.GenerateUniqueEquipPackage),
            ("Verify Affix", EquipAffixVerify.Verify),
            ("Test Tc", EquipPackage.TestTcSearch),
        ];
        for (int i = 0; i < tools.Length; i++) gui.AddButton(tools[i].Text, 150 + i % 4 * 200, 300 + i / 4 * 50, 180, 20, tools[i].Work);
    }

    private static void ShowDebugGui(PixelOverlay gui)
    {
        // The text is read when the overlay is made; to see a newer one, close and open it again.
        gui.AddLabel(DMSystem.debugStr, 0, 0, 300, 200, 12);
        // Clears only the flag. Show destroys the overlay at the next reading of the keys.
        gui.AddButton("Close", 300, 0, 50, 20, static () => isShowDebugGui = false);
    }

    /// <summary>
    /// Does nothing while wish and state agree. The field comes by ref because a new overlay has to
    /// be stored in it.
    /// </summary>
    private void Show(ref PixelOverlay? gui, bool isShown, Action<PixelOverlay> fill)
    {
        if (isShown == gui.Exists()) return;
        if (isShown) fill(gui = PixelOverlay.Make(Owner));
        else gui!.Owner.Destroy();
    }

    private static void ReadHeroKeys(Hero hero)
    {
        if (Input.KeyDown(Keys.F3))
        {
            hero.PickUpCoin(Riches, true);
            Hero.PickUpTokenCoin(1);
            UserStarsAttribute.ResetStars(ManyStones);
        }
        if (Input.KeyDown(Keys.F5)) hero.Sati2God(GameData.godMap?.GetValueOrDefault(GodType.eGodOfRock), true);
        if (Input.KeyDown(Keys.F6)) hero.Sati2God(GameData.godMap?.GetValueOrDefault(GodType.eGodOfRevenge), true);
        if (Input.KeyDown(Keys.F7)) hero.LoseAllHp();
        // F10 and F11 switch their mode on or off, but either press sets the mark in the
        // statistics to true, and switching off doesn't take it back.
        if (Input.KeyDown(Keys.F10)) (hero.isKillerMode, DataStatistics.data.isGodMode) = (!hero.isKillerMode, true);
        if (Input.KeyDown(Keys.F11)) (hero.isGodMode, DataStatistics.data.isGodMode) = (!hero.isGodMode, true);
        if (Input.KeyDown(Keys.F12)) hero.ForceLevelUpgrade();
        // All below belongs to F4, so other keys must be read above this line.
        if (!Input.KeyDown(Keys.F4)) return;
        foreach (var grade in (ReadOnlySpan<SceneStarType>)[SceneStarType.eGold, SceneStarType.eSilver, SceneStarType.eCopper])
        {
            foreach (var kind in Enum.GetValues<SceneStarSubType>()) MorvaneManager.PickUpMorvane(grade, kind, 1);
        }
    }

    private static void ReadLevelKeys()
    {
        bool isControl = Input.KeyHeld(Keys.LeftControl);
        if (Input.KeyDown(Keys.F9))
        {
            // The index stays where it was moved: from 1, F9 with left control drops prop 2, and
            // F9 alone then drops 2 again. With control and shift both held it doesn't change.
            if (isControl) propIndex++;
            if (Input.KeyHeld(Keys.LeftShift)) propIndex--;
            PropPool.DropTestProp(propIndex);
        }
        if (isControl && Input.KeyDown(Keys.Down)) GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
        if (isControl && Input.KeyDown(Keys.Up)) GorvathScene.GotoLevel(GameData.GetCurrentLevel() - 1);
        if (Input.KeyDown(Keys.Left)) GorvathScene.GotoLevel(GameData.GetGameMaxFloor());
        if (Input.KeyDown(Keys.Right)) LetSomebodySpeak();
        if (Input.KeyHeld(Keys.A)) // one after the other, for as long as it is held
        {
            MorvaneManager.DeleteMorvaneByNum(SceneStarType.eGold, SceneStarSubType.eTypeI, 1);
            MorvaneManager.DeleteRandomMorvane(1);
        }
        // The rest belongs to left control with R, which unlocks each conquest of the map.
        if (!isControl || !Input.KeyDown(Keys.R)) return;
        foreach (var conquest in GameData.conquerBaseMap?.Values ?? Enumerable.Empty<ConquerAttribute>()) conquest.Change2Unlock(true);
    }

    /// <summary>The next conversation of the run, whatever it waits for.</summary>
    private static void LetSomebodySpeak()
    {
        if (GameData.eventManagerList.FirstOrDefault() is not { } next) return;
        next.condList?.Clear();
        EventDispatcher.AddEvent(next, 1);
        // Taken off the list, so that the next press reaches the one behind it.
        GameData.eventManagerList.Remove(next);
    }

    /// <summary>With new goods each time.</summary>
    private static void ReadShopKeys()
    {
        // F8 alone opens nothing; the key held with it picks the panel. The checks don't exclude
        // each other, so with several held, several panels are asked for in this order.
        if (!Input.KeyDown(Keys.F8)) return;
        if (Input.KeyHeld(Keys.LeftControl)) Open(BackpackType.eSkillShop, () => BackpackSkillShopPanel.isInited = false);
        if (Input.KeyHeld(Keys.RightAlt)) BackpackInit.Show(BackpackType.eTatoo);
        if (Input.KeyHeld(Keys.LeftAlt)) Open(BackpackType.ePropShop, () => BackpackPropShopPanel.isInited = false);
        if (Input.KeyHeld(Keys.LeftShift)) Open(BackpackType.eEquipShop, () => BackpackEquipShopPanel.isInitialed = false);
    }

    private static void Open(BackpackType shop, Action renew)
    {
        // The panel's flag has to be cleared before it is shown, so that it counts as not set up
        // when it opens.
        renew();
        BackpackInit.Show(shop);
    }
}
