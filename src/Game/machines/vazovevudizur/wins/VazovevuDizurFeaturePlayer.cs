using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>Wilds that win slide to the middle of their reels, where all of them can be seen.</summary>
public class VazovevuDizurFeaturePlayer : SpecialFeaturePlayer
{
    private const int Wild = 1;
    private const float SlideSeconds = .8f;

    /// <summary>A wild that is nearer than this to the middle, in the world, stands there already.</summary>
    private const float Reach = 10;

    private HashSet<int> Columns => (spinResult as VazovevuDizurSpinResult)?.wildCol ?? [];

    public override bool IsReady() => Columns.Count > 0;

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation()
    {
    }

    public override List<ItemImage> GetAnimationImages() =>
    [
        .. Columns.SelectMany(column => RotationController.Instance!.GetItemImageList(column))
            .Where(symbol => symbol.Item.symbol.ItemID == Wild),
    ];

    public override IEnumerator PlayAnimationCoroutines()
    {
        var wilds = GetAnimationImages();
        float middle = PlayBarUIController.Instance!.view_1!.WorldPosition.Y;
        foreach (var wild in wilds)
        {
            var target = wild.Image.GameObject;
            if (Math.Abs(target.WorldPosition.Y - middle) > Reach)
            {
                RovavSoundPlayer.Instance?.Play("wild_move", target);
                target.MoveWorldTo(target.WorldPosition with { Y = middle }, SlideSeconds, Ease.OutBack);
            }
            SymbolAnimationBuilder.BuildSymbolAnimation(wild.Image, "wild_appear", removeMask: true)?.Play(2, 0, 1);
        }
        yield return Wait.Seconds(1);
        var layer = Scenes.FindComponent<TopViewPort>();
        wilds.ForEach(wild => layer?.PopIntoFrontEnd(wild));
    }
}
