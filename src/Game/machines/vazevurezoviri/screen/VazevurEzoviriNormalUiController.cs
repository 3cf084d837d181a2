/*
 * Runs the screen of the base game: background, lamps and the panel that explains them. Init
 * lights the lamps from the record's count of free games, and LightNewLamp lights them again after
 * a win, with a further show when a super game is due. The info button opens or closes the panel,
 * and a spin closes it too.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>The base game by day. Five lamps below the reels count the free games up to a super one.</summary>
public class VazevurEzoviriNormalUiController : NormalUIController
{
    private Figure? skeleton;
    private VazevurEzoviriSuperFreeInfo? description;
    private GameObject collectBar = null!;
    private Button infobt = null!;

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    private static VazevurEzoviriSpinRecord Record => Helper.spinRecord;

    private IReadOnlyList<GameObject> Lamps => collectBar.Part("collect_bg").Children;

    public override void Init()
    {
        // The music of the day begins with the next spin.
        RovavMusicPlayer.Instance?.Stop();
        RovavMusicPlayer.Instance?.GetAudioSource()?.Clip = RovavResourcesLoader.GetSound("bg_bgm");
        base.Init();
        skeleton = SpineAnimation.CreateSpineItem("baitian", GameObject.Part("background"), loop: true);
        collectBar = GameObject.Part("collectbar");
        infobt = collectBar.Part("infoBt").Get<Button>()!;
        infobt.Clicked += InfoBtClick;
        // The remainder gives the lamps of the current round: 7 free games with a cycle of 5 light
        // two.
        InitfreeSpinCount(Record.GetFreeTriggersCount() % Record.Cycle);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The bet is restored before the stacks are reset, because ResetLanternAward reads the
        // session's TotalBets.
        Record.RestoreBet();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
        VazevurEzoviriPlayBarUiController.Instance?.ResetLanternAward(issuper: false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        skeleton.OrNull()?.GameObject.Destroy();
        // Undoes the subscription made in Init, so that the button doesn't keep calling a
        // destroyed controller.
        infobt.Clicked -= InfoBtClick;
    }

    public override void SpinOnClick()
    {
        description.OrNull()?.CloseDescription();
        base.SpinOnClick();
    }

    public override void OnTotalBetChanged(int index) =>
        VazevurEzoviriPlayBarUiController.Instance?.ResetLanternAward(issuper: false);

    /// <summary>A free game has been won and counted.</summary>
    public void LightNewLamp()
    {
        // At a full cycle the remainder is 0, which would light no lamp and make the index below
        // -1. A super game therefore counts as the whole cycle: all five are lit and the effect
        // plays on index 4.
        int count = Record.IsSuperFreeSpin() ? Record.Cycle : Record.GetFreeTriggersCount() % Record.Cycle;
        InitfreeSpinCount(count);
        Helper.ShowEffect("jb_tx", Lamps[count - 1], .5f);
        if (Record.IsSuperFreeSpin())
        {
            StartRoutine(ShowSuperAimation());
        }
    }

    /// <summary>A lamp is a button that is lit while it responds.</summary>
    private void InitfreeSpinCount(int count)
    {
        // Sets every lamp, so a smaller count also puts out those beyond it: a count of 2 leaves
        // indexes 0 and 1 lit.
        foreach (var (index, lamp) in Lamps.Index())
        {
            lamp.GetInChildren<Button>(includeHidden: true).First().IsInteractable = index < count;
        }
    }

    private IEnumerator ShowSuperAimation()
    {
        yield return Wait.Seconds(.5f);
        var god = SpineAnimation.CreateSpineItem("sg_superbonus_caishen", collectBar, loop: false)?.GameObject;
        god?.SetAsLastSibling();
        yield return Wait.Seconds(.66f);
        god?.Destroy();
        Helper.ShowEffect("superbonus", collectBar.Part("superbonus_kuang"), 2);
    }

    private void InfoBtClick()
    {
        // A click while the panel is there only closes it; a new one is built just when there is
        // none.
        if (description != null)
        {
            description.CloseDescription();
            return;
        }
        var panel = Helper.Show("description", Helper.TopView!);
        panel.WorldPosition = collectBar.WorldPosition - new Vector2(0, 20);
        description = panel.Add<VazevurEzoviriSuperFreeInfo>();
        description.OpenDescription(infobt, PlayBarUIControllerV2.Instance!.basePanel!.Scale.X);
    }
}
