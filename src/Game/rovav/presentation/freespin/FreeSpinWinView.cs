/*
 * Shows the total of a free game without waiting for a press. InitFreeSpinWinView keeps the coins
 * and starts ShowAnimation, which runs the label beside the sweep and waits for the sweep alone.
 * Close then hands over the coins, clears IsShow to let the machine go on, and registers the big
 * win.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>What a free game has won, on older machines: it sweeps over the screen by itself.</summary>
public class FreeSpinWinView : Component
{
    private const float BigWinDelay = .7f;
    private const float CoinsSeconds = 2;
    private const float SlideSeconds = .2f;

    protected long coins { get; set; }

    /// <summary>The view plays; the machine waits for it.</summary>
    public bool IsShow { get; protected set; }

    /// <summary>A machine's own view may stay.</summary>
    public virtual bool DonotDestroyObj => false;

    public virtual void InitFreeSpinWinView(long coins)
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        LumexDebug.Log("初始化freespin赢钱窗口   InitFreeSpinWinView");
        // Must be set before the routine starts, as the label and Close read it.
        this.coins = coins;
        IsShow = false;
        StartRoutine(ShowAnimation());
    }

    public virtual IEnumerator ShowAnimation()
    {
        IsShow = true;
        // Not waited for, so the sweep must last longer than the label's pulses: 1.2 + .8 + 1.2 =
        // 3.2 seconds against 1/6 + 10/3 + 1/6, about 3.67.
        StartRoutine(LableAction());
        // An error in the animation ends only that: the coins are still handed over.
        yield return StartRoutine(FreeSpinTotalWin_Ani());
        Close();
    }

    public virtual void Close()
    {
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        UserCoinsLabel.Instance?.AddCoins(coins, CoinsSeconds, 0, false);
        IsShow = false;
        // The celebration is armed on the controllers' object, so it outlives the view that is
        // destroyed next.
        RegisterBigWinEvent(BigWinDelay);
        if (!DonotDestroyObj)
        {
            GameObject.Destroy();
        }
    }

    public virtual void RegisterBigWinEvent(float Dealytime) =>
        FreeSpinBigWinSettlement.RegisterBigWin(this, coins, Dealytime);

    public virtual IEnumerator FreeSpinTotalWin_Ani()
    {
        var totalwin = GameObject.Part("totalwin");
        var points = Sweep.FindPoints(GameObject, 4);
        Sweep.PlayFigure(GameObject);
        totalwin.WorldPosition = points[0];
        totalwin.MoveWorldTo(points[1], Sweep.Fast, Ease.OutQuad);
        yield return Wait.Seconds(Sweep.Fast);
        // Moves by the distance between the two markers, from wherever the words are now, and not
        // to points[2] itself.
        totalwin.MoveWorldTo(totalwin.WorldPosition + points[2] - points[1], Sweep.Slow, Ease.OutQuad);
        yield return Wait.Seconds(Sweep.Slow);
        totalwin.MoveWorldTo(points[3], Sweep.Fast, Ease.OutQuad);
        yield return Wait.Seconds(Sweep.Fast);
    }

    public virtual IEnumerator LableAction()
    {
        var label = GameObject.Part("label_win");
        float target = GameObject.Part("TargetPos").WorldPosition.X;
        label.Get<Text>()!.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        LumexDebug.Log("总钱数：" + coins);
        // Read before the first pulse, so that both pulses return to the same size.
        var scale = label.Scale;
        Slide(Ease.OutQuad);
        yield return Sweep.ScaleAction(label, 2, scale);
        yield return Wait.Seconds(.8f);
        yield return Sweep.ScaleAction(label, 2, scale);
        Slide(Ease.InQuad);

        // Only X changes; the label keeps its own height.
        void Slide(Ease ease) => label.MoveWorldTo(new Vector2(target, label.WorldPosition.Y), SlideSeconds, ease);
    }
}
