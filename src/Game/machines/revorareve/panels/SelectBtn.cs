using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>One of the two wheels to choose from. It glints and dims until the choice is made.</summary>
public class SelectBtn : Component
{
    private const float Dimmed = 180 / 255f;

    private Button btn = null!;
    private GameObject graykuang = null!;

    public event Action? Chosen;

    protected override void OnCreate()
    {
        btn = Get<Button>()!;
        graykuang = GameObject.Part("gray");
        btn.Clicked += OnClick;
        StartRoutine(Props.KeepShining(GameObject.Find("kuangAni"), "choose_frame_light", seconds: 3, period: 2));
        StartRoutine(GrayKuangAni());
    }

    /// <summary>This button or the other one has been clicked.</summary>
    public void NotSelectAni()
    {
        btn.IsInteractable = false;
        StopAllRoutines();
        graykuang.Destroy();
    }

    private void OnClick()
    {
        RovavSoundPlayer.Instance?.Play("WheelChoose");
        Props.PlayParticle(GameObject.Part("choose_ani"));
        Chosen?.Invoke();
    }

    private IEnumerator GrayKuangAni()
    {
        for (bool isDim = true; ; isDim = !isDim)
        {
            Painter.FadeToSelf(graykuang, isDim ? Dimmed : 0, 1);
            yield return Wait.Seconds(1);
        }
    }
}
