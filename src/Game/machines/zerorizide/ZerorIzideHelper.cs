using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>Has the witch, who blows the bubbles and hides the way from one game to the other.</summary>
public class ZerorIzideHelper : CopyingThemeHelper
{
    private const string Resting = "nvwu_loop_free";
    private const float RiseSeconds = 1;
    private const float CoverSeconds = 1.2f;
    private const float RevealSeconds = .8f;

    public static new ZerorIzideHelper? Instance => ThemeHelper.Instance as ZerorIzideHelper;

    public Figure? witch { get; set; }

    /// <summary>The base game is shown, and no way into another has begun.</summary>
    public bool isfinshchangescene { get; set; } = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        ChooseFreeSPinStatPanel();
        Add<ZerorIzideBubbleManager>();
    }

    /// <summary>She does it once.</summary>
    public void SetWitch(string name) => witch.PlayThenLoop(name, Resting);

    /// <summary>She blows bubbles.</summary>
    public IEnumerator PlayWitch()
    {
        if (witch is null)
        {
            yield break;
        }
        SetWitch("nvwu_jiasu_maopaopao");
        yield return Wait.Seconds(1);
        RovavSoundPlayer.Instance?.Play("addbubble", witch.GameObject);
        yield return Wait.Seconds(1);
    }

    /// <summary>Ends when her magic hides the screen, between two games. It clears away by itself.</summary>
    /// <param name="act">What she does meanwhile, in front of everything else.</param>
    public IEnumerator ChangeFreeScene(string act = "nvwu_win_free")
    {
        isfinshchangescene = false;
        if (witch is null)
        {
            yield break;
        }
        RovavSoundPlayer.Instance?.Play("freespinhitchangescene", witch.GameObject);
        witch.GameObject.GetOrAdd<Transition>();
        witch.SetAnimation(0, act, false);
        yield return Wait.Seconds(RiseSeconds);
        witch.GameObject.SetParent(TopView, keepWorldPlace: true);
        yield return Wait.Seconds(CoverSeconds);
        StartRoutine(WaitChange());
    }

    private IEnumerator WaitChange()
    {
        ZerorIzideBubbleManager.Instance?.SHowOldSymbol();
        ChangeScatterAnimation();
        yield return Wait.Seconds(RevealSeconds);
        witch?.GameObject.Get<Transition>()?.Destroy();
        witch?.GameObject.SetParent(ZerorIzidePlayBarUIController.Instance!.zerorizideParent, keepWorldPlace: true);
        // Not earlier, or she would stand before a popup for a moment.
        witch?.SetAnimation(0, Resting, true);
    }

    /// <summary>A copy serves the further picks in a free game.</summary>
    private void ChooseFreeSPinStatPanel()
    {
        var board = ScreenShape.Choose(
            TopView!, "free_spin_start1024", "free_spin_start1228", "free_spin_start1280", "free_spin_start1660")!;
        (board.Name, board.Active) = (FreeSpinPanel.Start, false);
        board.Clone(TopView).Name = FreeSpinPanel.Extra;
    }

    private static void ChangeScatterAnimation()
    {
        foreach (var scatter in ThemeControllerV2.Instance!.rotationController!.FindItemImageList(
            VELKCom.Constants.ITEM_SCATTER_ID))
        {
            scatter.Image.GameObject.GetInChildren<Figure>().FirstOrDefault()
                .PlayThenLoop("scatter_appear", "scatter_loop2");
        }
    }
}
