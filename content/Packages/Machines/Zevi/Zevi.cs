/*
 * Puts the whole machine together: Build draws the symbols, passes their pictures to the figure
 * builders, then makes the jackpot moments, the scene and the pay table. The scene has three
 * panels, for normal play, free spins and respins, which Game makes from one Layout with different
 * looks. The spots and sizes declared at the top are shared between the scene and the painted
 * figures, which keeps frames, lists and bolts in line. ReelSet is used by index throughout, so
 * its order is part of the design.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.Zevi.ZeviLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.Zevi;

/// <summary>
/// Bolt Summit. The god stands behind the temple, with the jackpots on one side and the queue of prizes on the other.
/// </summary>
internal sealed partial class Zevi() : MachinePackageV2("Zevi", Base)
{
    private const string Loose = "rovav__zevi__dynamicloadassets__";

    /// <summary>Above the middle of the reels: the next prize of the queue, where each strike begins.</summary>
    private const float QueueY = 280;

    /// <summary>
    /// It sizes the orb's loose picture and, with 16 added, the window of the next prize, both as
    /// painted and as masked.
    /// </summary>
    private const float OrbSize = 104;

    private static readonly MachineLayout Layout =
        new() { IsPortrait = true, CellWidth = 120, CellHeight = 120, Gap = 2, Y = -226 };
    /// <summary>
    /// The free spin counter and the respin counter share this place, each on its own panel.
    /// BuildCounter takes the size of its plate from it.
    /// </summary>
    private static readonly Spot OnTheSteps = new(-10, -216, 370, 54);

    /// <summary>The window of the long list.</summary>
    private static readonly Spot Tower = new(298, 470, 96, 354);

    protected override void Build()
    {
        // The result keeps the order of ReelSet, and BuildSymbolFigures relies on that.
        var pictures = Symbols("rovav__zevi__symbol__{0:00}", Layout, ReelSet);
        BuildLoosePictures();
        BuildSymbolFigures(pictures);
        BuildQueueFigures();
        BuildWeatherFigures();
        BuildPopupFigures();
        // The with expression makes a changed copy, so the shared Thunder settings stay as they
        // are.
        JackpotMoments(
            RaraderirUzav.Thunder.Jackpots with
            {
                Piece = LightningOrb.AsMotif(Base),
                Flow = JackpotFlow.Falling,
                Glows = false,
                Emblem = ThunderGod.Portrait,
            },
            isPortrait: true, "major", "grand");
        // The respin panel has no title, because the window of the next prize takes its place: the
        // title would reach from 192 to 264, and the window reaches from 220 to 340.
        Scene(
            PlayBar(
                Game("normal_panel", Base),
                Game("free_panel", Free, Counter(
                    "times_left_bar", Free, OnTheSteps, "FREE SPINS", "free_left", "free_count")),
                Game("respin_panel", Storm, RespinParts()) with { IsGrid = true, Title = null }),
            [],
            [.. Templates(), .. Popups()]);
        BuildPayTable();
    }

    private void BuildLoosePictures()
    {
        // This name has an l before its underscores that Loose does not have, so it is written out
        // in full.
        Symbol("rovav__zevi__dynamicloadassetsl__02", OrbSize, OrbSize, Orb);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // The plaque is 98 by 33 inside 104 by 38, which leaves a margin for what is drawn
            // beyond its edge.
            Sprite(Loose + "small_" + tier, 104, 38, canvas => DrawTier(canvas, SKRect.Create(3, 2, 98, 33), tier));
        }
        Sprite(Loose + "bonuskuang", 115, 68, canvas => DrawRollerFrame(canvas, SKRect.Create(115, 68).Shrink(3)));
        // One even dark blue, about 69 percent opaque, so what lies beneath still shows through.
        Sprite(Loose + "zhezhao", 125, 125, canvas => canvas.Clear(SKColor.Parse("#b0050a24")));
    }

    private MachineGame Game(string name, MachineTheme look, params GameObject[] parts)
    {
        // The look's cabinet must be a CloudTemple, or the cast throws. The mist takes its two
        // colours from there, which is why its picture bears the panel's name.
        var (light, shade) = ((CloudTemple)look.Cabinet).Mist;
        // Each panel needs a jackpot bar of its own, so the bar is made anew on every call. In
        // Behind, the mist follows the people and so lies in front of them.
        return new(name, look, Layout, [JackpotBar(), .. parts])
        {
            Title = new Spot(0, 228, 390, 72),
            Behind =
            [
                Node("thunder"),
                Node("beside_reels").With(
                    Node("people").At(22, 226),
                    Prop(name + "_mist", 460, 150, (canvas, box) =>
                        Vapour.DrawCloud(canvas, box, SKColor.Parse(light), SKColor.Parse(shade), 6)).At(14, 66)),
            ],
        };
    }

    /// <summary>The game finds the amounts by other names than the common ones.</summary>
    private GameObject JackpotBar()
    {
        var bar = Jackpots(Base,
        [
            new("grand", new Spot(0, 756, 460, 62)),
            .. JackpotPlate.Column(new Spot(-258, 590, 180, 228), 15, "major", "minor", "mini"),
        ]);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // The amount has to give up the tier's name before the background takes it, or two
            // parts would answer to it. For major, "major" becomes "Text" first and then
            // "major_bg" becomes "major".
            bar.Part(tier).Name = tier == "grand" ? "grand_shuzi" : "Text";
            bar.Part(tier + "_bg").Name = tier;
        }
        return bar;
    }

    /// <summary>
    /// The order decides what covers what: kuang1 and kuang2 lie under the lists at their places,
    /// and kuang3 lies over the short one. The counter starts in respin_3_loop, a clip that
    /// BuildCounter must supply.
    /// </summary>
    private GameObject[] RespinParts() =>
    [
        Node("kuang1").At(Tower.X, Tower.Y),
        PrizeList("longbonuslist", Tower),
        Node("kuang2").At(0, QueueY),
        PrizeList("shortbonuslist", new Spot(0, QueueY, 120, OrbSize + 16)),
        Node("kuang3").At(0, QueueY),
        Actor("times_left_bar", Figures + "times_left", "respin_3_loop").At(OnTheSteps.X, OnTheSteps.Y),
    ];

    /// <summary>A window whose entries stand on its lower edge.</summary>
    private static GameObject PrizeList(string name, Spot window) =>
        Node(name, window.Width, window.Height).At(window.X, window.Y)
        .Has<RectMask>().With(Node("foot").At(0, -window.Height / 2).With(Node("Parent"))).Hidden();

    /// <summary>What the game copies onto the symbols and into the sky.</summary>
    private IEnumerable<GameObject> Templates()
    {
        // Both texts are set large and scaled down: 76 at .43 comes to about 33, and 84 at .48 to
        // about 40.
        yield return Label("smallbonusText", "", 200, 90,
            TextStyle.Title.At(76) with { Font = TextStyle.House }).Scaled(.43f);
        yield return Label("bigbonusText", "", 200, 90, TextStyle.Gold.At(84)).Scaled(.48f);
        // The mask cuts off whatever leaves the 100 by 52 window. Parent comes after the drum, so
        // what is put into it shows in front.
        yield return Node("bonusmask", 100, 52).Has<RectMask>().With(
            Prop("drum", 100, 52, (canvas, box) =>
            {
                // Dark at the top and bottom and red in the middle, the flat ground looks like a
                // round drum.
                using var ground = Paints.VerticalGradient(
                    0, box.Bottom, SKColors.Black, Material.Ruby.ColorAt(.25f), SKColors.Black);
                canvas.DrawRect(box, ground);
            }),
            Node("Parent"));
        yield return Weather("smoke_bg_ptc", Passing(
            Sprite(Texture("smoke"), 200, 90, canvas => Layers.Faded(canvas, .5f, () =>
                Vapour.DrawCloud(canvas, SKRect.Create(200, 90), SKColor.Parse("#8898c8"), SKColor.Parse("#1c2450")))),
            760, 1000, count: 8));
        // Two names lead to the same figure and the same act, both centred on the reels.
        foreach (string shape in (string[])["1280", "1660"])
        {
            yield return Actor("respin_start_" + shape, Figures + "respin_start_2", "respin_start_2").At(0, Layout.Y);
        }
    }

    private void BuildPayTable()
    {
        // The keys are numbers of scatters and the values the spins they add. Both lists below run
        // through the same object, so they keep the same order: keys 2, 3 with values 5, 8 would
        // read "2, 3 scatters add 5, 8 spins".
        var more = Facts.Data["moreFreeSpins"]!.AsObject();
        // The range 3..10 stops before 10, and symbols 10 and 11 then share one entry. Texts are
        // set with with expressions, which change copies and leave the reel set alone.
        PayTable(
            isPortrait: true,
            "rovav__zevi__paytable__paytable_di",
            "rovav__zevi__paytable__paytable_{0}",
            drop: 0,
            Page("SYMBOLS", [.. ReelSet[3..10], ReelSet[10].Beside(ReelSet[11])]),
            Page("FREE SPINS",
                ReelSet[1],
                ReelSet[0],
                ReelSet[12] with { Text = "In free spins a line with a wild on it pays double." },
                ReelSet[0] with
                {
                    Text = $"In free spins {string.Join(", ", more.Select(pair => pair.Key))} scatters "
                        + $"add {string.Join(", ", more.Select(pair => pair.Value))} spins.",
                }),
            Page("HOLD & SPIN",
                Carrying(Orb, "mini") with
                {
                    Text = "Six or more orbs stay, and all other cells spin three times. Each new orb brings "
                        + "the three spins back. At the end every orb pays.",
                },
                Carrying(Orb, "major") with
                {
                    Text = "At every bet, orbs may carry the mini, the minor or the major jackpot. It pays what it "
                        + "stood at when the respins were won.",
                },
                Carrying(
                    new(DrawFullGrid, "Fifteen orbs fill the temple and win the grand jackpot as well."), "grand")),
            Page("SPECIAL ORBS",
                ReelSet[13] with
                {
                    Text = "Lightning strikes this orb in the respins and gives it the prize that waits above the "
                        + "reels. The tower shows the prizes that come next.",
                },
                Roller with
                {
                    Text = "The small reel in this orb rolls when the respins are over, and stops on coins or a "
                        + "jackpot.",
                }),
            LinesPage("50 LINES", Layout));
    }

    /// <summary>The framed orb as the game puts it together.</summary>
    private static MachineSymbol Roller => Carrying(ReelSet[14], "minor")
        .With((canvas, _, _) => DrawRollerFrame(canvas, Shapes.Box(90, 90, 166, 86)));

    private static void DrawFullGrid(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The grid has the layout's own columns and rows, so the picture follows the reels if
        // their number changes.
        foreach (var place in Shapes.Box(cell.MidX, cell.MidY, 180, 150).Split(Layout.Columns, Layout.Rows))
        {
            SymbolArt.Draw(canvas, Orb, theme, place);
        }
    }

    /// <summary>
    /// The plaque is placed in fixed units around 90, 90, the same middle that Roller uses for its
    /// frame, and not by the cell the drawing is given.
    /// </summary>
    private static MachineSymbol Carrying(MachineSymbol orb, string tier) =>
        orb.With((canvas, _, _) => DrawTier(canvas, Shapes.Box(90, 90, 140, 48), tier));

    private static void DrawTier(SKCanvas canvas, SKRect box, string tier)
    {
        // Corners and margins are shares of the box, so one routine serves the small picture and
        // the orb. At 98 by 33 the corner is 8.25 and the word gets about 72 by 16; at 140 by 48
        // it is 12, with about 104 by 24.
        Plaque.DrawGlossy(
            canvas, box, Cuts.Pointed(box.Height * .25f), Material.Gold, 2.5f, JackpotPlate.ColorOf(tier).Darker(.12f));
        Base.PlainWords.Draw(
            canvas, tier.ToUpperInvariant(), SKRect.Inflate(box, -box.Width * .13f, -box.Height * .25f));
    }

    private static void DrawRollerFrame(SKCanvas canvas, SKRect box)
    {
        // Half the height of a pointer; its length is 1.7 times this. A frame 86 high gives about
        // 10 and 17.5.
        float tip = box.Height * .12f;
        using var border = Shapes.Border(box, 9, 7);
        Piece.Draw(canvas, border, Material.Gold, 3);
        // The sign turns each pointer inward: 1 sends the left one to the right, -1 the right one
        // to the left. They are drawn after the border, so they lie on it.
        foreach (var (x, way) in (ReadOnlySpan<(float, int)>)[(box.Left, 1), (box.Right, -1)])
        {
            using var pointer = Shapes.Polygon(
                new(x, box.MidY - tip), new(x + way * tip * 1.7f, box.MidY), new(x, box.MidY + tip));
            Piece.Draw(canvas, pointer, Material.Pearl, 2);
        }
    }
}
