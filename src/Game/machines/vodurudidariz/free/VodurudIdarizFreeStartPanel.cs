namespace VELKRovav.vodurudidariz;

/// <summary>Announces the free game, and fades in while the tractor is still on its way.</summary>
public class VodurudIdarizFreeStartPanel : FreeStartPopup
{
    private const float FadeSeconds = .5f;

    protected override string ButtonName => "button_5";

    protected override string CountName => "text_3";

    public override void Init()
    {
        base.Init();
        Painter.FadeOutSelf(GameObject, 0);
        Painter.FadeToSelf(GameObject, 1, FadeSeconds);
    }
}
