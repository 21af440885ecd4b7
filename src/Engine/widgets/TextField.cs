/*
 * Turns keys, typed text and presses into edits of a label and a blinking caret. Focus subscribes
 * the field to Input.Received and Blur takes it off again; the static Focused lets only one field
 * listen at a time. Events pass through Take, which moves the caret index or assigns Text, and the
 * Text setter enforces the length and reports changes. OnStep then places the caret from that
 * index, so moving it needs no further call.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Lets a person type into the label of the child "text". While one has the focus the keys belong to it.</summary>
public sealed class TextField : Component, IPointerTarget
{
    private Label? label;
    private SceneObject caret = null!;
    /// <summary>
    /// Index of the letter before which the caret stands, from 0 to the length of the text; at the
    /// length it stands behind the last letter.
    /// </summary>
    private int place;

    /// <summary>The field that takes what is typed, or null.</summary>
    public static TextField? Focused { get; private set; }

    public int MaxLength { get; set; } = 64;

    /// <summary>Runs after each change.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The return key.</summary>
    public Action<string>? Submitted { get; set; }

    public bool HasFocus => Focused == this;

    public string Text
    {
        get => Label.Text;
        // Cuts to MaxLength before comparing, so a value that differs only in the part cut off
        // changes nothing and Changed stays silent. The caret is only pulled back into the text,
        // never moved forward.
        set
        {
            if (value.Length > MaxLength) value = value[..MaxLength];
            if (value == Label.Text) return;
            Label.Text = value;
            place = Math.Min(place, value.Length);
            Changed?.Invoke(value);
        }
    }

    private Label Label => label ??= Owner.Child("text")?.Get<Label>() ?? throw new InvalidOperationException($"'{Owner}' has no child \"text\" with a label");

    /// <summary>
    /// Blurs the old holder first, even when it is this field, so Take is never subscribed twice.
    /// </summary>
    public void Focus()
    {
        Focused?.Blur();
        Focused = this;
        place = Text.Length;
        Input.Received += Take;
    }

    public void Blur()
    {
        // Without this check a field being disabled would take the focus from another one.
        if (!HasFocus) return;
        Focused = null;
        Input.Received -= Take;
    }

    public void OnPointerPress(bool isDown)
    {
        if (!isDown) return;
        if (!HasFocus) Focus();
        // Focus puts the caret at the end; the press then moves it to the letter hit, so the order
        // matters.
        var at = Label.Owner.ToLocal(Input.PointerPosition);
        // The object's y points up, that of the letters down from the top left corner. With Left
        // -50 and Top 10, a press at (-40, 4) becomes (10, 6).
        place = Label.Letters.IndexAt(new Vector2(at.X - Label.Bounds.Left, Label.Bounds.Top - at.Y));
    }

    protected override void OnCreated()
    {
        Label.Style = Label.Style with { HasMarks = false };
        // A child of the label's object, so the label's Bounds serve directly as its coordinates
        // in OnStep.
        caret = new SceneObject("caret", Label.Owner, isActive: false);
        caret.Add(new Shade(Label.Look.Color, 1, Label.Style.Size * 1.1f) { Depth = Label.Depth + 1 });
    }

    protected override void OnDisabled() => Blur();

    protected override void OnStep()
    {
        // Lit for the first 0.6 of each whole unit of real time: at 3.4 it shows, at 3.7 it
        // doesn't.
        bool isLit = HasFocus && Clock.RealTime % 1 < 0.6;
        caret.SetActive(isLit);
        if (!isLit) return;
        var letters = Label.Letters;
        var corner = letters.PlaceOf(place);
        caret.Position = new Vector2(Label.Bounds.Left + corner.X + 0.5f, Label.Bounds.Top - corner.Y - letters.LineHeight / 2);
    }

    private void Take(InputEvent e)
    {
        // A press on the field itself keeps the focus; a press anywhere else gives it up.
        if (e.Kind == InputKind.PointerDown && Pointer.Hovered != Owner) Blur();
        else if (e.Kind == InputKind.Text) Insert(e.Text);
        else if (e.Kind == InputKind.KeyDown) Take(e.Key);
    }

    private void Take(Key key)
    {
        switch (key)
        {
            case Key.Left: place = Math.Max(place - 1, 0); break;
            case Key.Right: place = Math.Min(place + 1, Text.Length); break;
            case Key.Home: place = 0; break;
            case Key.End: place = Text.Length; break;
            case Key.Backspace when place > 0:
                place--;
                Text = Text.Remove(place, 1);
                break;
            case Key.Delete when place < Text.Length: Text = Text.Remove(place, 1); break;
            // Without a control key V matches no case here, and the letter comes in as a Text
            // event instead.
            case Key.V when Input.KeyHeld(Key.LeftControl) || Input.KeyHeld(Key.RightControl): Insert(App.ReadClipboard()); break;
            case Key.Return: Submitted?.Invoke(Text); break;
            case Key.Escape:
                Blur();
                Input.UseUp(Key.Escape); // it leaves the field, not the window around it
                break;
        }
    }

    private void Insert(string typed)
    {
        string clean = string.Concat(typed.Where(static c => !char.IsControl(c)));
        // Only as much as still fits goes in; the rest of a long paste is dropped.
        clean = clean[..Math.Min(clean.Length, MaxLength - Text.Length)];
        if (clean == "") return;
        int end = place + clean.Length;
        Text = Text.Insert(place, clean);
        // The setter leaves the caret before the new letters. "xy" put at 1 into "ab" gives "axyb"
        // with the caret at 3.
        place = end;
    }
}
