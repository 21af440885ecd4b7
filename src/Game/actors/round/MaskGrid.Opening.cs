/*
 * Opens a cover and brings out what lies below. Clicks and TriggerClick pass the checks in
 * TryOpen, while ForceTurnOver skips them; both ways end in the coroutine DisableSelf, which hides
 * the cover, shows the bound object or the empty cell, and in a turn gives souls, begins a Round
 * and calls AutoWork. The flag isMultiGrid marks an opening that is no turn: it must be set before
 * the coroutine starts, which clears it again. OnlyOpenGrid stays outside this path and begins no
 * round.
 */
using Gorvath.Engine;

namespace Gorvath;

public sealed partial class MaskGrid
{
    private const float CrushSeconds = 0.21f, MoreSoulsRate = 0.01f;

    private bool IsEntry => Row == (int)GameData.entryVector.X && Col == (int)GameData.entryVector.Y;

    /// <summary>The player's click. A prop that is aimed at covers takes it.</summary>
    public override void OnLeftClick()
    {
        if (PropUI.GetCurrentSkill() is { isTargetForgeGrid: true }) PropUI.SetGrid(this);
        else TryOpen();
    }

    /// <summary>Opens it as a click does, but not as a turn.</summary>
    public void TriggerClick()
    {
        bool before = isMultiGrid;
        isMultiGrid = true;
        // After a refusal the old value must return, or the player's next click would not count as
        // a turn. After a success DisableSelf still has to read the flag and clears it itself.
        if (!TryOpen()) isMultiGrid = before;
    }

    /// <summary>Opens it whatever its state. Only a ranged monster below makes it a turn.</summary>
    public void ForceTurnOver(bool needSound)
    {
        if (isOpening) return;
        // Neither the hero nor Round.IsOver is asked here, so even the opening that counts as a
        // turn can start while a round is running.
        isMultiGrid = !(bindType == MaskGridBindType.eMonster && bindObject.OrNone()?.Get<Monster>() is { rangeMode: AttackRange.eRemote });
        GameData.AddOpenedGrid(matrixPos);
        gridState = GridState.eFree;
        StartOpening(0, needSound);
    }

    /// <summary>Shows what lies below, and nothing else happens.</summary>
    public void OnlyOpenGrid()
    {
        SetSelfDisappear();
        torch.OrNone()?.SetActive(true);
        if (bindType != MaskGridBindType.eUnknow) DoBindWork(isNeedSoundFx: false, updateMask: false);
        else if (!IsEntry) GameData.AddUsableGrid(matrixPos);
    }

    public void DoBindWork(bool isNeedSoundFx, bool updateMask)
    {
        if (!bindObject.Exists()) return;
        if (isNeedSoundFx) DoSoundWork();
        if (bindType == MaskGridBindType.eMainScene) ShowGate();
        if (updateMask && bindType is >= MaskGridBindType.eSubSceneCommon and <= MaskGridBindType.eMainScene) GridWork.OpenAround(matrixPos);
        if (bindType == MaskGridBindType.eMonster && bindObject.Get<Monster>() is { } monster)
        {
            if (!GameData.visiableMonsterList.Contains(monster)) GameData.visiableMonsterList.Add(monster);
        }
        // The gate object stays hidden, since ShowGate has put a generated gate in its place.
        bindObject.SetActive(bindType != MaskGridBindType.eMainScene);
    }

    /// <summary>The affixes of everybody that wait for an opened cell.</summary>
    public bool AutoWork()
    {
        if (!isMultiGrid)
        {
            // Both loops walk copies, so actors may join or leave autoList meanwhile. The second
            // pass starts only after everybody's first.
            foreach (var actor in GameData.autoList.ToArray()) actor.DoGridTurnOverByList();
            foreach (var actor in GameData.autoList.ToArray()) actor.DoGridRoundByList();
        }
        HelpBehavior.GetInstance()?.Run(DelayCheckForRemoteMonseter()); // this object is hidden by now
        return true;
    }

    /// <summary>False when the click is refused.</summary>
    private bool TryOpen()
    {
        if (isOpening) return false;
        var hero = Hero.GetCurHero();
        // Only a turn needs a hero and a finished round; TriggerClick gets past both.
        if (!isMultiGrid && (hero is null || !Round.IsOver)) return false;
        if (gridState != GridState.eUnblock && !isDestoryPalaceEnabled)
        {
            if (gridState != GridState.eBlock) return false;
            if (hero is not { isCrushBlockGrid: true })
            {
                Shake();
                AudioManager.GetInstance()?.PlayRedCrossSound();
                CommonTooltip.Instance?.ShowToast(Localization.Get("at_cell_held"), 2, false);
                return false;
            }
        }
        // The hero's crush is spent on a held cover even where isDestoryPalaceEnabled would have
        // let the click through. It makes the opening no turn.
        bool isCrushed = gridState == GridState.eBlock && hero is { isCrushBlockGrid: true };
        if (isCrushed)
        {
            hero!.isCrushBlockGrid = false;
            isMultiGrid = true;
            SkillFxManager.CrushBlockSkill(Owner.Position);
        }
        GameData.AddOpenedGrid(matrixPos);
        StartOpening(isCrushed ? CrushSeconds : 0, !isCrushed);
        return true;
    }

    private void StartOpening(float waitTime, bool needSoundFx)
    {
        // Set before the wait, so that a second click during the 0.21 seconds of a crush is
        // refused.
        isOpening = true;
        Run(DisableSelf(waitTime, needSoundFx));
    }

    private IEnumerator<Wait> DisableSelf(float waitTime, bool needSoundFx)
    {
        if (!isMultiGrid) GridRoundAffixBase.targetGrid = GridTurnOverAffixBase.targetGrid = this;
        yield return Wait.Seconds(waitTime);
        SetSelfDisappear();
        torch.OrNone()?.SetActive(true);
        RandomTask.SendStepCount();
        if (bindType != MaskGridBindType.eUnknow) DoBindWork(needSoundFx, true);
        else ShowEmpty(needSoundFx);
        // Taken only now, because the step before may have changed the covers around.
        GameData.unblockGridList = GridWork.GetUnblockGridList();
        // Kept aside before the flag is cleared: AutoWork reads isMultiGrid too, and would skip
        // the actors' lists if it were still set.
        bool isTurn = !isMultiGrid;
        isMultiGrid = false;
        if (isTurn)
        {
            // With extraSoul at 3, a passed check gives 1 + 3 = 4 souls; otherwise it is 1.
            int more = !GameData.isBanCarryover && CommonUtils.CheckRate(MoreSoulsRate) ? GameData.extraSoul : 0;
            MonsterBase.GiveSoul(null, Owner, 1 + more);
            // Must come before AutoWork, whose check for ranged monsters waits for the end of this
            // round.
            Round.Begin(null, false);
            AutoWork();
        }
        GameData.EventWork();
        // This cell may be the opened neighbour that waiting cells needed, so both lists are
        // checked after turns and other openings alike.
        GridWork.UpdateRemoteMonsterGrids();
        GridWork.UpdateClearTrapGrids();
    }

    private void ShowEmpty(bool needSoundFx)
    {
        // The entry gets no effect and is not listed as usable, but it frees its neighbours like
        // any empty cell.
        if (!IsEntry) SkillFxManager.MaskOpenFx(this);
        if (needSoundFx) AudioManager.GetInstance()?.PlayOpenMask();
        if (!IsEntry) GameData.AddUsableGrid(matrixPos);
        GridWork.OpenAround(matrixPos);
    }

    private void ShowGate()
    {
        // Relies on DoBindWork having checked that bindObject exists, as DoSoundWork does.
        bindObject!.SetActive(false);
        ElementsFactory.GenerateGate(bindType, Owner.Position, SceneType.eSubCommon);
    }

    private void DoSoundWork()
    {
        if (AudioManager.GetInstance() is not { } audio) return;
        if (bindType != MaskGridBindType.eMonster) audio.PlayOpenMaskWT();
        else if (bindObject!.Get<Monster>() is not { } monster) audio.PlayOpenMaskWA();
        else if (monster.monsterLvlType == MonsterLevelType.eNormal) audio.PlayOpenMaskWM();
        else audio.PlayOpenMaskWE();
    }

    private IEnumerator<Wait> DelayCheckForRemoteMonseter()
    {
        while (!Round.IsOver) yield return Wait.Frame;
        // Ranged monsters nearer than 5 to this cell come out: one at distance 4 does, one at 5
        // stays hidden.
        GridWork.CheckShowForRemoteMonster(this);
    }
}
