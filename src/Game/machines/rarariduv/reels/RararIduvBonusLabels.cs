/*
 * Labels bonus symbols in two situations: with random values while they pass, and with the spin's
 * real prizes once the result symbols are known. Both ways end in the same two drawing methods,
 * which first remove what an earlier call left on the symbol. The column decides between the small
 * and the giant style.
 */
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>Writes coins or a jackpot's name onto bonus symbols. A new label replaces the old one.</summary>
public sealed class RararIduvBonusLabels(ThemeHelper scene)
{
    private const string CoinsName = "bonus_text";
    private const string JackpotName = "bonus_jackpot";
    private const float JackpotShare = .1f;

    private static readonly float[] PassingMultiples = [1, 1.5f, 2, 2.5f, 3];

    private readonly Text _small = scene.GetPoolObject("rovav__rarariduv__prefabs__bonus_text_small")!.Get<Text>()!;
    private readonly Text _big = scene.GetPoolObject("rovav__rarariduv__prefabs__bonus_text_big")!.Get<Text>()!;

    /// <summary>For a symbol that only passes by.</summary>
    public void CreateRandomFeature(Image image, int column)
    {
        // About one symbol in ten gets the jackpot picture, the others a multiple of the total
        // bet. MathF.Round takes halves to the even number: a bet of 5 times 2.5 is 12.5 and shows
        // 12.
        if (Chance.NextSingle() > JackpotShare)
        {
            long coins = (long)MathF.Round(ThemeSession.Instance.TotalBets * Chance.Pick(PassingMultiples));
            DrawCoinsFeature(image.GameObject, column, coins);
        }
        else
        {
            DrawJackpotFeature(image.GameObject, column, JackpotType.MINI);
        }
    }

    public void CreateResultFeature(BonusFeature bonusFeature, ItemImage symbol)
    {
        var bonus = symbol.Image.GameObject;
        bonus.Name = $"bonus_{bonusFeature.position.Column}_{bonusFeature.position.Row}";
        // A prize is either a jackpot or coins; GetCoins is asked only where GetJackpot gives
        // null.
        if (bonusFeature.GetJackpot() is { } jackpot)
        {
            DrawJackpotFeature(bonus, symbol.Column, jackpot);
        }
        else
        {
            DrawCoinsFeature(bonus, symbol.Column, bonusFeature.GetCoins());
        }
    }

    /// <summary>
    /// Only the font of the scene's label is taken: a whole copy costs too much while the reels turn.
    /// </summary>
    private void DrawCoinsFeature(GameObject bonus, int column, long coins)
    {
        // The label is found again by its name, so the old one must go before a new one with the
        // same name is added.
        DestroyTempUI(bonus);
        var style = IsGiantColumn(column) ? _big : _small;
        var text = new GameObject(CoinsName, bonus).Add<Text>();
        (text.Font, text.FontSize, text.IsTouchable) = (style.Font, style.FontSize, false);
        // The cast to ulong requires that coins isn't negative.
        text.Value = Painter.FormatDigit((ulong)coins, false);
        BonusLabels.FitInto(bonus, text);
    }

    private static void DrawJackpotFeature(GameObject bonus, int column, JackpotType type)
    {
        DestroyTempUI(bonus);
        string prefix = IsGiantColumn(column) ? "rarariduv_big_" : "rarariduv_";
        AddPicture(bonus, JackpotName, $"rovav__rarariduv__symbol__{prefix}{type.ToString().ToLowerInvariant()}");
    }

    /// <summary>Lays a picture in its own size over the middle of a symbol.</summary>
    public static GameObject AddPicture(GameObject symbol, string name, string key)
    {
        // The native size comes from the sprite, so the sprite has to be set first. Nothing old is
        // removed here; that is left to the caller.
        var image = RovavPrefabs.SpareImage(symbol);
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(key);
        image.SetNativeSize();
        image.GameObject.Name = name;
        return image.GameObject;
    }

    /// <summary>
    /// Both names are cleared because a symbol may change from coins to a jackpot or back.
    /// DestroyNow takes the old label away before the new one is added.
    /// </summary>
    private static void DestroyTempUI(GameObject bonus)
    {
        bonus.FindChild(CoinsName)?.DestroyNow();
        bonus.FindChild(JackpotName)?.DestroyNow();
    }
}
