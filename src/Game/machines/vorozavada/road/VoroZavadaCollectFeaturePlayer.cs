using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>Counts the bonus symbols at once. Their flight goes on after the step has ended.</summary>
public class VoroZavadaCollectFeaturePlayer : RoadStep
{
    public override void PlayAnimation()
    {
        if (RotationController.Instance?.FindItemImageList(Constants.ITEM_BONUS_ID) is { Count: > 0 } bonuses)
        {
            Progress.SetTotalBonus(result.Bonus_Count);
            Progress.TakeOver(result.Progress);
            Collection_Bonus?.Collect(bonuses, GameObject);
        }
    }
}
