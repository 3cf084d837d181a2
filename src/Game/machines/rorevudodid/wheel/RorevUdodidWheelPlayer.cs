using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

/// <summary>The wheel of a point that isn't a bank, and then the pig's arrival there on the map.</summary>
public class RorevUdodidWheelPlayer : SpecialFeaturePlayer
{
    private static RorevUdodidHelper Helper => RorevUdodidHelper.Instance!;

    public override bool IsReady() => spinResult is not null
        && Helper.rorevUdodidSpinRecord.satisfy_trigger_condition
        && !Helper.IsMatchSuperFreeCondition();

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(2);
        var popup = Props.OpenPanel("wheel_bonus_start_panel").Add<RorevUdodidWheelStartPopup>();
        yield return Wait.Until(() => popup.isFinshed);
        if (popup.data is { } data)
        {
            yield return OpenWheelRotationPanel(data);
        }
        Helper.RefreshMapProgressBar();
        RovavMusicPlayer.Instance?.PlaySpecialBGM(Session.IsFreeSpin() ? "fg_bgm" : "bg_bgm");
        yield return Wait.Until(() => Helper.map_close);
    }

    private static IEnumerator OpenWheelRotationPanel(JsonNode data)
    {
        var wheel = Props.OpenPanel("wheel_panel").Add<RorevUdodidWheelRotationController>();
        wheel.SetWheelData(data);
        yield return Wait.Until(() => wheel.isFinished);
        // With a count left over, the next free game would start the run again unasked.
        BottomBarUIController.Instance?.CancelAutoSpin();
        Helper.next_Point = Helper.rorevUdodidSpinRecord.feature_Hit_Count;
        Helper.StartRoutine(Helper.ShowMap(isOpen: true, isClose: true));
    }
}
