/*
 * Plays the gold coins of a free spin one after another. For each, a light flies from the symbol
 * to the figure above the reels, then the machine's sum is raised and the play bar redraws it. The
 * work is in the coroutine, so PlayAnimation is empty.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>In free spins, each gold coin adds its value to the sum above the reels.</summary>
public class ZorerAvarAdaruSpecialFeaturePlayer : SpecialFeaturePlayer
{
    private const float FlightSeconds = .45f;

    public override bool IsReady() => Session.IsFreeSpin() && spinResult!.IsHaveItemInResult(ZorerAvarAdaru.GoldCoinId);

    public override void PlayAnimation()
    {
    }

    public override List<ItemImage> GetAnimationImages() => [.. spinResult!.FindItemPositions(ZorerAvarAdaru.GoldCoinId)
        .Select(cell => RotationController.Instance?.GetItemImage(cell)).OfType<ItemImage>()];

    public override IEnumerator PlayAnimationCoroutines()
    {
        var playBar = ZorerAvarAdaruPlayBarUIController.Instance;
        // A coin takes 1/3 + .4 + 1 seconds, about 1.73, so three coins hold up the chain for
        // about 5.2.
        foreach (var (index, coin) in GetAnimationImages().Index())
        {
            SymbolAnimationBuilder.BuildSymbolAnimation(coin)?.Play();
            yield return Wait.Seconds(1 / 3f);

            var symbol = coin.Image.GameObject;
            if (SpineAnimation.CreateSpineItem("fg_cir", symbol, loop: false)?.GameObject is { } light
                && playBar?.freespin_center_spine is { } center)
            {
                light.SetParent(playBar.TopView, keepWorldPlace: true);
                light.MoveWorldTo(center.GameObject.WorldPosition, FlightSeconds);
                light.ScaleTo(new Vector2(1, .85f), FlightSeconds);
                light.Destroy(.367f);
            }
            PlaySound($"free_gold_fly_{index + 1}", symbol);
            yield return Wait.Seconds(.4f);

            playBar?.PlayCoinLight();
            // The machine comes first, since the bar only writes the sum it finds there. This
            // happens even if no light could be made.
            ZorerAvarAdaru.Instance!.Add_Free_Bonus_Win();
            playBar?.AddFreepinBonusWin();
            yield return Wait.Seconds(1);
        }
    }
}
