/*
 * Runs one column of the main reels, giving its pigs their coin texts and choosing the sound of
 * its stop. In the base game a pig gets a random amount while the strip passes, and the amount of
 * the spin result once the result's symbols are in place. Both go through ShowCoins, so they look
 * alike. In free spins neither is drawn, and the landing sounds depend on the golden pig instead.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.rorevudodid.RorevUdodidSpinResult;

namespace VELKRovav.rorevudodid;

/// <summary>A column whose pigs carry coins in the base game.</summary>
public class RorevUdodidClassicRotationUnit : ClassicRotationUnit
{
    private const float SpeedUpSeconds = 2;

    /// <summary>What passing pigs show, in bets.</summary>
    private static readonly float[] PassingValues = [.5f, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20, 25, 50, 75, 100];

    private static bool IsFreeSpin => ThemeSession.Instance.IsFreeSpin();

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel)
    {
        var symbols = base.CreateRandomSymbolGroup(panel);
        foreach (var symbol in symbols)
        {
            if (symbol.Item.symbol.ItemID == PigId && !IsFreeSpin)
            {
                float bets = PassingValues[Chance.Next(PassingValues.Length)];
                // The cast drops the fraction: a total bet of 25 at .5 bets gives 12.5 and shows
                // 12.
                ShowCoins(symbol, (long)(ThemeSession.Instance.TotalBets * bets));
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        // A null result, or one of another type, gets no coin texts but still reaches the base
        // method.
        if (spinResult is RorevUdodidSpinResult result && !IsFreeSpin)
        {
            CreateScatterCoins(result, symbolList);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    /// <summary>
    /// Free spins don't ask the base method at all. Otherwise its sound comes first, and the pig's
    /// is used only when it returns null.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) => IsFreeSpin
        ? (spinResult.IsHaveItemInColumn(current_column, GoldenPigId) ? "pig_drop" : null)
        : base.GetLandSound(spinResult) ?? (spinResult.IsHaveItemInColumn(current_column, PigId) ? "scatter_1" : null);

    /// <summary>
    /// Chooses as GetLandSound does, but looks for pigs in the whole result and not just in this
    /// column.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) => IsFreeSpin
        ? (spinResult.IsHaveItemInResult(GoldenPigId) ? "pig_drop" : null)
        : base.GetFastStopLandSound(spinResult) ?? (spinResult.IsHaveItemInResult(PigId) ? "scatter_1" : null);

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList())
        {
            SymbolAnimationBuilder.BuildSymbolApperAnimation(symbol)?.Play(.5f, 0, 1);
        }
    }

    /// <summary>Sparks rise along both edges of the column.</summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        foreach (float side in (float[])[-.5f, .5f])
        {
            // Half the column's width to either side: a width of 200 gives -100 and 100.
            var offset = new Vector2(side * themeConfig.rotation.Item_width, 33 - viewPortHeight);
            Props.AddEffect("jiasu", GameObject.Parent?.Parent, SpeedUpSeconds, GameObject.Position + offset);
        }
        // Nothing is awaited, so the routine ends at once while the effects live on for
        // SpeedUpSeconds.
        yield break;
    }

    /// <summary>A fast stop without pigs is silent.</summary>
    protected override void PlayLanding(string? landSound)
    {
        // A null sound on a normal stop becomes the plain col_stop_1 below.
        if (landSound is not null || rotationRules.stopMode == StopMode.NormalStop)
        {
            Props.Play(landSound ?? "col_stop_1", GameObject);
        }
    }

    private static void CreateScatterCoins(RorevUdodidSpinResult spinResult, List<ItemImage> symbolList)
    {
        foreach (var pig in symbolList.Where(symbol => symbol.Item.symbol.ItemID == PigId))
        {
            // Coins belong to a pig by column and row. A pig without an entry in the list gets no
            // text.
            foreach (var value in spinResult.scatter_coins_list.Where(value =>
                (value.col, value.row) == (pig.Column, pig.Row)))
            {
                ShowCoins(pig, value.coins);
            }
        }
    }

    private static void ShowCoins(ItemImage pig, long coins) =>
        Props.CreateText("scatter_coins", "scatter_coins_font", 23, pig.Image.GameObject, coins);
}
