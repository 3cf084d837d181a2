using System.Collections;
using System.Globalization;
using System.Numerics;
using BestQuillo.numbers;
using Rovav.Engine;
using VELKAss;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIP;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKPurchase;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>The shop: a row for each package of coins, the player's VIP tier and the free bonus.</summary>
public sealed class NewShopView : Component
{
    private const int Order = 2000;
    private const float RowSeconds = .6f;
    private const float RowPause = .06f;
    private const float ClosePause = .3f;
    private const int Stamps = 4;
    private const double SecondsPerDay = 86_400;

    /// <summary>Places in the list whose rows have a wide ribbon where the design puts it.</summary>
    private static readonly int[] Ribboned = [3, 5];

    private readonly List<GameObject> product = [];
    private Button btn_close = null!;
    private Button gift_btn = null!;
    private GameObject wait = null!;
    private Text luckyStampText = null!;

    public GameObject? productUITemplate { get; set; }

    /// <summary>Takes the open shop away without the offer that follows its close button.</summary>
    public static void ClosePanel() => Scenes.FindComponent<NewShopView>()?.GameObject.Parent!.Destroy();

    private static string Write(double coins) => coins.ToString("N0", CultureInfo.InvariantCulture);

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject.Parent!).SetOrder(Order);
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        btn_close = GameObject.Find("shopclose")!.Get<Button>()!;
        Painter.FadeOut(btn_close, 0, true);
        bool isFirst = UserData.user.Payment_count <= 0;
        GameObject.Find("title")!.Active = isFirst;
        GameObject.Find("title_2")!.Active = !isFirst;
    }

    protected override void OnStart()
    {
        StartRoutine(InitShopItems());
        ShowVip();
        luckyStampText = GameObject.Find("day_left_group/time")!.Get<Text>()!;
        ShowStamps();
        var gifts = GameObject.Find("gift_group")!;
        wait = gifts.Find("wait")!;
        gift_btn = gifts.Find("gift_btn")!.Get<Button>()!;
        gift_btn.Clicked += CollectBonus;
        ShowBonus();
    }

    protected override void OnUpdate()
    {
        if (ShopExtraData.luckStamp is not { } stamp)
        {
            return;
        }
        double left = stamp.end_seconds - TimeUtils.GetCurrentTimeUnix();
        if (left <= 0)
        {
            stamp.Renew();
            ShowStamps();
            return;
        }
        int days = (int)Math.Ceiling(left / SecondsPerDay);
        luckyStampText.Value = days == 1 ? "1 day left" : $"{days} days left";
    }

    protected override void OnDestroy() => Scenes.FindComponent<BuyButtonScript>()?.SetGiftState();

    /// <summary>The dearest package comes first.</summary>
    private IEnumerator InitShopItems()
    {
        var goods = ShopData.GoodsList;
        for (int row = 0; row < goods.Count; row++)
        {
            product.Add(productUITemplate!.Clone());
        }
        StartRoutine(PopupProduct(product));
        for (int row = 0; row < goods.Count; row++)
        {
            int id = goods.Count - 1 - row;
            yield return InitProductUI(goods[id], product[row], id, row + 1);
        }
    }

    private IEnumerator PopupProduct(IReadOnlyList<GameObject> rows)
    {
        productUITemplate!.Active = false;
        foreach (var row in rows)
        {
            row.Active = false;
        }
        foreach (var row in rows)
        {
            row.Active = true;
            row.Scale = Vector2.Zero;
            Painter.FadeIn(row, 1, RowSeconds);
            row.ScaleTo(1, RowSeconds, Ease.OutBack);
            row.SetAsLastSibling();
            yield return Wait.Seconds(RowPause);
        }
        yield return Wait.Seconds(ClosePause);
        Painter.FadeTo(btn_close, 1, ClosePause, true);
    }

    /// <param name="id">The package's place in the list.</param>
    /// <param name="number">The row's, from 1.</param>
    private static IEnumerator InitProductUI(Goods goods, GameObject row, int id, int number)
    {
        if (!GameConf.IsShowShopWheel)
        {
            CloseUpForWheel(row);
        }
        else if (row.Find("wheel") is { } wheel)
        {
            wheel.Active = goods.Wheel == 1;
        }
        SetText(row, "Price", "$" + goods.Price);
        SetText(row, "sale_coins", Write(goods.Coins));
        SetText(row, "extra_label", $"+{goods.Vip_Point}");
        SetText(row, "extra_value",
            string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(goods.Extra_Discount * 100)}%"));
        SetText(row, "original_coins", "WAS " + Write(goods.Origin_coins));
        if (goods.Extra_Discount <= 0)
        {
            Hide(row, "extra");
            Hide(row, "original_coins");
            var coins = row.Find("sale_coins")!;
            coins.Position = coins.Position with { Y = 0 };
        }
        row.Find("Purchase")!.Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayShopBuyClick(id);
            Purchase.Instance.PurchaseProduct(goods, "shopping");
        };
        yield return ShowCards(goods, row);
        yield return ShowLabel(row, id, number);
    }

    private static void CloseUpForWheel(GameObject row)
    {
        if (row.Find("item/wheel") is { } wheel && row.Find("item/vippoint") is { } points)
        {
            wheel.Active = false;
            points.Position = points.Position with { X = (points.Position.X + wheel.Position.X) / 2 };
        }
    }

    /// <summary>The cards that come with the package.</summary>
    private static IEnumerator ShowCards(Goods goods, GameObject row)
    {
        var group = row.Find("star_group")!;
        group.Active = goods.Star_Count > 0;
        SetText(row, "desc", $"MIN {goods.Min_Count} OF");
        var star = ResourcesLoaderPool.Shop!.LoadAssetAsync<Sprite>(GetStarSpriteName(goods.Star_Count));
        yield return star;
        for (int index = 0; index < 5 && group != null; index++)
        {
            var place = group.Find($"star_{index}")!;
            place.Active = index < goods.Star_Count;
            place.Get<Image>()!.Sprite = star.Result;
        }
    }

    private static string GetStarSpriteName(int stars)
    {
        int metal = stars switch
        {
            < 3 => 3,
            3 => 2,
            _ => 1,
        };
        return $"shop_atlas[buy__texture__{(DynamicAdaptation.IsVertical() ? "vertical" : "horizonal")}__star_{metal}]";
    }

    private static IEnumerator ShowLabel(GameObject row, int id, int number)
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        bool hasRibbon = Ribboned.Contains(id);
        string shape = isPortrait && hasRibbon ? "vertical" : "horizonal";
        var picture =
            ResourcesLoaderPool.Shop!.LoadAssetAsync<Sprite>($"shop_atlas[buy__texture__{shape}__label_{number}]");
        yield return picture;
        if (row == null || row.Find("biaoqian")?.Get<Image>() is not { } label)
        {
            yield break;
        }
        label.Sprite = picture.Result;
        label.SetNativeSize();
        if (!hasRibbon)
        {
            label.GameObject.Position = new Vector2(isPortrait ? -252 : -416, 0);
        }
    }

    private static void SetText(GameObject row, string name, string value)
    {
        if (row.Find(name)?.Get<Text>() is { } text)
        {
            text.Value = value;
        }
    }

    private static void Hide(GameObject row, string name)
    {
        if (row.Find(name) is { } part)
        {
            part.Active = false;
        }
    }

    private void ShowVip()
    {
        var group = GameObject.Find("vip_group")!;
        var vip = UserData.vipData;
        VipPictures.ShowIcon(group.Find("vip_icon")!.Get<Image>()!, vip.GetVipLevel());
        VipPictures.ShowLabel(group.Find("vip_text")!.Get<Image>()!, vip.GetVipLevel());
        SetText(group, "level", $"L{UserData.user.Level}");
        bool isHighest = vip.GetVipLevel() >= VipUI.HighestLevel;
        SetText(group, "next_tips", isHighest ? "" : $"{vip.GetVipLevelup_points()} until next status");
    }

    private void ShowStamps()
    {
        var card = GameObject.Find("stmamp")!;
        var stamp = ShopExtraData.luckStamp;
        bool hasValue = stamp is { stamp_coins: > 0 };
        SetText(card, "estimated_value", Write(stamp?.stamp_coins ?? 0));
        card.Find("estimated_value")!.Parent!.Active = hasValue;
        card.Find("make_purchase")!.Active = !hasValue;
        for (int index = 0; index < Stamps; index++)
        {
            card.Find($"star_bottom_{index}/start")!.Active = index < stamp?.count;
        }
    }

    private void ShowBonus()
    {
        var bonus = ShopExtraData.shopBonus;
        SetText(GameObject, "gift_group/coins",
            Write((bonus?.dollar ?? 0) * InflationController.Instance.GetOneDollarCoins()));
        bool isWaiting = bonus is { available: not 0 };
        gift_btn.GameObject.Active = isWaiting;
        wait.Active = !isWaiting;
    }

    private void CollectBonus()
    {
        BaseSoundPlayer.Instance?.PlayShopButtonClick();
        gift_btn.IsInteractable = false;
        LoadingImage.Open(false, 20);
        MessageSender.Instance.CollectShopBonus(CollectBonusCallback);
    }

    private void CollectBonusCallback(ReceiveMessage message)
    {
        if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
        {
            MessageSender.Instance.CollectShopBonus(CollectBonusCallback);
            return;
        }
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            if (gift_btn != null)
            {
                gift_btn.IsInteractable = true;
            }
            LumexDebug.LogError("Collect Shop Bonus message is error! message" + message.__msg);
            return;
        }
        ShopExtraData.shopBonus?.Take();
        long coins = JsonUtil.GetLong(message.Data, "coins");
        UserData.user.AddCoins(coins);
        if (this != null)
        {
            ProductCoins.FlyCoins(gift_btn.GameObject.WorldPosition, 20, 1, coins);
            ShowBonus();
        }
        else
        {
            CoinsToShow.Keep(null, coins);
        }
    }
}
