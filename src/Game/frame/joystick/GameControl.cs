using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Gives each frame's input to whoever it is meant for: keys to the dialog manager, the gamepad to the panel on top. The
/// hand that does something has the game: pad, or mouse, keys and finger. A press that takes over from the other hand answers
/// no window, since that was arranged for the other one.
/// </summary>
public sealed class GameControl : Component
{
    /// <summary>A held axis reports again after so many seconds.</summary>
    private const float axisInputDuration = 1;

    /// <summary>Canvas units. A mouse that trembles on its table is in nobody's hand.</summary>
    private const float Trembling = 3;

    private static readonly string[] Buttons =
    [
        JoyStickControl.A, JoyStickControl.B, JoyStickControl.X, JoyStickControl.Y, JoyStickControl.LeftBumper, JoyStickControl.RightBumper,
        JoyStickControl.Back, JoyStickControl.Start, JoyStickControl.LeftStickPress, JoyStickControl.RightStickPress,
    ];
    private static readonly string[] Axes =
    [
        JoyStickControl.LeftTrigger, JoyStickControl.RightTrigger, JoyStickControl.LeftStickX, JoyStickControl.LeftStickY,
        JoyStickControl.RightStickX, JoyStickControl.RightStickY, JoyStickControl.DPadX, JoyStickControl.DPadY,
    ];

    /// <summary>What the keys do while the player holds the mouse; once a frame.</summary>
    public static Action? Keyboard;

    private static GameControl? mInstance;

    /// <summary>Sorted; the last one lies on top.</summary>
    private readonly List<JoyStickPanelInfo> mPanelList = [];

    /// <summary>What each input does in this frame.</summary>
    private readonly Dictionary<string, float> mKeyDownDic = Buttons.Concat(Axes).ToDictionary(static name => name, static _ => 0f);

    /// <summary>When each axis was last reported, in game time; 0 when it has been let go since.</summary>
    private readonly Dictionary<string, double> mAxisInputTimeDic = Axes.ToDictionary(static name => name, static _ => 0.0);

    private readonly HashSet<string> tilted = [];
    private Vector2 lastPointer;
    private bool isWithheld;

    /// <summary>A press too many is no turn until then, unless he has done something else since.</summary>
    private double lateUntil;

    /// <summary>What lies on top has just come up; a press would be meant for what was there before.</summary>
    public bool IsTopNew => mPanelList is [.., { panel: Component top } info]
        && (Newcomer.Holds(top.Owner) || info.priority == JoyStickPanelPriority.eScene && Clock.RealTime < lateUntil);

    public static GameControl? GetInstance() => mInstance.OrNone();

    /// <summary>1 for a button that went down in this frame, an axis' value in the frames in which it reports, else 0.</summary>
    public float GetButtonDown(string key) => mKeyDownDic.GetValueOrDefault(key);

    /// <summary>Puts it on top of its band, also when it is registered already.</summary>
    public void RegistPanel(IJoyStickPanel panel, JoyStickPanelPriority priority)
    {
        var info = new JoyStickPanelInfo(panel, Clock.Time, priority);
        int known = mPanelList.FindIndex(one => one.panel == panel);
        if (known < 0) mPanelList.Add(info);
        else mPanelList[known] = info;
        var sorted = mPanelList.OrderBy(static one => one.priority).ThenBy(static one => one.insertTime).ToList(); // equals keep their order
        mPanelList.Clear();
        mPanelList.AddRange(sorted);
    }

    public void UnRegistPanel(IJoyStickPanel panel)
    {
        int known = mPanelList.FindIndex(one => one.panel == panel);
        if (known < 0) return;
        if (mPanelList[known].priority > JoyStickPanelPriority.eScene) TakeLateClick();
        mPanelList.RemoveAt(known);
    }

    /// <summary>The press has closed a window, or taken an aim back: one too many for it is no turn.</summary>
    public void TakeLateClick()
    {
        if (Input.PadDown(JoyStickControl.A)) lateUntil = Clock.RealTime + Newcomer.AskedFor;
    }

    /// <summary>The hand has changed.</summary>
    public void TellHand()
    {
        foreach (var info in mPanelList.ToArray()) info.panel.OnHandChange();
    }

    protected override void OnCreated()
    {
        if (mInstance.Exists())
        {
            Owner.Destroy();
            return;
        }
        mInstance = this;
        Owner.KeepAcrossScenes();
    }

    protected override void OnEnabled() => Input.Received += FollowHand;

    protected override void OnDisabled() => Input.Received -= FollowHand;

    protected override void OnStep()
    {
        if (GameData.GetUIControlType() == UIControlType.eMouse) Keyboard?.Invoke();
        else ProcessPad();
        isWithheld = false;
    }

    private void FollowHand(InputEvent e)
    {
        bool isPad = e.Kind switch
        {
            InputKind.PadButton => e.Value > 0,
            InputKind.PadAxis => BeginsToTilt(e.Text),
            _ => false,
        };
        bool isMouse = e.Kind switch
        {
            InputKind.PointerMove => Vector2.Distance(e.Position, lastPointer) > Trembling && !e.IsFinger, // its press comes next
            InputKind.PointerDown or InputKind.Wheel or InputKind.KeyDown => true,
            _ => false,
        };
        bool wasMouse = GameData.GetUIControlType() == UIControlType.eMouse;
        if ((wasMouse || isMouse) && e.Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp) lastPointer = e.Position;
        if (!(wasMouse ? isPad : isMouse)) return;
        bool isWindow = mPanelList is [.., { priority: > JoyStickPanelPriority.eScene }];
        GameData.ChangeUIControlType(isPad ? UIControlType.eJoyStick : UIControlType.eMouse);
        isWithheld = isPad && isWindow;
        if (e.Kind == InputKind.PointerDown && isWindow) Pointer.WithholdClick();
    }

    /// <summary>A stick that never rests would keep the mouse out.</summary>
    private bool BeginsToTilt(string axis)
    {
        bool wasTilted = tilted.Count > 0;
        if (Input.PadAxis(axis) == 0) tilted.Remove(axis);
        else tilted.Add(axis);
        return !wasTilted && tilted.Count > 0;
    }

    private void ProcessPad()
    {
        if (Axes.Any(static axis => Input.PadAxis(axis) != 0) || Buttons.Any(static one => one != JoyStickControl.A && Input.PadDown(one))) lateUntil = 0;
        bool isEarly = IsTopNew;
        if (isEarly && Input.PadDown(JoyStickControl.A) && mPanelList[^1] is { priority: > JoyStickPanelPriority.eScene, panel: Component window })
            window.Owner.GetAbove<Newcomer>()?.Refused?.Invoke(); // too soon, as for the mouse
        foreach (string button in Buttons)
        {
            bool isHeard = button == JoyStickControl.B || !isEarly; // the way back is always open
            mKeyDownDic[button] = Input.PadDown(button) && isHeard ? 1 : 0;
        }
        foreach (string axis in Axes) mKeyDownDic[axis] = Report(axis);
        if (mPanelList.Count > 0 && !isWithheld) mPanelList[^1].panel.ProcessJoyStickInput();
    }

    private float Report(string axis)
    {
        float value = Input.PadAxis(axis);
        if (value == 0) mAxisInputTimeDic[axis] = 0;
        if (value == 0 || Clock.Time - mAxisInputTimeDic[axis] <= axisInputDuration) return 0;
        mAxisInputTimeDic[axis] = Clock.Time;
        return value;
    }
}
