using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Reels;

/// <summary>
/// Empty parts that reels are put together from in code: the same in the game's base and in the machines'.
/// </summary>
internal abstract class ReelPieces(string label, string prefix) : Package(label)
{
    protected override void Build()
    {
        Template(prefix + "columncontainer", Node("ColumnContainer"));
        Template(prefix + "columnpanel", Node("ColumnPanel"));
        Template(prefix + "viewport", Node("Viewport").Has<RectMask>());
        Template(prefix + "viewport_2", Node("Viewport_2").Has<RectMask>());
        Template(prefix + "image", Node("image", 100, 100).Has<Image>(image => image.IsTouchable = false));
        Template(prefix + "text", Label("text", "", 200, 50, TextStyle.Button));
        Template(prefix + "button", Node("button", 100, 100).Has<Image>().Has<Button>());
    }
}

internal sealed class GameBaseReelPieces() : ReelPieces("GameBase", "publicbase__prefabs__");

internal sealed class ThemeBaseReelPieces() : ReelPieces("ThemeBase", "rovav__themebase__prefabs__");
