using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath.Benchmark;

/// <summary>Listens, and gives the answer that serves him best.</summary>
internal sealed class Talking(Hand hand) : IHabit
{
    private const int Patience = 100;

    private int words;

    public bool Act()
    {
        if (!EventDialogueUI.IsTalking)
        {
            words = 0;
            return false;
        }
        if (++words > Patience) throw new StuckException($"{EventDispatcher.curEvent?.conversationName} never stops talking");
        var hall = EventDispatcher.GetInstance()!.controller;
        EventDialogueAnswer[] free = [.. hall.answers.Where(static answer => answer.Owner.IsShown && answer.button.IsUsable && answer.choice != null)];
        if (free.Length > 0) hand.Click(free.MaxBy(static answer => Answers.WorthOf(answer.choice!))!.Owner);
        else hand.Press(Keys.Space); // the first time it shows all words at once
        World.Run(0.1f);
        return true;
    }
}
