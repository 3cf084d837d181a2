namespace VELKRovav;

/// <summary>A bet that opens or closes a jackpot sends a fire across the bar.</summary>
public class VodizeRuzaBottomBarUIController : LockingBottomBar
{
    public override void PlayRingFireMove(JackpotShowState state) =>
        jackpotUIController?.GameObject.GetOrAdd<VodizeRuzaJackpotFireMoveController>().SetJackpotFireMove(state);
}
