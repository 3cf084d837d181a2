/*
 * Hides the side games and shows the style's free-game effects through a LinkScreen, which Init
 * creates and OnDestroy clears if it exists.
 */
namespace VELKRovav;

/// <summary>The free game of a hold-and-spin machine.</summary>
public class LinkFreeUIController : CountingFreeUIController
{
    private LinkScreen? _screen;

    public override void Init()
    {
        base.Init();
        LinkScreen.HideSideGames();
        _screen = new LinkScreen(GameObject);
        _screen.ShowEffects(LinkRovavClasses.CurrentStyle.FreeEffects);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _screen?.Clear();
    }
}
