using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The strip rests on whole places.
public sealed partial class MainSceneSelectHeroPanel
{
    private const float MoveTime = 0.2f;

    /// <param name="force">Also when it is there already: a drag may have left it beside the place.</param>
    public void GoToIndex(int index, bool force)
    {
        if (mScrolling || index < 0 || index > LastScrollIndex || index == mScrollIndex && !force) return;
        mScrollIndex = index;
        Run(MoveXSmooth(-index * mItemWidth - heroScroll.Offset.X));
    }

    public void GoToNearestIndex()
    {
        float place = heroScroll.Offset.X / -mItemWidth;
        if (place <= 0) GoToIndex(0, false);
        else GoToIndex(Math.Clamp((int)MathF.Round(place), 0, LastScrollIndex), true);
    }

    public void OnScrollFinish() => GoToNearestIndex();

    public void CheckBtnClickEnable()
    {
        btnLeft.IsUsable = mScrollIndex >= 1;
        btnRight.IsUsable = mScrollIndex + mMaxItemPerView < mHeros.Length;
    }

    private IEnumerator<Wait> MoveXSmooth(float distance)
    {
        mScrolling = true;
        float from = heroScroll.Offset.X; // the strip's own spring must not add to it
        for (float elapsed = Clock.Delta; elapsed < MoveTime; elapsed += Clock.Delta)
        {
            heroScroll.Offset = new Vector2(from + distance * elapsed / MoveTime, 0);
            yield return Wait.Frame;
        }
        heroScroll.Offset = new Vector2(from + distance, 0);
        mScrolling = false;
        CheckBtnClickEnable();
    }
}
