using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The buttons of a screen in their order, of which the gamepad has chosen one. With the mouse none is.</summary>
public sealed class JoyStickButtonCollection : Component
{
    private readonly List<IJoyStickButton> mButtons = [];
    private IJoyStickButton? mCurrent;
    private Sprite? frame;

    public SceneObject[] objects = [];

    /// <summary>Where a button's own light is hardly seen: the chosen one has the frame of the cursor on the board.</summary>
    public bool IsFramed { get; init; }

    public int Count => mButtons.Count;

    public IJoyStickButton? Current
    {
        get => mCurrent;
        private set
        {
            mCurrent?.JoyStickUnSelect();
            mCurrent = value;
            mCurrent?.JoyStickSelect();
            ShowFrame();
        }
    }

    private IJoyStickButton? First =>
        mButtons.Find(static button => button.IsChosen) ?? mButtons.Find(static button => button.JoyStickIsActive() && !button.IsDoubtful)
        ?? mButtons.Find(static button => button.JoyStickIsActive());

    /// <summary>Takes the buttons anew and chooses the first. Whoever shows them calls it each time, whatever hand the player uses: it may change.</summary>
    public void Reset()
    {
        Current = null;
        mButtons.Clear();
        foreach (var one in objects)
        {
            // A row may hold a plain button beside the part that shows what is chosen.
            if (one.Components.OfType<IJoyStickButton>().MinBy(static part => part is UIButton) is { } button) mButtons.Add(button);
        }
        if (GameData.GetUIControlType() != UIControlType.eMouse) Current = First;
    }

    /// <summary>The next button that may be chosen, or the one before; after the last comes the first.</summary>
    public void SelectNext(bool after)
    {
        if (GameData.GetUIControlType() == UIControlType.eMouse || Count == 0) return;
        int step = after ? 1 : Count - 1;
        int current = mCurrent is null ? -1 : mButtons.IndexOf(mCurrent);
        int next = current < 0 ? (after ? 0 : Count - 1) : (current + step) % Count;
        for (int tries = 0; tries < Count; tries++, next = (next + step) % Count)
        {
            if (next == current || !mButtons[next].JoyStickIsActive()) continue;
            Current = mButtons[next];
            return;
        }
    }

    public void Select(int index)
    {
        if (GameData.GetUIControlType() == UIControlType.eMouse || index < 0 || index >= Count || !mButtons[index].JoyStickIsActive()) return;
        Current = mButtons[index];
    }

    /// <summary>For buttons in a row: the stick chooses one, A presses it or does what the screen wants. False when neither was moved.</summary>
    public bool ProcessRow(Action? confirm = null)
    {
        if (GameControl.GetInstance() is not { } pad) return false;
        float aside = pad.GetButtonDown(JoyStickControl.LeftStickX);
        if (pad.GetButtonDown(JoyStickControl.A) > 0) (confirm ?? (() => Current?.JoyStickClick()))();
        else if (aside != 0) SelectNext(aside > 0);
        else return false;
        return true;
    }

    /// <summary>A button that was hidden has lost its light.</summary>
    protected override void OnEnabled() => mCurrent?.JoyStickSelect();

    /// <summary>The player may change hands at any time.</summary>
    protected override void OnStep()
    {
        if (GameData.GetUIControlType() != UIControlType.eMouse) Current ??= First;
        else if (mCurrent != null) Current = null;
    }

    private void ShowFrame()
    {
        if (!IsFramed) return;
        frame ??= Owner.AddFrame("frame_spot", 0, 0, 42, 42);
        frame.Owner.SetActive(mCurrent != null);
        if ((mCurrent as Component)?.Get<Widget>()?.CanvasBounds is not { } place) return;
        frame.Owner.WorldPosition = place.Center;
        frame.Size = new Vector2(place.Right - place.Left, place.Top - place.Bottom) + new Vector2(6);
    }
}
