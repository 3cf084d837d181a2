using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.zerorizide;

/// <summary>A column whose symbols come from the bottom up, while its cells count from the top.</summary>
public class ZerorIzideClassicRotationUnit : ClassicRotationUnit
{
    private const float SpeedUpSeconds = 2;

    protected override bool IsBottomUp => true;

    public override ItemImage? GetItemImage(int row) => base.GetItemImage(rows - 1 - row);

    /// <summary>The witch watches the column too.</summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        var frame = new GameObject("speed_up", GameObject.Parent)
        {
            Position = GameObject.Position - new Vector2(0, viewPortHeight),
        };
        SpineAnimation.CreateSpineItem("jiasu", frame, true);
        ZerorIzideHelper.Instance?.SetWitch("nvwu_jiasu_free");
        frame.Destroy(SpeedUpSeconds);
        yield break;
    }

    /// <summary>A scatter that can still win something makes more of its landing.</summary>
    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList()
            .Where(symbol => symbol.Item.symbol.ItemID == Constants.ITEM_SCATTER_ID))
        {
            var scatter = symbol.Image.GameObject;
            var figure = SpineAnimation.CreateSpineItem("scatter_loop2", scatter, true, true);
            if (!string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn())))
            {
                figure.PlayThenLoop("scatter_appear", "scatter_loop2");
                RovavSoundPlayer.Instance?.Play("scatterdrop", scatter);
            }
        }
    }
}
