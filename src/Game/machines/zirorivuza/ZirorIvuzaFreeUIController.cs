namespace VELKRovav.zirorivuza;

/// <summary>The free game. While enough spins are left, a button calls the scales back.</summary>
public class ZirorIvuzaFreeUIController : FreeUIController
{
    private const float FadeSeconds = .5f;

    private Button featureButton = null!;
    private Image buttonImg = null!;

    public override void Init()
    {
        base.Init();
        InitUI();
        ShowFeatureButton(ZirorIvuzaHelper.LeastSpinsToWeigh);
        RovavMusicPlayer.Instance?.PlayFreeBGM();
    }

    public void InitUI()
    {
        featureButton = GameObject.Part("featureBtn").Get<Button>()!;
        buttonImg = featureButton.Get<Image>()!;
        featureButton.Clicked += FeatureButtonClick;
        featureButton.IsInteractable = false;
        buttonImg.Color = Color.White with { A = 0 };
    }

    protected override void OnStart()
    {
        InitBGImage();
        ZirorIvuzaBackground.Show(GameObject, ZirorIvuzaBackground.IsWide);
    }

    /// <summary>The button outlives this screen: each free game gets a new one on the same panel.</summary>
    protected override void OnDestroy()
    {
        featureButton.Clicked -= FeatureButtonClick;
        base.OnDestroy();
    }

    public override void OnRotationStart()
    {
        // The spin that starts hasn't been counted yet.
        ShowFeatureButton(ZirorIvuzaHelper.LeastSpinsToWeigh + 1);
        base.OnRotationStart();
    }

    /// <param name="leftcount">The button shows only while at least so many spins are left.</param>
    public void ShowFeatureButton(int leftcount)
    {
        // A fade that still runs would switch the button on after it was taken away.
        buttonImg.KillTweens();
        if (Session.FreeSpinLeft() < leftcount)
        {
            featureButton.IsInteractable = false;
            buttonImg.FadeTo(0, FadeSeconds);
        }
        else
        {
            buttonImg.FadeTo(1, FadeSeconds).OnDone(() => featureButton.IsInteractable = true);
        }
    }

    public void FeatureButtonClick()
    {
        RovavSoundPlayer.Instance?.Play("libra_click", featureButton.GameObject);
        featureButton.IsInteractable = false;
        ZirorIvuzaHelper.Instance?.IsClickFeature = true;
    }
}
