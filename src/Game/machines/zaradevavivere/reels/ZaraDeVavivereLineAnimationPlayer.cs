/*
 * Puts the machine's own displays before or in place of the inherited line animations. With three
 * or more jackpot symbols, a pass over the lines begins with those symbols. In a mini game the hit
 * line passed in is ignored, and ShowMiniLine animates or greys each symbol by its row, column and
 * id. Stop takes the grey off again, so it has to run before the symbols are used for another
 * spin.
 */
using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>Shows the jackpot symbols before the lines, and in a mini game its one line among greyed symbols.</summary>
public class ZaraDeVavivereLineAnimationPlayer : LineAnimationPlayer
{
    private const int MiniLine = 1;
    private const float PassSeconds = 3;
    private static readonly Color NotHitColor = Color.Parse("#8c8c8c");

    private ZaraDeVavivereSpinResult? Result => spinResult as ZaraDeVavivereSpinResult;

    /// <summary>
    /// False also when the result is missing or of another type, since a comparison with null is
    /// false.
    /// </summary>
    private bool HasRapidSymbols => Result?.jackpot_count >= ZaraDeVavivereSpinResult.LeastCount;

    /// <summary>
    /// Jackpot symbols are enough by themselves, even if the base has nothing to show.
    /// </summary>
    public override bool IsReady() => base.IsReady() || HasRapidSymbols;

    public override IEnumerator Play()
    {
        // Only 3 or 4 symbols with a win up to SMALL_WIN_100 get this sound; 5 symbols or a bigger
        // win go straight to the base.
        if (Result is { jackpot_count: 3 or 4, WinType: <= WinType.SMALL_WIN_100 } result)
        {
            // On a source of its own, since the sound of the win starts in the same moment.
            RovavSoundPlayer.Instance?.Play($"{result.jackpot_count}_rapid", GameObject);
        }
        return base.Play();
    }

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult)
    {
        if (HasRapidSymbols)
        {
            SymbolAnimationBuilder.PlayAll(ZaraDeVavivereJackpotPlayer.FindSymbols(), symbolAnimations);
            yield return Wait.Seconds(PassSeconds);
        }
        yield return base.ShowHitLinesOneByOne(spinResult);
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult) =>
        Result is { isInMiniGame: true } result ? ShowMiniLine(result) : base.ShowOneHitLine(hitLine, spinResult);

    public override void Stop()
    {
        if (this != null && Result is { isInMiniGame: true })
        {
            Reels?.GetItemImageList().ForEach(symbol => symbol.Image.OrNull()?.Color = Color.White);
        }
        base.Stop();
    }

    /// <summary>A line with a blank wins by its wilds alone.</summary>
    private static bool IsPlay(int col, ZaraDeVavivereSpinResult spinResult, int itemid) =>
        spinResult.miniGame_special_column.Count == 0
        || (!spinResult.miniGame_special_column.Contains(col)
            && itemid is >= ZaraDeVavivereRotationUnit.FirstWild and <= ZaraDeVavivereRotationUnit.LastWild);

    private IEnumerator ShowMiniLine(ZaraDeVavivereSpinResult result)
    {
        foreach (var symbol in Reels?.GetItemImageList() ?? [])
        {
            // With a blank in column 1, columns 0 and 2 play only if they hold wilds, ids 19 to
            // 23. Without a blank the whole middle row plays.
            if (symbol.Row == MiniLine && IsPlay(symbol.Column, result, symbol.Item.symbol.ItemID))
            {
                SymbolAnimationBuilder.PlayAll([symbol], symbolAnimations, seconds: .5f, loops: 4);
            }
            else
            {
                symbol.Image.Color = NotHitColor;
            }
        }
        yield return Wait.RealSeconds(PassSeconds);
    }
}
