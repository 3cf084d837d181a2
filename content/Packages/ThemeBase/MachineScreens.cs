/*
 * Builds the templates for a machine's surroundings: four backgrounds, the pay table's panel in
 * two versions for each orientation, the side bar's entry and two scene roots. Build makes them by
 * calling Screen and PayTable with flags for orientation and reels. Screen adds the bars inherited
 * from SideBars and its base, while PayTable gets its measures from PayTablePages and its buttons
 * from Arrow. Node and template names are plain text by which other code finds them, so keep them
 * when you move things about.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>
/// What every machine's screen is put together from. Older machines get their reels into "Base_Plane" by code; newer
/// ones bring a scene with reels of their own, to which only the bars are added.
/// </summary>
internal sealed class MachineScreens : SideBars
{
    /// <summary>Half-way between the bars.</summary>
    private const float LandscapeMiddle = (LandscapeBottomHeight - TopHeight) / 2;

    protected override void Build()
    {
        const string prefix = "rovav__themebase__prefabs__";
        Template(prefix + "background", Screen(isPortrait: false, hasReels: true));
        Template(prefix + "background_new", Screen(isPortrait: false, hasReels: false));
        Template(prefix + "vertical_background", Screen(isPortrait: true, hasReels: true));
        Template(prefix + "vertical_background_new", Screen(isPortrait: true, hasReels: false));
        // Both versions get the same content, but each call builds a tree of its own, so no node
        // is shared between two templates.
        foreach (string version in (string[])["", "_v2"])
        {
            Template($"{prefix}paytablepanel{version}", PayTable(isPortrait: false));
            Template($"{prefix}vertical_paytablepanel{version}", PayTable(isPortrait: true));
        }
        BuildSideBarEntry();
        Template("scenes/theme", MachineScene.Root());
        Template("scenes/theme_vertical", MachineScene.Root());
    }

    private GameObject Screen(bool isPortrait, bool hasReels)
    {
        var screen = Node("BackGround").Stretch();
        // Without reels the root stays a bare stretched node, since the machine's own scene brings
        // what would stand here.
        if (hasReels)
        {
            // In landscape the play bar moves up by half of what the lower bar is higher than the
            // upper one: 100 below and 60 above would give 20.
            screen.Has<Image>(image => (image.Color, image.IsTouchable) = (Color.Black, false)).With(
                Node("theme_bg", 1600, 720).Hidden().Has<Image>(image => image.IsTouchable = false),
                Node("PlayBar").At(0, isPortrait ? 0 : LandscapeMiddle).With(
                    Node("Base_Plane"),
                    MachineScene.SpinArea(),
                    Label("retrigger_text", "", 400, 30, TextStyle.Button.At(24)).At(0, isPortrait ? -300 : -232)));
        }
        return screen.With(
            Node("topJackpotPanel").At(0, isPortrait ? 420 : 249),
            SideBar(isPortrait),
            BottomBar(isPortrait),
            TopBar(isPortrait),
            SettingsShade());
    }

    /// <summary>
    /// The board is the page plus a margin, and the arrows' row is measured from its lower edge. A
    /// page 500 high gives a board of 650 and a row at -248, which is 77 above the edge.
    /// </summary>
    private GameObject PayTable(bool isPortrait)
    {
        var page = isPortrait ? PayTablePages.Portrait : PayTablePages.Landscape;
        float width = page.Width + 84;
        float height = page.Height + 150;
        float row = -height / 2 + 77;
        return Node("PaytablePanel").Script("VELKRovav.PayTableController").With(
            Node("shade", 4000, 4000).Has<Shade>(shade => shade.Color = new Color(.03f, 0, .08f, .8f)),
            Board("FrameImage", width, height).At(0, PayTablePages.BoardY),
            Node("PaytableParent", page.Width, page.Height).At(0, PayTablePages.PageY),
            Node("ButtonsPos").With(
                Arrow("Button_Back", isLeft: true).At(-150, row),
                Arrow("Button_Next", isLeft: false).At(150, row),
                CloseButton("Button_Close").At(width / 2 - 22, height / 2 - 18)));
    }

    private GameObject Arrow(string name, bool isLeft)
    {
        const float width = 130;
        const float height = 56;
        // The key holds nothing but the button's name, though Arrow runs for four panels. The
        // drawing must therefore not depend on the orientation or the version.
        string key = $"rovav__themebase__texture__{name.ToLowerInvariant()}";
        return Picture(name, Draw("", isOff: false))
            .Has<Engine.Button>(button => button.DisabledSprite = Draw("_off", isOff: true));

        // The sprite is 12 wider and 14 higher than the button. With the offset of 6 and 4 below,
        // that leaves 6 at either side, 4 above and 10 beneath.
        Sprite Draw(string ending, bool isOff) => Sprite(key + ending, width + 12, height + 14, canvas =>
            Dimmed.Draw(canvas, isOff, () =>
            {
                var bounds = SKRect.Create(6, 4, width, height);
                // The sign mirrors the triangle: for the left arrow the tip lies 15 left of the
                // middle and the base 11 right of it.
                float way = isLeft ? -1 : 1;
                using var arrow = Shapes.Polygon(
                    new SKPoint(bounds.MidX + 15 * way, bounds.MidY),
                    new SKPoint(bounds.MidX - 11 * way, bounds.MidY - 17),
                    new SKPoint(bounds.MidX - 11 * way, bounds.MidY + 17));
                Kit.Button.Draw(canvas, bounds, height / 2, Material.Violet, Material.Gold);
                Solid.Draw(canvas, arrow, new SolidStyle(Material.Pearl) { Bevel = 4, OutlineWidth = 3 });
            }));
    }
}
