/*
 * Picks one of three labels by what the prize holds: coins alone, a jackpot's badge alone, or both
 * together. Draw only adds to the balloon, so a caller that redraws a cell must first remove what
 * stands there.
 */
namespace VELKRovav.zevovudadur;

/// <summary>What stands on a balloon, on the reels and on the board alike.</summary>
internal static class PrizeLabel
{
    private const string Badges = "rovav__zevovudadur__symbol__";

    /// <param name="id">The cell, which ends the label's name.</param>
    public static void Draw(GameObject balloon, ZevovuDadurBonusCell prize, int id)
    {
        if (!prize.HasJackpot)
        {
            var label = ZevovuDadurAssets.Create("bonus_text", balloon);
            label.Name = "bonus_coins_text_" + id;
            label.Get<Text>()!.Value = TextFormat.FormatCoins(prize.coins);
            return;
        }
        string badge = Badges + ZevovuDadurAssets.NameOf(prize.jackpotType);
        // A jackpot with 0 coins shows only its badge; one with 500 coins goes on to the label
        // with both.
        if (prize.coins == 0)
        {
            BonusLabels.DrawJackpot(balloon, "", badge).GameObject.Name = "bonus_jackpot_" + id;
            return;
        }
        var both = ZevovuDadurAssets.Create("jp_coins_bonus_text", balloon);
        both.Child("coins").Get<Text>()!.Value = TextFormat.FormatCoins(prize.coins);
        ImageHelper.ReplaceSprite(both.Child("jackpot").Get<Image>()!, RovavResourcesLoader.GetSprite(badge));
    }
}
