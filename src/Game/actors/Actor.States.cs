using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Conditions that skills, affixes and traps put on it, and what they look like.
public abstract partial class Actor
{
    public readonly List<ActorBehaviorState> behaviorList = [];
    public readonly List<ActorBuffState> buffStateList = [];
    public readonly List<ActorDebuffState> debuffStateList = [];

    /// <summary>Oldest first; only the newest is shown.</summary>
    public readonly List<MonsterDebufferObject> deBufferList = [];

    /// <summary>Off for a guard that stays stone when the boss wakes the others.</summary>
    public bool isPetrochemicalCanReset = true;

    /// <summary>How many skills hold it inactive.</summary>
    public int inactiveStateCount;

    /// <summary>Answers the count before.</summary>
    public virtual int InactiveInc() => inactiveStateCount++;

    /// <summary>Answers the count after.</summary>
    public virtual int InactiveDec() => inactiveStateCount = Math.Max(inactiveStateCount - 1, 0);

    public virtual void ChangeState(ActorState newState, bool isForced) => (state, isForceDied) = (newState, isForced);

    /// <summary>Who has no hit points left is dead.</summary>
    public virtual void CheckState()
    {
        if (Hp <= 0) state = ActorState.eDied;
    }

    /// <summary>What held healing back is gone.</summary>
    public virtual void RestoreState()
    {
        RemoveBehaviorState(ActorBehaviorState.eHpCanNotBeRestored);
        RemoveBehaviorState(ActorBehaviorState.eMpCanNotBeRestored);
    }

    public bool IsHasBehaviorState(ActorBehaviorState one) => behaviorList.Contains(one);

    public bool IsHasBuffState(ActorBuffState one) => buffStateList.Contains(one);

    public bool IsHasDebuffState(ActorDebuffState one) => debuffStateList.Contains(one);

    public void AddBehavoirState(ActorBehaviorState one)
    {
        if (!IsHasBehaviorState(one)) behaviorList.Add(one);
    }

    public void RemoveBehaviorState(ActorBehaviorState one) => behaviorList.Remove(one);

    public void Hold(ActorBehaviorState one, bool isHeld)
    {
        if (isHeld) AddBehavoirState(one);
        else RemoveBehaviorState(one);
    }

    public void AddBuffState(ActorBuffState one)
    {
        if (!IsHasBuffState(one)) buffStateList.Add(one);
    }

    public void RemoveBuffState(ActorBuffState one) => buffStateList.Remove(one);

    /// <summary>Immunities are the caller's concern.</summary>
    public void AddDebuffState(ActorDebuffState one, bool needEffect)
    {
        if (IsHasDebuffState(one)) return;
        debuffStateList.Add(one);
        if (needEffect) SetDeBufferEffect(true, one);
        if (one == ActorDebuffState.eStun) AudioManager.GetInstance()?.PlaySkillStun();
        else if (one == ActorDebuffState.eBleed) AudioManager.GetInstance()?.PlaySkillBleed();
        if (one != ActorDebuffState.ePetrochemical || this is not Monster) return;
        foreach (var affix in roundAffixList.ToArray()) affix.OnPetrochemicalDebuffSet();
    }

    public void RemoveDebuffState(ActorDebuffState one)
    {
        debuffStateList.Remove(one);
        SetDeBufferEffect(false, one);
    }

    public void SetDeBufferEffect(bool on, ActorDebuffState type)
    {
        var shown = deBufferList.Find(one => one.type == type);
        if (shown != null) deBufferList.Remove(shown);
        if (!on)
        {
            shown?.obj.Destroy();
            deBufferList.LastOrDefault()?.obj.SetActive(true);
            SetSpecialOperationForDebuff(false, type);
            return;
        }
        if (shown is null)
        {
            string path = GetDebuffObjName(type, out var place);
            if (path == "") return;
            var made = Templates.Instantiate(path, Owner);
            made.Position = place;
            SetSpecialOperationForDebuff(true, type);
            shown = new MonsterDebufferObject(type, made);
        }
        foreach (var other in deBufferList) other.obj.SetActive(false);
        shown.obj.SetActive(true);
        deBufferList.Add(shown);
    }

    public virtual void UnLoadBuffers() => deBufferList.ForEach(static one => one.obj.Destroy());

    /// <summary>The template of a debuff's look, empty for none, and its place on the actor.</summary>
    public virtual string GetDebuffObjName(ActorDebuffState type, out Vector2 addPosition)
    {
        addPosition = default;
        return "";
    }

    public virtual void SetSpecialOperationForDebuff(bool isOn, ActorDebuffState type) { }
}
