/*
 * Lets the counter of a big win in a free spin start from what the free game had brought before
 * this spin; outside free spins the text is left alone.
 */
using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.zevovudadur;

/// <inheritdoc cref="ZevovuDadurSmallWinPlayer"/>
public class ZevovuDadurBigWinPlayer : BigWinAnimationPlayerV2
{
    public override void SetBaseValue(Text text) => StartFromTotal(text, spinResult!);

    internal static void StartFromTotal(Text text, SpinResult result)
    {
        if (Session.IsFreeSpin())
        {
            // With 500 in the session, 200 from bingos and 100 from this spin, the count starts at
            // 600.
            long before = Session.TotalWins + ZevovuDadurHelper.Shared.free_Bingo_reward - result.TotalWins;
            text.Value = before.ToString(CultureInfo.InvariantCulture);
        }
    }
}
