/*
 * Plays the symbols named by GetSpecialItemIds, one kind after another. For each id Play looks up
 * the cells on winning lines, animates them together, waits, and hands the win to the total label.
 * The base names no ids and is not ready, so a subclass has to override both to make it play.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Chosen symbols on winning lines play by themselves, one kind after another. Machines choose them.</summary>
public class SpecialHitLineItemsPlayer : BaseFeaturePlayer
{
    protected float SYMBOL_ANIMATION_TIME { get; set; } = 2;

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.SpecialItems;

    /// <summary>
    /// This is the time for one kind of symbol. Two ids with cells take about 4 seconds in all, as
    /// their waits run in turn.
    /// </summary>
    public override float GetMinimumPlayingTime() => SYMBOL_ANIMATION_TIME;

    public override float GetMaximumPlayingTime() => GetMinimumPlayingTime();

    public override string GetSoundName() => "";

    public override IEnumerator Play()
    {
        var ids = GetSpecialItemIds();
        // With no ids it ends before the start time, the animation state or the sound is touched.
        if (ids.Count == 0)
        {
            yield break;
        }
        startTime = Time.RealNow;
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        RovavSoundPlayer.Instance?.Play(GetSoundName());
        foreach (int id in ids)
        {
            yield return PlaySymbolAnimation(id);
        }
    }

    private IEnumerator PlaySymbolAnimation(int itemId)
    {
        var cells = GetHitLineItemPositions(spinResult!, itemId);
        // A symbol that is on no winning line costs no waiting time.
        if (cells.Count > 0)
        {
            yield return ShowAnimation(cells);
        }
    }

    public virtual List<int> GetSpecialItemIds() => [];

    /// <summary>The symbol's cells on winning lines, each once.</summary>
    public virtual List<Position> GetHitLineItemPositions(SpinResult spinResult, int itemId) =>
        [.. AdjacentHitLine.AggregateHitLines(spinResult.HitLines)
            .Find(line => line.ItemId == itemId)?.GetItems() ?? []];

    public virtual void ShowItemAnimation(int row, int column, Symbol symbol)
    {
        // GetItemImage takes the column first, the reverse of this method's own order. A cell
        // without an image is skipped.
        if (RotationController.Instance?.GetItemImage(column, row) is { } itemImage)
        {
            SymbolAnimationBuilder.PlayAll([itemImage], [], GetMinimumPlayingTime());
        }
    }

    private IEnumerator ShowAnimation(List<Position> itemsPositions)
    {
        foreach (var cell in itemsPositions)
        {
            ShowItemAnimation(cell.Row, cell.Column, spinResult!.GetSymbol(cell));
        }
        // ShowItemAnimation returns at once, so this single wait covers all cells of the kind.
        yield return Wait.RealSeconds(GetMinimumPlayingTime());
        SpinTotalWinLabel.Instance?.AddCoins(GetWinCoins(), GetMaximumPlayingTime(), 0);
    }
}
