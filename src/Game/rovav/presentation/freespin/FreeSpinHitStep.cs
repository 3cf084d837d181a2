/*
 * Plays the scatters of a hit on the reels that a subclass supplies. PlayAnimation turns the music
 * down, picks the images by the machine's rule, adjacent columns or any position, and hands them
 * to the builder together with symbolPlayerList. Stop ends and clears what that list holds, so
 * both must work on the same one.
 */
using VELKCom;

namespace VELKRovav;

/// <summary>The scatters that won free spins play.</summary>
public abstract class FreeSpinHitStep : BaseFeaturePlayer
{
    protected const int SCATTER_ID = Constants.ITEM_SCATTER_ID;

    protected List<ISymbolAnimation> symbolPlayerList { get; } = [];

    protected abstract ReelController? Reels { get; }

    /// <summary>False where the panel that follows in a free game brings the music back.</summary>
    protected virtual bool BringsMusicBack => true;

    public override AnimationState GetAnimationState() => AnimationState.FreeSpinHit;

    public override string GetSoundName() => "free_spin_hit";

    /// <summary>
    /// Rests on the constant and not on GetLoopPlayTimes: a subclass that changes the loops must
    /// change this too. The maximum follows it.
    /// </summary>
    public override float GetMinimumPlayingTime() => Constants.HIT_LINE_PLAYING_TIME * Constants.FREE_SPIN_HIT_LOOP;

    public override float GetMaximumPlayingTime() => GetMinimumPlayingTime();

    public virtual int GetLoopPlayTimes() => Constants.FREE_SPIN_HIT_LOOP;

    public override void PlayAnimation()
    {
        Hush();
        bool isAdjacent = RovavClasses.GetDefault()!.GetRotationUnitHelperInst().IsAdjacent();
        SymbolAnimationBuilder.PlayAll(
            isAdjacent ? GetAnimationImagesAdjacent() : GetAnimationImagesAnyPostions(),
            symbolPlayerList,
            loops: GetLoopPlayTimes());
    }

    /// <summary>The music makes way, and the choice of auto spins.</summary>
    protected void Hush()
    {
        OpenMachine.BottomBar?.CloseChooseAutoPanel();
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
    }

    public virtual List<ItemImage> GetAnimationImagesAnyPostions() =>
        Reels?.FindItemImageList(SCATTER_ID) ?? [];

    /// <summary>The scatters of the columns from the left, up to the first column without one.</summary>
    public virtual List<ItemImage> GetAnimationImagesAdjacent()
    {
        int columns = ThemeConfigPool.GetCurrentConfig()!.Columns;
        // With scatters in columns 0, 1 and 3, only those of 0 and 1 play, as column 2 ends the
        // row. The result decides on the columns, the reels give the images; missing images drop
        // out.
        return [.. Enumerable.Range(0, columns)
            .TakeWhile(column => spinResult!.IsHaveItemInColumn(column, SCATTER_ID))
            .SelectMany(column => Enumerable.Range(0, spinResult!.GetItemList(column).Count)
                .Select(row => Reels?.GetItemImage(column, row)))
            .OfType<ItemImage>()
            .Where(image => image.Item.symbol.ItemID == SCATTER_ID)];
    }

    public override void Stop()
    {
        if (IsReady())
        {
            HideSliderBar();
        }
        // Hush left the volume at .2 in a free game and at 0 outside it; only the first is undone
        // here.
        if (BringsMusicBack && Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        }
        // Animations that loop int.MaxValue times play on after the step and stay in the list.
        if (GetLoopPlayTimes() != int.MaxValue)
        {
            symbolPlayerList.ForEach(animation => animation.Stop());
            symbolPlayerList.Clear();
        }
        base.Stop();
    }

    /// <summary>Panels come next.</summary>
    public virtual void HideSliderBar() => PlaySystemThemeSiderBar.Current?.Hide();
}
