using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The older celebrations of ten bets and more: a panel over the reels counts the win up for up to a minute.
/// </summary>
public abstract class CelebrationPanel : BaseWinPlayer
{
    private const int Endless = 10000;
    private const float FadeSeconds = 1;

    /// <summary>Seconds that the panel stays when the player presses on.</summary>
    private const float StopSeconds = 1;

    protected bool isStop { get; private set; }

    protected AddWinCoins? addBigWinCoins { get; private set; }

    /// <summary>The distance from the upper edge of the reels.</summary>
    protected abstract float Inset { get; }

    public override float GetMinimumPlayingTime() => 5;

    /// <summary>An error in the panel doesn't end the celebration.</summary>
    public override void PlayBigWinAnimation(GameObject bigWinObj)
    {
        try
        {
            PlayBigWin(bigWinObj);
        }
        catch (Exception error)
        {
            LumexDebug.LogError("big win animation player error!   " + error);
        }
    }

    public abstract void PlayBigWin(GameObject bigWinObj);

    protected abstract void SetBinWinPosition(GameObject panel);

    /// <summary>Level with this point the panel hangs at the upper edge of the reels; in the world.</summary>
    protected Vector2 FindPlace()
    {
        const float frame = 20;
        const float border = 5;
        var panel = PlayBarUIController.Instance!.basePanel!;
        return GetPosition(panel, new Vector2(0, GetReelsHeight(panel, frame) / 2 - Inset - border));
    }

    protected void Count(GameObject label)
    {
        addBigWinCoins = label.Add<AddWinCoins>();
        addBigWinCoins.AddCoins(spinResult!.TotalWins, GetAnimationTime(), 0);
    }

    protected static void FadeIn(GameObject part) => Painter.FadeIn(part, 1, FadeSeconds, true);

    protected static void Show(Image image, Sprite? sprite)
    {
        image.Sprite = image.OverrideSprite = sprite;
        image.SetNativeSize();
    }

    /// <param name="keepsLast">The last picture stays between the runs.</param>
    protected static void Animate(GameObject panel, string part, string frames, float seconds, bool keepsLast = false)
    {
        if (panel.Find(part)?.Get<Image>() is { } image
            && SymbolAnimationBuilder.BuildFrameAnimation(image, frames) is { } animation)
        {
            animation.SetRecover(!keepsLast);
            animation.Play(seconds, 0, Endless);
        }
    }

    public override void Stop() => StartRoutine(BigWinStop());

    private IEnumerator BigWinStop()
    {
        addBigWinCoins.OrNull()?.StopAddCoins();
        yield return Wait.Seconds(StopSeconds);
        isStop = true;
        OnStopped();
        win_obj?.Destroy();
        base.Stop();
    }

    protected virtual void OnStopped()
    {
    }

    protected override void OnDestroy()
    {
        BringMusicBack();
        win_obj?.Destroy();
        LogEnd(GetType().Name);
        ZodurAroruRirirez.Instance?.UpdateQuestPercent(.4f);
    }
}
