namespace VELKRovav;

/// <summary>The base game of a machine on the older framework.</summary>
public class NormalUILogicController : UILogicController
{
    protected override void OnCreate() => Instance = this;
}
