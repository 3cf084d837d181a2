namespace VELKRovav.vodurudidariz;

/// <summary>Announces the free game, or a super game by its name, and fades in while the tractor is still on its way.</summary>
public class VodurudIdarizFreeStartPanel : FreeStartPopup
{
    private const float FadeSeconds = .5f;

    protected override string ButtonName => "button_5";

    protected override string CountName => "text_3";

    public override void Init()
    {
        base.Init();
        bool isSuper = VodurudIdarizThemeHelper.Instance?.spinRecord.SuperGame is not null;
        GameObject.Find("super")?.Active = isSuper;
        GameObject.Find("heading")?.Active = !isSuper;
        GameObject.Find("word")?.Active = !isSuper;
        Painter.FadeOutSelf(GameObject, 0);
        Painter.FadeToSelf(GameObject, 1, FadeSeconds);
    }
}
