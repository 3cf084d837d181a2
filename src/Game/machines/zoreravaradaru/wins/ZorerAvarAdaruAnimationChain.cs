using System.Collections;

namespace VELKRovav.zoreravaradaru;

/// <summary>The bowl's jackpot comes before any win is shown, and each respin is settled by itself.</summary>
public class ZorerAvarAdaruAnimationChain : SettlingAnimationChain
{
    public IEnumerator Ani_SpecialJackpot(SpinResult spinResult) =>
        PlayStep(typeof(ZorerAvarAdaruSpecialJackpotPlayer), spinResult);

    /// <summary>The series' reply tells no total, since the player may exchange it.</summary>
    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        if (!Session.IsLastRespin() || Session.SpinResultList is not { } series)
        {
            yield break;
        }
        series.TotalWins = ZorerAvarAdaru.Instance!.next_win_coins
            + (((ZorerAvarAdaruSpinResult)spinResult).bonus_jackpot?.coins ?? 0);
        yield return base.Ani_RespinBigWin(spinResult);
        if (spinResult.WinRatio >= BigWinRatio)
        {
            yield return Ani_RovavWinAnimation(spinResult);
        }
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var entry in base.GetSteps(spinResult))
        {
            yield return entry;
            if (entry.Step == Ani_LevelUp)
            {
                yield return (Ani_SpecialJackpot, null);
            }
        }
    }
}
