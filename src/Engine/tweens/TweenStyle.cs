/*
 * Decides whether a tween stops, wraps round or turns back on arrival.
 */
namespace Gorvath.Engine;

public enum TweenStyle { Once, Loop, PingPong }
