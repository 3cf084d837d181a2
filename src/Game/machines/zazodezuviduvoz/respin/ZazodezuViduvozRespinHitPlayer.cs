namespace VELKRovav.zazodezuviduvoz;

/// <summary>The held copies play, and the press on the panel turns the screen to the respins at once.</summary>
public class ZazodezuViduvozRespinHitPlayer : PanelRespinHitPlayer
{
    protected override (string Name, string Sound) Panel => ("respinstart", "respin_start");

    private static ZazodezuViduvozPlayBarUIController? PlayBar => ZazodezuViduvozPlayBarUIController.Instance;

    public override List<ItemImage> GetAllBonus() => PlayBar?.BonusList.ConvertAll(held => held.Copy) ?? [];

    public override void PlayAnimation()
    {
        RovavSoundPlayer.Instance?.Play("six_bonus");
        base.PlayAnimation();
    }

    /// <summary>The side bar has gone with the panel's coming already.</summary>
    public override void HideSliderBar()
    {
    }

    protected override void PlayFrameAnimation()
    {
        PlaySystemThemeSiderBar.Current?.Hide();
        base.PlayFrameAnimation();
    }

    protected override void StartRespins()
    {
        base.StartRespins();
        PlayBar?.HitRespin(spinResult!);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("bgm_respin");
    }
}
