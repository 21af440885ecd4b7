/*
 * Plays the game the way a person would with a gamepad, a finger or a mouse with keys. A test
 * calls the abstract methods of Device, and each subclass turns them into input through Hand,
 * aiming at what it finds on the screen. Random choices come from a seeded Chance. ChangingDevice
 * makes no input itself but hands each call to one of four inner devices, and moves on to the next
 * when the thing in question changes.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What a player holds. He knows no other way to do things, and in windows he tries whatever there is.</summary>
internal abstract class Device(int seed)
{
    protected Chance Choice { get; } = new(seed);

    /// <summary>On the board.</summary>
    public abstract void Use(SceneObject thing);

    /// <summary>Presses something in the window, until it goes some day.</summary>
    public abstract void Answer(SceneObject window);

    public abstract void CastFirstSkill();

    /// <summary>Presses a button that is the screen's one choice, or golden.</summary>
    public abstract void GoOn(string text);

    /// <summary>Does what the tutorial asks for.</summary>
    public abstract void Obey(TutorialTip tip, bool asksWhat);

    /// <summary>
    /// Takes whatever is switched on and reacts to a pointer, but leaves out buttons that are not
    /// usable.
    /// </summary>
    protected static bool IsAnswer(Component one) => one is IPointerTarget and not Button { IsUsable: false } && one.IsOn;
}

internal sealed class PadDevice(int seed) : Device(seed)
{
    /// <summary>
    /// Steers the cursor towards the thing, first sideways, then up or down, looking anew after
    /// each push, and presses A. Taking up the pad also costs one of the 30 tries. If they run out,
    /// A is pressed wherever the cursor is.
    /// </summary>
    public override void Use(SceneObject thing)
    {
        for (int pushes = 0; pushes < 30; pushes++)
        {
            if (Cursor() is not { } cursor)
            {
                Hand.PressPad(JoyStickControl.LeftStickPress); // takes the pad up
                continue;
            }
            var way = thing.WorldPosition - cursor.WorldPosition;
            // Half a cell on the board: a smaller distance means that the cursor is already in the
            // right column or row.
            float cell = GameMacro.gridWidth * GameMacro.boardScale / 2;
            if (MathF.Abs(way.X) > cell) Hand.Push(JoyStickControl.LeftStickX, way.X > 0 ? 1 : -1);
            else if (MathF.Abs(way.Y) > cell) Hand.Push(JoyStickControl.LeftStickY, way.Y > 0 ? 1 : -1);
            else break;
        }
        Hand.PressPad(JoyStickControl.A);
    }

    public override void Answer(SceneObject window)
    {
        // Mostly presses a button, A more often than B, and otherwise pushes the stick in a random
        // direction, so that the choice in the window moves too.
        if (Choice.Range(0, 3) > 0) Hand.PressPad(Choice.Range(0, 4) == 0 ? JoyStickControl.B : JoyStickControl.A);
        else Hand.Push(Choice.Range(0, 2) == 0 ? JoyStickControl.LeftStickX : JoyStickControl.LeftStickY, Choice.Range(0, 2) == 0 ? 1 : -1);
    }

    public override void CastFirstSkill() => Hand.PressPad(JoyStickControl.Y, held: JoyStickControl.RightBumper);

    /// <summary>
    /// The text is not needed: A presses what the pad has chosen, which works because the button is
    /// the only one or the golden one.
    /// </summary>
    public override void GoOn(string text) => Hand.PressPad(JoyStickControl.A);

    public override void Obey(TutorialTip tip, bool asksWhat) => Hand.PressPad(JoyStickControl.A);

    /// <summary>
    /// The board and the tutorial each have their own cursor. The result is null while neither is
    /// shown, which tells Use to take up the pad.
    /// </summary>
    private static SceneObject? Cursor() =>
        ((SceneObject?[])[GorvathScene.GetInstance()?.gridSelectedSprite.Owner, TutorialScene.GetInstance()?.gridSelectedSprite.Owner])
            .FirstOrDefault(static one => one is { IsShown: true });
}

/// <summary>A finger, or the mouse with the keyboard beside it.</summary>
internal sealed class PointerDevice(int seed, bool isFinger) : Device(seed)
{
    public override void Use(SceneObject thing) => Press(thing.WorldPosition);

    public override void Answer(SceneObject window)
    {
        var answers = window.All<Component>().Where(IsAnswer).Select(static one => one.Owner).ToList();
        // A window with nothing to press, for instance while it is still opening, gets no input
        // this time.
        if (answers.Count > 0) Press(Middle(Choice.Pick(answers)));
    }

    public override void CastFirstSkill()
    {
        // A finger has no keys and must touch the first skill itself, which therefore has to
        // exist.
        if (isFinger) Press(SkillUI.GetSkillAtIndex(0)!.Owner.WorldPosition);
        else Hand.Press(global::Gorvath.Engine.Key.Q);
    }

    public override void GoOn(string text)
    {
        var labels = World.Roots.SelectMany(static root => root.All<Label>()).Where(label => label.IsOn && label.Text == Localization.Get(text));
        // Of several visible labels with this text the last one found is pressed. If there is
        // none, nothing happens.
        if (labels.LastOrDefault() is { } button) Press(button.CanvasBounds.Center);
    }

    /// <summary>
    /// Presses the tip's own button while that is active, otherwise the spot the tip points to.
    /// </summary>
    public override void Obey(TutorialTip tip, bool asksWhat) =>
        Press(tip.nextBtn.Owner.IsActive ? tip.nextBtn.Owner.WorldPosition : tip.spot.WorldPosition, asksWhat);

    private void Press(Vector2 at, bool asksWhat = false)
    {
        // To ask what something is, a finger stays down for 0.6 seconds and the mouse uses its
        // right button.
        if (isFinger) Hand.Touch(at, asksWhat ? 0.6f : 0);
        else Hand.Click(at, asksWhat ? Input.RightButton : Input.LeftButton);
    }

    /// <summary>
    /// The position of a widget need not be its middle, so its bounds are preferred. Things without
    /// a widget are pressed at their position.
    /// </summary>
    private static Vector2 Middle(SceneObject one) => one.Get<Widget>()?.CanvasBounds.Center ?? one.WorldPosition;
}

/// <summary>Puts down one thing for the other at every screen, window and turn.</summary>
internal sealed class ChangingDevice(int seed) : Device(seed)
{
    private readonly Device[] devices =
        [new PadDevice(seed), new PointerDevice(seed, isFinger: true), new PadDevice(seed), new PointerDevice(seed, isFinger: false)];
    private object? seen;
    private int turn;

    public override void Use(SceneObject thing) => For(thing).Use(thing);

    public override void Answer(SceneObject window) => For(window).Answer(window);

    public override void CastFirstSkill() => For("skill").CastFirstSkill();

    public override void GoOn(string text) => For(text).GoOn(text);

    public override void Obey(TutorialTip tip, bool asksWhat) => For(TutorialTip.TutorialStepIndex).Obey(tip, asksWhat);

    /// <summary>
    /// The same thing twice in a row keeps the device. The first call makes turn 1 and so begins
    /// with the finger; the next different things get the pad, the mouse and, as 4 % 4 is 0, the
    /// first pad.
    /// </summary>
    private Device For(object what)
    {
        if (!what.Equals(seen)) turn++;
        seen = what;
        return devices[turn % devices.Length];
    }
}
