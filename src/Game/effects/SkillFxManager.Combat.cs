/*
 * Turns the events of a fight into effects: most methods choose an effect name and a place and
 * pass both to Particle or Sheet. Hits on monsters go through ShowHit, which ties the effect to
 * its monster, while hits, blocks and misses of the hero go through AfterHisBlow, which holds them
 * back by AnswerPause. Effects that need more than a place get it in a callback on the object just
 * made. RemoteMonsterAttackFx uses this to hand a shot its monster, its target and whether it
 * really strikes, and only then lets it fly.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What is seen of a fight.
public static partial class SkillFxManager
{
    /// <summary>Seconds between the hero's blow and what comes back.</summary>
    internal const float AnswerPause = 0.1f;

    private const float ShieldDelay = 0.2f, FallSeconds = 0.25f, BlowSeconds = 0.1f;
    private static readonly Vector2 OnPortrait = new(2, -5), BesideBats = new(-10, -10), BelowPortrait = new(0, -29), AtHearts = new(15, -12);

    /// <summary>
    /// Read anew for each hit, so a change of weapon shows at once; without a hero the single blow
    /// is used.
    /// </summary>
    private static string BlowName => Hero.GetCurHero() is { } hero && hero.IsDoubleWeapon() ? "hit_normal_double" : "hit_normal_single";

    public static void MonsterBePhysicalAttack(MonsterBase monster) => ShowHit(monster, BlowName);

    public static void MonsterBePhysicalCriticalAttack(MonsterBase monster) => ShowHit(monster, "hit_critical");

    /// <summary>
    /// Only fire, frost and thunder have a hit of their own; poison and the rest look like the
    /// weapon's blow.
    /// </summary>
    public static void MonsterBeMagicAttack(MonsterBase monster, MagicType type) => ShowHit(monster, type switch
    {
        MagicType.eFire => "hit_fm_fire_guai",
        MagicType.eFrost => "hit_fm_ice_guai",
        MagicType.eThunder => "hit_fm_lighting_guai",
        _ => BlowName,
    });

    /// <summary>
    /// The hero is looked up after the pause, not at the call, so the burst still shows when there
    /// is no hero by then and only the jolt is left out.
    /// </summary>
    public static void HeroBeAttacked(MagicType magicType) => AfterHisBlow(() =>
    {
        Particle(magicType == MagicType.eThunder ? "hit_lighting_hero" : "hit_hero", GameMacro.HeroPosition + OnPortrait);
        if (Hero.GetCurHero() is { } hero) Jolt.Hit(hero.avatarSprite);
    });

    public static void PuppetBeAttackedFx(Vector2 position) => Particle("hit_gomel", position);

    public static void BeImmuneFx(Vector2 position) => Particle(GetMutiLanguagePrefab("hit_font_IMMUNE"), position);

    /// <param name="isActor">The hero blocked.</param>
    public static void BeBlockFx(bool isActor, Vector2 position) => ShowWord("hit_font_block", isActor, position);

    /// <param name="isActor">The hero dodged.</param>
    public static void BeMissFx(bool isActor, Vector2 position) => ShowWord("hit_font_miss", isActor, position);

    /// <summary>
    /// For the hero the position passed in is ignored and the blood shows at his health bar.
    /// </summary>
    public static void ShowLossHPFx(bool isMonster, Vector2 position) => Particle("loss_blood", isMonster ? position + AtHearts : GameMacro.HeroHPBarPosition);

    public static void MonsterBeDieFx(Actor monster)
    {
        // A boss falls in its own way and skips the rest; a boss's sub-monster dies like an
        // ordinary monster.
        if (monster is BossMonster { isBossSubMonster: false, avatarComponent: var boss })
        {
            ShowBossFall(boss);
            return;
        }
        Particle("monster_dead", monster.Owner.Position);
        // An actor that is not a MonsterBase gets the burst alone, since there is no picture to
        // take from it.
        if (monster is MonsterBase { avatarComponent: var picture }) ShowFallen(picture);
    }

    private static void ShowWord(string name, bool isActor, Vector2 position)
    {
        // The hero's word comes after the pause and at his own place, whatever position says; a
        // monster's word shows at once where the caller asks.
        if (isActor) AfterHisBlow(() => Particle(GetMutiLanguagePrefab(name), GameMacro.HeroPosition));
        else Particle(GetMutiLanguagePrefab(name), position);
    }

    /// <summary>First the hero's blow is seen, then the answer. The rules don't wait for it.</summary>
    private static void AfterHisBlow(Action show)
    {
        // The pause runs as a coroutine on the board; without a board there is nothing to run it,
        // so the effect shows at once.
        if (HelpBehavior.GetInstance() is { } board) board.Run(Later());
        else show();

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(AnswerPause);
            show();
        }
    }

    /// <summary>The picture of who has just died goes last, above all that it leaves.</summary>
    private static void ShowFallen(Sprite picture)
    {
        if (RevealLayer is not { } layer) return;
        // The copy is an object of its own on the reveal layer, so it needs its place there: the
        // position of the picture's grandparent plus the picture's own. The picture must therefore
        // sit at least two levels deep.
        var fallen = new SceneObject("fallen", layer) { Position = picture.Owner.Parent!.Parent!.Position + picture.Owner.Position };
        fallen.Add(new Sprite(picture.SpriteName, picture.Size.X, picture.Size.Y));
        // A short recoil: the copy starts 3 right and 2 up of its place and settles within 0.125
        // seconds.
        fallen.Add(new PositionTween
        {
            From = fallen.Position + new Vector2(3, 2), To = fallen.Position, Duration = FallSeconds / 2, Easing = Easing.Out, PlaysAtOnce = true,
        });
        // Stays fully visible for 0.1 seconds, then fades over 0.25; the removal below uses the
        // same sum, 0.35, so a change to one must reach the other.
        fallen.Add(new AlphaTween { From = 1, To = 0, Delay = BlowSeconds, Duration = FallSeconds, Easing = Easing.In, PlaysAtOnce = true });
        fallen.DestroyAfter(BlowSeconds + FallSeconds);
    }

    public static void ShowShieldBrokenFx()
    {
        Particle("shield_broken", GameMacro.HeroPosition + BelowPortrait);
        AudioManager.GetInstance()?.PlayShieldBroken(ShieldDelay);
    }

    public static void ShowLevelUpFx() => Particle(GetMutiLanguagePrefab("font_level_up"), default);

    public static void ShowBoom(Vector2 position) =>
        Particle(MorvaneConfig.GetInstance().language == LanguageType.eChsHexie ? "nangua_dead_cn" : "nangua_dead", position);

    public static void ShowNormalMonsterBomb(Vector2 position) => Sheet("big_boom", position);

    public static void ShowMonsterBeQuikKillFx(Vector2 position) => Sheet("quik_kill", position);

    public static void ShowOneShotShieldForMonster(Monster monster) => Particle("shield_guai", monster.Owner.Position);

    public static void ShowMonsterReBirthFx(Vector2 position) => Particle("monster_reborn", position);

    public static void ShowSilenceSkillFx() => Particle("silence", GameMacro.HeroPosition);

    public static void ShowBossAppearFx(Vector2 position)
    {
        Particle("boss_apear", position);
        AudioManager.GetInstance()?.PlayBossAppear();
    }

    public static void ShowBossDisappearAppearFx(Vector2 position) => Particle("boss_diapear", position);

    /// <summary>The shot of a ranged monster flies to the hero's portrait.</summary>
    /// <param name="isRealAttack">It strikes when it arrives; else it only looks so.</param>
    public static void RemoteMonsterAttackFx(Monster monster, Actor actor, bool isRealAttack)
    {
        var (from, to) = (monster.Owner.Position, GameMacro.HeroPosition);
        bool isMagic = monster.attackMode == AttackMode.eMagicAttack;
        // Frost and thunder have shots of their own; all other magic shares the fireball, and
        // physical attacks take the missile of the monster's display type.
        if (isMagic && monster.magicType == MagicType.eFrost) Particle("hit_ice_guai", from, Aim);
        else if (isMagic && monster.magicType == MagicType.eThunder) Particle("hit_lighting_guai", from, Aim);
        else Sheet(isMagic ? "fireball_ani" : GetMissile(monster), from, Aim);

        void Aim(SceneObject shot)
        {
            // Poison borrows the fireball and is told apart by this tint alone.
            if (isMagic && monster.magicType == MagicType.ePoison && shot.Get<Sprite>() is { } look) look.Color = new Color(96, 216, 88, 162);
            Turn(shot, to);
            // Filled in before the flight starts, so the missile knows whom to strike, and whether
            // to, by the time it arrives. A shot without a MonsterShot just flies.
            if (shot.Get<MonsterShot>() is { } missile) (missile.monster, missile.hero, missile.isRealAttack) = (monster, actor, isRealAttack);
            var curve = shot.Need<CurveAnimation>();
            (curve.StartPos, curve.EndPos) = (from, to);
            curve.StartAnimation();
        }
    }

    /// <summary>Where a missile of magic has landed.</summary>
    public static void ShowMagicBurst(SceneObject shot) => Particle("magic_burst", shot.Position);

    private static string GetMissile(Monster monster) => monster.remoteAttackDisplayType switch
    {
        MonsterRemotePhysicAttackDisplayType.eAxe => "axe_ani",
        MonsterRemotePhysicAttackDisplayType.eMace => "bangchui_ani",
        _ => "arrow_ani",
    };

    /// <summary>While he drinks life, only bats are seen.</summary>
    private static void ShowHit(MonsterBase monster, string name)
    {
        var position = monster.Owner.Position;
        // Replaces whatever name came in, so critical and magic hits also show as bats, 10 left of
        // and 10 below the monster.
        if (HeroSuckSkill.isInSuckSkill) (name, position) = ("Bats", position + BesideBats);
        // Every effect named by the callers, the bats included, must carry a
        // MonsterBeAttackFxBase.
        Particle(name, position, made => made.Need<MonsterBeAttackFxBase>().owner = monster);
    }

    /// <summary>Missiles are drawn pointing up.</summary>
    private static void Turn(SceneObject shot, Vector2 to)
    {
        var way = to - shot.Position;
        // Atan2 measures from the right, the drawing points up, hence the 90 degrees less: a
        // target straight to the right gives 0 - 90 = -90, a quarter turn clockwise.
        shot.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
    }
}
