using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// What happens to the player and is told only once: a rule, a prize, a loss. It waits until nobody speaks, nothing is open and no
/// answer to a click stands. What comes together becomes one message, as far as it has room. Whatever is covered before he can
/// have read it is told again.
/// </summary>
public sealed class Tidings : Component
{
    private const float SecondsForMore = 1;

    public required CommonToolTipToast toast;

    private readonly List<News> waiting = [], told = [];
    private string shown = "";

    /// <summary>What waits has no room beside what stands there.</summary>
    private bool isFull;

    /// <summary>The message that stands is one of these.</summary>
    public bool IsTelling => told.Count > 0 && toast.Owner.IsShown && toast.label.Text == shown;

    /// <param name="text">Asked for when its moment has come; null when it no longer matters.</param>
    /// <param name="seconds">So long it stands.</param>
    /// <param name="isLasting">It matters also when the run is over.</param>
    public void Add(Func<string?> text, float seconds, bool isLasting) => waiting.Add(new News(text, seconds, isLasting));

    /// <summary>The run is over, and with it most of what there was to tell.</summary>
    public void ForgetRun()
    {
        waiting.RemoveAll(static news => !news.IsLasting);
        told.RemoveAll(static news => !news.IsLasting);
    }

    /// <summary>A window or a conversation that comes in the same frame comes first.</summary>
    protected override void OnLateStep() => Tell();

    private void Tell()
    {
        if (waiting.Count + told.Count == 0) return;
        bool isQuiet = CommonTooltipPanelBase.IsQuiet();
        if (told.Count > 0 && !(IsTelling && isQuiet)) Break();
        if (waiting.Count == 0 || !isQuiet || toast.Owner.IsShown && (isFull || !IsTelling)) return;
        isFull = false;
        told.RemoveAll(static news => news.Stood >= news.Seconds || string.IsNullOrEmpty(news.Text()));
        var lines = told.Select(static news => news.Text()!).ToList();
        int before = told.Count;
        while (waiting.Count > 0)
        {
            var next = waiting[0];
            string text = next.Text() ?? "";
            bool isKnown = text == "" || lines.Contains(text);
            isFull = !isKnown && lines.Count > 0 && !toast.HasRoom(string.Join('\n', [.. lines, text]));
            if (isFull) break;
            waiting.RemoveAt(0);
            if (isKnown) continue;
            next.ShownAt = Clock.Time;
            told.Add(next);
            lines.Add(text);
        }
        if (told.Count == before) return;
        shown = string.Join('\n', lines);
        toast.Owner.SetActive(false); // with the timer of what stood there
        toast.Show(shown, told.Max(static news => news.Seconds - news.Stood) + SecondsForMore * (told.Count - 1), false);
    }

    /// <summary>Its time is over, or something else has come: a window, or the answer to a click.</summary>
    private void Break()
    {
        if (IsTelling) toast.Owner.SetActive(false);
        told.ForEach(static news => news.Read += news.Stood);
        waiting.InsertRange(0, told.Where(static news => news.Read < news.Seconds / 2));
        told.Clear();
    }

    private sealed class News(Func<string?> text, float seconds, bool isLasting)
    {
        public Func<string?> Text => text;
        public float Seconds => seconds;
        public bool IsLasting => isLasting;
        public double ShownAt { get; set; }
        public float Stood => (float)(Clock.Time - ShownAt);

        /// <summary>Seconds before it was covered: several short looks are a long one.</summary>
        public float Read { get; set; }
    }
}
