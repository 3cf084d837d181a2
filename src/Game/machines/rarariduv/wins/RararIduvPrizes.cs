using System.Collections;
using System.Numerics;

namespace VELKRovav.rarariduv;

/// <summary>How the prizes of bonus symbols reach the total, in a series and in a free spin alike.</summary>
internal static class RararIduvPrizes
{
    /// <summary>Where the prizes are counted.</summary>
    public static GameObject Total => SpinTotalWinLabel.Instance!.GameObject;

    /// <param name="jackpots">A symbol with a jackpot's name is worth the first win of that tier.</param>
    public static long GetValue(BonusFeature bonus, List<JackpotWin> jackpots) => bonus.GetJackpot() is { } tier
        ? jackpots.Find(win => win.jackpotType == tier)?.coins ?? 0
        : bonus.GetCoins();

    /// <summary>Ends when the panel has gone, and at once for a symbol with coins on it.</summary>
    public static IEnumerator OpenJackpotCollectPanel(BonusFeature bonus, long coins)
    {
        if (bonus.GetJackpot() is { } tier)
        {
            yield return JackpotMoment.Show(tier, coins);
            var panel = RararIduvHelper.Instance!.CopyPopup("jackpot_end").Add<RararIduvJackpotCollect>();
            panel.Init(coins, tier);
            yield return Wait.While(() => panel != null);
        }
    }

    /// <summary>The symbol sparkles and is heard.</summary>
    /// <returns>The sparkle, which the caller destroys.</returns>
    public static GameObject Take(GameObject symbol)
    {
        RovavSoundPlayer.Instance?.Play("free_bonus_collect", symbol);
        return symbol.AddEffect("tangguo_bonus_appear_particle", 0).MovedUnder(RararIduvHelper.Instance!.TopView);
    }

    public static void Credit(long coins, string sound)
    {
        RovavSoundPlayer.Instance?.Play(sound, Total);
        var flash = Total.AddEffect("totalwin");
        flash.Position = new Vector2(-13, -1);
        CollectFlash.LayBehind(Total, flash);
        SpinTotalWinLabel.Instance!.AddCoins(coins, .2f, 0);
    }
}
