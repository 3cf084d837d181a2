using System.Numerics;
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
                .With(Node("PlayBar").With(Node("Base_Plane", layout.IsPortrait ? 0 : MachineLayout.LandscapeWidth).With(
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
            JackpotBar(layout, look))
            .Untouchable();
    }

    /// <summary>
    /// The four jackpots, in a column beside the reels or, in portrait, in a row above them. Their amounts are texts named
    /// "grand", "major", "minor" and "mini".
    /// </summary>
    protected GameObject JackpotBar(MachineLayout layout, MachineTheme? look = null)
    {
        const float gap = 12;
        const float portraitHeight = 78;
        var metal = (look ?? theme).Frame.Metal;
        float frame = (look ?? theme).Frame.Width + 6;
        int count = Jackpots.Length;
        if (layout.IsPortrait)
        {
            float width = (MachineLayout.PortraitWidth - gap * (count + 1)) / count;
            float y = layout.Y + layout.Height / 2 + frame + gap + portraitHeight / 2;
            return Bar(width, portraitHeight, new Vector2(width + gap, 0)).At(0, y);
        }
        float side = MachineLayout.LandscapeWidth / 2 - layout.Width / 2 - frame;
        float height = (layout.Height + 2 * frame - gap * (count - 1)) / count;
        return Bar(side - gap, height, new Vector2(0, -height - gap)).At((side - MachineLayout.LandscapeWidth) / 2, layout.Y);

        GameObject Bar(float width, float height, Vector2 step)
        {
            var bar = Node("jackpotbar");
            for (int i = 0; i < count; i++)
            {
                var place = step * (i - (count - 1) / 2f);
                bar.With(Jackpot(Jackpots[i].Name, Jackpots[i].Color, metal, width, height).At(place.X, place.Y));
            }
            return bar;
        }
    }

    private GameObject Jackpot(string name, Material color, Material metal, float width, float height)
    {
        string key = $"rovav__{Name}__texture__jackpot_{name}_{metal.Name}_{width}x{height}";
        return Picture(name + "_bg", Sprite(key, width + 6, height + 8, canvas =>
        {
            var bounds = SKRect.Create(3, 2, width, height);
            Kit.Panel.DrawDisplay(canvas, bounds, 16, color, metal);
            HouseStyle.WhiteText.Draw(canvas, name.ToUpperInvariant(), SKRect.Create(
                bounds.Left + width * .12f, bounds.Top + height * .18f, width * .76f, height * .24f));
        })).With(Label(name, "", width - 16, height * .4f, TextStyle.Gold.At(height * .3f)).At(0, -height * .17f));
    }
}
