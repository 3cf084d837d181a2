/*
 * Shows the style's background effects once the base class is initialised, and clears them when
 * the screen is destroyed.
 */
namespace VELKRovav;

/// <summary>The base game of a hold-and-spin machine.</summary>
public class LinkNormalUIController : NormalUIController
{
    private LinkScreen? _screen;

    public override void Init()
    {
        base.Init();
        _screen = new LinkScreen(GameObject);
        _screen.ShowEffects(LinkRovavClasses.CurrentStyle.Effects);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Null if Init never ran.
        _screen?.Clear();
    }
}
