using System.Collections;
using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>
/// Keeps the way to the super game and the bubbles of each game, and leads the mermaid through the changes of scene.
/// </summary>
public class RedevidUrozudHelper : CopyingThemeHelper
{
    /// <summary>Free games at lower bets don't lead to the super game.</summary>
    public const long super_free_unlock = 1_000_000;

    /// <summary>Begin the longer names in the scene's pool.</summary>
    public const string Prefabs = "rovav__redevidurozudsceneassets__prefabs__";
    public const string Particles = "rovav__redevidurozudsceneassets__particle__prefad__";

    private const float DarkAlpha = .7f;
    private const float DarkSeconds = .2f;

    public static new RedevidUrozudHelper? Instance => ThemeHelper.Instance as RedevidUrozudHelper;

    public RedevidUrozudSpinRecord spinRecord { get; private set; } = null!;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>The mermaid of the present game.</summary>
    private static Figure? Mermaid =>
        PlayBarUIControllerV2.Instance?.cur_panel.Find("Mermaid")?.GetInChildren<Figure>().FirstOrDefault();

    /// <summary>What the mermaid does when nothing happens.</summary>
    private static string Idle => Session.IsFreeSpin() ? "loop" : "loop2";

    public static void PlayMermaid(string animation) => Mermaid?.SetAnimation(0, animation, true);

    public static void CalmMermaid() => PlayMermaid(Idle);

    public static void LetMermaidBlow()
    {
        if (Mermaid is { } mermaid)
        {
            mermaid.SetAnimation(0, "xin2", false);
            mermaid.AddAnimation(0, Idle, true);
        }
    }

    public bool IsSuperFree() => spinRecord.IsSuperFree();

    public void DestroyFreeTimesBar() => RedevidUrozudSuperFreeBarController.Instance?.DestroySelf();

    /// <summary>A shade over the reels, on which winning symbols are lifted.</summary>
    public GameObject CreateDarkPanel()
    {
        var dark = Copy(Prefabs + "dark_panel", PlayBarUIControllerV2.Instance!.view_2);
        Painter.FadeInSelf(dark, DarkAlpha, DarkSeconds);
        return dark;
    }

    public static void ClearDarkPanel(GameObject? dark)
    {
        if (dark.OrNull() is { } shown)
        {
            Painter.FadeOutSelf(shown, DarkSeconds);
            shown.Destroy(DarkSeconds);
        }
    }

    /// <summary>A pearl in a bubble grows until it fills the screen. The routine ends while it does.</summary>
    public IEnumerator TransitionIn()
    {
        RovavSoundPlayer.Instance?.Play("transition_in", TopView);
        var cover = RovavPrefabs.NewImage(TopView);
        cover.Color = Color.Clear;
        cover.Add<Transition>();
        PlayMermaid("zhuanchang");
        if (ShowEffect(Particles + "zhuanchang_qiu_spine", cover.GameObject) is { } ball)
        {
            ball.Position = new Vector2(-2, 80.9f);
            if (ball.Find("transition_bonus") is { } pearl)
            {
                SpineAnimation.CreateSpineItem("bonus_win_loop", pearl, loop: true);
                pearl.Destroy(2.5f);
            }
        }
        cover.GameObject.Destroy(4);
        yield return Wait.Seconds(3);
        CalmMermaid();
    }

    /// <summary>A wave washes over the screen. The routine ends while it covers everything.</summary>
    public IEnumerator TransitionOut()
    {
        if (ShowEffect(Particles + "zhuanchang_shui", TopView, seconds: 2) is { } wave)
        {
            wave.Add<Transition>();
            RovavSoundPlayer.Instance?.Play("transition_out", TopView);
        }
        yield return Wait.Seconds(1);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        MachineVisit.Current.LineSeconds = 2;
        spinRecord = new RedevidUrozudSpinRecord(ThemeConfigPool.GetCurrentConfig()!.PlayingName, super_free_unlock);
        spinRecord.TakeOver(Session.EnterThemeData);

        // The last reply of a super game never came. Left full, the count would make the next free game look super.
        if (IsSuperFree() && !Session.EnterFreeSpin())
        {
            spinRecord.ClearAllData();
        }
        MachineSaver.Add(spinRecord.SaveDataOnExit);
        Add<RedevidUrozudBubbleFeatureController>();
    }
}
