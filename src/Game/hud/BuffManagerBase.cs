namespace Gorvath;

/// <summary>The icons of the hero's buffs: how often each is there.</summary>
public sealed class BuffManagerBase : Singleton<BuffManagerBase>
{
    private readonly Dictionary<ActorBuffState, int> counts = [];

    public void setBuff(ActorBuffState state, int count)
    {
        if (count == 0) counts.Remove(state);
        else counts[state] = count;
    }

    public int GetBuffCount(ActorBuffState state) => counts.GetValueOrDefault(state);
}
