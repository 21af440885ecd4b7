namespace Gorvath;

/// <summary>Whoever asks the player something.</summary>
public interface IHintTarget
{
    /// <param name="index">0 to confirm, 1 to cancel.</param>
    void OnHintButtonClick(int index);
}
