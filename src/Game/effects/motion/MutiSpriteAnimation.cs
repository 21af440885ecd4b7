using Gorvath.Engine;

namespace Gorvath;

/// <summary>Up to three sequences of frames on one sprite: at rest, at work, worn out.</summary>
public sealed class MutiSpriteAnimation : Component
{
    public List<string> frameSpriteNames1 = [], frameSpriteNames2 = [], frameSpriteNames3 = [];
    public bool mPlayOnAwake = true;

    /// <summary>The sequence at the start, from 0; below 0 any of them.</summary>
    public int awakePlayIndex = -1;

    private Sprite? mSprite;
    private List<string> mSpriteNames = [];
    private float mDelta;
    private int mIndex;

    public int frames => mSpriteNames.Count;
    public int framesPerSecond { get; set; } = 30;
    public bool loop { get; set; } = true;
    public bool isPlaying { get; private set; } = true;

    private List<string>[] Sequences => [frameSpriteNames1, frameSpriteNames2, frameSpriteNames3];

    /// <summary>Any other index than 0, 1 and 2 changes nothing.</summary>
    public void PlayAtSheetIndex(int index, bool loop)
    {
        if (index is >= 0 and < 3) Play(Sequences[index], loop);
    }

    public void PlayRandom(bool loop)
    {
        var filled = Array.FindAll(Sequences, static one => one.Count > 0);
        Play(filled.Length == 0 ? [] : Chance.Looks.Pick(filled), loop);
    }

    /// <summary>Rests on the first frame of what it played.</summary>
    public void Reset()
    {
        isPlaying = false;
        Show(0);
    }

    public void RebuildSpriteList() => mSprite ??= Get<Sprite>();

    protected override void OnStarted()
    {
        if (!mPlayOnAwake) return;
        if (awakePlayIndex < 0) PlayRandom(loop);
        else PlayAtSheetIndex(awakePlayIndex, loop);
    }

    protected override void OnStep()
    {
        if (!isPlaying || frames < 2 || framesPerSecond <= 0) return;
        mDelta += Clock.StepSeconds;
        float frame = 1f / framesPerSecond;
        if (mDelta <= frame) return;
        mDelta -= frame;
        if (mIndex + 1 < frames) Show(mIndex + 1);
        else if (loop) Show(0);
        else (isPlaying, mIndex) = (false, 0); // the last frame stays on the screen
    }

    private void Play(List<string> sequence, bool loop)
    {
        RebuildSpriteList();
        mSpriteNames = [.. sequence];
        Show(0);
        (isPlaying, this.loop) = (true, loop);
    }

    private void Show(int frame)
    {
        mIndex = frame;
        if (mSprite is null || frames == 0) return;
        mSprite.SpriteName = mSpriteNames[frame];
        mSprite.MakePixelPerfect();
    }
}
