namespace VELKRovav.puppygrand;

/// <summary>Each bet has raises of its own.</summary>
public class PuppyGrandFreeUILogicController : FreeUILogicController
{
    public override void OnTotalBetChanged(int index)
    {
        PuppyGrandHelper.instance?.LoadConfig();
        base.OnTotalBetChanged(index);
    }
}
