/*
 * Records short scenes of play as series of pictures, one series per entry in Moments. The
 * constructor prepares a nearly bare third floor for each test; the entry then sets the scene with
 * helpers such as Foe, Stand and OpenAround, and hands the decisive click to Record. Record
 * clicks, then saves a picture and advances the game by Step in turns. Whatever belongs to the
 * scene's starting state must therefore be finished before Record is called.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Saves what happens most often, frame by frame, for people who want to see what comes after what; README.md tells how.</summary>
public sealed class MomentPictures : ThingTest
{
    private const float Step = 0.05f;
    private const int Plain = 39, Archer = 47;

    private static readonly string? Folder = Environment.GetEnvironmentVariable("GORVATH_MOMENTS");

    /// <summary>
    /// The keys are the test names, so a new entry becomes a test by itself. The bodies run only
    /// after the constructor, which is why they can look up cells of the prepared floor.
    /// </summary>
    private static readonly Dictionary<string, Action<MomentPictures>> Moments = new()
    {
        ["cell"] = static one => one.Record("cell", OnCell(GameData.maskList.First(static cover => cover.gridState == GridState.eUnblock).matrixPos)),
        ["blow"] = static one => one.Record("blow", OnCell(Foe(400).matrixPos)),
        ["kill"] = static one => one.Record("kill", OnCell(Foe(1).matrixPos), 1.5f),
        ["shot"] = static one => one.Shoot(),
        ["vial"] = static one => one.Take("blood"),
        ["chest"] = static one => one.OpenChest(),
        ["bottle"] = static one => one.Drink(),
        ["skill"] = static one => one.Cast(),
        ["prop"] = static one => one.Use(PropType.eHammer),
        ["trap"] = static one => one.Spring(),
        ["death"] = static one => one.Die(),
        ["level"] = static one => one.Rise(),
        ["widow"] = static one => one.Win<ClonerBossMonster>("widow"),
        ["mother"] = static one => one.Win<SpawnerBossMonster>("mother"),
        ["king"] = static one => one.Win<IronThroneBossMonster>("king"),
    };

    /// <summary>Nobody else is on the floor.</summary>
    public MomentPictures()
    {
        FreshStart.Forget();
        // Language and first-start settings are fixed before the game is prepared, so that the
        // pictures don't depend on earlier runs.
        Preferences.SetInt("IsDefalutLanuageChecked", 1);
        MorvaneConfig.DefaultLanguageType = LanguageType.eEn;
        Dungeon.Prepare();
        GameData.ResetAllData();
        Dungeon.Enter(3);
        Clear();
        Round.Shooters.Clear();
    }

    public static TheoryData<string> Names => [.. Moments.Keys];

    [MomentTheory, MemberData(nameof(Names))]
    public void Are_saved(string name) => Moments[name](this);

    /// <summary>
    /// A cell's position is relative to the layer of things, so it is carried through that layer's
    /// transform to get the point to click.
    /// </summary>
    private static Vector2 OnCell(Vector2 cell) =>
        Vector2.Transform(GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), GameData.GetLayerByName(BoardLayer.Things)!.Transform);

    /// <summary>In the middle of an open place.</summary>
    private static Monster Foe(int life, int kind = Plain)
    {
        OpenAround();
        return Stand(Middle, life, kind);
    }

    /// <summary>
    /// Life and hit rate are written before ForceInit, so that the monster is set up from them.
    /// Affixes are removed only afterwards, and the half second lets it appear before its tips are
    /// closed.
    /// </summary>
    private static Monster Stand(Vector2 cell, int life, int kind)
    {
        var monster = MonsterFactory.GenerateMonsterInst(kind, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y));
        (monster.baseAttr.hp, monster.baseAttr.extAttr.hitRate) = (life, 2);
        monster.ForceInit();
        monster.affixList.Clear();
        monster.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        World.Run(0.5f);
        Dungeon.CloseTips();
        return monster;
    }

    private static void OpenAround()
    {
        // A distance below 2 covers the middle and its eight neighbours: a diagonal one is about
        // 1.41 away, the next cell in a row exactly 2. The covers are copied first, as opening
        // them may change maskList.
        foreach (var cover in GameData.maskList.Where(static cover => Vector2.Distance(cover.matrixPos, Middle) < 2).ToArray()) cover.OnlyOpenGrid();
        World.Run(1);
    }

    /// <summary>Somebody is struck, and somebody else shoots.</summary>
    private void Shoot()
    {
        Foe(400);
        // The archer stands diagonally next to the middle, inside the opened block. The click
        // strikes the other monster, which leaves the archer free to shoot.
        Stand(Middle - Vector2.One, 400, Archer);
        Record("shot", OnCell(Middle), 1.5f);
    }

    private void Take(string template)
    {
        OpenAround();
        // Health is taken before the recording starts, so the loss itself is not in the pictures.
        Hero.LoseHp(40);
        var vial = Templates.Instantiate(GameData.GetBattlePrefabPath(template), GameData.GetLayerByName(BoardLayer.Things));
        vial.Need<GridBase>().MatrixPos = Middle;
        // Places the vial by its cell, so MatrixPos has to be set first.
        vial.Need<GridBase>().FitPosition();
        World.Run(1);
        Record("vial", OnCell(Middle));
    }

    private void OpenChest()
    {
        OpenAround();
        var chest = Templates.Instantiate(GameData.GetBattlePrefabPath("treasure_box_in_main_game"), GameData.GetLayerByName(BoardLayer.Things));
        var box = chest.Need<TreasureBoxMainGame>();
        box.MatrixPos = Middle;
        box.FitPosition();
        // The content is fixed at two magic items and 30 coins before the click opens the chest.
        box.attr.equipList.AddRange(TreasureManager.GetRandomEquipListByQuality(EquipQuality.eMagic, 2));
        box.attr.coinNum = 30;
        World.Run(1);
        Record("chest", OnCell(Middle));
    }

    private void Drink()
    {
        // Lost health and the filled bar are both in place before the click on PageSouls, so the
        // series starts from a state in which drinking makes a difference.
        Hero.LoseHp(40);
        MagicBltUI.IncreaseValToMax();
        World.Run(1);
        Record("bottle", GameMacro.PageSouls);
    }

    private void Cast()
    {
        Foe(400);
        Hero.RestoreAllMagic();
        // Takes two clicks: this one picks the first skill, and the one in Record aims it at the
        // monster. Magic is restored beforehand so that it can be paid for.
        Hand.Click(SkillUI.GetSkillAtIndex(0)!.Owner.WorldPosition);
        World.Run(0.5f);
        Record("skill", OnCell(Middle));
    }

    private void Use(PropType type)
    {
        Foe(400);
        MagicBltUI.IncreaseValToMax();
        // The prop goes into slot 0, the same slot that is clicked below. As with a skill,
        // Record's click then chooses the target.
        PropUIManager.AddProp(GameData.propMap![type], 0);
        World.Run(0.5f);
        Hand.Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner.WorldPosition);
        World.Run(0.5f);
        Record("prop", OnCell(Middle));
    }

    private void Spring()
    {
        var cover = GameData.maskList.First(static cover => cover.gridState == GridState.eUnblock);
        // The trap is bound to a cell that is still covered and is created undisplayed, so that
        // the recorded click uncovers it.
        HelpBehavior.InitGridBind(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(cover.matrixPos, TrapType.eSpikeTrap, isDisplay: false)!);
        Record("trap", OnCell(cover.matrixPos));
    }

    private void Die()
    {
        var foe = Foe(400);
        foe.baseAttr.damage = 900;
        // Stand has already initialised the monster with its old damage, so it is done again after
        // the change. With 400 life it outlives the blow and can strike back at a hero with 1
        // health.
        foe.ForceInit();
        Hero.Hp = 1;
        World.Run(0.5f);
        Record("death", OnCell(Middle), 3);
    }

    private void Rise()
    {
        var foe = Foe(1);
        // The reward equals the experience of a whole level, so this one kill is enough to rise
        // whatever the hero had before.
        foe.giveExp = Hero.maxExp;
        Record("level", OnCell(Middle), 2);
    }

    /// <summary>The last blow of a run.</summary>
    private void Win<T>(string name) where T : BossMonster
    {
        int seed = 0;
        // Which boss appears depends on chance, so seeds 1, 2, 3 and so on are tried until the
        // wanted type stands on floor 20. The seed must be set before Enter. The loop ends only if
        // some seed brings that type.
        do
        {
            Chance.Rules = new Chance(++seed);
            Dungeon.Enter(20);
        }
        while (GameData.GetBossMonster() is not T);
        World.Run(1);
        (Hero.isGodMode, Hero.isKillerMode) = (true, true);
        // Taken off before the click, along with the two hero modes set above, so that a single
        // blow can end the fight.
        GameData.GetBossMonster()!.RemoveDebuffState(ActorDebuffState.ePetrochemical);
        Record(name, Vector2.Transform(GameData.GetBossMonster()!.Owner.Position, GameData.GetLayerByName(BoardLayer.Things)!.Transform), 4.5f);
    }

    /// <summary>Clicks there and saves what follows.</summary>
    private void Record(string name, Vector2 at, float seconds = 1)
    {
        Dungeon.CloseTips();
        Hand.Click(at);
        // Moves the pointer far off the screen, so that no hover effect gets into the pictures.
        Input.Feed(InputEvent.Move(new Vector2(-1000, 0)));
        // Saves before it advances, so the first picture is at 0.00, right after the click, and
        // the next at 0.05. One second gives about 20 pictures. The invariant culture keeps the
        // point in the file names.
        for (float time = 0; time < seconds; time += Step)
        {
            Renderer.Save(Path.Combine(Folder!, string.Create(CultureInfo.InvariantCulture, $"{name}-{time:0.00}.png")), Screen.PixelWidth, Screen.PixelHeight);
            World.Run(Step);
        }
    }

    /// <summary>Runs only when somebody names a folder.</summary>
    private sealed class MomentTheoryAttribute : TheoryAttribute
    {
        /// <summary>
        /// As a null Skip lets the test run, Record can count on Folder being set.
        /// </summary>
        public MomentTheoryAttribute() => Skip = Folder is null ? "GORVATH_MOMENTS names no folder" : null;
    }
}
