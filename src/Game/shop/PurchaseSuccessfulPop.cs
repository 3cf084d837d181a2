using System.Collections;
using System.Globalization;
using System.Numerics;
using Rovav.Engine;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace VELKPopup.Purchase;

/// <summary>Lists what the player has received. The amounts are credited before; collecting only lets the coins fly.</summary>
public sealed class PurchaseSuccessfulPop : BasePop
{
    private const string Folder = "prefabs/purchase/";

    private GameObject? group;
    private GameObject? item_group;
    private long coins;

    public bool isFinished { get; private set; }

    public static PurchaseSuccessfulPop? OpenDisplay(bool bOpen) =>
        OpenAndDisplay<PurchaseSuccessfulPop>(Folder + "fab_purchase_successful_popup", bOpen);

    /// <summary>Builds a row for each reward above zero.</summary>
    /// <param name="xp_boost">Hours.</param>
    /// <param name="quest_boost">Seconds.</param>
    public void SetRewardData(long coins, float xp_boost, int vip_points, int bingo_balls, int quest_boost)
    {
        this.coins = coins;
        AddRow(coins > 0, "coins_item", TextFormat.Format(coins));
        AddRow(xp_boost > 0, "xp_boost_item", string.Create(CultureInfo.InvariantCulture, $"+{xp_boost}H"));
        var vip = AddRow(vip_points > 0, "vip_points_item", $"+{vip_points}");
        AddRow(bingo_balls > 0, "bingo_item", $"+{bingo_balls}");
        AddRow(quest_boost > 0, "quest_boost_item", $"+{quest_boost / 60}MIN");
        if (vip?.Get<Image>() is { } badge)
        {
            var data = UserData.vipData;
            string level = data.GetVipName(data.GetVipLevel()).ToLowerInvariant();
            badge.Sprite = ResourcesLoaderPool.GameBase?.GetSprite("publicbase__texture__vip_icon__" + level) ?? badge.Sprite;
        }
    }

    /// <summary>False for rewards that weren't bought.</summary>
    public void SetTitleState(bool isPurchase)
    {
        if (!isPurchase)
        {
            TransformHelper.FindTransformWithName(group!, "title")!.Active = false;
            TransformHelper.FindTransformWithName(group!, "title_1")!.Active = true;
        }
    }

    public override void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        SetLayer(canvasOrder);
        if (popPlay)
        {
            var scale = group!.Scale;
            group.Scale = Vector2.Zero;
            group.ScaleTo(scale * 1.1f, .3f, Ease.OutQuad);
            group.ScaleTo(scale, .2f).SetDelay(.3f);
        }
    }

    public override void Close(Action<BasePop>? action = null) => RemoveLayer(now: true);

    protected override void OnCreate()
    {
        group = TransformHelper.FindTransformWithName(GameObject, "group")!;
        group.Scale = DynamicAdaptation.IsVertical()
            ? new Vector2(DynamicAdaptation.RootRect.Size.X / DynamicAdaptation.BASE_1280)
            : DynamicAdaptation.GetScaleUniform(group, false);
        item_group = TransformHelper.FindTransformWithName(group, "item_group")!;
        SpineAnimation.ResourcesCreateSpineItem(
            Folder + "animation/purchase_collect_panel", "denglutanchuang_loop", group.Find("bg_animation")!, true);
        if (Assets.Get<Template>(Folder + "particles/meiridenglu_lingqujieguo") is { } coins)
        {
            // Behind what was received.
            coins.Instantiate(group).SiblingIndex = item_group.SiblingIndex;
        }
        OnClick("collect", button =>
        {
            button.IsInteractable = false;
            StartRoutine(Collect(button.GameObject));
        });
    }

    private GameObject? AddRow(bool isGiven, string name, string text)
    {
        if (!isGiven || Assets.Get<Template>(Folder + name) is not { } template)
        {
            return null;
        }
        var row = template.Instantiate(item_group);
        if (TransformHelper.GetComponentWithName<Text>(row, "label") is { } label)
        {
            label.Value = text;
        }
        return row;
    }

    private IEnumerator Collect(GameObject button)
    {
        if (coins > 0)
        {
            ProductCoins.FlyCoins(button.WorldPosition, 20, 1, coins, true);
        }
        yield return Wait.Seconds(1);
        group!.ScaleTo(group!.Scale * 1.1f, .2f);
        yield return Wait.Seconds(.2f);
        group!.ScaleTo(0, .3f);
        yield return Wait.Seconds(.3f);
        isFinished = true;
        Close();
    }
}
