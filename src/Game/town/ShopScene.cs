/*
 * Builds the gatehouse hub and runs it: Build lays out the picture, five clickable places and the
 * hero panel, then adds the scene component that answers their clicks. OnStarted puts run-wide
 * state back to a fresh start, so music, tooltips, buffs and backpack are set up each time the
 * scene starts. Clicks and pad input end in the same On…Click handlers, which open a panel, the
 * prop shop or the way out. GameData.selectedConquer is the state shared with the altar: it
 * decides both what a click there does and whether its light is on.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The gatehouse, where a run begins: whoever goes down chooses a hero here and gets ready.</summary>
public sealed class ShopScene : Singleton2Mono<ShopScene>, IJoyStickPanel
{
    /// <summary>Half-way between the two rails of the battle page.</summary>
    private const float Middle = -44, Aside = 118, Upper = 77, Lower = -62;

    public required MainSceneSelectHeroPanel selectHeroPanel;
    public required Sprite selectHeroSprite;

    /// <summary>Over the altar, once a rune word was spoken for this run.</summary>
    public required SceneObject runeWordsLight;
    public required JoyStickButtonCollection stickButtonCollection;

    /// <summary>
    /// The four niches use the same Middle, Aside, Upper and Lower as the places in Build, so
    /// moving a constant moves the doorway and its clickable picture together. The two points at
    /// Middle - 44 and Middle + 44 likewise share their x with the ember sparks.
    /// </summary>
    internal static NicheHallLook Look => new(
        Color.Hex(0x4a3a3c), Color.Hex(0x120d10),
        [
            Niche(Middle - Aside, Upper), Niche(Middle + Aside, Upper), Niche(Middle - Aside, Lower), Niche(Middle + Aside, Lower),
            new(Middle, -150, -52, 42, 40) { Depth = Color.Hex(0x2a7a80), HasKeystone = true },
        ],
        [new Vector2(Middle - 44, 46), new Vector2(Middle + 44, 46)]);

    public static void Build()
    {
        var root = new SceneObject("shop_scene");
        root.AddSprite("gatehouse");
        root.AddSparks(Sparks.Embers, Middle - 44, 58);
        root.AddSparks(Sparks.Embers, Middle + 44, 58);
        root.AddSparks(Sparks.Wisps, Middle, -110);
        root.AddText("cm_gatehouse", TextKind.Title, Middle, 160);
        root.AddParagraph("at_gatehouse", TextKind.Body, Middle, 146, 330, TextAlign.Center);
        // The click handlers capture this variable, not its value, so they may be created before
        // the scene exists. It must be assigned before Build returns, or the first click would
        // meet null.
        ShopScene scene = null!;
        var heroes = root.AddPlace("hero_5", "cm_heroes", new Vector2(Middle - Aside, Upper), 50, 47, () => scene.OnSelectHero());
        var altar = root.AddPlace("rune_altar", "cm_rune_words", new Vector2(Middle + Aside, Upper), 50, 47, () => scene.OnEquipShopClick());
        var props = root.AddPlace("prop_counter", "cm_prop_shop", new Vector2(Middle - Aside, Lower), 50, 47, () => scene.OnPropShopClick());
        var perks = root.AddPlace("perk_master", "cm_carry_over", new Vector2(Middle + Aside, Lower), 50, 47, () => scene.OnCarryOverClick());
        // Has no text of its own; the plate added next carries the words and calls the same
        // handler.
        var gate = root.AddPlace("way_down", "", new Vector2(Middle, -105), 62, 0, () => scene.OnExitClick());
        root.AddPlate("cm_go_on", Middle, -168, () => scene.OnExitClick(), 104, 22);
        var light = altar.Button.Owner.AddSprite("altar_light");
        var heroPanel = MainSceneSelectHeroPanel.Build(root);
        // The order of objects is the order in which the stick steps through them: the gate, then
        // the niches clockwise from the upper left.
        scene = root.Add(new ShopScene
        {
            selectHeroPanel = heroPanel,
            selectHeroSprite = heroes.Picture,
            runeWordsLight = light.Owner,
            stickButtonCollection = root.Add(new JoyStickButtonCollection
            {
                IsFramed = true,
                objects = [gate.Button.Owner, heroes.Button.Owner, altar.Button.Owner, perks.Button.Owner, props.Button.Owner],
            }),
        });
    }

    public void OnSelectHero() => selectHeroPanel.Owner.SetActive(true);

    /// <summary>The altar: one rune word a run.</summary>
    public void OnEquipShopClick()
    {
        // The word can be chosen only while none is set. Afterwards a click plays the wrong sound
        // and names the word in a toast; if the map has no entry for it, the name is left blank.
        if (GameData.selectedConquer == ConquerType.eUnknow)
        {
            CommonTooltip.Instance?.ShowRuneWordsPanel(true);
            return;
        }
        AudioManager.GetInstance()?.PlayWrong();
        string? spoken = GameData.conquerBaseMap?.GetValueOrDefault(GameData.selectedConquer)?.name;
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_already_use_rune_word"), spoken), 3, false);
    }

    public void OnPropShopClick() => BackpackInit.Show(BackpackType.ePropShop);

    public void OnCarryOverClick() => CommonTooltip.Instance?.ShowCarryOverPanel(true);

    public void OnExitClick() => this.Leave(static () => CommonTooltip.Instance?.ShowLoading(GameData.GetGorvathGodLevelName()));

    public void ProcessJoyStickInput()
    {
        // One action at most per call, with A before the stick and the stick before Start. The
        // stick's value is signed: above zero selects the next place, below zero the previous one.
        if (GameControl.GetInstance() is not { } pad) return;
        if (pad.GetButtonDown(JoyStickControl.A) > 0) stickButtonCollection.Current?.JoyStickClick();
        else if (pad.GetButtonDown(JoyStickControl.LeftStickX) is not 0 and var way) stickButtonCollection.SelectNext(way > 0);
        else if (pad.GetButtonDown(JoyStickControl.Start) > 0) CommonTooltip.Instance?.ShowSetting(true, withButtons: true);
    }

    protected override void OnCreated() => SetIntance(this);

    /// <summary>Who comes back from the temple has spoken it before.</summary>
    protected override void OnStep() => runeWordsLight.SetActive(GameData.selectedConquer != ConquerType.eUnknow);

    /// <summary>
    /// Paired with OnDisabled, so that the scene is registered for pad input just while it is
    /// enabled.
    /// </summary>
    protected override void OnEnabled() => GameControl.GetInstance()?.RegistPanel(this, JoyStickPanelPriority.eScene);

    protected override void OnDisabled() => GameControl.GetInstance()?.UnRegistPanel(this);

    protected override void OnStarted()
    {
        GameData.gameMode = GameMode.eNormal; // the hero's start, a frame later, brings back what a rune word has changed
        var audio = AudioManager.GetInstance();
        audio?.PlayMainBg();
        // A cross-fade: mainbg goes from 1 to 0 while mainbg2 goes from 0 to 1 over the same time.
        audio?.PlayGradientVolume("mainbg", 1, 0, 2, false);
        audio?.PlayGradientVolume("mainbg2", 0, 1, 2, false);
        CommonTooltip.Instance?.ClearAll();
        HelpBehavior.InitSideBar();
        BuffManagerBase.GetInstance().Clear();
        BackpackInit.Reset(false);
        selectHeroPanel.Owner.SetActive(false);
        // When no hero is found for the active id, the niche keeps the picture hero_5 from Build.
        if (HeroDatabase.GetHeroById(HeroDatabase.GetActiveHeroId(GameData.talvoId)) is { } hero) selectHeroSprite.SpriteName = hero.avatarName;
        stickButtonCollection.Reset();
    }

    /// <summary>
    /// Niche(-162, 77), the upper left one, becomes a Doorway with -162, 43, 83, 35, 33: both
    /// heights hang on y, so a niche moves as a whole.
    /// </summary>
    private static Doorway Niche(float x, float y) => new(x, y - 34, y + 6, 35, 33) { Frame = 11, Stones = 11, Depth = Color.Hex(0x5a4458) };
}
