using Gorvath.Engine;

namespace Gorvath;

/// <summary>The buttons of a screen in their order, of which the gamepad has chosen one. With the mouse none is.</summary>
public sealed class JoyStickButtonCollection : Component
{
    private readonly List<IJoyStickButton> mButtons = [];
    private IJoyStickButton? mCurrent;

    public SceneObject[] objects = [];

    public int Count => mButtons.Count;

    public IJoyStickButton? Current
    {
        get => mCurrent;
        private set
        {
            mCurrent?.JoyStickUnSelect();
            mCurrent = value;
            mCurrent?.JoyStickSelect();
        }
    }

    /// <summary>Takes the buttons anew and chooses the first.</summary>
    public void Reset()
    {
        mButtons.Clear();
        foreach (var one in objects)
        {
            if (one.Get<IJoyStickButton>() is { } button) mButtons.Add(button);
        }
        SelectNext(true);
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

    /// <summary>The player may change hands at any time.</summary>
    protected override void OnStep()
    {
        if (GameData.GetUIControlType() != UIControlType.eMouse) Current ??= mButtons.Find(static button => button.JoyStickIsActive());
        else if (mCurrent != null) Current = null;
    }
}
