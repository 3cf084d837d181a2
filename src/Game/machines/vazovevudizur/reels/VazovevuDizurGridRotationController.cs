namespace VELKRovav.vazovevudizur;

/// <summary>The cells of a series have a configuration of their own, which takes the running game's place.</summary>
public class VazovevuDizurGridRotationController : GridRotationController
{
    public override void Initialize()
    {
        const string respin = VazovevuDizur.Prefix + "vazovevudizur_respin";
        bool isFree = ThemeSession.Instance.IsFreeSpin();
        ThemeConfigPool.Instance.LoadThemeConfig(isFree ? null : respin, isFree ? respin : null);
        base.Initialize();
    }

    public override void OnStartRotation()
    {
        base.OnStartRotation();
        RovavSoundPlayer.Instance?.Play("respin_start_rotate");
    }
}
