using Rovav.Content.House;
using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines;

/// <summary>The scene of a machine on the newer framework, built from its theme.</summary>
public abstract partial class MachinePackage
{
    private static readonly (string Name, Material Color)[] Jackpots =
    [
        ("grand", Material.Ruby), ("major", Material.Violet), ("minor", Material.Sapphire), ("mini", Material.Emerald),
    ];

    /// <summary>Lower case, as in keys.</summary>
    protected string Name => PackageLabel.ToLowerInvariant();

    /// <summary>
    /// The scene that the game opens: backgrounds, reels in their frame and jackpots, for the base game, the free game and
    /// the respins. The bars are added by the game.
    /// </summary>
    /// <param name="freeTheme">Colours and background of the free game, if they differ.</param>
    protected void Scene(MachineLayout layout, MachineTheme? freeTheme = null) =>
        Template($"scenes/{Name}_scene", MachineScene.Root(
            Node("BackGround").Stretch()
                .Has<Image>(image => (image.Color, image.IsTouchable) = (Color.Black, false))
                .With(Node("PlayBar").With(Node("Base_Plane").With(
                    Panel("normal_panel", layout, theme, "", isGrid: false),
                    Panel("free_panel", layout, freeTheme ?? theme, freeTheme is null ? "" : "_free", isGrid: false),
                    Panel("respin_panel", layout, theme, "", isGrid: true))))));

    private GameObject Panel(string name, MachineLayout layout, MachineTheme look, string ending, bool isGrid)
    {
        string prefix = $"rovav__{Name}__texture__";
        var background = layout.IsPortrait ? new SKSize(720, 1600) : new SKSize(1600, 720);
        var view = MachineScene.Reels(layout, isGrid);
        return Node(name).With(
            Picture("background", Sprite(prefix + "background" + ending, background.Width, background.Height, canvas =>
                look.Background(new Scenery(canvas, background)))),
            Picture("reel_ground", Sprite(prefix + "reels" + ending, layout.Width, layout.Height, canvas =>
                ReelArt.DrawGround(canvas, look, new SKSize(layout.Width, layout.Height), layout.Columns))).At(0, layout.Y),
            view.At(0, layout.Y),
            Picture("reel_frame", ReelFrame(prefix + "frame" + ending, layout.Width, layout.Height, look)).At(0, layout.Y),
            Node("View_2", layout.Width, layout.Height).At(0, layout.Y),
            JackpotBar(layout.IsPortrait ? 690 : layout.Width, look).At(0, layout.JackpotsY))
            .Untouchable();
    }

    /// <summary>The four jackpots in a row; their amounts are texts named "grand", "major", "minor" and "mini".</summary>
    protected GameObject JackpotBar(float width, MachineTheme? look = null)
    {
        const float height = 48;
        const float gap = 6;
        var metal = (look ?? theme).Frame.Metal;
        float part = (width - gap * (Jackpots.Length - 1)) / Jackpots.Length;
        var bar = Node("jackpotbar", width, height);
        for (int i = 0; i < Jackpots.Length; i++)
        {
            var (name, color) = Jackpots[i];
            string key = $"rovav__{Name}__texture__jackpot_{name}_{metal.Name}_{part}";
            bar.With(Picture(name + "_bg", Sprite(key, part + 6, height + 8, canvas =>
            {
                var bounds = SKRect.Create(3, 2, part, height);
                Kit.Panel.DrawDisplay(canvas, bounds, 14, color, metal);
                HouseStyle.WhiteText.Draw(canvas, name.ToUpperInvariant(), SKRect.Create(bounds.Left, bounds.Top + 7, part, 13));
            })).At((i + .5f) * part + i * gap - width / 2, 0)
                .With(Label(name, "0", part - 18, 26, TextStyle.Gold.At(24)).At(0, -6)));
        }
        return bar;
    }
}
