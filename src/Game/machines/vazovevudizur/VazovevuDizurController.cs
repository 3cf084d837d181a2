/*
 * Runs the spin events of the machine's hold series and free game. A respin's start updates the
 * counter on the play bar, and an arriving result goes through a routine that may first show the
 * added diamonds and only then hands the result to the base class.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>Holds the diamonds of a series, counts its respins down and opens a free game with more diamonds.</summary>
public class VazovevuDizurController : HoldThemeController
{
    private static VazovevuDizurPlayBarUIController? PlayBar => VazovevuDizurPlayBarUIController.Instance;

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        // Passes the new number first and the old one second: with 3 respins left it calls
        // SetRespin_left(2, 3).
        if (Session.HasReSpinLeft() && PlayBar is { } playBar)
        {
            playBar.SetRespin_left(playBar.cur_respin_left - 1, playBar.cur_respin_left);
        }
    }

    public override void OnSpinResult(SpinResult? result) => StartRoutine(On_SpinResult(result));

    /// <summary>A trigger holds only the diamonds of its row.</summary>
    protected override IEnumerable<Position> FindHeldCells(SpinResult result) => base.FindHeldCells(result)
        .Where(cell => !Session.IsHitRespin() || cell.Row == ((VazovevuDizurSpinResult)result).respin_row);

    private IEnumerator On_SpinResult(SpinResult? result)
    {
        // True on the first free spin only, when one spin has been used: 8 in all and 7 left gives
        // 8 == 7 + 1. Respins are excluded, since they could meet the same counts.
        bool isFirst = Session.IsFreeSpin() && !Session.IsInRespin()
            && Session.FreeSpinCount() == Session.FreeSpinLeft() + 1;
        if (result is not null && isFirst && PlayBar is { view_2: { } layer })
        {
            yield return ShowExtraDiamonds(layer);
        }
        // Base handling waits until the diamonds have gone, 3.5 seconds later on that first spin.
        base.OnSpinResult(result);
    }

    private static IEnumerator ShowExtraDiamonds(GameObject layer)
    {
        GameObject?[] shown = [VazovevuDizur.ShowFigure(layer, "add_coins_2"),
            VazovevuDizur.ShowFigure(layer, "add_coins_1")];
        RovavSoundPlayer.Instance?.Play("free_heart", shown[0]);
        yield return Wait.Seconds(2);
        var banner =
            RovavResourcesLoader.GetGameObject(VazovevuDizur.Path_extra_diamond)?.Instantiate(PlayBar!.TopView);
        if (banner?.Find("bg") is { } body)
        {
            body.Scale = DynamicAdaptation.GetScaleUniform(body, fixWidth: false);
        }
        yield return Wait.Seconds(1.5f);
        // The figures were made without a lifetime, so they must be removed here; OrNull skips
        // missing parts.
        Array.ForEach([.. shown, banner], part => part.OrNull()?.Destroy());
    }
}
