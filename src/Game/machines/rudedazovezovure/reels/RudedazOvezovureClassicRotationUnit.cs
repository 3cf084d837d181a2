using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// A column whose potions drag a trail, and whose potions and scatters stay alive once they have landed.
/// </summary>
public class RudedazOvezovureClassicRotationUnit : ClassicRotationUnit
{
    private const float SpeedUpSeconds = 2;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
            {
                symbol.Image.Add<RudedazOvezovureBonusTrail>();
            }
        }
        return symbols;
    }

    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        GetItemImageList().ForEach(symbol => symbol.Image.Get<RudedazOvezovureBonusTrail>()?.DestroyNow());
    }

    public override void OnAlmostStoped()
    {
        GetItemImageList().ForEach(symbol => symbol.Image.Get<RudedazOvezovureBonusTrail>()?.SwitchLandAni());
        base.OnAlmostStoped();
    }

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList())
        {
            if (symbol.Item.symbol.ItemID == Constants.ITEM_SCATTER_ID)
            {
                bool canStillWin = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
                Land(symbol, canStillWin ? "scatter_appear" : null, "scatter_loop");
            }
            else if (symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
            {
                Land(symbol, "bonus_appear2", "bonus_loop");
                RovavSoundPlayer.Instance?.Play("bonusdrop");
            }
        }
    }

    /// <summary>The frame covers the three lower rows, since no scatter comes while all six are open.</summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        var frame = new GameObject("speed_up", GameObject.Parent)
        {
            Position = GameObject.Position - new Vector2(0, 1.25f * viewPortHeight),
        };
        SpineAnimation.CreateSpineItem("jiasu", frame, true);
        frame.Destroy(SpeedUpSeconds);
        yield break;
    }

    /// <summary>
    /// After a failed spin the hidden rows may hold special symbols, which must not come out of the window.
    /// </summary>
    protected override bool IsLifted(Symbol symbol) =>
        ThemeSession.Instance.SpinResult is not null && base.IsLifted(symbol);

    private static void Land(ItemImage symbol, string? appear, string loop)
    {
        var figure = SpineAnimation.CreateSpineItem(appear ?? loop, symbol.Image.GameObject, loop: appear is null,
            removeMask: true);
        if (appear is not null)
        {
            figure?.AddAnimation(0, loop, true);
        }
    }
}
