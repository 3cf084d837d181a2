namespace VELKRovav.revorareve;

/// <summary>The one button of a panel. Light runs over it and over the panel's title, and it takes one click.</summary>
internal sealed class LitButton : Component, IPointerDown, IPointerUp
{
    private const float PassSeconds = 2;
    private const float PeriodSeconds = 3;

    private GameObject _light = null!;
    private string _folder = "";
    private bool _isClicked;

    /// <param name="folder">Where its pictures "btn_normal" and "btn_click" are.</param>
    /// <param name="animation">The frames of its light.</param>
    public static LitButton AddTo(GameObject panel, string name, string folder, string animation, Action clicked)
    {
        var lit = panel.Part(name).Add<LitButton>();
        (lit._light, lit._folder) = (panel.Part("light"), folder);
        lit.StartRoutine(Props.KeepShining(lit._light, animation, PassSeconds, PeriodSeconds));
        lit.StartRoutine(
            Props.KeepShining(panel.Find("infor_1_light"), "congratulation_wd", PassSeconds, PeriodSeconds, delay: 1));

        var button = lit.Get<Button>()!;
        button.Clicked += () =>
        {
            RovavSoundPlayer.Instance?.PlayButtonClick();
            lit.ShowPressed(true);
            lit._isClicked = true;
            button.ClearListeners();
            clicked();
        };
        return lit;
    }

    public void OnPointerDown(PointerEvent pointer) => ShowPressed(true);

    public void OnPointerUp(PointerEvent pointer) => ShowPressed(false);

    public void StopLights()
    {
        StopAllRoutines();
        Props.StopShining(_light);
    }

    private void ShowPressed(bool isPressed)
    {
        if (!_isClicked)
        {
            Painter.FadeToSelf(_light, isPressed ? 0 : 1, 0);
            Props.Show(GameObject, _folder + (isPressed ? "/btn_click" : "/btn_normal"));
        }
    }
}
