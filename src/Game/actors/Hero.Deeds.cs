using Gorvath.Engine;

namespace Gorvath;

// What he has begun, and what works a moment later.
public sealed partial class Hero
{
    private readonly List<TimedTask> deeds = [];

    /// <summary>
    /// Something that he has thrown, cast, used or set off has not done its work yet. It is for the board on which he stands, so he leaves
    /// that by no gate before.
    /// </summary>
    public bool IsBusy => deeds.Exists(static one => one.IsRunning) || SkillFxManager.Works.Count > 0;

    /// <summary>Begins a deed that takes its time.</summary>
    public void Undertake(IEnumerator<Wait> deed)
    {
        deeds.RemoveAll(static one => !one.IsRunning);
        deeds.Add(Run(deed));
    }

    /// <summary>He has left the board for which they were.</summary>
    public void StopDeeds() => deeds.ForEach(static one => one.Stop());
}
