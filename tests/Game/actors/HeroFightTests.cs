/*
 * Tests blows given and taken by the hero: weapons he cannot use, changes between his two weapon
 * sets, decoys and deaths. Weapon makes a private copy without requirements, TakeInHand puts it
 * into emptied hands, and each test then sets the one field it is about. A requirement is mostly
 * set to the strength he has at that moment, so that losing a single point makes the weapon
 * useless. Where a blow must land, a buff on him or a debuff on the monster takes chance out of
 * it.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class HeroFightTests : AffixTest
{
    [Fact]
    public void The_last_blow_is_told_too()
    {
        Chance.Rules = new Certain();
        var monster = Add();
        // Any blow that lands now kills, and its number must still appear.
        monster.Hp = 1;
        monster.isHasMagicTag = false;
        Me.AddBuffState(ActorBuffState.eHitCall);
        Me.Attack(monster, true);
        World.Frame();
        Assert.Equal(ActorState.eDied, monster.state);
        var numbers = Me.battleLayer3.All<InfoShow>().Where(static one => one.Owner.IsShown).Select(static one => one.Owner.Need<Label>().Text);
        // The number is the whole damage, not the one point of life that was left.
        Assert.Contains($"{Me.finalAttr.damage}", numbers);
    }

    /// <summary>The sword in his hand makes him strong enough for the axe that rests, but not once he holds that.</summary>
    [Fact]
    public void A_weapon_that_he_can_not_lift_does_nothing()
    {
        var (sword, axe) = (Weapon(), Weapon());
        // Set before the sword is put on, so that its bonus counts in his strength when the axe's
        // requirement is taken from it.
        sword.strength = 5;
        TakeInHand(axe);
        Me.SwitchEquipFromBackup(true);
        TakeInHand(sword);
        axe.requiredStrength = Me.Strength;
        // The sword goes to rest and takes its 5 points along, so the axe now asks for more than
        // he has.
        Me.SwitchEquipFromBackup(false);
        Assert.Equal((axe, false), (Me.GetEquipBySlot(EquipSlot.eMainHand), axe.isValid));
    }

    /// <summary>It stays in his hand until somebody makes him stronger.</summary>
    [Fact]
    public void Who_grows_weak_strikes_as_with_bare_hands()
    {
        var axe = Weapon();
        TakeInHand(axe);
        axe.requiredStrength = Me.Strength;
        // The steps build on each other: just enough, one point short, enough again.
        Assert.Equal([true, false, true], ((int[])[0, -1, 1]).Select(strength =>
        {
            Me.AttrMaxEnhance(new BaseAttribute { strength = strength }, true);
            Me.CalculateDmg(EquipSlot.eMainHand, false);
            // Kept aside, because the calculation for bare hands writes to the same field.
            int armed = Me.finalAttr.damage;
            Me.CalculateDmg(EquipSlot.eUnknow, false);
            return armed > Me.finalAttr.damage;
        }));
    }

    /// <summary>It strikes nobody, and makes the first one no clumsier, until he can use it again.</summary>
    [Theory, InlineData("weak"), InlineData("forbidden"), InlineData("lifted with another sword")]
    public void A_second_weapon_without_effect_counts_as_none(string reason)
    {
        Chance.Rules = new Certain();
        var (first, second) = (Weapon(EquipSlot.eDualWield), Weapon(EquipSlot.eDualWield));
        TakeInHand(first);
        // Measured with one weapon, then with both; the second must cost him accuracy, or the last
        // check would prove nothing.
        float alone = Me.HitRate;
        Assert.True(Me.PutOnEquipIfNotEquiped(second));
        float both = Me.HitRate;
        var god = new EvilBuffAffix();
        switch (reason)
        {
            case "weak":
                // The first weapon still requires nothing, so the lost point disables only the
                // second.
                second.requiredStrength = Me.Strength;
                Me.AttrMaxEnhance(new BaseAttribute { strength = -1 }, true);
                break;
            case "forbidden":
                Give(god, Me);
                break;
            default:
                Me.SwitchEquipFromBackup(true);
                var sword = Weapon();
                sword.strength = 5;
                TakeInHand(sword);
                // Taken while the sword lends him 5 points; switching back leaves him 5 short.
                second.requiredStrength = Me.Strength;
                Me.SwitchEquipFromBackup(false);
                break;
        }
        var monster = Add();
        monster.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        int life = monster.Hp;
        Me.Attack(monster, true);
        // The monster loses exactly one blow, his accuracy is as with one weapon, and the label
        // shows the main hand alone.
        Assert.Equal((alone, Me.finalAttr.damage, Me.attackLabel.Text), (Me.HitRate, life - monster.Hp, $"{Me.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll)}"));

        // Undoes the reason: the god lets go, or 5 points of strength make up for the one lost and
        // for the sword's five.
        if (reason == "forbidden") god.RemoveTarget();
        else Me.AttrMaxEnhance(new BaseAttribute { strength = 5 }, true);
        Assert.Equal((true, both), (both < alone, Me.HitRate));
    }

    /// <summary>Else it would shoot, and go through armor.</summary>
    [Fact]
    public void A_bow_without_effect_is_none()
    {
        // Any weapon will do once it is given range and magic; only these fields matter here.
        var bow = Weapon();
        (bow.classType, bow.attackRange, bow.attackMode) = (EquipClassType.eGeneralRemoteClass, AttackRange.eRemote, AttackMode.eMagicAttack);
        TakeInHand(bow);
        bow.requiredStrength = Me.Strength;
        Assert.Equal([(true, AttackMode.eMagicAttack, true), (false, AttackMode.ePhysicalAttack, false)], ((int[])[0, -1]).Select(strength =>
        {
            // The first pass changes nothing and shows the bow at work; the second takes the point
            // it needs.
            Me.AttrMaxEnhance(new BaseAttribute { strength = strength }, true);
            Me.Attack(Add(), true);
            return (Me.CheckRemoteAttack(), Me.attackMode, Me.IsHasBuffState(ActorBuffState.eArmorIgnorByWeapon));
        }));
    }

    /// <summary>The affixes after a blow work 0.2 seconds later, and Tab is quicker.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_a_weapon_gives_follows_its_own_blow(bool isOnOtherSet)
    {
        if (isOnOtherSet) Me.SwitchEquipFromBackup(true);
        var sword = Weapon();
        // Equal limits and a rate of 1 make the gain exactly 7.
        sword.prefixList.Add(new EquipPrefixAttribute { type = EquipPrefixType.eRestoreHpByHit, minVal = 7, maxVal = 7, triggerRate = 1 });
        TakeInHand(sword);
        // Now the other weapon strikes while the sword rests, and the switch below brings the
        // sword in before the affixes work. It must not earn from a blow that was not its own: 0
        // instead of 7.
        if (isOnOtherSet) Me.SwitchEquipFromBackup(false);
        Me.Hp = 20;
        Me.AddBuffState(ActorBuffState.eHitCall);
        Me.Attack(Add(), true);
        World.Frame();
        int life = Me.Hp;
        Me.OnSwitchBtnClick();
        // Long enough for the 0.2 seconds to pass after the switch.
        World.Run(0.5f);
        Assert.Equal(isOnOtherSet ? 0 : 7, Me.Hp - life);
    }

    [Fact]
    public void Magic_is_laid_down_with_the_wand()
    {
        var monster = Add();
        // Enough life to stand through both blows; ForceInit makes the new base count.
        monster.baseAttr.hp = 900;
        monster.ForceInit();
        var wand = Weapon();
        (wand.attackMode, wand.magicType) = (AttackMode.eMagicAttack, MagicType.eFire);
        TakeInHand(wand);
        Me.AddBuffState(ActorBuffState.eHitCall);
        Me.Attack(monster, true);
        // The second blow overwrites the field, so it is read in between.
        var struck = Me.magicType;
        Me.equipList[(int)EquipSlot.eMainHand]!.GetOff(isRefresh: true, isForce: false);
        Me.equipList[(int)EquipSlot.eMainHand] = null;
        Me.Attack(monster, true);
        Assert.Equal((MagicType.eFire, MagicType.eUnknow, AttackMode.ePhysicalAttack), (struck, Me.magicType, Me.attackMode));
    }

    [Fact]
    public void A_decoy_takes_his_blows_until_it_falls()
    {
        var monster = Add();
        // With a single point of life the decoy must fall to the first blow, while the hero loses
        // nothing.
        var decoy = Decoy(monster, 1);
        int life = Me.Hp;
        monster.Attack(Me, false);
        World.Frame();
        Assert.Equal((life, ActorState.eDied), (Me.Hp, decoy.state));
        Assert.Empty(GameData.puppetList);
        Assert.False(decoy.Owner.IsShown);
    }

    /// <summary>The arrows that are still in the air reach him, too.</summary>
    [Fact]
    public void Only_one_has_killed_him()
    {
        // With 1 life and no armor the first arrow kills; the second must not put its own name in
        // place of the first.
        Monster[] archers = [Add(), Add()];
        (archers[0].actorName, archers[1].actorName, Me.Hp, Me.curArmor) = ("one", "another", 1, 0);
        foreach (var archer in archers) Me.BePhysicalAttacked(archer, 5, EquipSlot.eUnknow, isBeatBack: false, needSound: false);
        Assert.Equal((ActorState.eDied, "one"), (Me.state, GameData.GetHeroDieName()));
    }

    /// <summary>His blow was on its way.</summary>
    [Fact]
    public void Who_has_died_strikes_no_decoy()
    {
        var monster = Add();
        var decoy = Decoy(monster, 200);
        Kill(monster);
        // Calls the late half of a blow directly, after its owner has died.
        Me.BeAttackedWork(monster, EquipSlot.eMainHand, false);
        Assert.Equal(200, decoy.Hp);
    }

    private static Puppet Decoy(Monster before, int life)
    {
        var decoy = Puppet.GeneratorPuppet(before.Owner.Position);
        decoy.baseAttr.hp = life;
        // The life set above counts only after this.
        decoy.ForceInit();
        World.Frame();
        return decoy;
    }

    private static void TakeInHand(EquipAttribute weapon)
    {
        foreach (int hand in (int[])[(int)EquipSlot.eMainHand, (int)EquipSlot.eHelpHand])
        {
            // Both hands are emptied, for a two-handed weapon or one left by an earlier call;
            // GetOff runs while the slot still holds the item.
            Me.equipList[hand]?.GetOff(isRefresh: true, isForce: false);
            Me.equipList[hand] = null;
        }
        Assert.True(Me.PutOnEquipIfNotEquiped(weapon));
    }

    /// <summary>For both hands, or one for either.</summary>
    private static EquipAttribute Weapon(EquipSlot slot = EquipSlot.eMainHand)
    {
        var hands = slot == EquipSlot.eMainHand ? WeaponByHand.eTwoHanded : WeaponByHand.eOneHanded;
        // A clone, because the tests change its fields and the table is shared.
        var weapon = GameData.equipBaseMap!.Values.First(row => row.slot == slot && row.weaponByHand == hands).DeepClone<EquipAttribute>();
        weapon.requiredStrength = weapon.requiredDex = weapon.requiredIntelligence = weapon.requiredLevel = 0;
        return weapon;
    }
}
