namespace VELKRovav.vodurudidariz;

/// <summary>Sets the reels up anew for each free game, since each may hold other reels wild.</summary>
public class VodurudIdarizPlayBarUIController : PlayBarUIControllerV2
{
    private const float FadeSeconds = .5f;

    public static new VodurudIdarizPlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as VodurudIdarizPlayBarUIController;

    public override RotationControllerV2 InitRotation(GameObject cur_panel, Type type)
    {
        ThemeSession.Instance.FixedRotationGroups = VodurudIdarizThemeController.GetFixedHashset();
        bool wasPlayed = cur_panel.Part("View").Get<RotationControllerV2>() is not null;
        var reels = base.InitRotation(cur_panel, type);
        if (wasPlayed && cur_panel == free_panel)
        {
            reels.Initialize();
        }
        return reels;
    }

    /// <summary>Fades from the present game to another one.</summary>
    public void TurnTo(GameType game, SpinResult? result)
    {
        FadeCurPanel(0);
        ThemeControllerV2.Instance!.ChangeScene(new ThemeState { themeScene = game, spinResult = result });
        FadeCurPanel(1);
    }

    private void FadeCurPanel(float alpha) => cur_panel.GetOrAdd<CanvasGroup>().FadeTo(alpha, FadeSeconds);
}
