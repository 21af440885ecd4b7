using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One explanation. It either has a next button or wants the player to do something.</summary>
public sealed class TutorialStep(int index, string key)
{
    public readonly int index = index;

    /// <summary>What the player must click, on the canvas; null when he only reads.</summary>
    public Func<Vector2>? Target { get; init; }

    /// <summary>Where that is what the text is about.</summary>
    public Func<Box?>? Shown { get; init; }

    /// <summary>What else stays bright. Where nothing is framed or lit, the whole screen waits.</summary>
    public Func<Box?>? Lit { get; init; }

    public bool IsLitRound { get; init; }

    /// <summary>Answers a click there with the button that it asks for.</summary>
    public Action? Clicked { get; init; }

    /// <summary>What the pointer becomes there. On a monster it is the one of every fight, which hides no number.</summary>
    public CustomCursorType Cursor { get; init; } = CustomCursorType.eClick;

    /// <summary>Gives what the lesson needs to who has used it up by himself.</summary>
    public Action? Lend { get; init; }

    /// <summary>What the gamepad holds to use it.</summary>
    public string Held { get; init; } = "";

    /// <summary>Of the pointer.</summary>
    public int button;

    /// <summary>The next button closes the panel: the player goes on alone until something happens.</summary>
    public bool IsNextClose { get; init; }

    public Vector2 DetailBgPos { get; init; } = new(-62, -148);

    public void Show(TutorialTip tip)
    {
        Lend?.Invoke();
        string text = Localization.Get(key);
        if (Input.IsFinger && button == Input.RightButton) text += "\n[ffe6b0]" + Localization.Get("tt_finger");
        if (Clicked != null && GameData.GetUIControlType() == UIControlType.eJoyStick)
            text += "\n[ffe6b0]" + (Held == "" ? Localization.Get("tt_pad_clicks") : string.Format(Localization.Get("tt_pad"), Held));
        tip.spot.Need<TutorialClickGrid>().type = Cursor;
        tip.ShowDetail(text, DetailBgPos, Target?.Invoke(), Target is null, IsNextClose);
        if (Shown?.Invoke() is { } place) tip.PointAt(place);
        if (Lit?.Invoke() is { } lit) tip.Light(lit, IsLitRound);
    }
}
