/*
 * Shows the month card's popup and collects the day's coins through it. Open loads the art and
 * instantiates the template; OnCreate fills the labels from MonthVip and wires the button. Collect
 * sends the request, and CollectResponse credits the coins, then shows them flying before it
 * closes the popup, or closes it at once if nothing was paid. The art stays in
 * ResourcesLoaderPool.MonthCard until OnDestroy clears it.
 */
using System.Collections;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKRovav;

namespace VELKFunction.MothCard;

/// <summary>The popup in which the day's coins of the month card are collected.</summary>
public sealed class MothCardController : Component
{
    private const float Patience = 20;

    private static MothCardController? _instance;

    private Button collect = null!;

    public static MothCardController? Instance => _instance.OrNull();

    /// <summary>A routine that ends when the popup is there, or has failed to come.</summary>
    public static IEnumerator Open()
    {
        // An open popup is kept. Loading again would replace the loader in the pool, and OnDestroy
        // would then clear only the newer one.
        if (Instance is not null)
        {
            yield break;
        }
        LoadingImage.Open(false, Patience);
        var art = ResourcesLoaderPool.MonthCard = new ResourcesLoader(BaseAssetsConstants.mothcard);
        yield return art.LoadAll();
        LoadingImage.Close();
        art.GetGameObject("mothcard__fab_yueka")?.Instantiate(Scenes.Find("TopView"));
    }

    protected override void OnCreate()
    {
        _instance = this;
        var card = MonthVip.GetInstance();
        var backdrop = GameObject.Children[0];
        backdrop.Scale = DynamicAdaptation.GetScaleVector3FullScreen(backdrop);
        var body = GameObject.Part("body");
        body.Scale = DynamicAdaptation.GetScaleUniform(body, false);
        GameObject.SetAmount("label_left", card.Left_Days);
        GameObject.SetAmount("label_coins", card.Daily_coins);
        GameObject.SetText("label_vip_point", $"{card.Daily_vip_points} VIP POINTS");
        // Left_Days counts today, hence the minus one: 30 days left at 1,000 coins a day reads
        // "and another $29,000 in next 29 days.", and the last day leaves the label empty.
        GameObject.SetText("label_explain", DescribeRest(card.Daily_coins, card.Left_Days - 1));
        collect = GameObject.Part<Button>("collect");
        collect.Clicked += Collect;
        SideGameMusic.Play(ResourcesLoaderPool.MonthCard?.GetAudioClip("mothcard__sounds__bgm"), GameObject);
    }

    protected override void OnDestroy()
    {
        _instance = null;
        ResourcesLoaderPool.MonthCard?.Clear();
        ResourcesLoaderPool.MonthCard = null;
        // In a machine the popup has taken the place of the shop, which paused the reels.
        OpenMachine.SetPopupState(false);
    }

    /// <param name="days">After today.</param>
    internal static string DescribeRest(long dailyCoins, int days) => days < 1 ? "" : FormattableString.Invariant(
        $"and another ${dailyCoins * days:N0} in next {days} {(days == 1 ? "day" : "days")}.");

    private void Collect()
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        // Stays off from here on, so that one popup sends one request.
        collect.IsInteractable = false;
        LoadingImage.Open(false, Patience);
        // The popup has no other way out.
        CallLater(Close, Patience);
        MessageSender.Instance.Collect_Month_VIP(MonthVip.GetInstance().Item_id, CollectResponse);
    }

    private void CollectResponse(ReceiveMessage message)
    {
        bool isPaid = PlayerRefresh.IsGood(message);
        // Done before the check that the popup still exists, so a reply that comes after the
        // timeout still pays the player and marks the card as collected.
        if (isPaid)
        {
            long coins = JsonUtil.GetLong(message.Data, "collected_coins");
            MonthVip.GetInstance().Collect();
            Prize.Give(coins, this);
            // The tier the player had is read before FetchAll asks for fresh data.
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.vip_level, JsonUtil.GetInt(message.Data, "vip_level"));
        }
        PlayerRefresh.FetchAll();
        // The timeout may have closed the popup in the meantime, and the steps below need a living
        // component.
        if (this == null)
        {
            return;
        }
        LoadingImage.Close();
        // Otherwise the timeout could cut the show short: a reply after 19 seconds would leave 1
        // second, while ShowCoins waits 2 before the tier check.
        CancelCalls(nameof(Close));
        if (isPaid)
        {
            StartRoutine(ShowCoins());
        }
        else
        {
            Close();
        }
    }

    /// <summary>The day's VIP points may have brought a new tier.</summary>
    private IEnumerator ShowCoins()
    {
        Prize.Fly(this, collect.GameObject);
        yield return Wait.Seconds(2);
        yield return VIPLevelUpPlayer.ShowIfDue();
        Close();
    }

    private void Close() => GameObject.Destroy();
}
