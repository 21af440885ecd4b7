namespace Gorvath;

/// <summary>The arena: nobody fights there yet.</summary>
public static class ArenaScene
{
    public static void ReviveOfDeposit(Hero hero) { }
}
