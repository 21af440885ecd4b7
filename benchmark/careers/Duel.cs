using System.Globalization;

namespace Gorvath.Benchmark;

/// <summary>What a fight would cost, as a player reckons it from the numbers on both: the blows it takes, and the life.</summary>
internal readonly record struct Duel(Monster Foe, float Blows, float Loss)
{
    private const float Surprise = 1.3f; // powers that the numbers don't tell
    private const int Endless = 50;

    /// <summary>Somebody else keeps him alive: no blow kills him before that one has fallen.</summary>
    public bool IsInVain => Blows >= Endless;

    public bool IsCheap => Loss <= 0.08f * Sight.Me.MaxHp;

    /// <summary>He will still stand afterwards, with something left for the next cover.</summary>
    public bool IsAffordable => !IsInVain && Sight.Me.Hp - Loss * Surprise > 0.12f * Sight.Me.MaxHp;

    public static Duel With(Monster foe)
    {
        var me = Sight.Me;
        float hit = Chance(me.HitRate - foe.DodgeRate), wound = BlowOf(me, foe) - CureOf(foe) / hit;
        float blows = wound < 1 && CureOf(foe) > 0 ? Endless : MathF.Max(1, MathF.Ceiling((foe.Hp + Armor(foe, me)) / MathF.Max(1, wound))) / hit;
        bool isImmune = foe.IsHasBuffState(IsMagic(me) ? ActorBuffState.eMagicalImmune : ActorBuffState.ePhysicalImmune);
        if (isImmune || foe.IsHasBuffState(ActorBuffState.eUndead) || foe.IsHasBuffState(ActorBuffState.eUndeadEx))
            blows += Endless; // somebody else must fall first, or covers go
        float answers = foe.IsStill() || foe.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt) ? 0 : foe.actionSeq == ActionSquence.eFirst ? blows : blows - 1;
        float physical = 0, magic = 0;
        Add(foe, answers);
        foreach (var other in Sight.Monsters.Where(other => other != foe && Sight.IsArcher(other))) Add(other, blows);
        return new Duel(foe, blows, MathF.Max(0, physical - me.curArmor) + magic);

        void Add(Monster one, float times)
        {
            float damage = times * Chance(one.HitRate - me.DodgeRate) * DamageOf(one);
            if (one.attackMode == AttackMode.eMagicAttack) magic += damage;
            else physical += damage * (1 - Math.Clamp(me.finalAttr.extAttr.blkRate, 0, 0.75f));
        }
    }

    /// <summary>As its panel shows it.</summary>
    public static int DamageOf(Monster one) => int.TryParse(one.dmgComponent.Text, CultureInfo.InvariantCulture, out int damage) ? damage : 1;

    /// <summary>What he gets back between two blows: hearts fly to one of those who are not healers.</summary>
    private static float CureOf(Monster foe)
    {
        var healers = Sight.Monsters.FindAll(one => one != foe && !one.IsStill() && one.IsHasAffix(MonsterAffixType.eEliteCurer));
        int patients = Sight.Monsters.Count(static one => !one.IsHasAffix(MonsterAffixType.eEliteCurer));
        return healers.Count == 0 || foe.IsHasAffix(MonsterAffixType.eEliteCurer) ? 0 : healers.Sum(static one => (float)DamageOf(one)) / patients;
    }

    private static float BlowOf(Hero me, Monster foe)
    {
        float damage = Hand(EquipSlot.eMainHand);
        if (me.CheckHelpHandIsOffensive()) damage += 0.8f * Hand(EquipSlot.eHelpHand);
        damage *= 1 + me.finalAttr.extAttr.criticalAtkRate * (me.criticalFactor - 1);
        return IsMagic(me) ? damage * MathF.Pow(1 - foe.finalAttr.extAttr.resistRate, 2) : damage * (1 - foe.finalAttr.extAttr.mgRate);

        float Hand(EquipSlot slot) => (me.CalculateAtk(slot, false, AttrOperateAction.eGetAll) + me.CalculateAtk(slot, true, AttrOperateAction.eGetAll)) / 2f;
    }

    private static float Armor(Monster foe, Hero me) => IsMagic(me) || me.IsHasBuffState(ActorBuffState.eArmorIgnorByWeapon) ? 0 : foe.curArmor;

    private static bool IsMagic(Hero me) => me.GetEquipBySlot(EquipSlot.eMainHand) is { attackMode: AttackMode.eMagicAttack };

    private static float Chance(float rate) => Math.Clamp(rate, 0.2f, 1);
}
