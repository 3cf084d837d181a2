using System.Collections;
using System.Globalization;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// Tells how many free spins were won. The first award waits for the player, a later one goes on by itself.
/// </summary>
public class ZarudArevov2TriggerFreeSpinCount : TriggerFreeSpinCount
{
    protected override void OnCreate() => RovavMusicPlayer.Instance?.ChangeMusicVolumn();

    protected override void OnStart()
    {
        RovavSoundPlayer.Instance?.Play("free_spin_start", GameObject);
        GameObject.Find("bg/freecount")?.Get<Text>()?.Value = freeSpinCount.ToString(CultureInfo.InvariantCulture);
        var bg = GameObject.Find("bg");
        bg?.Add<ZarudArevov2Pop>().Pop();
        if (ThemeSession.Instance.IsFreeSpin())
        {
            StartRoutine(OnRetrigger());
        }
        else if (bg?.Find("start")?.Get<Button>() is { } start)
        {
            start.Clicked += () =>
            {
                start.IsInteractable = false;
                StartRoutine(OnButtonClick(bg));
            };
        }
        else
        {
            // Nobody could press it, and the free game would never begin.
            Leave();
        }
    }

    private IEnumerator OnButtonClick(GameObject bg)
    {
        RovavSoundPlayer.Instance?.Play("click", GameObject);
        yield return null;
        Renderer.Dissolve();
        bg.Destroy();
        ZarudArevov2PlayingScene.Instance?.StartTransition();
        yield return Wait.Seconds(1.7f);
        Leave();
    }

    private IEnumerator OnRetrigger()
    {
        yield return Wait.Seconds(2);
        yield return null;
        Leave();
    }

    private void Leave()
    {
        UILogicController.Instance?.SwitchFreeScene();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        GameObject.Destroy();
    }
}
