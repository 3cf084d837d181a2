/*
 * Handles what one column shows and sounds around its stop: the speed-up effect, the coins its
 * wilds throw, the landing animations and the landing sound. The helper judges scatters by the run
 * of scatters and wilds from the left, while wilds are found here with IsWild, which accepts the
 * gold form too. The coins are handed to the play bar, which owns the bowl.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.vadavideza.VadavIdezaAssets;
using static VELKRovav.vadavideza.VadavIdezaSymbols;

namespace VELKRovav.vadavideza;

/// <summary>A column whose wilds each throw a coin into the bowl.</summary>
public class VadavIdezaRotationUnit : ClassicRotationUnit
{
    private const string WildSound = "wild_land";
    private const float SpeedUpSeconds = 2;

    public override IEnumerator PlaySpeedUpAnimation()
    {
        var place = GameObject.Position - new Vector2(0, themeConfig.UI.view_ports.Height);
        foreach (string edge in (string[])[Path_ptc_speedup, Path_ptc_speedup_right])
        {
            AddEffect($"{edge}_{themeConfig.Rows}", GameObject.Parent?.Parent, place)?.Destroy(SpeedUpSeconds);
        }
        yield return Wait.Seconds(SpeedUpSeconds);
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        foreach (var wild in GetItemImageList().FindAll(symbol => IsWild(symbol.Item.symbol.ItemID)))
        {
            VadavIdezaPlayBarUIController.Instance?.PlayAgateCollectAni(wild.Image.GameObject);
        }
    }

    /// <summary>A scatter that can no longer win anything lands quietly.</summary>
    public override void PlayAppearAnimation()
    {
        // The sound serves as the test: there is one only if the run reaches past this column and
        // the column holds a scatter. With a run of two, a scatter in column 1 is animated and one
        // in column 3 isn't; symbols other than scatters are animated either way.
        bool isInRun = helper.GetScatterSound(_SpinResult, GetColumn()) is not null;
        foreach (var symbol in GetItemImageList())
        {
            if (isInRun || !IsScatter(symbol.Item.symbol.ItemID))
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(symbol)?.Play(.5f, 0, 1);
            }
        }
    }

    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) ?? (spinResult.Holds(GetColumn(), IsWild) ? WildSound : null);

    /// <summary>
    /// Asks about column 0 whichever column this is, so each unit gives the same answer for a spin.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        helper.GetScatterSound(spinResult, 0) ?? (spinResult.Holds(0, IsWild) ? WildSound : null);
}
