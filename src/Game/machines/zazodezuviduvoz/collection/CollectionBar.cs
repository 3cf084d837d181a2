/*
 * Draws the coin collection from the record in ZazodezuViduvozHelper and keeps no count itself.
 * RefreshCollectionBonus updates the bar and sends copies of the bonus symbols to the star, so the
 * record must have taken in the spin before. ShowFull plays the claim, after which
 * InitCollection_Bonus has to be called again to show the emptied record.
 */
using VELKCom;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>Shows how full the coin collection is and what it holds. Bonus symbols fly into its star.</summary>
public sealed class CollectionBar : Component
{
    private const float FullSeconds = 2;

    private Image? Star => GameObject.Find("star")?.Get<Image>();

    /// <summary>
    /// An empty collection shows no text. The test also keeps a negative number from wrapping to a
    /// huge one in the cast to ulong.
    /// </summary>
    public static string GetCollectCoins(long rewards) =>
        rewards <= 0 ? "" : "$" + Painter.FormatDigit((ulong)rewards, false);

    public void InitCollection_Bonus()
    {
        if (ZazodezuViduvozHelper.Instance?.spinRecord is { } record)
        {
            GameObject.Find("Collect")?.Get<Image>()?.FillAmount = record.Progress;
            GameObject.Find("Text")?.Get<Text>()?.Value = GetCollectCoins(record.collect_wins);
        }
    }

    /// <summary>The reels have stopped on a paid spin.</summary>
    public void RefreshCollectionBonus(SpinResult spinResult)
    {
        var positions = spinResult.FindItemPositions(Constants.ITEM_BONUS_ID);
        if (positions.Count == 0 || Star?.GameObject is not { } star || RotationController.Instance is not { } reels)
        {
            return;
        }
        InitCollection_Bonus();
        RovavSoundPlayer.Instance?.Play("bonus_fly", star);
        foreach (var position in positions)
        {
            // Copies fly, so the symbols on the reels stay where they are.
            var copy = reels.CreateSymbol(reels.GetItemImage(position)!).Image;
            copy.IsTouchable = false;
            copy.GameObject.SetParent(PlayBarUIController.Instance?.GameObject, keepWorldPlace: true);
            ZazodezuViduvozAssets.Animate(copy, "bonus_settlement");
            ZazodezuViduvozAssets.Emit("fly", copy.GameObject);
            // Only the last position carries the callback, so the star flares once however many
            // symbols fly.
            copy.Add<BonusFlight>().FlyTo(star.WorldPosition, position == positions[^1] ? ShowCollectParticle : null);
        }
    }

    /// <summary>The collection has been granted.</summary>
    /// <returns>For a routine that goes on afterwards.</returns>
    public Wait ShowFull()
    {
        ZazodezuViduvozAssets.Animate(GameObject.Find("frame")?.Get<Image>(), "coin_map", FullSeconds);
        ZazodezuViduvozAssets.Animate(Star, "coin_map_collect_1", FullSeconds);
        return Wait.Seconds(FullSeconds);
    }

    private void ShowCollectParticle()
    {
        // The flight ends later, when the bar may already be destroyed or hidden.
        if (this != null && GameObject.Active && Star is { } star)
        {
            RovavSoundPlayer.Instance?.Play("bonus_fly_end", star.GameObject);
            ZazodezuViduvozAssets.Animate(star, "bonus_collect");
            ZazodezuViduvozAssets.Burst("collect", star.GameObject);
        }
    }
}
