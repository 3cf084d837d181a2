/*
 * Turns the wheel through its stops and then opens the start panel of the free game. OnCreate
 * labels the segments, and Init arms the button, whose press runs StartPlay. That routine awaits
 * one Spin for each stop, while OnUpdate moves the wheel on. The index of a segment is shared by
 * the labels, the bonus numbers and _target, so all three must keep the same order.
 */
using System.Collections;
using System.Globalization;
using VELKFunction.Lobby.DailyBonus;

namespace VELKRovav.dederavere;

/// <summary>
/// The wheel before a free game. One press plays all stops that the server has sent: any jackpots, then the number of
/// free spins. The start panel removes the wheel.
/// </summary>
public class DederaVereWheelRotationController : Component
{
    private const int Segments = 16;

    /// <summary>
    /// One number for each segment, in the order of the children. A segment without a readable
    /// number adds 0 instead of being left out, or later numbers would slip to the wrong index.
    /// </summary>
    private readonly List<int> bonus_num_list = [];
    private bool isSuper;
    private GameObject light_ani = null!;
    private WheelMotion _motion = null!;
    private Figure? _base;
    private Figure? _pointer;

    /// <summary>The segment to stop on. It stays when a stop's label is on none.</summary>
    private int _target;

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    private List<string> Labels => isSuper ? Helper.wheelRSU_super : Helper.wheelRSU;

    /// <summary>What the animations of the pointer and the button begin with.</summary>
    private string Form => isSuper ? "super_wheel" : "wheel";

    protected override void OnCreate()
    {
        isSuper = Helper.IsSuperFree();
        light_ani = GameObject.Part("light_ani");
        _base = SpineAnimation.CreateSpineItem("wheel_di_appear", GameObject.Part("wheel_plane"), loop: false);
        _pointer = SpineAnimation.CreateSpineItem(Form + "_appear", GameObject.Part("wheel_pointer"), loop: false);
        _motion = new WheelMotion(GameObject.Part("wheel_rotation"));
        foreach (var (index, segment) in GameObject.Part("detailed_group").Children.Index())
        {
            ShowLabel(segment, Labels.ElementAtOrDefault(index) ?? "");
            string? bonuses = segment.Find("change_value_text")?.Get<Text>()?.Value;
            bonus_num_list.Add(int.TryParse(bonuses, CultureInfo.InvariantCulture, out int number) ? number : 0);
        }
    }

    /// <summary>
    /// Spin waits for a status that only this motion reaches, so without the update the first spin
    /// would never end.
    /// </summary>
    protected override void OnUpdate() => _motion.Update();

    public IEnumerator Init(List<WheelSpin> wheelSpins)
    {
        Play("8_wheelopen");
        yield return Wait.Seconds(2);
        SetFigures("_loop");
        light_ani.Active = true;
        var button = light_ani.Get<Button>()!;
        button.Clicked += () =>
        {
            // StartPlay must run once only: a second press would start another round of stops on
            // the same motion.
            button.Enabled = false;
            StartRoutine(StartPlay(wheelSpins));
            Play("14_wheellchoose");
            RovavSoundPlayer.Instance?.Play("10_wheelspinsound", light_ani);
        };
    }

    private static void ShowLabel(GameObject segment, string label)
    {
        // A segment with children writes its label as text. One without shows a picture, which is
        // replaced only for a jackpot; another label leaves it as it is.
        if (segment.Children.Count > 0)
        {
            segment.Get<Text>()!.Value = label;
        }
        else if (WheelSpin.IsJackpot(label))
        {
            ImageHelper.ReplaceSprite(
                segment.Get<Image>()!, RovavResourcesLoader.GetSprite("rovav__dederavere__base__" + label));
        }
    }

    private IEnumerator StartPlay(List<WheelSpin> wheelSpins)
    {
        _pointer?.SetAnimation(0, Form + "_appear", false);
        SpineAnimation.CreateSpineItem2(Form + "_click", light_ani, loop: false)?.GameObject.Destroy(.5f);
        foreach (var jackpot in wheelSpins.Where(stop => stop.jp_type is not null))
        {
            yield return Spin(jackpot);
            // The label has to name a JackpotType, in upper or lower case, or Enum.Parse throws
            // and the wheel stays.
            yield return Helper.JackpotPopupOpen(
                jackpot.JP_info, Enum.Parse<JackpotType>(jackpot.Label, ignoreCase: true));
            SpinTotalWinLabel.Instance?.AddCoins(jackpot.JP_info, 1, 0);
            yield return Wait.Seconds(1);
            // Another spin follows each jackpot, at least the one for the free spins, so its sound
            // can start here.
            RovavSoundPlayer.Instance?.Play("10_wheelspinsound", light_ani);
        }

        // The wheel has no other way to end, so it stops on the spins that were won even if the reply lacks that stop.
        yield return Spin(
            wheelSpins.Find(stop => stop.jp_type is null)
                ?? new WheelSpin(null, ThemeSession.Instance.FreeSpinCount()));
        // _target now belongs to the last stop, the one for the free spins. The number has to be
        // stored before the start panel is added, which shows it.
        Helper.super_free_bnus_num = bonus_num_list.ElementAtOrDefault(_target);
        SetFigures("_win");
        yield return Wait.Seconds(2);
        yield return OPenFreeStartPanel();
    }

    private IEnumerator Spin(WheelSpin result)
    {
        // IndexOf gives the first segment with the label, or -1. With the label on segment 5 the
        // target becomes 5; if the next label is missing, -1 fails the test and the wheel stops on
        // 5 again.
        _target = Labels.IndexOf(result.Label) is >= 0 and var index ? index : _target;
        _motion.Start(WheelMotion.GetCounterClockwiseTarget(_target, Segments), windsBack: false);
        yield return Wait.Until(() => _motion.Status == BONUS_STATUS.SPIN_STOPED);
        yield return Wait.Seconds(.5f);
        Play("14_wheellchoose");
    }

    private IEnumerator OPenFreeStartPanel()
    {
        var panel = Helper.Copy(FreeSpinPanel.Start, Helper.TopView);
        // The component that handles the start button is added only after the opening has played,
        // so a press during it starts nothing.
        yield return DederaVerePanel.Open(panel, "win_fg_start", .4f, "value_text", "start_button");
        ((DederaVereTriggerFreeSpin)panel.Add(LinkRovavClasses.Current.GetTriggerFreeSpin())).Wheel = GameObject;
    }

    private void SetFigures(string ending)
    {
        _base?.SetAnimation(0, "wheel_di" + ending, true);
        _pointer?.SetAnimation(0, Form + ending, true);
    }

    private void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound, GameObject);
}
