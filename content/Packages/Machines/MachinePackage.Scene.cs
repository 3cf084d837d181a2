using System.Numerics;
using Rovav.Engine;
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
    /// The scene that the game opens: background, reels in their frame, the machine's name and jackpots for each of its
    /// games. The bars are added by the game.
    /// </summary>
    /// <param name="title">On the frame's upper edge.</param>
    /// <param name="pool">What the game copies onto the reels and into the background.</param>
    /// <param name="popups">What announces and ends its features.</param>
    protected void Scene(
        MachineLayout layout,
        string title,
        MachineGame normal,
        MachineGame free,
        MachineGame respin,
        IEnumerable<GameObject> pool,
        IEnumerable<GameObject> popups) =>
        Template($"scenes/{Name}_scene", MachineScene.Root(
            Node("BackGround").Stretch()
                .Has<Image>(image => (image.Color, image.IsTouchable) = (Color.Black, false))
                .With(Node("PlayBar").With(Node("Base_Plane", layout.IsPortrait ? 0 : MachineLayout.LandscapeWidth).With(
                    Panel("normal_panel", layout, title, normal, isGrid: false),
                    Panel("free_panel", layout, title, free, isGrid: false),
                    Panel("respin_panel", layout, title, respin, isGrid: true)))),
            pool,
            popups));

    /// <summary>
    /// What the game puts the screen of a machine on the older framework together from: "background", "reels" and "frame"
    /// under "rovav__NAME__texture__", which the machine's configuration names, and its template "jackpotbar".
    /// </summary>
    protected void Pictures(MachineLayout layout)
    {
        string prefix = $"rovav__{Name}__texture__";
        var background = BackgroundSize(layout);
        Background(prefix + "background", background.Width, background.Height);
        ReelGround(prefix + "reels", layout.Width, layout.Height, layout.Columns);
        ReelFrame(prefix + "frame", layout.Width, layout.Height);
        // The game moves the outer object.
        Template($"rovav__{Name}__prefabs__jackpotbar", Node("jackpots").With(JackpotBar(layout)));
    }

    /// <summary>Everything is placed from the middle of the reels, as the game expects.</summary>
    private GameObject Panel(string name, MachineLayout layout, string title, MachineGame game, bool isGrid)
    {
        string prefix = $"rovav__{Name}__texture__{name}_";
        var look = game.Look;
        var background = BackgroundSize(layout);
        var reels = new SKSize(layout.Width, layout.Height);
        return Node(name).At(0, layout.Y).With(
            Picture("background", Sprite(prefix + "background", background.Width, background.Height, canvas =>
                look.Background(new Scenery(canvas, background)))).At(0, -layout.Y),
            Picture("reel_ground", Sprite(prefix + "reels", layout.Width, layout.Height, canvas =>
                ReelArt.DrawGround(canvas, look, reels, layout.Columns, isGrid ? layout.Rows : 1))),
            MachineScene.Reels(layout, isGrid),
            Picture("reel_frame", ReelFrame(prefix + "frame", layout.Width, layout.Height, look)),
            Picture("title", Words(prefix + "title", title, 520, 84, arch: .1f, look)).At(0, layout.TitleY),
            Node("View_2", layout.Width, layout.Height),
            JackpotBar(layout, look))
            .With([.. game.Parts])
            .Untouchable();
    }

    private static SKSize BackgroundSize(MachineLayout layout) =>
        layout.IsPortrait ? new SKSize(720, 1600) : new SKSize(1600, 720);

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
            float y = layout.Height / 2 + frame + gap + portraitHeight / 2;
            return Bar(width, portraitHeight, new Vector2(width + gap, 0)).At(0, y);
        }
        float side = MachineLayout.LandscapeWidth / 2 - layout.Width / 2 - frame;
        float height = (layout.Height + 2 * frame - gap * (count - 1)) / count;
        return Bar(side - gap, height, new Vector2(0, -height - gap)).At((side - MachineLayout.LandscapeWidth) / 2, 0);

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
        })).With(Label(name, "", width - 26, height * .4f, TextStyle.Gold.At(height * .3f)).At(0, -height * .17f));
    }

    /// <summary>A box beside the reels with a heading and numbers that count.</summary>
    /// <param name="numbers">Names of the texts; a second one stands smaller below the first.</param>
    protected GameObject Counter(string name, MachineLayout layout, MachineTheme look, string heading, params IReadOnlyList<string> numbers)
    {
        const float width = 148;
        float height = numbers.Count > 1 ? 226 : 186;
        string[] words = heading.Split(' ');
        string key = $"rovav__{Name}__texture__counter_{heading.ToLowerInvariant().Replace(' ', '_')}_{numbers.Count}";
        var counter = Picture(name, Sprite(key, width + 6, height + 8, canvas =>
        {
            Kit.Panel.DrawDisplay(canvas, SKRect.Create(3, 2, width, height), 22, look.Controls, look.Frame.Metal);
            for (int i = 0; i < words.Length; i++)
            {
                HouseStyle.WhiteText.Draw(canvas, words[i], SKRect.Create(18, 18 + i * 30, width - 30, 24));
            }
        })).At(layout.Counter.X, layout.Counter.Y);
        float y = height / 2 - 32 - words.Length * 30;
        counter.With(Label(numbers[0], "0", width - 24, 76, TextStyle.Gold.At(72)).At(0, y - 34));
        return numbers.Count == 1
            ? counter
            : counter.With(
                Label("of", "of", 30, 26, TextStyle.Body.At(22)).At(-30, y - 98),
                Label(numbers[1], "0", 64, 40, TextStyle.Gold.At(38)).At(14, y - 98));
    }
}
