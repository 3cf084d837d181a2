/*
 * Chooses how winning lines are shown. In free spins the call for one line at a time is passed to
 * ShowAllHitLine, which also sets off the door's win animation where there is a door.
 * ShowHitLinesForever blinks the mini game's line while that game's controller exists, and
 * otherwise leaves the work to the base.
 */
using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>
/// Free spins always show their lines together, and the mini game's line blinks with its row of the pay table.
/// </summary>
public class VoroZavadaLineAnimationPlayer : LineAnimationPlayer
{
    private const float BlinkSeconds = .35f;

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult) =>
        Session.IsFreeSpin() ? ShowAllHitLine(spinResult) : base.ShowHitLinesOneByOne(spinResult);

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        // The method is no iterator, so PlayWin runs at the call itself, before the returned
        // routine takes its first step.
        VoroZavadaPlayBarUIController.Instance?.LongDoor?.PlayWin();
        return base.ShowAllHitLine(spinResult);
    }

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult) =>
        VoroZavadaMiniGameController.Instance is { } game && spinResult is VoroZavadaSpinResult result
            ? ShowMiniGameLine(game, result)
            : base.ShowHitLinesForever(spinResult);

    private IEnumerator ShowMiniGameLine(VoroZavadaMiniGameController game, VoroZavadaSpinResult result)
    {
        game.ShowWin();
        for (bool isLit = true; forever; isLit = !isLit)
        {
            // Uses the first hit line alone, so the result must have at least one.
            foreach (var cell in result.HitLines[0].GetItems())
            {
                Reels?.GetItemImage(cell)?.Image.Color = Color.White with { A = isLit ? 1 : 0 };
            }
            game.GetlineNo(result.MiniGameLineNo).Active = isLit;
            yield return Wait.RealSeconds(BlinkSeconds);
        }
    }
}
