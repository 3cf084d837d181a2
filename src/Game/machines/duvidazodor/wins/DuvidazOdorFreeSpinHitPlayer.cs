namespace VELKRovav.duvidazodor;

/// <summary>
/// The music stays low after the scatters have played; in a free game the panel that follows brings it back.
/// </summary>
public class DuvidazOdorFreeSpinHitPlayer : FreeSpinHitPlayer
{
    protected override bool BringsMusicBack => false;
}
