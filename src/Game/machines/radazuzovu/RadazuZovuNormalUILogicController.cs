namespace VELKRovav.radazuzovu;

/// <summary>The side bar also stays away while a pick is waiting.</summary>
public class RadazuZovuNormalUILogicController : RaraderirUzavNormalUILogicController
{
    public override void ShowSliderBar(SpinResult? result)
    {
        if (RadazuZovuAward.Current.free_count <= 0)
        {
            base.ShowSliderBar(result);
        }
    }
}
