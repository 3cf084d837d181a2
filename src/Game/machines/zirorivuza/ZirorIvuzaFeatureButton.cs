namespace VELKRovav.zirorivuza;

/// <summary>Holds the button that calls the scales in the machine's scene. It sounds and takes one press.</summary>
public class ZirorIvuzaFeatureButton : Component
{
    private Button featureBtn = null!;

    protected override void OnCreate()
    {
        GameObject.Name = "FeatureButton";
        featureBtn = GameObject.Part("featureBtn").Get<Button>()!;
        featureBtn.Clicked += BtnOnClick;
    }

    public void BtnOnClick()
    {
        RovavSoundPlayer.Instance?.Play("libra_click", featureBtn.GameObject);
        featureBtn.IsInteractable = false;
    }
}
