using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines;

/// <summary>What the hold-and-spin machines need beside their own pictures. Bonus symbols stay and show a value.</summary>
public abstract class LinkPackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackage(label, theme, file)
{
    /// <summary>Symbols from 3 on have plain copies.</summary>
    protected const int FirstOrdinary = 3;

    private static readonly (string Name, Material Color)[] Tiers =
    [
        ("mini", Material.Emerald), ("minor", Material.Sapphire), ("major", Material.Violet), ("grand", Material.Ruby),
    ];

    /// <summary>The plain copies that respins show between the prizes.</summary>
    /// <param name="key">With {0:00} for the id.</param>
    /// <param name="first">The id of the first copy.</param>
    protected void Copies(string key, float size, int first, IReadOnlyList<MachineSymbol> symbols)
    {
        for (int id = FirstOrdinary; id < symbols.Count; id++)
        {
            var symbol = symbols[id];
            Scaled(string.Format(null, key, id + first - FirstOrdinary), size, canvas => symbol.DrawFaint(canvas, Theme));
        }
    }

    /// <summary>The names of the jackpots, small for the symbols and large for the popups.</summary>
    /// <param name="popup">Key of the large ones, up to the tier's name.</param>
    /// <param name="x">Where the game puts the small ones, from the middle of a symbol.</param>
    protected void JackpotNames(string popup, float x, float y)
    {
        foreach (var (name, color) in Tiers)
        {
            string word = GetWord(name);
            var style = new SolidStyle(color) { Rim = Material.Gold, RimWidth = 9, Bevel = 10, OutlineWidth = 6, Gloss = .3f };
            var letters = new Lettering(Art.Fonts.LuckiestGuy, style) { Spacing = .1f };
            var size = new SKSize(128 + 2 * Math.Abs(x), 46 + 2 * Math.Abs(y));
            Sprite($"rovav__{Name}__symbol__{name}", size.Width, size.Height, canvas =>
            {
                DrawBadge(canvas, SKRect.Create(size.Width / 2 - 60 - x, size.Height / 2 - 20 + y, 120, 38), (name, color));
            });
            Sprite(popup + name, 620, 120, canvas =>
                letters.Draw(canvas, word + " JACKPOT", SKRect.Create(24, 24, 572, 76), arch: .1f));
        }
    }

    private static string GetWord(string tier) => tier.ToUpperInvariant();

    private static void DrawBadge(SKCanvas canvas, SKRect plate, (string Name, Material Color) tier)
    {
        Panel.DrawDisplay(canvas, plate, 12, tier.Color, Material.Gold);
        House.HouseStyle.WhiteText.Draw(canvas, GetWord(tier.Name), plate.Shrink(9));
    }

    /// <summary>A bonus symbol for the pay table, where its plate would be empty.</summary>
    protected static MachineSymbol WithJackpot(MachineSymbol symbol, int tier = 2) => symbol with
    {
        Draw = (canvas, theme) =>
        {
            const float middle = SymbolArt.Size / 2;
            symbol.Draw(canvas, theme);
            DrawBadge(canvas, SKRect.Create(middle - 68, middle - 22, 136, 44), Tiers[tier]);
        },
    };

    /// <summary>The coins on a bonus symbol.</summary>
    /// <param name="x">Where the game puts them, from the middle of the symbol.</param>
    protected static GameObject BonusText(string name, float x, float y) =>
        Node(name).With(Label("coins", "", 96, 46, TextStyle.Gold.At(40)).At(-x, -y));

    /// <summary>Two or three wilds that have become one, as animations "appear" and "loop".</summary>
    /// <param name="format">Their names: {0} is 2 or 3, {1} the movement.</param>
    protected IEnumerable<Act> TallWilds(string format, SpecialSymbol wild, MachineLayout layout)
    {
        var (width, cellHeight) = (layout.CellWidth, layout.CellHeight);
        foreach (int count in (int[])[2, 3])
        {
            var picture = Sprite($"rovav__{Name}__texture__wild_{count}", width, count * cellHeight, canvas =>
                FeatureArt.DrawTallWild(canvas, Theme, wild, new SKSize(width, count * cellHeight)));
            yield return new Act(string.Format(null, format, count, "appear"), $"tall/appear{count}", picture);
            yield return new Act(string.Format(null, format, count, "loop"), $"tall/loop{count}", picture);
        }
    }

    /// <summary>Light around a symbol that wins and over a reel that turns faster.</summary>
    protected Act[] LightFrames(string hit, string rush, MachineLayout layout, SKColor color)
    {
        string prefix = $"rovav__{Name}__texture__light_";
        var cell = new SKSize(layout.CellWidth + 10, layout.CellHeight + 10);
        var column = new SKSize(layout.CellWidth, layout.Height);
        return
        [
            new Act(hit, "frame/run", Sprite(prefix + "cell", cell.Width, cell.Height, canvas =>
                FeatureArt.DrawHitFrame(canvas, cell, Theme.Frame.Metal, .1f))),
            new Act(rush, "frame/rush", Sprite(prefix + "reel", column.Width, column.Height, canvas =>
                FeatureArt.DrawGlowingEdge(canvas, column, color)))
            {
                Pictures =
                {
                    ["streak"] = Sprite(prefix + "streak", column.Width, column.Height, canvas =>
                        FeatureArt.DrawStreaks(canvas, column, color, 0)),
                },
            },
        ];
    }

    /// <summary>A curtain that closes and opens while the machine changes to another game and back.</summary>
    /// <param name="word">Fits both ways.</param>
    /// <param name="half">The left one; it is 900 by 740 units and drawn into half of that.</param>
    protected Act Curtain(string name, string word, string icon, Action<SKCanvas, SKSize> half)
    {
        string prefix = $"rovav__{Name}__texture__{name}_";
        var size = new SKSize(900, 740);
        return new Act(name, "curtain/draw")
        {
            Pictures =
            {
                ["half"] = Sprite(prefix + "half", size.Width, size.Height, canvas => half(canvas, size)),
                ["emblem"] = Sprite(prefix + "emblem", 330, 330, canvas =>
                    FeatureArt.DrawIcon(canvas, icon, new SKPoint(165, 165), 150, Theme.PictureRim)),
                ["word"] = Words(prefix + "word", word, 900, 170, .1f),
            },
        };
    }

    /// <summary>The popups around respins and free games, above everything else on the screen.</summary>
    /// <param name="prize">The bonus symbol.</param>
    /// <param name="respinLine">What happens in the respins, in a few words.</param>
    /// <param name="freeLine">The same for the free game; none if the machine announces that in its own way.</param>
    protected IEnumerable<GameObject> Popups(LinkPopups names, MachineSymbol prize, string respinLine, string? freeLine)
    {
        yield return RespinStart(names, names.RespinStart, prize, respinLine);
        yield return WithBeams(Board(names, names.RespinEnd, "YOU HAVE WON", 140, [.. Amount("3_1", "text_3", 0), Collect(-132)]));
        yield return WithFireworks(Board(names, names.Jackpot, "JACKPOT", 140, [.. Amount("3_1", "text_3", 0), Collect(-132)]));
        yield return WithBeams(Board(names, names.FreeEnd, "YOU HAVE WON", 156,
        [
            .. Amount("3_1", "text_3", 30),
            Label("in", "in", 50, 46, TextStyle.Body.At(34)).At(-108, -62),
            Label("text_4", "10", 60, 46, TextStyle.Gold.At(42)).At(-58, -62),
            Label("spins", "free spins", 180, 46, TextStyle.Body.At(34)).At(50, -62),
            Collect(-150),
        ]));
        if (freeLine is not null)
        {
            yield return MoreFreeSpins();
            yield return Board(names, names.FreeStart, "FREE SPINS", 156,
                Label(names.FreeCount, "10", 400, 130, TextStyle.Gold.At(130)).At(0, 26),
                Line("3_1", freeLine, 600).At(0, -80),
                Start(names.FreeButton));
        }

        GameObject Collect(float y) => Button("button_5", "COLLECT", Material.Emerald, 260, 84).At(0, y);
    }

    /// <summary>Announces the respins.</summary>
    protected GameObject RespinStart(LinkPopups names, string name, MachineSymbol prize, string line) => Board(
        names, name, "HOLD & SPIN", 156,
        Picture("2_1", Sprite($"rovav__{Name}__texture__prizes", 430, 150, canvas => DrawRow(canvas, prize))).At(0, 26),
        Line("3_1", line, 600).At(0, -80),
        Start("button_4"));

    protected GameObject Start(string name) => Button(name, "START", Material.Emerald, 260, 80).At(0, -152);

    /// <param name="y">Of the heading; a high one makes the board higher.</param>
    private GameObject Board(LinkPopups names, string name, string heading, float y, params GameObject[] parts) => FeaturePopup(
        name, names.Body, names.Board, 760, y > 150 ? 490 : 440, [Heading("1_1", heading, 640, 130).At(0, y), .. parts]);

    /// <summary>The bonus symbol with each of the jackpots that it may carry.</summary>
    private void DrawRow(SKCanvas canvas, MachineSymbol symbol)
    {
        const float scale = .8f;
        for (int i = 0; i < 3; i++)
        {
            canvas.Save();
            canvas.Translate(i * 143, 3);
            canvas.Scale(scale);
            WithJackpot(symbol, i).Draw(canvas, Theme);
            canvas.Restore();
        }
    }

    /// <summary>How a prize comes, waits and wins.</summary>
    /// <param name="collect">How it gives its value away, if it has one.</param>
    protected static IEnumerable<Act> Prize(Sprite picture, string appear, string loop, string win, string? collect = null)
    {
        yield return new Act(loop, "held/loop", picture);
        yield return new Act(appear, "held/appear", picture);
        yield return new Act(win, collect is null ? "held/win" : "held/swell", picture);
        if (collect is not null)
        {
            yield return new Act(collect, "held/collect", picture);
        }
    }
}
