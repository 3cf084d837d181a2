using VELKModel;

namespace VELKRovav;

/// <summary>The base game of a machine of the older framework with a scene of its own.</summary>
public class SceneThemeNormalUILogicController : NormalUILogicController
{
    protected override bool IsSceneTheme => true;

    /// <summary>The side bars stay away while an unfinished series waits.</summary>
    public override void ShowSliderBar()
    {
        if (!Settings.Has(RespinState.GetSaveKey(ThemeManager.current_theme?.Name ?? "")))
        {
            base.ShowSliderBar();
        }
    }

    public override void ShowSliderBar(SpinResult? result)
    {
    }
}
