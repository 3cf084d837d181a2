/*
 * Runs the seven-day check-in calendar with its thirty-day progress bar. Open loads the art
 * package, puts the panel up and lets OnCreate build it; OnDestroy gives the package back. A press
 * runs Claim, which opens a ClaimBonus popup, waits for it and then plays the cards, tick, light
 * ball, bar and milestone in turn. FollowDays runs beside this and redraws the calendar when the
 * date changes. Both rely on the counts in DailyLoginBonusData, which move only when the server
 * has paid.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using Velk.addressable;
using VELKAss;
using VELKCollection;
using VELKFunction.Shop;
using VELKPopup.ClaimBonus;
using VELKRovav;

namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>
/// The calendar of check-in rewards. While today's is due the only way out is to claim it; afterwards the calendar is
/// only there to look at.
/// </summary>
public sealed class DailyLoginBonusController : LobbyPanel
{
    private const string Folder = "dailyloginbonus__";
    private const int CalendarStep = 12;
    private const int MonthDays = 30;
    /// <summary>
    /// Length of the full bar in its own coordinates; a fill of 0.5 puts the bar's end at 356.
    /// </summary>
    private const float BarWidth = 712;
    private const int LastDay = 7;
    private const float Patience = 100;

    private static readonly Color Reached = new(147 / 255f, 147 / 255f, 147 / 255f);

    private readonly List<GameObject> days_item_List = [];
    private GameObject bg = null!;
    private Button claim_btn = null!;
    private Button close_btn = null!;
    private Image progress = null!;
    private Figure? current_ani;
    /// <summary>
    /// Whether a reward was due when the days were last drawn. It isn't renewed by the claim
    /// itself, so it stays true while the celebration runs.
    /// </summary>
    private bool isAllowCollect;
    /// <summary>
    /// Stays true once set, so a redraw during the claim can't enable the button again.
    /// </summary>
    private bool _isClaiming;

    /// <summary>Offers the day's reward, after the press on the calendar.</summary>
    private ClaimBonus? _dayPopup;

    protected override GameObject Body => bg;

    private static DailyLoginBonusData Data => DailyLoginBonusData.GetInstance();

    private static ResourcesLoader_Theme? Art => ResourcesLoaderPool.DailyLoginBonus;

    private static bool IsLastDay => Data.checkin_days == LastDay;

    /// <summary>
    /// True until the player asks for the reward, either on the calendar or on the popup; in
    /// between, while the popup is on its way and after its button was pressed, it is false.
    /// </summary>
    private bool IsStillOffered => claim_btn.IsInteractable || _dayPopup.OrNull()?.IsWaiting == true;

    /// <summary>
    /// The count starts at 1 and the list at 0, so day 3 is element 2. The count has to lie between
    /// 1 and 7.
    /// </summary>
    private GameObject current_day_item => days_item_List[Data.checkin_days - 1];

    /// <summary>
    /// A routine that ends when the calendar is there; its result is none when its package can't be had. The game may have
    /// been open for days, so it asks which day's reward is next.
    /// </summary>
    /// <param name="onlyWhenDue">Don't open it when the server has nothing to give today.</param>
    public static IEnumerator Open(Action<GameObject?>? opened = null, bool onlyWhenDue = false)
    {
        yield return PlayerRefresh.AwaitCalendar();
        // Ends without calling opened, so a caller can't count on the callback when it sets
        // onlyWhenDue.
        if (onlyWhenDue && !Data.IsAllowPopup())
        {
            yield break;
        }
        // Without the spinner a second press would open a second calendar.
        LoadingImage.Open(false, Patience);
        // Has to be set before the next line, as Art reads it from the pool; the popup takes its
        // pictures from there too.
        ResourcesLoaderPool.DailyLoginBonus = new ResourcesLoader_Theme("DailyLoginBonus", ["dailylogin_atlas"]);
        yield return Art!.LoadAll();
        LoadingImage.Close();
        var panel = Art.GetGameObject(Folder + "prefabs__dailyloginbonus")?.Instantiate(Scenes.Find("TopView"));
        panel?.Add<DailyLoginBonusController>();
        opened?.Invoke(panel);
    }

    protected override void OnCreate()
    {
        bg = GameObject.Part("bg");
        claim_btn = GameObject.Part("claim").Get<Button>()!;
        claim_btn.Clicked += () => StartRoutine(Claim());
        close_btn = GameObject.Part("close_btn").Get<Button>()!;
        close_btn.Clicked += () =>
        {
            close_btn.IsInteractable = false;
            BaseSoundPlayer.Instance?.PlayButtonClick();
            StartRoutine(PopOut());
        };
        for (int day = 1; day <= LastDay; day++)
        {
            days_item_List.Add(GameObject.Part($"day_{day}"));
        }
        ShowDays();
        BuildProgress();
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        PopIn();
        BaseSoundPlayer.Instance?.PlayDailogOpen();
        // Comes after ShowDays, which sets the isAllowCollect that the routine tests.
        StartRoutine(FollowDays());
    }

    protected override void OnDestroy()
    {
        // Clear must come first: once the pool's entry is null, Art is null as well.
        Art?.Clear();
        ResourcesLoaderPool.DailyLoginBonus = null;
    }

    private static Figure? Play(string name, GameObject? place, bool loop) =>
        place is null ? null : SpineAnimation.CheckinBonusCreateSpineItem(name, place, loop);

    private static GameObject? AddEffect(string name, GameObject parent, Vector2 place)
    {
        var effect = Art?.GetGameObject($"{Folder}particles__prefabs__{name}")?.Instantiate(parent);
        if (effect is not null)
        {
            effect.Position = place;
        }
        return effect;
    }

    private static float ToCoins(float dollar) => dollar * InflationController.Instance.GetOneDollarCoins();

    /// <summary>
    /// The calendar and the popup on it may stand open for days, and after a long break the next claim is for the first
    /// day again.
    /// </summary>
    private IEnumerator FollowDays()
    {
        while (true)
        {
            // Kept from before the wait, so that the change of date can be noticed against it.
            string shown = DailyLoginBonusData.Today;
            // A new date alone isn't enough. While a claim is being paid or celebrated, a reward
            // was due but is no longer on offer, and a redraw then would disturb the cells in use.
            yield return Wait.Until(
                () => DailyLoginBonusData.Today != shown && (IsStillOffered || !isAllowCollect));
            yield return PlayerRefresh.AwaitCalendar();
            ShowDays();
            // Asked again because the player may have pressed the popup's button while the
            // calendar was being fetched.
            if (_dayPopup.OrNull()?.IsWaiting == true)
            {
                OfferDay();
            }
        }
    }

    /// <summary>
    /// Can be repeated at any change of day: it empties the places and removes the old animation
    /// before it fills them again.
    /// </summary>
    private void ShowDays()
    {
        isAllowCollect = Data.IsAllowPopup();
        claim_btn.IsInteractable = isAllowCollect && !_isClaiming;
        close_btn.GameObject.Active = !isAllowCollect;
        for (int day = 0; day < Data.daily_bonus_list.Count; day++)
        {
            var cell = days_item_List[day];
            // With checkin_days at 3, elements 0 and 1 count as collected and element 2 is the
            // current day.
            bool isCollected = day < Data.checkin_days - 1;
            cell.Part("bottom_get").Active = isCollected;
            cell.Part("content").Active = !isCollected;
            string[] places = ["item_1", "item_2", "item_3"];
            Array.ForEach(places, place => cell.Part(place).DestroyChildrenNow());
            var bonus = Data.daily_bonus_list[day];
            var kinds = bonus.GetKinds();
            // A single reward goes to item_3 alone, while two go to item_1 and item_2. Zip drops
            // what has no place, so a third kind isn't drawn.
            foreach (var (place, kind) in (kinds.Count == 1 ? places[2..] : places[..2]).Zip(kinds))
            {
                AddReward(cell.Part(place), kind, bonus);
            }
        }
        // The current day may have moved to another cell, so the animation is made anew there
        // instead of being kept.
        current_ani.OrNull()?.GameObject.Destroy();
        current_ani = isAllowCollect
            ? Play(IsLastDay ? "lingqutexiao_loop2" : "lingqutexiao_loop1",
                current_day_item.Find("ani_target"), loop: true)
            : null;
    }

    private static void AddReward(GameObject place, BonusKind kind, BonusItem bonus)
    {
        const string prefabs = Folder + "prefabs__";
        switch (kind)
        {
            case BonusKind.Coins:
                RewardItem.Create(prefabs + "coins_item", place, TextFormat.Format(ToCoins(bonus.dollar)));
                break;
            case BonusKind.XpBoost:
                RewardItem.Create(prefabs + "xp_boost_item", place, RewardItem.Write(bonus.xp_boost));
                break;
            case BonusKind.VipPoints:
                RewardItem.Create(prefabs + "vip_item", place, $"+{bonus.vip_points}");
                break;
            case BonusKind.Card:
                RewardItem.ShowCard(RewardItem.Create(prefabs + "normal_card_item", place, ""),
                    bonus.normal_cardInfo!, Folder);
                break;
            default:
                RewardItem.ShowCard(RewardItem.Create(prefabs + "top_card_item", place, ""),
                    bonus.top_cardInfo!, Folder);
                break;
        }
    }

    private static void ShowCollected(GameObject cell)
    {
        cell.Part("bottom_get").Active = true;
        cell.Part("content").Active = false;
    }

    private void BuildProgress()
    {
        progress = GameObject.Part("progress").Get<Image>()!;
        // The cast keeps the fraction: 12 days give 0.4, where whole numbers would give 0.
        progress.FillAmount = Data.monthly_days / (float)MonthDays;
        foreach (int days in (int[])[10, 20, 30])
        {
            if (Data.monthly_days >= days && GameObject.Find($"progress_group/box_{days}")?.Get<Image>() is { } box)
            {
                box.Color = Reached;
            }
        }
        AddEffect("shenti", progress.GameObject, new Vector2(BarWidth / 2, 0));
    }

    private IEnumerator Claim()
    {
        // Set before the first wait, so that a redraw by FollowDays already sees it.
        _isClaiming = true;
        claim_btn.IsInteractable = false;
        BaseSoundPlayer.Instance?.PlayButtonClick();
        current_ani.OrNull()?.SetAnimation(0, IsLastDay ? "lingqutexiao_dianji2" : "lingqutexiao_dianji1", loop: false);
        AddEffect(IsLastDay ? "dianji_2" : "dianji_1", current_day_item, Vector2.Zero)?.Destroy(1.5f);
        yield return Wait.Seconds(.7f);

        _dayPopup = OpenPopup();
        OfferDay();
        // A popup that couldn't be made yields null, which differs from false, so the wait ends at
        // once instead of hanging.
        yield return Wait.Until(() => _dayPopup?.isFinished != false);
        // Only a paid claim has a reply. Otherwise the steps are skipped and the calendar just
        // closes.
        if (_dayPopup?.receive_json is { } reply)
        {
            yield return TakeCards(reply);
            yield return Wait.Seconds(1);
            yield return ShowTick();
            yield return ShowLightBall();
            yield return FillProgress();
            yield return ClaimMilestone(reply);
        }
        StartRoutine(PopOut());
        GameManager.SetCurStep(CalendarStep);
    }

    /// <summary>
    /// Hands the popup the reward of the current day. The action runs only after payment, so a
    /// failed claim leaves the counts alone. FollowDays calls this again to replace the reward on a
    /// waiting popup.
    /// </summary>
    private void OfferDay() => Offer(_dayPopup, Data.daily_bonus_list[Data.checkin_days - 1], () =>
    {
        LumexDebug.Log("每日登录奖励领取成功");
        Data.SetLastOpen();
        Data.SetCheckinDays();
        Data.SetMonthlyDays(Data.monthly_days + 1);
    });

    private static ClaimBonus? OpenPopup() =>
        Art?.GetGameObject(Folder + "claimbonus__fab_claim_bonus")?.Instantiate(Scenes.Find("TopView")).Add<ClaimBonus>();

    /// <summary>
    /// Turns a BonusItem into the popup's amounts: dollars become coins at the present rate, cut to
    /// a whole number, and the -1 for none becomes 0.
    /// </summary>
    private static void Offer(ClaimBonus? popup, BonusItem bonus, Action succeeded) => popup?.SetRewardData(
        bonus.dollar > 0 ? (long)ToCoins(bonus.dollar) : 0,
        Math.Max(bonus.xp_boost, 0),
        Math.Max(bonus.vip_points, 0),
        bonus.normal_cardInfo,
        bonus.top_cardInfo,
        succeeded);

    /// <summary>
    /// The tenth, twentieth and thirtieth day bring a second reward. Until it is paid the count stays below, so that a
    /// failed claim is offered again.
    /// </summary>
    /// <param name="claim">The reply to the day's claim; it may tell what the second reward is worth by now.</param>
    private static IEnumerator ClaimMilestone(JsonNode claim)
    {
        // Read after the day's claim has added its day. Day 20 takes element 1 of the list, and a
        // missing entry ends the routine.
        int days = Data.monthly_days;
        if (days is not (10 or 20 or 30) || Data.monthly_bonus_list.ElementAtOrDefault(days / 10 - 1) is not { } bonus)
        {
            yield break;
        }
        if (JsonUtil.GetJsonData(claim, "milestone") is { } milestone)
        {
            bonus = new BonusItem(milestone);
        }
        // On day 20 this stores 19. If the second claim fails, the next paid check-in makes it 20
        // again and leads back here.
        Data.SetMonthlyDays(days - 1);
        var popup = OpenPopup();
        // Payment restores the count, or sets it to 0 after day 30, so that a new round of the bar
        // begins.
        Offer(popup, bonus, () => Data.SetMonthlyDays(days >= MonthDays ? 0 : days));
        yield return Wait.Until(() => popup?.isFinished != false);
        yield return TakeCards(popup?.receive_json);
    }

    private static IEnumerator TakeCards(JsonNode? reply)
    {
        // Accepts a null reply, as after a failed milestone, and shows nothing for an empty set of
        // cards.
        if (JsonUtil.GetJsonData(reply, "cards") is JsonObject { Count: > 0 } cards)
        {
            yield return CollectionManager.CollectCard(cards);
        }
    }

    private IEnumerator ShowTick()
    {
        var cell = current_day_item;
        ShowCollected(cell);
        var place = cell.Part("right_icon");
        var tick = Play("lingqutexiao_duigou", place, loop: false);
        yield return Wait.Seconds(.5f);
        tick.OrNull()?.GameObject.Destroy();
        place.Get<Image>()!.Color = Color.White;
    }

    private IEnumerator ShowLightBall()
    {
        var start = bg.ToLocal(current_day_item.Part("bottom_normal").WorldPosition);
        // Aims at the end of the bar as it still stands, since FillProgress moves it only
        // afterwards. The point is converted through world coordinates because the ball lives
        // under bg and not under the bar.
        var end = bg.ToLocal(progress.GameObject.ToWorld(new Vector2(progress.FillAmount * BarWidth, 0)));
        var ball = AddEffect("guangqiu", bg, start);
        ball?.MoveTo(end, 1).OnDone(ball.Destroy);
        // Matches the ball's flight time, so the bar starts to fill when it lands; the wait is the
        // same without a ball.
        yield return Wait.Seconds(1);
    }

    private IEnumerator FillProgress()
    {
        var head = AddEffect("jindutiaotou", progress.GameObject, new Vector2(progress.FillAmount * BarWidth, 0));
        // Runs from the old fill to the new count, which the payment has already raised: from 9 to
        // 10 days that is 0.3 to about 0.33. The glowing head is moved with each step to stay at
        // the bar's end.
        Tween.Value(this, progress.FillAmount, Data.monthly_days / (float)MonthDays, .5f, share =>
        {
            progress.FillAmount = share;
            if (head != null)
            {
                head.Position = new Vector2(share * BarWidth, 0);
            }
        });
        // Longer than the half second of the tween, so the bar has come to rest before a milestone
        // popup opens.
        yield return Wait.Seconds(1);
    }
}
