namespace VELKRovav.dederavere;

/// <summary>The imp who plays on top of the reels.</summary>
public class DederaVerePlayBarUIController : PlayBarUIControllerV2
{
    public const float SoloSeconds = 3.5f;

    private GameObject logo_parent = null!;
    private Figure? ani_spin;

    public static new DederaVerePlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as DederaVerePlayBarUIController;

    public override void Init()
    {
        base.Init();
        RovavSoundPlayer.Instance?.Play("enter_theme");
        logo_parent = GameObject.Part("logo_role_loop_ani");
        ani_spin = SpineAnimation.CreateSpineItem2("play_loop", logo_parent, loop: true);
    }

    /// <summary>He greets a feature with a solo.</summary>
    public void ChangeRisingAni()
    {
        RovavSoundPlayer.Instance?.Play("7_playgitta", GameObject);
        StartRoutine(DederaVereHelper.ChangeSpinAni(ani_spin, "play_gitta", SoloSeconds, "play_loop"));
    }

    /// <summary>He makes room for the rows of the respins.</summary>
    public void CloseOrOpen(bool isOpen) => logo_parent.Active = isOpen;
}
