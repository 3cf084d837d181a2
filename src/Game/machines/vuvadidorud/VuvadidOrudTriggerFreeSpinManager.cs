/*
 * Shows the number of free spins growing and fading in on a raised panel, and begins the free game
 * from Close. SetMusicVolumn in Init is paired with ResumeMusicVolumn in Close.
 */
namespace VELKRovav.vuvadidorud;

/// <summary>Announces the free game over the base game, which gives way when the player starts.</summary>
public class VuvadidOrudTriggerFreeSpinManager : LinkTriggerFreeSpin
{
    protected override string ButtonName => "button_5";

    protected override string CountName => "text_3";

    public override void Init()
    {
        base.Init();
        Body.StaysDark = true;
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        VuvadidOrudPanel.Raise(Body);
        VuvadidOrudPanel.Grow(Body, CountName);
        VuvadidOrudPanel.FadeIn(Body, CountName);
    }

    public override void Close()
    {
        base.Close();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        // The animation chain's own TurnToFreeGame is empty, so the change to the free game
        // depends on this call.
        ChamgeFree();
    }

    public void ChamgeFree() => ThemeControllerV2.Instance?.BeginFreeGame();
}
