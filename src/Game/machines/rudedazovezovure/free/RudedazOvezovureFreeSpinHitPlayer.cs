using Rovav.Engine;

namespace VELKRovav.rudedazovezovure;

/// <summary>The scatters have had a figure since they landed, which now plays their win.</summary>
public class RudedazOvezovureFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    private const float MusicInFreeGame = .2f;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        var playBar = PlayBarUIControllerV2.Instance!;
        Bar?.SetAutoSpin(false);
        Bar?.CloseChooseAutoPanel();
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? MusicInFreeGame : 0);
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            playBar.SetItemImageOrder(scatter);
            scatter.Image.GameObject.GetInChildren<Figure>().FirstOrDefault()?.SetAnimation(0, "scatter_win", false);
        }
        RovavSoundPlayer.Instance?.Play("free_spin_hit", playBar.GameObject);
    }
}
