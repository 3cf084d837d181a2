/*
 * Shows one reward, sends the claim when the player presses the button, and books what the server
 * grants. SetRewardData must be called after creation and may be called again while IsWaiting
 * holds. The press leads to Send, the reply to CollectResponse, and from there either to
 * TakeRewards or straight to Close. The opener polls isFinished and then reads receive_json, which
 * stays null after a failure.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKAss;
using VELKCollection;
using VELKCom;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIP;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace VELKPopup.ClaimBonus;

/// <summary>
/// Shows a check-in reward and has the server pay it. It closes by itself, whether that succeeds or not.
/// </summary>
public sealed class ClaimBonus : LobbyPanel
{
    private const string Folder = "dailyloginbonus__claimbonus__";
    private const int Order = 4000;
    private const int ClaimStep = 11;
    /// <summary>
    /// Repeats after the first attempt: with 3, a claim is sent four times at most.
    /// </summary>
    private const int MostRepeats = 3;

    private long coins = -1;
    private float xp_boost = -1;
    private int vip_points = -1;
    private CardInfo? normal_card;
    private CardInfo? top_card;
    private List<BonusKind> reward_index_list = [];
    private List<GameObject> _places = [];
    private Action? callback;
    private Button collect = null!;
    /// <summary>
    /// Counts over the popup's whole life; a new reward doesn't reset it.
    /// </summary>
    private int timeout_times;

    /// <summary>The player hasn't asked for the reward yet.</summary>
    public bool IsWaiting => collect.IsInteractable;

    /// <summary>
    /// Set last, after the popup has moved out, since the calendar's routine waits for it before
    /// going on.
    /// </summary>
    public bool isFinished { get; private set; }

    /// <summary>The data of the accepted reply.</summary>
    public JsonNode? receive_json { get; private set; }

    protected override GameObject Body => GameObject.Part("group");

    /// <summary>Also takes the place of another reward, as long as the popup waits.</summary>
    /// <param name="xp_boost">In hours.</param>
    /// <param name="action">Called when the server has paid.</param>
    public void SetRewardData(
        long coins, float xp_boost, int vip_points, CardInfo? normal_card, CardInfo? top_card, Action action)
    {
        // Zero and less are stored as -1, the mark for none; Send turns it back into 0.
        this.coins = coins > 0 ? coins : -1;
        this.xp_boost = xp_boost > 0 ? xp_boost : -1;
        this.vip_points = vip_points > 0 ? vip_points : -1;
        (this.normal_card, this.top_card, callback) = (normal_card, top_card, action);
        reward_index_list = BonusItem.GetKinds(coins > 0, xp_boost > 0, vip_points > 0, normal_card, top_card);
        ShowRewards();
    }

    protected override void OnCreate()
    {
        var group = Body;
        collect = GameObject.Part("collect").Get<Button>()!;
        collect.Clicked += CollectOnClick;
        if (group.Find("bg_animation") is { } ground)
        {
            SpineAnimation.CheckinBonusCreateSpineItem("denglutanchuang_loop", ground, true);
        }
        RewardStage.PutBehind(ResourcesLoaderPool.DailyLoginBonus?.GetGameObject(Folder
            + "particles__meiridenglu_lingqujieguo")?.Instantiate(group));
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        Get<Canvas>()!.StillsBackdrop = true;
        PopIn();
        BaseSoundPlayer.Instance?.PlayRewardSound();
    }

    private void ShowRewards()
    {
        // The rewards may be shown a second time when the day changes, so the old items go first.
        _places.ForEach(place => place.DestroyChildrenNow());
        // Asks for one place even when the list is empty, and for three at most. Zip below stops
        // at the shorter list, so a kind without a place isn't drawn, though its amount is still
        // sent.
        _places = RewardStage.ShowPlaces(GameObject, Math.Clamp(reward_index_list.Count, 1, 3));
        foreach (var (place, kind) in _places.Zip(reward_index_list))
        {
            AddReward(place, kind);
        }
    }

    private void AddReward(GameObject place, BonusKind kind)
    {
        switch (kind)
        {
            case BonusKind.Coins:
                RewardItem.Create(Folder + "coins_item", place, RewardItem.Write(coins));
                break;
            case BonusKind.XpBoost:
                RewardItem.Create(Folder + "xp_boost_item", place, "+" + RewardItem.Write(xp_boost));
                break;
            case BonusKind.VipPoints:
                if (RewardItem.Create(Folder + "vip_points_item", place, $"+{vip_points}")?.Get<Image>() is { } badge)
                {
                    VipPictures.ShowIcon(badge, UserData.vipData.GetVipLevel());
                }
                break;
            default:
                // The card can't be null here, because GetKinds lists a card kind only when its
                // card was given.
                var card = kind == BonusKind.Card ? normal_card : top_card;
                RewardItem.ShowCard(RewardItem.Create(Folder + "normal_card_item", place, ""), card!, Folder);
                break;
        }
    }

    private void CollectOnClick()
    {
        // Prevents a second claim and also makes IsWaiting false, so the calendar no longer swaps
        // the reward once it has been asked for.
        collect.IsInteractable = false;
        BaseSoundPlayer.Instance?.PlayButtonClick();
        Send();
    }

    /// <summary>
    /// Builds the whole request anew for each attempt, so a repeat carries a fresh timestamp and an
    /// md5 that matches it.
    /// </summary>
    private void Send()
    {
        long timestamp = TimeUtils.GetCurrentTimeUnix();
        long paidCoins = Math.Max(coins, 0);
        int points = Math.Max(vip_points, 0);
        float hours = Math.Max(xp_boost, 0);
        // The hash covers these values in just this order, and the invariant culture keeps the
        // digits the same under any device language. Hours enter as whole tenths, cut off: 1.5
        // becomes 15 and 0.25 becomes 2, while the request itself carries the uncut hours.
        string signed = string.Create(CultureInfo.InvariantCulture,
            $"{Deployment.RewardWord}{UserData.user.GetUserID()}{timestamp}{paidCoins}{points}{(int)(hours * 10)}");
        MessageSender.Instance.CollectCheckinBonus(
            new JsonObject
            {
                ["coins"] = paidCoins,
                ["timestamp"] = timestamp,
                ["vip_points"] = points,
                ["xp_boost"] = hours,
                ["min_star_cards"] = Describe(normal_card),
                ["min_top_cards"] = Describe(top_card),
                ["md5"] = Constants.GetMD5(signed),
            },
            CollectResponse);

        // No card is sent as an empty array, otherwise count before stars, the order in which
        // CardInfo reads them.
        static JsonArray Describe(CardInfo? card) => card is null ? [] : [card.min_count, card.star_count];
    }

    private void CollectResponse(ReceiveMessage message)
    {
        // The reply may arrive after the popup has been destroyed; then there is nothing left to
        // update.
        if (this == null)
        {
            return;
        }
        // The fourth timeout fails this test and falls through to the last branch, which closes
        // the popup.
        if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT && timeout_times < MostRepeats)
        {
            timeout_times++;
            Send();
            PlatformHelper.GetPlatformHelper().Toast("Oh, sorry, server connection timeout! In Reconnection....");
        }
        else if (message.IsSucceed())
        {
            TakeRewards(message.Data!);
        }
        else
        {
            if (message.Code == ErrorCode.ERROR_LOGICAL_EXCEPTION)
            {
                // Paid already, though this device has forgotten it: else it would offer the gift at each start.
                DailyLoginBonusData.GetInstance().SetLastOpen();
                PlatformHelper.GetPlatformHelper().Toast("You already have today's gift.");
            }
            // Neither the callback nor receive_json is touched on this way out, so the calendar
            // skips its celebration and closes too.
            StartRoutine(Close());
            LumexDebug.LogErrorFormat("Receive Error: {0}, Cmd: {1}, Msg:{2}", message.Code, message.Cmd, message.Msg);
        }
    }

    private void TakeRewards(JsonNode data)
    {
        GameManager.SetCurStep(ClaimStep);
        // The calendar dates from the start of the game, and a higher VIP tier since then pays more.
        coins = JsonUtil.GetLong(data, "coins");
        // From here on coins holds the server's amount instead of the one shown; it is what gets
        // paid and what decides whether coins fly.
        Prize.Give(coins, this);
        CollectionManager.Receive(JsonUtil.GetJsonData(data, "cards"));
        receive_json = data;
        StartRoutine(FlyCoins());
        // Called while the reply is being handled, so the calendar's counts have moved on before
        // its waiting routine sees isFinished.
        callback?.Invoke();
        int boost = JsonUtil.GetInt(data, "xp_boost_left_seconds");
        // The reply gives the seconds left, which are added to the present time to get the end.
        // Without any, the stored end stays.
        if (boost > 0)
        {
            UserData.user.UpdateXpBoostEndTime(TimeUtils.GetCurrentTimeUnix() + boost);
        }
        if (JsonUtil.Contains(data, "vip_level"))
        {
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), JsonUtil.GetInt(data, "vip_level"));
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(data, "inflation_info"));
        PlayerRefresh.FetchProfile();
    }

    /// <summary>
    /// Without coins there is no flight to wait for, and the popup closes directly.
    /// </summary>
    private IEnumerator FlyCoins()
    {
        if (coins > 0)
        {
            Prize.Fly(this, collect.GameObject);
            yield return Wait.Seconds(1);
        }
        yield return Close();
    }

    private IEnumerator Close()
    {
        yield return PopOut();
        isFinished = true;
    }
}
