using System.Numerics;
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath;

/// <summary>
/// The hall in which conversations take place: who speaks stands to the left, his words appear letter by letter, and below
/// them what the player can say.
/// </summary>
public sealed partial class EventDialogueUI : Component
{
    private const int MostAnswers = 5;

    /// <summary>Characters a second. A Chinese or Japanese one says as much as three letters.</summary>
    private const float LatinPace = 60, WidePace = 24;

    private static readonly Keys[] Numbers = [Keys.D1, Keys.D2, Keys.D3, Keys.D4, Keys.D5];

    public required Sprite window, portrait, namePlate;
    public required Label nameLabel, wordsLabel;
    public required UIButton nextBtn;
    public required EventDialogueAnswer[] answers;
    public required JoyStickButtonCollection buttonCollection;
    public required Tween[] tweens;

    private Conversation conversation = new();
    private DialogueValues values = null!;
    private Dialogue? dialogue;
    private DialogueStep? line;
    private string speaker = "";
    private float shown;
    private (int, int, int, int, int) means;
    private bool isAsked;
    private Vector2 lastPointer;
    private EventDialogueAnswer? focus;

    /// <summary>The player talks: keys mean answers now.</summary>
    public static bool IsTalking => EventDispatcher.GetInstance() is { controller.dialogue: not null };

    /// <summary>What is said now; null when nobody talks.</summary>
    public Dialogue? Current => dialogue;

    /// <summary>On the golden plate: what the next key press answers.</summary>
    public EventDialogueAnswer? Focus
    {
        get => focus;
        set
        {
            focus = value;
            foreach (var answer in answers) answer.ShowFocus(answer == value);
        }
    }

    /// <summary>What answers may cost him.</summary>
    private static (int, int, int, int, int) Means => Hero.GetCurHero() is { } hero
        ? (hero.Hp, GameData.userProperty?.goldCoins ?? 0, MagicBltUI.MagicVal, hero.Mp, hero.curArmor) : default;

    private bool HasBody { get; set; }

    private bool IsTyping => shown < wordsLabel.Letters.Text.Length;

    private IEnumerable<EventDialogueAnswer> Free => answers.Where(static answer => answer.Owner.IsActive && answer.button.IsUsable);

    /// <param name="first">Who begins.</param>
    public void Open(Conversation talk, DialogueValues known, Action<DialogueStep> cause, string first)
    {
        SkillFxManager.Land(); // the answers name prices
        (conversation, values) = (talk, known);
        speaker = talk.speakers.ContainsKey(first) ? first : talk.speakers.Keys.First(); // a gate does not know who guards it
        Owner.SetActive(true);
        tweens.OfType<PositionTween>().First().From = EventDispatcher.CurNpcPos;
        foreach (var tween in tweens)
        {
            tween.Reset();
            tween.PlayForward();
        }
        line = null;
        dialogue = new Dialogue(talk, known, cause);
        Refresh();
    }

    public void Close()
    {
        dialogue = null;
        Owner.SetActive(false);
        CommonTooltip.GetInstance()?.TakeLateClick();
    }

    /// <summary>Shows all words at once, or goes on when they stand there and want no answer.</summary>
    public void OnContinueClick()
    {
        if (dialogue is null || Newcomer.Holds(Owner)) return;
        if (IsTyping)
        {
            shown = wordsLabel.Letters.Text.Length;
            ShowLetters();
        }
        else if (dialogue.Choices.Count == 0)
        {
            dialogue.GoOn();
            Refresh();
        }
    }

    public void Choose(EventDialogueAnswer answer)
    {
        if (dialogue is null || answer.choice is not { } choice) return;
        FollowMeans(dialogue); // he has seen what it was before
        if (Newcomer.Holds(answer.Owner)) return;
        if (!dialogue.CanChoose(choice))
        {
            Refuse(answer);
            return;
        }
        dialogue.Choose(choice);
        Refresh();
    }

    /// <summary>Gives the first answer that can be given, until all is said.</summary>
    public void AnswerToTheEnd()
    {
        while (dialogue is { IsOver: false } talk)
        {
            if (talk.Choices.Count == 0) talk.GoOn();
            else if (talk.Choices.FirstOrDefault(talk.CanChoose) is { } answer) talk.Choose(answer);
            else break;
        }
        Refresh();
    }

    protected override void OnStep()
    {
        if (dialogue is null) return;
        FollowMeans(dialogue);
        if (IsTyping)
        {
            shown += Clock.Delta * (GameData.IsWrittenWide ? WidePace : LatinPace);
            ShowLetters();
        }
        if (CommonTooltipPanelBase.currentPanel is null && !CommonTooltip.IsExitOpen) ProcessKeys();
    }

    protected override void OnEnabled() => Screen.Resized += Layout;

    protected override void OnDisabled() => Screen.Resized -= Layout;

    /// <summary>Of the languages that a text has, the player's one.</summary>
    private static string TextIn(Dictionary<string, string> texts)
    {
        string id = GameMacro.languageName[(int)MorvaneConfig.GetInstance().language];
        string chinese = texts.GetValueOrDefault("zh", "");
        return id switch
        {
            "chs" => chinese,
            "chs-hexie" => texts.GetValueOrDefault("hexie", chinese),
            _ => texts.GetValueOrDefault(id, texts.GetValueOrDefault("en", "")),
        };
    }

    private static void Refuse(EventDialogueAnswer answer)
    {
        UI.Refuse(answer.Owner);
        CommonTooltip.Instance?.ShowToast(Localization.Get(answer.LackKey), 2, false);
    }

    private void ProcessKeys()
    {
        if (Input.KeyDown(Keys.Space) || Input.KeyDown(Keys.Return))
        {
            if (!IsTyping && focus is { Owner.IsActive: true } chosen) Choose(chosen);
            else OnContinueClick();
            return;
        }
        if (Input.KeyDown(Keys.Down) || Input.KeyDown(Keys.Up)) MoveFocus(Input.KeyDown(Keys.Down) ? 1 : -1);
        int number = Array.FindIndex(Numbers, Input.KeyDown);
        if (number >= 0 && answers[number].Owner.IsActive) Choose(answers[number]);
        else if (Pointer.Hovered?.GetAbove<EventDialogueAnswer>() is { button.IsUsable: true } hovered
            && hovered != focus && Input.PointerPosition != lastPointer) Focus = hovered;
        lastPointer = Input.PointerPosition;
    }

    private void MoveFocus(int by)
    {
        var free = Free.ToList();
        if (free.Count > 0) Focus = free[(free.IndexOf(focus!) + by + free.Count) % free.Count];
    }

    private void Refresh()
    {
        if (dialogue is null) return; // it was ended by what came of it
        if (dialogue.IsOver)
        {
            Close();
            EventDispatcher.GetInstance()?.OnDialogueEnd();
            return;
        }
        if (dialogue.Line is { } now && now != line)
        {
            line = now;
            shown = 0;
            if (now.type == DialogueStepType.eSpeak) speaker = now.target;
            wordsLabel.Text = values.Fill(TextIn(now.texts));
            wordsLabel.Look = wordsLabel.Look with { Color = now.type == DialogueStepType.eTell ? UI.Sand : UI.Cream };
        }
        ShowSpeaker();
        FillAnswers(dialogue);
        ShowAnswers(false);
        ShowLetters();
    }

    /// <summary>
    /// An arrow has hit him, or a coin has landed. The gold leaves an answer that he hasn't been warned of, or can't give any more. Where
    /// anything reads otherwise now, or has moved, no click counts that was already on its way.
    /// </summary>
    private void FollowMeans(Dialogue talk)
    {
        if (means == Means) return;
        bool wasSafe = Focus is { IsDoubtful: false };
        string read = Read();
        FillAnswers(talk);
        if (Focus is { button.IsUsable: false } || wasSafe && Focus is { IsDoubtful: true }) ShowAnswers(true);
        else Focus = focus;
        if (read == Read()) return;
        foreach (var answer in answers) answer.Owner.Need<Newcomer>().Begin();

        string Read() => string.Join('\n', answers.Select(static answer => $"{answer.textLabel.Text} {answer.costLabel.Text} {answer.button.IsUsable}"));
    }

    private void FillAnswers(Dialogue talk)
    {
        means = Means;
        for (int i = 0; i < answers.Length; i++)
        {
            var choice = talk.Choices.ElementAtOrDefault(i);
            string warning = choice != null && talk.Causes(choice, QuestEventResultType.eBetrayalGod) ? GodGrid.TellRevenge("\n") : "";
            if (choice != null && talk.IsDeadly(choice)) warning += $"\n[ff7a68]{Localization.Get("at_talk_deadly")}[-]";
            answers[i].Fill(choice, values, TextIn, warning, choice is null ? QuestEventResultType.eUnknow : talk.FindVain(choice));
        }
        Layout();
    }

    private void ShowSpeaker()
    {
        string picture = "portrait_" + speaker;
        HasBody = Pictures.Find(picture) != null;
        portrait.SpriteName = HasBody ? picture : "head_" + speaker;
        portrait.Size = HasBody ? default : new Vector2(124);
        nameLabel.Text = conversation.speakers.TryGetValue(speaker, out var names) ? TextIn(names) : "";
        namePlate.Owner.SetActive(nameLabel.Text != "");
    }

    /// <summary>Answers come when all is said.</summary>
    private void ShowLetters()
    {
        wordsLabel.ShownCount = (int)shown;
        if (!isAsked && !IsTyping && dialogue is { Choices.Count: > 0 }) ShowAnswers(true);
    }

    private void ShowAnswers(bool show)
    {
        isAsked = show;
        nextBtn.Owner.SetActive(dialogue is { Choices.Count: 0 });
        foreach (var answer in answers) answer.Owner.SetActive(show && answer.choice != null);
        Focus = show ? Free.OrderBy(static answer => answer.IsDoubtful).FirstOrDefault() : null;
        buttonCollection.Reset(); // begins with the gold
    }
}
