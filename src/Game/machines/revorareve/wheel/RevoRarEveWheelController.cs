using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>Leads the fire or the ice wheel through its results, one for each press of its button.</summary>
public class RevoRarEveWheelController : Component
{
    /// <summary>The seconds that a wheel rests on its segment before anything follows.</summary>
    private const float LandingSeconds = 3;

    private const float BonusWheelDelay = 2;

    private static RevoRarEveWheelController? _instance;

    private WheelRotationController wheelRotationCtr = null!;
    private WheelRotationController bonusWheelRotationCtr = null!;

    /// <summary>How many results have been played to their end.</summary>
    private int spintimes;

    public static RevoRarEveWheelController? Instance => _instance.OrNull();

    public RevoRarEveResultList resultList { get; private set; } = null!;

    public RevoRarEveBaseWheelDisplay wheelDisplay { get; private set; } = null!;

    /// <summary>Brings the chosen wheel into view.</summary>
    public static void Open(RevoRarEveResultList results)
    {
        Renderer.Dissolve();
        var root = Props.Open(results.SelectWheelType + "_wheel");
        var wheel = _instance = root.Add<RevoRarEveWheelController>();
        wheel.resultList = results;
        wheel.wheelRotationCtr = root.Part("wheel").Add<RevoRarEveBaseWheelRotationController>();
        wheel.bonusWheelRotationCtr = root.Part("bonus_wheel").Add<RevoRarEveBonusWheelRotationController>();
        wheel.wheelDisplay = results.SelectWheelType == Elements.Fire
            ? root.Add<RevoRarEveFireWheelDisplay>()
            : root.Add<RevoRarEveIceWheelDisplay>();
        wheel.wheelDisplay.WheelMoveInView();
    }

    /// <summary>Turns the big wheel to the next result.</summary>
    public void StartRotation()
    {
        if (resultList.GetResult(spintimes) is { } result)
        {
            StartRoutine(Play(result));
        }
        else
        {
            // Only a number of free spins that isn't on the wheel leads here. They are played all the same.
            wheelDisplay.WheelMoveOutView();
        }
    }

    public void ResetWheelRotation()
    {
        wheelRotationCtr.ResetWheelRotation();
        bonusWheelRotationCtr.ResetWheelRotation();
    }

    /// <summary>The wheel has left the screen.</summary>
    public void StartFreeSpins()
    {
        var session = ThemeSession.Instance;
        GameObject.Destroy();
        session.UpdateRetriggerFreeSpin(session._FreeSpinInfo.GetCurFreeSpinId(), resultList.freeSpinCount);
        UILogicController.Instance?.SwitchFreeScene();
        RovavMusicPlayer.Instance?.PlayFreeBGM();
    }

    private IEnumerator Play(BonusWheelResult result)
    {
        yield return wheelRotationCtr.TurnTo(result.value);
        RovavSoundPlayer.Instance?.Play(result.IsFree ? "WheelLand" : "WheelLandSpecial");
        wheelDisplay.BigWheelEnd();
        yield return Wait.Seconds(LandingSeconds);

        if (result.IsFree)
        {
            Props.Open("freespin_start").Add<RevoRarEveFreeSpinStart>().SetWheelResult(result);
            yield break;
        }
        if (result.IsBonusWheel)
        {
            yield return ShowBonusWheelRotation(result);
        }
        yield return ShowJackpotCollect(result);
    }

    private IEnumerator ShowBonusWheelRotation(BonusWheelResult result)
    {
        wheelDisplay.ShowBonusWheelFrameLight();
        yield return Wait.Seconds(BonusWheelDelay);
        yield return bonusWheelRotationCtr.TurnTo(result.bonusValue);
        RovavSoundPlayer.Instance?.Play("WheelLand");
        wheelDisplay.BonusWheelEnd();
        yield return Wait.Seconds(LandingSeconds);
    }

    private IEnumerator ShowJackpotCollect(BonusWheelResult result)
    {
        yield return JackpotMoment.Show(
            new RevoRarEveJackpotWin(resultList.SelectWheelType, result).Tier, result.jackpotWin);
        var panel = RevoRarEveJackpotCollect.Open();
        panel.WheelJackpotCollect(result);
        yield return Wait.While(() => panel != null);
        spintimes++;
        wheelDisplay.WaitBigWheel();
    }
}
