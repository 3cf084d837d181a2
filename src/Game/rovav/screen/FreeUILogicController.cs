namespace VELKRovav;

/// <summary>The free game of a machine on the older framework.</summary>
public class FreeUILogicController : UILogicController
{
    protected override void OnCreate() => Instance = this;
}
