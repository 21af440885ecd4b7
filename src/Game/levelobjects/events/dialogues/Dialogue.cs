namespace Gorvath;

/// <summary>
/// A conversation that is going on. It stands at a text until the player goes on or answers; on the way to the next one it
/// does what stands between them.
/// </summary>
public sealed class Dialogue
{
    private readonly Conversation conversation;
    private readonly DialogueValues values;
    private readonly Action<DialogueStep> cause;
    private List<DialogueStep> section;
    private int next;

    /// <param name="cause">Does what a line causes: a result, a condition, a lasting gift.</param>
    public Dialogue(Conversation conversation, DialogueValues values, Action<DialogueStep> cause)
    {
        (this.conversation, this.values, this.cause) = (conversation, values, cause);
        section = conversation.sections[conversation.start];
        GoOn();
    }

    /// <summary>What is said or told now. It stays while answers come without new words.</summary>
    public DialogueStep? Line { get; private set; }

    /// <summary>What the player can say; empty when he can only listen.</summary>
    public IReadOnlyList<DialogueStep> Choices { get; private set; } = [];

    public bool IsOver { get; private set; }

    /// <summary>False for an answer that costs what the player does not have, or gives what can't come.</summary>
    public bool CanChoose(DialogueStep choice) => values.IsMet(choice.terms) && FindVain(choice) == QuestEventResultType.eUnknow;

    /// <summary>What an answer would give and can't, if there is nothing else in it for him; <c>eUnknow</c> for all others.</summary>
    public QuestEventResultType FindVain(DialogueStep choice)
    {
        if (!choice.isForUse) return QuestEventResultType.eUnknow;
        var doubtful = ResultsOf(choice).Where(EventResultFactory.MayFail).ToList();
        return doubtful.Exists(EventResultFactory.IsOfUse) ? QuestEventResultType.eUnknow : doubtful.FirstOrDefault();
    }

    /// <summary>That comes at once of an answer, whatever is said to it.</summary>
    public bool Causes(DialogueStep choice, QuestEventResultType result) => ResultsOf(choice).Contains(result);

    /// <summary>Without luck this answer costs him his life, whatever he says after it.</summary>
    public bool IsDeadly(DialogueStep choice) => Hero.GetCurHero() is { } hero && !hero.IsSpared && Kills(hero, choice.target, hero.Hp, []);

    /// <summary>The player has listened. Answers are chosen instead.</summary>
    public void GoOn()
    {
        if (Choices.Count > 0) return;
        while (!IsOver)
        {
            if (next >= section.Count)
            {
                IsOver = true;
                return;
            }
            var step = section[next];
            if (step.type == DialogueStepType.eChoice)
            {
                TakeChoices();
                return;
            }
            next++;
            if (step.type is DialogueStepType.eSpeak or DialogueStepType.eTell)
            {
                Line = step;
                DoUpToChoices();
                return;
            }
            if (step.type != DialogueStepType.eGo) cause(step);
            else if (values.IsMet(step.terms)) Enter(step.target);
        }
    }

    public void Choose(DialogueStep choice)
    {
        if (!Choices.Contains(choice) || !CanChoose(choice)) return;
        Choices = [];
        Enter(choice.target);
        GoOn();
    }

    /// <summary>A text and the answers to it show together; what it causes in between happens at once.</summary>
    private void DoUpToChoices()
    {
        int last = next;
        while (last < section.Count && IsDeed(section[last].type)) last++;
        if (last == section.Count || section[last].type != DialogueStepType.eChoice) return;
        for (; next < last; next++) cause(section[next]);
        TakeChoices();
    }

    /// <summary>On the way that this hero would go.</summary>
    private IEnumerable<QuestEventResultType> ResultsOf(DialogueStep choice)
    {
        var steps = conversation.sections[choice.target];
        for (int i = 0; i < steps.Count; i++)
        {
            if (steps[i].type == DialogueStepType.eDo) yield return Enum.Parse<QuestEventResultType>(steps[i].target);
            if (steps[i].type == DialogueStepType.eGo && values.IsMet(steps[i].terms)) (steps, i) = (conversation.sections[steps[i].target], -1);
        }
    }

    /// <param name="life">What he has left when it begins.</param>
    /// <param name="before">The sections on the way to this one: a talk may lead back.</param>
    private bool Kills(Hero hero, string name, int life, string[] before)
    {
        if (before.Contains(name)) return false;
        var steps = conversation.sections[name];
        string[] way = [.. before, name];
        foreach (var step in steps)
        {
            if (step.type == DialogueStepType.eDo)
                life -= EventResultFactory.LossBy(hero, Enum.Parse<QuestEventResultType>(step.target), (int)values.NumberOf(step.value));
            if (life <= 0) return true;
            if (step.type != DialogueStepType.eGo || !values.IsMet(Array.FindAll(step.terms, static term => !term.IsLuck))) continue;
            if (Kills(hero, step.target, life, way)) return true;
            if (!Array.Exists(step.terms, static term => term.IsLuck)) return false;
        }
        var answers = steps.FindAll(step => step.type == DialogueStepType.eChoice && values.IsMet(step.seenIf) && CanChoose(step));
        return answers.Count > 0 && answers.TrueForAll(answer => Kills(hero, answer.target, life, way));
    }

    /// <summary>The content tool sees to it that one of them is always free.</summary>
    private void TakeChoices() =>
        Choices = [.. section.Skip(next).TakeWhile(static step => step.type == DialogueStepType.eChoice).Where(step => values.IsMet(step.seenIf))];

    private void Enter(string name) => (section, next) = (conversation.sections[name], 0);

    private static bool IsDeed(DialogueStepType type) =>
        type is DialogueStepType.eDo or DialogueStepType.eSet or DialogueStepType.eClear or DialogueStepType.eForever;
}
