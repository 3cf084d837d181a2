namespace VELKRovav.vodurudidariz;

/// <summary>Turns the five reels of a game, or one bonus reel.</summary>
public class VodurudIdarizRotationControllerV2 : ClassicRotationControllerV2
{
    /// <summary>
    /// The reels begin with new symbols and not with the last result, which would hide the wild reels.
    /// </summary>
    public override void Initialize()
    {
        rotationRules = new RotationRules(GetRotationMode(), ThemeConfigPool.GetCurrentConfig()!);
        Status = SpinState.STATUS_IDLE;
        DrawPanelContainers(GetColumns(), GetRows());
        Grouping();
    }

    /// <summary>The lifted symbols belong to the main reels, so a bonus reel must not take them.</summary>
    public override void PushAllResultIntoBackend()
    {
        if (VodurudIdarizThemeHelper.Instance?.IsFeelFeature != true)
        {
            base.PushAllResultIntoBackend();
        }
    }
}
