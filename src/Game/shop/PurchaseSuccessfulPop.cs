using System.Globalization;
using Rovav.Engine;
using VELKAss;
using VELKModel;
using VELKRovav;

namespace VELKPopup.Purchase;

/// <summary>
/// Lists what the player has received. The amounts are credited before; collecting only lets the coins fly.
/// </summary>
public sealed class PurchaseSuccessfulPop : CollectPop
{
    private const string Folder = "prefabs/purchase/";

    private GameObject? _itemGroup;

    public static PurchaseSuccessfulPop? OpenDisplay(bool bOpen) =>
        OpenAndDisplay<PurchaseSuccessfulPop>(Folder + "fab_purchase_successful_popup", bOpen);

    /// <summary>Builds a row for each reward above zero.</summary>
    /// <param name="xp_boost">Hours.</param>
    /// <param name="quest_boost">Seconds.</param>
    public void SetRewardData(long coins, float xp_boost, int vip_points, int bingo_balls, int quest_boost)
    {
        Keep(coins);
        AddRow(coins > 0, "coins_item", TextFormat.Format(coins));
        AddRow(xp_boost > 0, "xp_boost_item", string.Create(CultureInfo.InvariantCulture, $"+{xp_boost}H"));
        var vip = AddRow(vip_points > 0, "vip_points_item", $"+{vip_points}");
        AddRow(bingo_balls > 0, "bingo_item", $"+{bingo_balls}");
        AddRow(quest_boost > 0, "quest_boost_item", $"+{quest_boost / 60}MIN");
        if (vip?.Get<Image>() is { } badge)
        {
            var data = UserData.vipData;
            string level = data.GetVipName(data.GetVipLevel()).ToLowerInvariant();
            badge.Sprite = ResourcesLoaderPool.GameBase?.GetSprite("publicbase__texture__vip_icon__" + level)
                ?? badge.Sprite;
        }
    }

    /// <summary>False for rewards that weren't bought.</summary>
    public void SetTitleState(bool isPurchase)
    {
        if (!isPurchase)
        {
            TransformHelper.FindTransformWithName(group, "title")!.Active = false;
            TransformHelper.FindTransformWithName(group, "title_1")!.Active = true;
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _itemGroup = TransformHelper.FindTransformWithName(group, "item_group")!;
        SpineAnimation.ResourcesCreateSpineItem(
            Folder + "animation/purchase_collect_panel", "denglutanchuang_loop", group.Part("bg_animation"), true);
        if (Assets.Get<Template>(Folder + "particles/meiridenglu_lingqujieguo") is { } coins)
        {
            // Behind what was received.
            coins.Instantiate(group).SiblingIndex = _itemGroup.SiblingIndex;
        }
    }

    private GameObject? AddRow(bool isGiven, string name, string text)
    {
        if (!isGiven || Assets.Get<Template>(Folder + name) is not { } template)
        {
            return null;
        }
        var row = template.Instantiate(_itemGroup);
        if (TransformHelper.GetComponentWithName<Text>(row, "label") is { } label)
        {
            label.Value = text;
        }
        return row;
    }
}
