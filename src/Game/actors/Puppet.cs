/*
 * Makes a decoy from the puppet template, lists it in GameData.puppetList from its start until its
 * death, and shows its hit points. StandFor takes the whole path: it picks a free cell, has the
 * hero set the decoy up, starts it and takes the cell off the free list. With isDisplayHurt off,
 * blows still go through the base class, but the effects here and the base reappearance are left
 * out.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A decoy: while it stands, it takes the blows that are meant for the hero.</summary>
public sealed class Puppet : Actor
{
    /// <summary>Numbers and effects are shown.</summary>
    public bool isDisplayHurt = true;

    /// <summary>
    /// Runs last in CheckDied, when the puppet is already off the list and inactive.
    /// </summary>
    public Action? diedHandler;
    public required Label hpComponent;
    public required ProgressBar hpBar;

    /// <summary>Whoever calls gives it hit points and then <see cref="Actor.ForceInit"/>.</summary>
    public static Puppet GeneratorPuppet(System.Numerics.Vector2 pos)
    {
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath("puppet"), GameData.GetLayerByName(BoardLayer.Things));
        made.Position = pos;
        return made.Need<Puppet>();
    }

    /// <summary>A decoy of the hero on a free cell; null when there is none.</summary>
    public static Puppet? StandFor(Hero hero)
    {
        if (GameData.usableGridList.Count == 0) return null;
        var cell = Chance.Rules.Pick(GameData.usableGridList);
        // X of a cell is its row and Y its column.
        var puppet = GeneratorPuppet(GetPositionInGameScene((int)cell.X, (int)cell.Y));
        puppet.MatrixPos = cell;
        // Must precede ForceInit, which expects the hit points to be set.
        hero.InitPuppet(puppet);
        puppet.ForceInit();
        GameData.usableGridList.Remove(cell);
        return puppet;
    }

    /// <summary>Its cell is free, unless the floor has sunk below it.</summary>
    public void LeaveCell() => FreeCell();

    public override void CheckDied()
    {
        base.CheckDied();
        // The base call decides whether it is dead; a living puppet stays listed and active.
        if (state != ActorState.eDied) return;
        GameData.puppetList.Remove(this);
        Owner.SetActive(false);
        diedHandler?.Invoke();
    }

    public override void DoFrame()
    {
        base.DoFrame();
        if (state == ActorState.eDied) return;
        // At least 1 as divisor avoids division by zero. The cast keeps the fraction: 3 of 4 gives
        // 0.75.
        hpBar.Value = (float)Hp / Math.Max(maxAttr.hp, 1);
        hpComponent.Text = $"{Hp}";
    }

    public override void AttackStatus(BeAttackStatusType status, Actor actor, Actor? enemy, int dmg, float mgRate, bool needSound, MagicType magic)
    {
        base.AttackStatus(status, actor, enemy, dmg, mgRate, needSound, magic);
        // The base has already handled the blow, so this drops only effects and sounds.
        if (!isDisplayHurt) return;
        switch (status)
        {
            case BeAttackStatusType.ePhysicalHit or BeAttackStatusType.eMagicalHit:
                SkillFxManager.PuppetBeAttackedFx(Owner.Position);
                break;
            case BeAttackStatusType.eDodge:
                AudioManager.GetInstance()?.PlayAttackHeroMiss();
                SkillFxManager.BeMissFx(false, Owner.Position);
                break;
            case BeAttackStatusType.eBlock:
                AudioManager.GetInstance()?.PlayAttackBlock();
                SkillFxManager.BeBlockFx(false, Owner.Position);
                break;
        }
    }

    public override void Reappear()
    {
        if (isDisplayHurt) base.Reappear();
        else
        {
            // The base is skipped here, so joining the automatic work and being marked as appeared
            // are done by hand. A dead puppet does not join.
            if (state != ActorState.eDied) GameData.AddAutoWork(this);
            isAppeared = true;
        }
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // CheckDied is the counterpart that takes it off again.
        GameData.puppetList.Add(this);
    }
}
