using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.vozaviru;

/// <summary>
/// Keeps what the bonus symbols of a series are worth by now, draws its props, and shakes the screen.
/// </summary>
public class VozaViruHelper : LinkHelper
{
    public static new VozaViruHelper? Instance => ThemeHelper.Instance as VozaViruHelper;

    /// <summary>Fires replace its entries and leave the results as the server sent them.</summary>
    public Dictionary<Position, BonusFeature> respin_Bonus_Features { get; } = [];

    public override void AddBonusFeatures(BonusFeature feature) =>
        respin_Bonus_Features.TryAdd(feature.position, feature);

    public override void ClearBonusList() => respin_Bonus_Features.Clear();

    public override void CreateResultFeature(BonusFeature feature, ItemImage symbol)
    {
        base.CreateResultFeature(feature, symbol);
        if (VozaViruProp.Of(feature) is { } prop)
        {
            DestroyTempUI(symbol.Image);
            ShowPicture(symbol.Image, prop.SymbolId);
        }
    }

    /// <summary>Makes it a bonus symbol with coins, whatever it was.</summary>
    public void DrawCoins(Image image, long coins)
    {
        ShowPicture(image, VELKCom.Constants.ITEM_BONUS_ID);
        DrawCoinsFeature(image, Painter.FormatDigit((ulong)coins, false));
    }

    /// <summary>A symbol that shows no coins, as a jackpot does, stays as it is.</summary>
    public void DoubleBonusText(Image image, Position position)
    {
        if (respin_Bonus_Features.TryGetValue(position, out var held)
            && image.GameObject.FindChild("bonus_text") is not null)
        {
            respin_Bonus_Features[position] = held = Doubled(held);
            DrawCoins(image, held.GetCoins());
        }
    }

    public static BonusFeature Doubled(BonusFeature feature) => feature.GetJackpot() is null
        ? new(feature.position, feature.type, (2 * feature.GetCoins()).ToString(CultureInfo.InvariantCulture))
        : feature;

    /// <summary>
    /// The flames of a bonus symbol lie over the one above it. Rows that arrows have opened stay in front.
    /// </summary>
    public static void View2SortBonus()
    {
        var layer = PlayBarUIControllerV2.Instance?.view_2;
        for (int column = 4; column >= 0; column--)
        {
            for (int row = 0; row <= 2; row++)
            {
                layer?.FindChild($"bonus_{column}_{row}")?.SetAsFirstSibling();
            }
        }
    }

    /// <summary>The whole screen trembles.</summary>
    public void ScreeShake(float seconds) => StartRoutine(Tremble(seconds));

    /// <summary>Something on the screen is jolted, and ends in the middle of its parent.</summary>
    public static IEnumerator ScreeShake2(GameObject target, float seconds)
    {
        var shake = target.Shake(seconds, strength: 5, vibrato: 10, randomness: 50, snapping: true);
        while (!shake.IsDone)
        {
            target.MoveTo(Jolt(7), 2 * Time.Delta);
            yield return null;
            yield return null;
        }
        target.KillTweens();
        target.Position = Vector2.Zero;
    }

    private IEnumerator Tremble(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += Time.Delta)
        {
            // Whole units keep the pictures sharp and cheap to draw.
            GameObject.Position = Vector2.Round(Jolt(5));
            yield return null;
        }
        GameObject.Position = Vector2.Zero;
    }

    private static Vector2 Jolt(float reach) => new(Chance.Between(-reach, reach), Chance.Between(-reach, reach));

    private static void ShowPicture(Image image, int symbol)
    {
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSymbolSprite(symbol));
        image.SetNativeSize();
    }
}
