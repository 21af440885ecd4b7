using Gorvath.Engine;

namespace Gorvath;

/// <summary>Blows, skills and whatever else happens to actors.</summary>
public sealed partial class AudioManager
{
    /// <summary>Seconds after the last blow, and after the stone above a monster: what begins in one frame covers one another.</summary>
    private const float DeathDelay = 0.07f, CryDelay = 0.12f;

    public void PlayPhysicalAttackMonster() => PlaySoundFX("hit_g");
    public void PlayPhysicalAttackMonsterDie() => PlaySoundFX("monster_dead", delay: DeathDelay);
    public void PlayPhysicalCriticalMonster() => PlaySoundFX("hit_c");
    public void PlayMagicAttackMonster() => PlaySoundFX("hit_m");
    public void PlayMagicAttackMonsterDie() => PlaySoundFX("monster_dead", delay: DeathDelay);
    public void PlayMagicCriticalMonster() => PlaySoundFX("hit_c");
    public void PlayAttackMonsterMiss() => PlaySoundFX("hit_miss");
    public void PlayAttackHeroMiss() => PlaySoundFX("player_miss");
    public void PlayAttackBlock() => PlaySoundFX("block");
    public void PlayAttackShield() => PlaySoundFX("m_breakshield");
    public void PlaySkillBleed() => PlaySoundFX("bleed_in");
    public void PlaySkillStun() => PlaySoundFX("Stun1");
    public void PlayManaRunout() => PlaySoundFX("mana_ranout");
    public void PlayNotEnoughMana() => PlaySoundFX("hit_m_runout");
    public void PlayHuh() => PlaySoundFX("huh");
    public void PlayMp2Hp() => PlaySoundFX("mp2hp");
    public void PlayLvlUP() => PlaySoundFX("level_up");

    /// <summary>Heard to its end, since the floor is still being built.</summary>
    public void PlayBattleBegin() => PlaySoundFX("battle_begin", dontDestroyOnLoad: true);
    public void PlayLv11Begin() => PlaySoundFX("lv10_begin");
    public void PlayLv20Begin() => PlaySoundFX("20bg_begin");
    public void PlayLv40Begin() => PlaySoundFX("40begin");
    public void PlayArenaIn() => PlaySoundFX("arena_in");
    public void PlayArenaWin() => PlaySoundFX("arena_win");
    public void PlayBossAppear() => PlaySoundFX("altersound");
    public void PlayBossGenerateMinion() => PlaySoundFX("altermonstersound");

    /// <summary>Ticks until its caller destroys the object of the source: an explosion is armed.</summary>
    public SoundSource? PlayPinPom() => PlaySoundFX("pimpom", loop: true);
    public void PlayKillGodSound1() => PlaySoundFX("killa1");
    public void PlayKillGodSound2() => PlaySoundFX("killa2");
    public void PlayKillGodSound3() => PlaySoundFX("killa3");
    public void PlayPrayGod() => PlaySoundFX("praybaby");
    public void PlayDruidTransform() => PlaySoundFX("transform1");
    public void PlayFireRain1() => PlaySoundFX("ms3_1");
    public void PlayFireRain2() => PlaySoundFX("ms3_2");
    public void PlayFireRain3() => PlaySoundFX("ms3_3");

    /// <summary>Flutters until its caller destroys the object of the source.</summary>
    public SoundSource? PlayXXGSkill2Sound() => PlaySoundFX("bat2", loop: true);
    public void PlaySheepSound() => PlaySoundFX("sheepsound");
    public void PlayDragManSkillSound() => PlaySoundFX("dragonman_skill");
    public void PlaySuccubusSkillSound() => PlaySoundFX("succubus_skill");
    public void PlayMotoSkillSound() => PlaySoundFX("madness");
    public void PlayHeavyWindSound() => PlaySoundFX("heavywind");
    public void PlayHeroSkillMarkTrap() => PlaySoundFX("prophet");

    /// <summary>The "wave" of a monster's row.</summary>
    public void PlayMonsterCry(string fileName) => PlayMonsterSound(fileName, 0.5f, CryDelay);

    public void PlayShieldBroken(float delay = 0) => PlayPropSound("shield6", delay: delay);
}
