/*
 * Repeats fireworks on the win panel until the celebration stops: OnUpdate starts a round whenever
 * isFinished says that none is running.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A win of fifty bets and more, the older way, with fireworks.</summary>
public class HugeWinAnimationPlayer : HugePanel
{
    private const float FireworkSeconds = 2;

    private Routine? fireworks;
    private bool isFinished = true;

    protected override (string Frame, string Slogan, string Light) Look =>
        ("frame_50_+", "yes_you_are_done", "win_light_50_+");

    public override float GetMaximumPlayingTime() => 59;

    protected override void OnUpdate()
    {
        if (win_obj != null && isFinished)
        {
            fireworks = StartRoutine(PlayFireWorks(win_obj!));
        }
    }

    private IEnumerator PlayFireWorks(GameObject hugeWinObj)
    {
        // Set before the first wait, so that the next OnUpdate doesn't start a second round.
        isFinished = false;
        foreach (string number in (string[])["1", "2"])
        {
            SymbolAnimationBuilder.BuildSpineAnimation(
                hugeWinObj.Find("fireworks_" + number)?.Get<Image>(), "big_win_" + number, removeMask: true)
                ?.Play(FireworkSeconds, 0, 1);
            // Waits even where a picture is missing, so a round takes 4 seconds either way.
            yield return Wait.Seconds(FireworkSeconds);
        }
        isFinished = true;
    }

    protected override void OnStopped()
    {
        // A round cut off here leaves isFinished false, which keeps OnUpdate from starting
        // another.
        fireworks?.Stop();
        fireworks = null;
    }
}
