using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A strip of equal places that rests on whole ones. Two arrows move it, and drags.</summary>
public sealed class Carousel : Component
{
    private const float MoveTime = 0.2f;

    public required ScrollView scroll;
    public required UIButton btnLeft, btnRight;
    public required float itemWidth;
    public int itemsPerView = 1;

    /// <summary>A drag turns the page to where it went, instead of to the nearest place.</summary>
    public bool isPaged;

    /// <summary>The strip has come to rest.</summary>
    public Action? Rested;

    private int count;
    private float dragStart;

    /// <summary>Until it rests it goes nowhere else.</summary>
    public bool IsMoving { get; private set; }

    /// <summary>The first place that can be seen.</summary>
    public int Index { get; private set; }

    private int LastIndex => count - itemsPerView;

    /// <summary>Stands where one of so many places can be seen, also when hiding has ended a move half-way.</summary>
    public void Begin(int places, int shown = 0)
    {
        count = places;
        Index = Math.Clamp(shown - itemsPerView / 2, 0, Math.Max(LastIndex, 0));
        scroll.Offset = new Vector2(-Index * itemWidth, 0);
        Rest();
    }

    /// <param name="force">Also when it is there already: a drag may have left it beside the place.</param>
    public void GoToIndex(int index, bool force)
    {
        if (IsMoving || index < 0 || index > LastIndex || index == Index && !force) return;
        Index = index;
        scroll.Owner.Need<Newcomer>().Begin(); // another one lies below the hand now
        Run(MoveXSmooth(-index * itemWidth - scroll.Offset.X));
    }

    protected override void OnCreated()
    {
        scroll.Owner.Add(new Newcomer { Seconds = Newcomer.AskedFor });
        btnLeft.Clicked = () => GoToIndex(Index - 1, false);
        btnRight.Clicked = () => GoToIndex(Index + 1, false);
    }

    protected override void OnEnabled()
    {
        scroll.DragStarted = () => dragStart = Input.PointerPosition.X;
        scroll.DragFinished = GoToNearestIndex;
    }

    protected override void OnDisabled() => scroll.DragFinished = null;

    private void GoToNearestIndex()
    {
        float place = scroll.Offset.X / -itemWidth;
        if (place <= 0)
        {
            GoToIndex(0, false);
            return;
        }
        float wanted = !isPaged ? MathF.Round(place) : Input.PointerPosition.X < dragStart ? MathF.Ceiling(place) : MathF.Floor(place);
        GoToIndex(Math.Clamp((int)wanted, 0, LastIndex), true);
    }

    private IEnumerator<Wait> MoveXSmooth(float distance)
    {
        IsMoving = true;
        float from = scroll.Offset.X; // the strip's own spring must not add to it
        for (float elapsed = Clock.Delta; elapsed < MoveTime; elapsed += Clock.Delta)
        {
            scroll.Offset = new Vector2(from + distance * elapsed / MoveTime, 0);
            yield return Wait.Frame;
        }
        scroll.Offset = new Vector2(from + distance, 0);
        Rest();
    }

    private void Rest()
    {
        IsMoving = false;
        btnLeft.IsUsable = Index >= 1;
        btnRight.IsUsable = Index < LastIndex;
        Rested?.Invoke();
    }
}
