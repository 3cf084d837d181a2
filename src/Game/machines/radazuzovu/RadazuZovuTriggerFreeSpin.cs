/*
 * Shows the pick, reveals the award that is already fixed and starts it. A press runs
 * ShowSelectResult, which unrolls the button's silk and then splits: free spins get a further
 * popup with a start button, while a series plays a banner and begins by itself. Both ways end in
 * a start method that gives the session its spins, switches the scene and closes the panel. GiveUp
 * reaches the same start methods without the reveal.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKCom;

namespace VELKRovav.radazuzovu;

/// <summary>
/// The pick of two. The server has decided the award and hears nothing of this: whichever button is pressed unrolls it.
/// </summary>
public class RadazuZovuTriggerFreeSpin : TriggerFreeSpinManager
{
    private const float LightSeconds = .3f;
    private const float RevealSeconds = 2;

    private static readonly Vector2 FeatureBadgeRise = new(0, 66);

    /// <summary>
    /// Read once for the panel, so that the reveal, the popup and the start all work with the same
    /// numbers.
    /// </summary>
    private readonly RadazuZovuAward _award = RadazuZovuAward.Current;
    private Button[] buttons = [];
    private GameObject bg = null!;

    public override void Init()
    {
        base.Init();
        bg = Require(GameObject, "bg");
        bg.Position = Vector2.Zero;
        buttons = [.. GameObject.GetInChildren<Button>()];
        foreach (var button in buttons)
        {
            // Each pass of the loop has its own variable, so each handler hands over its own
            // button.
            button.Clicked += () => StartRoutine(ShowSelectResult(button));
        }
        AddPopupEffect(bg);
        RovavSoundPlayer.Instance?.Play("free_trigger_click");
    }

    public override void Open() => popupEffect!.Popup(null);

    protected override void OnStart()
    {
        RaraderirUzavUI.Instance?.ClearElects();
        base.OnStart();
    }

    protected override void GiveUp()
    {
        if (_award.IsFeature)
        {
            StartFeature();
        }
        else
        {
            StartFreeSpins();
        }
    }

    private static GameObject? Create(string prefab, GameObject? parent) =>
        RaraderirUzavThemeUtility.Current!.GetPrefab(prefab)?.Instantiate(parent);

    private static void Write(GameObject? panel, string label, int count) =>
        panel?.Find(label)?.Get<Text>()?.Value = count.ToString(CultureInfo.InvariantCulture);

    private IEnumerator ShowSelectResult(Button btn_click)
    {
        // The first press locks both this button and the others, so that a later one doesn't start
        // a second reveal.
        btn_click.Enabled = false;
        foreach (var other in buttons.Where(button => button != btn_click))
        {
            other.IsInteractable = false;
        }
        btn_click.GameObject.Children[0].Get<Image>()?.Color = Color.White;
        yield return Wait.Seconds(LightSeconds);
        GameObject.Find("bg/title1")?.Active = false;
        Reveal(btn_click.GameObject.Find("silk_bg"));
        yield return Wait.Seconds(RevealSeconds);
        if (!_award.IsFeature)
        {
            ShowFreespin();
            yield break;
        }
        // The panel is only made invisible, because this routine still has to play the banner and
        // call StartFeature, which closes it.
        Renderer.Dissolve();
        Get<Image>()?.Color = Color.Clear;
        bg.Active = false;
        yield return new HoldSpinBanner().Play();
        StartFeature();
    }

    private void Reveal(GameObject? silk)
    {
        silk?.Active = true;
        if (_award.IsFeature)
        {
            Create("elect_feature", silk)?.Position += FeatureBadgeRise;
        }
        else if (_award.free_count != 0)
        {
            var badge = Create("free_random", silk);
            Write(badge, "free_times", _award.free_count);
            Write(badge, "wild_num", _award.wild_count);
        }
    }

    private void ShowFreespin()
    {
        // Without the popup there is no start button to wait for, so the free spins begin at once.
        if (Create("free_start", PlayBarUIController.Instance?.TopView) is not { } popup)
        {
            StartFreeSpins();
            return;
        }
        var body = Require(popup, "bg");
        body.Add<PopupEffect>().Popup(null);
        RovavSoundPlayer.Instance?.Play("free_spin_start", body);
        Write(body, "times", _award.free_count);
        Write(body, "added", _award.wild_count);
        OnPress(body, "start", () =>
        {
            // The board of the pick still lies below this panel, and would flash up while both leave.
            bg.Active = false;
            popup.Destroy();
            StartFreeSpins();
        });
    }

    private void StartFreeSpins()
    {
        // The spin result had set the count to 0 for the pick. It is put back before the switch,
        // as RadazuZovuFreeUILogicController isn't ready for a spin while the session counts none.
        Session.UpdateRetriggerFreeSpin(Session._FreeSpinInfo.GetCurFreeSpinId(), _award.free_count);
        UILogicController.Instance?.SwitchFreeScene();
        RovavMusicPlayer.Instance?.PlayFreeBGM();
        Close();
    }

    private void StartFeature()
    {
        // A series counts as one free spin, which makes the bars and the closing panel treat it
        // differently from a row of spins.
        Session.UpdateRetriggerFreeSpin(Session._FreeSpinInfo.GetCurFreeSpinId(), 1);
        RadazuZovuPlayBarUIController.DrawGridLines();
        RaraderirUzavHelper.Instance?.CleanFreeSpinData();
        RaraderirUzavUI.Instance?.ShowCounter();
        PlayBarUIController.Instance?.SetLineText(null);
        AnimationChain.GetInstance()?.StopAll();

        // A player who has just come back has no result yet.
        UILogicController.Instance?.SwitchToGridRotation(
            Session.SpinResult ?? SimulatedData.GetCurrentThemeSimulatedResult());
        UILogicController.Instance?.SwitchFreeScene();
        Close();
    }
}
