namespace VELKRovav.zovarededuruzeruri;

/// <summary>The headlamps that start a series light up. The player can't leave until it is over.</summary>
public class ZovarededUruzeruriRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin() && Session.FreeSpinCount() != 1;

    public override List<ItemImage> GetAllBonus() => ZovarededUruzeruriHelper.GetAllBonus();

    public override void PlayAnimation()
    {
        TopBarUIController.Instance?.SetHomeStatus(false);
        base.PlayAnimation();
        RovavMusicPlayer.Instance?.PausePlay();
    }
}
