/*
 * Decides which state Input.Take changes; Text changes none there.
 */
namespace Gorvath.Engine;

public enum InputKind { PointerMove, PointerDown, PointerUp, Wheel, KeyDown, KeyUp, Text, PadButton, PadAxis }
