namespace VELKRovav;

/// <summary>The free game of a machine of the older framework with a scene of its own.</summary>
public class SceneThemeFreeUILogicController : FreeUILogicController
{
    protected override bool IsSceneTheme => true;
}
