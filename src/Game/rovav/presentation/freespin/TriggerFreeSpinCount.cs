/*
 * Plays a timed announcement that needs no button. OnStart starts two routines side by side: one
 * sends the two words across the screen, the other pops the number up and flattens it again. Only
 * the words' routine ends the announcement, through Leave, which restores the music, switches the
 * scene and destroys the object. SetFreeSpinCount has to be called before OnStart, because the
 * labels take the count from there on.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>Tells on older machines how many free spins were won, and leads into them by itself.</summary>
public class TriggerFreeSpinCount : Component
{
    private const int pointCount = 8;

    protected int freeSpinCount { get; private set; }

    protected override void OnStart()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        try
        {
            // Points 0 to 3 are the way of "youhavewon" and 4 to 7 that of "freespin", so
            // MoveTo(2) sends them to points 2 and 6.
            var pointPos = Sweep.FindPoints(GameObject, pointCount);
            StartRoutine(ShowFreeSpinWon(GameObject.Part("youhavewon"), GameObject.Part("freespin"), pointPos));
            StartRoutine(LableAction());
            Lable_BlinkAction();
        }
        catch (Exception error)
        {
            // Nobody else would start the free game.
            LumexDebug.LogException(error);
            Leave();
        }
    }

    public virtual void SetFreeSpinCount(int freeSpinCount) => this.freeSpinCount = freeSpinCount;

    /// <summary>Both words cross the screen, each on its own way of four points.</summary>
    private IEnumerator ShowFreeSpinWon(GameObject youHaveWon, GameObject freespin, Vector2[] pointPos)
    {
        Sweep.PlayFigure(GameObject);
        (youHaveWon.WorldPosition, freespin.WorldPosition) = (pointPos[0], pointPos[4]);
        MoveTo(1, Sweep.Fast);
        yield return Wait.Seconds(Sweep.Fast);
        // They are called away halfway.
        MoveTo(2, 2 * Sweep.Slow);
        // Waits for half of the move's 2 * Slow, so the last move starts while the words are still
        // drifting.
        yield return Wait.Seconds(Sweep.Slow);
        MoveTo(3, Sweep.Fast);
        yield return Wait.Seconds(Sweep.Fast);
        Leave();

        void MoveTo(int point, float seconds)
        {
            youHaveWon.MoveWorldTo(pointPos[point], seconds, Ease.OutQuad);
            freespin.MoveWorldTo(pointPos[point + 4], seconds, Ease.OutQuad);
        }
    }

    private void Leave()
    {
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        UILogicController.Instance?.SwitchFreeScene();
        GameObject.Destroy();
    }

    private IEnumerator LableAction()
    {
        // Without the label only the number is missing; the words still run and lead on to Leave.
        if (GameObject.Find("times")?.Get<Text>() is not { } label)
        {
            yield break;
        }
        label.Value = freeSpinCount.ToString(CultureInfo.InvariantCulture);
        // Follows the play bar's scale: a bar at 1 gives .66, and so does a missing bar.
        var scale = (PlayBarUIController.Instance?.basePanel?.Scale ?? Vector2.One) * .66f;
        label.GameObject.Scale = Vector2.Zero;
        yield return Wait.Seconds(.35f);
        yield return Sweep.ScaleAction(label.GameObject, 2, scale);
        yield return Wait.Seconds(.2f);
        yield return Sweep.ScaleAction(label.GameObject, 2, scale);
        label.GameObject.ScaleTo(new Vector2(.2f, 0), .8f, Ease.InQuint);
    }

    private void Lable_BlinkAction()
    {
        if (GameObject.Find("times_blink")?.Get<Text>() is { } label)
        {
            label.Value = freeSpinCount.ToString(CultureInfo.InvariantCulture);
            label.CrossFade(0, 0);
            label.GameObject.Scale = Vector2.Zero;
        }
    }
}
