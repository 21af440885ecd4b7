using Gorvath.Engine;

namespace Gorvath;

// Numbers that rise: first the deeds, all at once, then the score, then the coins.
public sealed partial class GameOverUI
{
    private const float ScoreRest = 1.5f;

    private List<int> valuesList = [];
    private bool[] mLabelCalculateEnd = [];

    public void OnPlayTweenEnd()
    {
        mLabelCalculateEnd = new bool[labelsList.Count];
        Run(PlayAnimSound());
        for (int i = 0; i < labelsList.Count; i++) Run(PlayAnim(i));
    }

    /// <summary>One sound after the other.</summary>
    private static IEnumerator<Wait> PlayAnimSound()
    {
        while (!isEnd)
        {
            var sound = AudioManager.GetInstance()?.PlayScoreChange();
            yield return Wait.Frame;
            yield return Wait.Until(() => isEnd || sound.OrNone() is not { IsPlaying: true });
        }
    }

    private IEnumerator<Wait> PlayAnim(int index)
    {
        yield return Wait.For(Run(Count(labelsList[index], valuesList[index])));
        mLabelCalculateEnd[index] = true;
        if (Array.TrueForAll(mLabelCalculateEnd, static isDone => isDone)) Run(PlayTotalAnim());
    }

    private IEnumerator<Wait> PlayTotalAnim()
    {
        modeFactorLabel.Text = $"{sceneModeFactor:#%}";
        modeSprite.SpriteName = MarkOf(GameData.sceneMode);
        modeFactorLabel.Owner.SetActive(true);
        if (HasConquest)
        {
            runewordsFactorLabel.Text = $"{conquerFactor:#%}";
            runewordsFactorLabel.Owner.SetActive(true);
            ShowStones(GameData.selectedConquer, runeWordsSprites);
        }
        yield return Wait.For(Run(Count(scores, finalScore)));
        yield return Wait.Seconds(ScoreRest);
        Log.Info($"total scores =>{finalScore}");
        Log.Info($"total level =>{GameData.GetCurrentLevel()}");
        newHighScore.SetActive(mPreScoresList.Count > 0 && mPreScoresList.TrueForAll(static row => row.scores < finalScore)); // the first one is no record
        yield return Wait.For(Run(Count(bonusCoins, paid)));
        isEnd = true;
        SteamWork.SaveSoon(); // some coins were still flying when the pay was settled
        AudioManager.GetInstance()?.PlayCalculateScoreEnd();
        OfferMore(payout > 0);
        endBtn.Owner.SetActive(true);
    }

    /// <summary>Thirty steps a second: large numbers take a second, small ones half, and up to ten is no way at all.</summary>
    private static IEnumerator<Wait> Count(Label label, int to)
    {
        int steps = to > 100 ? 30 : to > 10 ? 15 : 1;
        for (int i = 1; i <= steps && to > 0; i++)
        {
            yield return Wait.Frame;
            yield return Wait.Frame;
            label.Text = $"{to * i / steps}";
        }
        label.Text = $"{to}";
    }

    /// <summary>The sign of a difficulty.</summary>
    public static string MarkOf(SceneMode mode) => mode switch
    {
        SceneMode.eHell => "level_mark_3",
        SceneMode.eNightmare => "level_mark_2",
        _ => "level_mark_1",
    };

    public static string NameOf(SceneMode mode) => mode switch
    {
        SceneMode.eHell => "cm_difficulty_level_hard",
        SceneMode.eNightmare => "cm_difficulty_level_noraml",
        _ => "cm_difficulty_level_easy",
    };

    /// <summary>The stones that a conquest takes; places without a stone are hidden.</summary>
    public static void ShowStones(ConquerType conquest, IReadOnlyList<Sprite> places)
    {
        var stones = GameData.conquerBaseMap?.GetValueOrDefault(conquest)?.mvList ?? [];
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Owner.SetActive(i < stones.Count);
            if (i < stones.Count) places[i].SpriteName = MorvaneMono.GetMorvaneSpriteName(stones[i].mainType, stones[i].subType, true);
        }
    }
}
