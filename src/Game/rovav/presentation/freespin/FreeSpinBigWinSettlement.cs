using System.Collections;
using VELKPopup.RateUs;

namespace VELKRovav;

/// <summary>
/// Celebrates the total of a free game once the base game is back. It waits on the object of the machine's controllers,
/// which outlives the change between them.
/// </summary>
public class FreeSpinBigWinSettlement : Component
{
    /// <summary>Seconds after the base game's return.</summary>
    private float delaytime;

    public event Action? destoryEvent;

    public static Action<SpinResult>? AC_OnBigWin { get; set; }

    protected SpinResult? spinResult { get; private set; }

    /// <summary>Arms the celebration if the total is worth one.</summary>
    /// <param name="asker">Named in the log.</param>
    internal static void RegisterBigWin(Component asker, long coins, float delay)
    {
        var classes = RovavClasses.GetDefault()!;
        float ratio = coins / (float)ThemeSession.Instance.TotalBets;
        if (!classes.IsBigWinPlayerV2() || ratio < AnimationChain.BigWinRatio
            || UILogicController.Instance is not { } controller)
        {
            LumexDebug.Log(asker.GetType().Name + " RegisterBigWinEvent");
            ZodurAroruRirirez.Instance?.UpdateQuestPercent(.4f);
            return;
        }
        var settlement = (FreeSpinBigWinSettlement)GameObjectHelper.AddComponent(
            controller.GameObject, classes.GetFreeSpinBigWinSettlement(), AddComponentType.Replace);
        settlement.Register(coins, delay);
    }

    public void Register(long totalwin, float Delaytime)
    {
        delaytime = Delaytime;
        spinResult = new SpinResult(totalwin);
        UILogicController.OnUILogicEnableEvent -= Play;
        UILogicController.OnUILogicEnableEvent += Play;
        destoryEvent -= RateUsPop.CheckRateUsPop;
        destoryEvent += RateUsPop.CheckRateUsPop;
    }

    /// <summary>A controller has taken over. With the next free game's the celebration is dropped.</summary>
    public void Play(UILogicController? uiLoginController)
    {
        if (ThemeSession.Instance.IsFreeSpin())
        {
            Destroy();
        }
        else
        {
            StartRoutine(PlayBigWin());
        }
    }

    public virtual IEnumerator PlayBigWin()
    {
        yield return Wait.Seconds(delaytime);
        if (GetBaseWinPlayer(spinResult!) is { } player)
        {
            player.SetSpinResult(spinResult!);
            yield return StartRoutine(player.Play());
            player.OrNull()?.Stop();
            AnimationChain.GetInstance()?.ResetAnimationState();
        }
        Destroy();
    }

    public BaseWinPlayer? GetBaseWinPlayer(SpinResult spinResult) => spinResult.WinRatio >= AnimationChain.BigWinRatio
        ? (BaseWinPlayer)GameObject.Add(RovavClasses.GetDefault()!.GetBigWinAnimationPlayerV2())
        : null;

    protected override void OnDestroy()
    {
        if (spinResult is not null)
        {
            AC_OnBigWin?.Invoke(spinResult);
        }
        UILogicController.OnUILogicEnableEvent -= Play;
        destoryEvent?.Invoke();
    }
}
