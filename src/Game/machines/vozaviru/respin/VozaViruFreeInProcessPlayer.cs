/*
 * Goes through the result's features by column and row, and plays the props one after another. For
 * each, RespinBonusFeature starts the win animation, has AddRowFeature open rows or
 * FireBonusFeature hit its targets, and then lets ReplaceDaoJu put the bonus loop and the coins in
 * the prop's place. The routines read the rows and targets from the result field, so it must be
 * set before they start. Each is waited for, so that no prop begins before the former is done.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vozaviru;

/// <summary>Plays the props that a respin has brought. Each then becomes a bonus symbol with coins.</summary>
public class VozaViruFreeInProcessPlayer : VozaViruStep
{
    private const int Columns = 5;

    private VozaViruSpinResult result = null!;

    public override IEnumerator PlayAnimationCoroutines()
    {
        result = (VozaViruSpinResult)spinResult!;
        yield return RespinBonusFeature();
        VozaViruHelper.View2SortBonus();
    }

    private IEnumerator RespinBonusFeature()
    {
        foreach (var feature in result.Bonus_Feature)
        {
            // Coins and jackpots are passed over without a pause, as is a cell that has no image.
            if (VozaViruProp.Of(feature) is not { } prop || ImageAt(feature.position) is not { } image)
            {
                continue;
            }
            yield return Wait.Seconds(.5f);
            var place = image.GameObject;
            var burst = Helper.ShowEffect("daoju_zhadian", place);
            // A figure that already stands in the cell is taken over, and a new one is made only
            // where there is none.
            var figure = place.GetInChildren<Figure>().FirstOrDefault()
                ?? SpineAnimation.CreateSpineItem(prop.Name + "_win", place, loop: false, removeMask: true);
            figure?.SetAnimation(0, prop.Name + "_win", false);
            yield return prop == VozaViruProp.Arrow ? AddRowFeature(place) : FireBonusFeature(place);
            yield return ReplaceDaoJu(feature, image, figure, prop.Name + "_xiaoshi");
            burst?.Destroy();
        }
    }

    private IEnumerator AddRowFeature(GameObject arrow)
    {
        Play("respin_add_row_bonus", arrow);
        yield return Wait.Seconds(1);

        var screen = (VozaViruRespinUIController)ThemeControllerV2.Instance!.uiController!;
        // CurRow counts the rows after the whole respin. The clamp lets an arrow show at least
        // four and at most six: 3 gives 4, and 5 stays 5.
        int rows = Math.Clamp(result.CurRow, VozaViruThemeRespinState.FirstRows + 1, VozaViruThemeConfigData.MostRows);
        screen.ShowRows(rows, seconds: .5f);
        Helper.ScreeShake(.5f);
        Play("respin_add_row", screen.RotatingRegion);
        for (int column = 0; column < Columns; column++)
        {
            // Rows count from 0, so of four open rows the highest is row 3. Its symbols wait a
            // cell's height away for a second, then slide into place.
            var symbol = ImageAt(new Position(column, rows - 1))?.GameObject;
            symbol?.Position = new Vector2(0, VozaViruThemeConfigData.Cell);
            symbol?.MoveYTo(0, .3f).SetDelay(1);
        }
        yield return Wait.Seconds(.5f);

        var flames = SpineAnimation.CreateSpineItem(
            $"pangbei_lunpan_5x{rows}_appear", screen.RotatingRegion, loop: false);
        flames?.GameObject.SetAsLastSibling();
        yield return Wait.Seconds(2);
        flames?.GameObject.Destroy();
    }

    /// <summary>The fire marks its targets, and the volcano hits them.</summary>
    private IEnumerator FireBonusFeature(GameObject fire)
    {
        Play("respin_double_action", fire);
        yield return Wait.Seconds(1.5f);

        List<Figure?> frames = [];
        // Targets without an image drop out here, and FireLand passes over them again later.
        foreach (var target in result.FirePositions.Select(ImageAt).OfType<Image>())
        {
            // It flies over all symbols, not only over those behind the fire.
            var spark = Helper.ShowEffect("daoju_fly", fire);
            spark?.SetParent(PlayBar.view_2, keepWorldPlace: true);
            spark?.MoveWorldTo(target.GameObject.WorldPosition, .3f);
            Play("respin_fire_fly", target.GameObject);
            yield return Wait.Seconds(.3f);
            spark?.Destroy();
            frames.Add(SpineAnimation.CreateSpineItem(
                "zhongxiankuang_appear", target.GameObject, loop: false, removeMask: true));
            // Queued behind the appearance, the loop keeps the frame standing until all targets
            // have been hit.
            frames[^1]?.AddAnimation(0, "zhongxiankuang", true);
            frames[^1]?.GameObject.SetAsLastSibling();
        }
        yield return Wait.Seconds(1.5f);

        Play("respin_action_shake", PlayBar.GameObject);
        Helper.ScreeShake(2);
        yield return Wait.Seconds(1);
        PlayBar.VolcanoEruption();
        yield return Wait.Seconds(2);

        // The hits overlap: they start .2 seconds apart, but each needs .35 until its value
        // changes. The last one has .2 + .5 seconds before the frames go. A cell that is listed
        // twice is hit twice, as FindHeld counts it too.
        foreach (var target in result.FirePositions)
        {
            StartRoutine(FireLand(target));
            yield return Wait.Seconds(.2f);
        }
        yield return Wait.Seconds(.5f);
        frames.ForEach(frame => frame?.GameObject.Destroy());
        yield return Wait.Seconds(1);
    }

    private static IEnumerator FireLand(Position position)
    {
        if (ImageAt(position) is { } target)
        {
            Helper.ShowEffect("bonus_fireland", target.GameObject, seconds: 2);
            yield return Wait.Seconds(.35f);
            Play("respin_action_trigger", target.GameObject);
            Helper.DoubleBonusText(target, position);
        }
    }

    private static IEnumerator ReplaceDaoJu(BonusFeature feature, Image image, Figure? prop, string animation)
    {
        prop?.SetAnimation(0, animation, false);
        yield return Wait.Seconds(.35f);

        // The sparks live out their short life, where taking them away with the prop would show next to nothing.
        Helper.ShowEffect("bonus_appear_zhadian", image.GameObject, seconds: 1);
        yield return Wait.Seconds(.1f);
        SpineAnimation.CreateSpineItem(
            LinkRovavClasses.CurrentStyle.BonusLoop, image.GameObject, loop: true, removeMask: true);
        yield return null;
        // The prop goes a frame after the loop was created, lest the cell stand bare in between.
        prop?.GameObject.Destroy();
        Play("respin_daoju_to_bonus", image.GameObject);
        Helper.DrawCoins(image, feature.GetCoins());
    }

    /// <summary>
    /// None if the controllers or the cell's image are missing; the callers then leave that cell
    /// out.
    /// </summary>
    private static Image? ImageAt(Position cell) =>
        ThemeControllerV2.Instance?.rotationController?.GetItemImage(cell)?.Image;

    private static void Play(string sound, GameObject place) => RovavSoundPlayer.Instance?.Play(sound, place);
}
