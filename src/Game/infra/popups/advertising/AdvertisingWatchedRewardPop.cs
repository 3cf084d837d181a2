using System.Collections;
using System.Globalization;
using VELKFunction.FlyCoins;
using VELKPopup.Advertising;
using VELKRovav;

namespace VELKPopup.AdvertisingReward;

/// <summary>Shows the coins for a watched video. They are the player's already.</summary>
public sealed class AdvertisingWatchedRewardPop : AdvertisingPop
{
    public static AdvertisingWatchedRewardPop? OpenDisplay(long rewardCoins)
    {
        AdvertisingWantToWatchPop.OnLookAdFinished();
        var popup = OpenAndDisplay<AdvertisingWatchedRewardPop>(
            "prefabs/advertising/fab_ads_watched_reward_pop", bOpen: false);
        popup?.SetCoin(rewardCoins);
        popup?.Open(true, 3500);
        return popup;
    }

    public void SetCoin(long coins) =>
        Find<Text>("writting_text").Value = "$" + coins.ToString("N0", CultureInfo.InvariantCulture);

    protected override void OnCreate() => OnClick("ok_btn", button =>
    {
        button.IsInteractable = false;
        StartRoutine(PlayAndClose(button.GameObject));
    });

    private IEnumerator PlayAndClose(GameObject from)
    {
        Prize.Fly(this, from);
        yield return Wait.RealSeconds(1.5f);
        Close();
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Counts the amount up in place of showing it at once.</summary>
    public void SetCoinAndPlay(long coins)
    {
        var counter = GameObjectHelper.GetComponent<AddWinCoinsWithDollar>(Find<Text>("writting_text").GameObject);
        counter.StartRoutine(counter.AddCoinsCoroutine(coins, 2, 0));
    }
}
