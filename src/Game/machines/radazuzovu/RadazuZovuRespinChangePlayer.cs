namespace VELKRovav.radazuzovu;

/// <summary>The grid comes with strings of beads between its cells.</summary>
public class RadazuZovuRespinChangePlayer : RaraderirUzavRespinChangePlayer
{
    public override void PlayAnimation()
    {
        RadazuZovuPlayBarUIController.DrawGridLines();
        base.PlayAnimation();
    }
}
