using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The numbers that rise from it, one after the other.
public abstract partial class Actor
{
    private const float InfoPause = 0.2f;

    /// <summary>Seconds before the first number, when others come first.</summary>
    protected virtual float InfoDelay => 0;

    internal static readonly Color Harm = UI.Worse, Healing = UI.Better;

    public readonly Queue<InfoShowObject> infoQueue = new();

    public void PushShowInfo(string info, Color color) => infoQueue.Enqueue(new InfoShowObject(GetInfoShowPos(), info, color, IsCritical: false));

    public virtual Vector2 GetInfoShowPos() => Owner.Position;

    /// <param name="isDied">All that is left at once: in the next moment the actor is gone.</param>
    public virtual IEnumerator<Wait> PlayInfoShow(bool isDied)
    {
        while (true)
        {
            while (infoQueue.TryDequeue(out var info))
            {
                InfoShowFactory.Generate(info);
                if (!isDied) yield return Wait.Seconds(InfoPause);
            }
            if (isDied) yield break;
            yield return Wait.Until(() => infoQueue.Count > 0);
            if (InfoDelay > 0) yield return Wait.Seconds(InfoDelay);
        }
    }
}
