/*
 * Holds the colours, themes and symbols that the machine and its face share. Base is the theme of
 * the normal game, and Free and Respin are copies with another cabinet and background. Record,
 * Pick and Blank make symbols from materials, and ReelSet lines up the reel symbols in the order
 * of their ids. The static fields are set from top to bottom and build on each other, so a field
 * must stay below those it uses.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>Imp Encore: a rock concert in the underworld, in red, blue and pink fire.</summary>
internal static class DederaVereLook
{
    /// <summary>
    /// Drawn in a square of 100 units, which Pick stretches to the box of its plaque.
    /// </summary>
    public const string Plectrum = "M50 100C24 90 0 54 0 27C0 6 28 0 50 0C72 0 100 6 100 27C100 54 76 90 50 100Z";

    /// <summary>
    /// Runs from dark to light, and ColorAt picks a shade along the way: Pick takes .95 for the hot
    /// inside of a flame and .4 for its edge.
    /// </summary>
    public static readonly Material Hellfire =
        Material.Enamel("#2a0004", "#780408", "#d01808", "#ff5a10", "#ffa828", "#fff0a0");

    /// <summary>
    /// Hellfire must be set before this, and Free, Respin and Face must come after it.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "IMP ENCORE",
        Letters = new Lettering(
            Fonts.Bangers,
            new(Material.PolishedGold) { Rim = Material.Ruby, RimWidth = 5, Bevel = 5, OutlineWidth = 3, Depth = 5 })
        {
            Spacing = .09f,
        },
        Ranks = new RankStyle(Fonts.Bangers, Material.Silver),
        Cabinet = new StageTruss { Reels = ("#0c0416", "#34123e") },
        Background = Concert.In(Hellfire),
    };

    /// <summary>
    /// Keeps the title, letters and ranks of Base. Only the light changes, to blue.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new StageTruss { Reels = ("#020820", "#10306c") },
        Background = Concert.In(Material.Sapphire),
    };

    /// <summary>
    /// Darker than the other two, and with the imp in the background.
    /// </summary>
    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new StageTruss { Reels = ("#06020a", "#1c0c24") },
        Background = Concert.In(Material.Violet, Imp.Portrait),
    };

    /// <summary>
    /// Has no word, so that the face stays free for the amount.
    /// </summary>
    public static readonly MachineSymbol RedPick = Pick(Hellfire, Material.Lacquer.Darker(.1f));

    /// <summary>
    /// Not in ReelSet: Build gives it the id 27, behind the blanks.
    /// </summary>
    public static readonly MachineSymbol SuperScatter = Record(Material.Chrome, Material.Violet, "SUPER");

    /// <summary>Without the head and the word, which move when it wins.</summary>
    public static readonly MachineSymbol WildGround = Portrait(new Motif((_, _) => { }), Material.Gold);

    /// <summary>
    /// The place in this list is the symbol's id, and the pay table and Build count on it: 0
    /// scatter, 1 wild, 2 red pick, 3 to 6 pictures, 7 to 12 ranks, 13 and 14 the pink and blue
    /// picks. The wild is WildGround with a still head and word added, so the moving version can
    /// use the ground alone.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "DederaVere",
        Record(Material.PolishedGold, Material.Ruby, "SCATTER"),
        WildGround
            .With((canvas, _, _) => Puppet.DrawStill(canvas, SymbolArt.Square, SymbolArt.Size, WildHead))
            .WithWord("WILD", Material.Violet),
        RedPick,
        Portrait(Imp.Instrument.Turned(-12).Zoomed(1.14f), Material.Violet),
        Portrait(Motif.Icon("skull").Zoomed(.8f, .08f).With(new Motif(DrawHeadphones)), Material.Emerald),
        Portrait(Motif.Icon("drum").Zoomed(.94f), Material.Aqua),
        Portrait(Motif.Icon("studio-microphone").Zoomed(1, .03f), Material.Ruby),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"),
        Rank("9"),
        Pick(Material.Rose, Material.Rose, "+1", "ROW"),
        Pick(Material.Sapphire, Material.Sapphire, "+1", "BOOST"));

    public static readonly MachineFace Face = new(
        "DederaVere", Base, Imp.Whole, GoldRecord, new Motif((canvas, box) =>
            Amplifier.DrawWithKnobs(canvas, box.Shrink(box.Width * .12f), Material.Rose, 1)))
    {
        IsPortrait = true,
    };

    /// <summary>In the units of a symbol, from its middle.</summary>
    public static IEnumerable<Limb> WildHead => Imp.Head.Select(limb => limb.Placed(.64f, 0, 30));

    /// <summary>
    /// Fits any box: the shorter side sets the radius, and .44 of it leaves a margin of 6 percent
    /// at each end.
    /// </summary>
    public static Motif GoldRecord => new((canvas, box) =>
        DrawRecord(canvas, box.Center(), Math.Min(box.Width, box.Height) * .44f, Material.PolishedGold, Material.Ruby));

    /// <summary>What an empty cell of the respins shows, in the light of its column.</summary>
    public static MachineSymbol Blank(string emblem, Material light) => new((canvas, _, _) =>
        Layers.Faded(canvas, .4f, () =>
            Motif.Emblem(emblem, light.Darker(.1f)).Draw(canvas, SymbolArt.Square.Shrink(30))));

    /// <summary>
    /// Measures are shares of the radius, except for the bolt's edge, so the record looks alike in
    /// a symbol, a wheel hub and an icon. The layers go from disc to grooves, shine, label and
    /// bolt, each covering part of the one before.
    /// </summary>
    public static void DrawRecord(SKCanvas canvas, SKPoint middle, float radius, Material metal, Material label)
    {
        using var disc = Shapes.Circle(middle, radius);
        using var groove = Paints.Stroke(metal.ColorAt(.15f).Fade(.5f), radius * .016f);
        using var sheen = Paints.Soft(SKColors.White.Fade(.55f), radius * .04f);
        using var bolt = Shapes.Stretch("M62 0L14 56H44L34 100L86 40H54Z", Shapes.Square(middle, radius * .32f));
        Piece.Draw(canvas, disc, metal with { Horizon = 0 }, radius * .06f);
        // Gives seven grooves, at .52, .59 and so on to .94 of the radius. They start outside the
        // label, which ends at .45, and stop short of the edge.
        for (float share = .52f; share < .95f; share += .07f)
        {
            canvas.DrawCircle(middle, radius * share, groove);
        }
        // The first two lights lie opposite each other, 180 degrees apart, and the third stands
        // alone.
        foreach (float angle in (float[])[-58, 122, -150])
        {
            using var light = Shapes.Slice(middle, radius * .95f, angle, 16);
            canvas.DrawPath(light, sheen);
        }
        // Drawn after the lights, because their slices run to the middle and the label has to
        // cover the tips.
        Plaque.DrawGlossy(
            canvas, Shapes.Square(middle, radius * .45f), Cuts.Oval, Material.Ebony, radius * .04f, label);
        Piece.Draw(canvas, bolt, Material.Pearl, 2);
    }

    /// <summary>
    /// The glow comes first and stays behind the disc. The disc reaches from 5 to 167 in height, a
    /// little above the middle, which leaves more room for the word below.
    /// </summary>
    private static MachineSymbol Record(Material metal, Material label, string word) =>
        new MachineSymbol((canvas, _, _) =>
        {
            Rays.DrawGlow(canvas, SymbolArt.Middle, 104, label.ColorAt(.6f));
            DrawRecord(canvas, new SKPoint(90, 86), 81, metal, label);
        }).WithWord(word, label);

    /// <summary>A burning plectrum. Without words its face is dark enough for an amount.</summary>
    private static MachineSymbol Pick(Material fire, Material face, string number = "", string word = "") =>
        new((canvas, theme, cell) =>
        {
            // The flames fill a cell of the reels, which is wider than one of the pay table.
            float fit = Math.Min(1, cell.Width / 204);
            // Shrinks around the middle of the cell, so the pick stays centred. The flames are 200
            // wide; in a cell of 180 the factor is 180 / 204, about .88, and they become 176.
            // Wider cells than 204 do not enlarge it.
            canvas.Scale(fit, fit, cell.MidX, cell.MidY);
            using var flames = Shapes.Stretch(
                "M50 100C14 92 0 62 2 36Q3 22 0 10Q10 14 14 22Q12 10 22 1Q24 12 33 15Q36 4 48 0Q47 10 56 14"
                + "Q64 10 66 1Q78 8 78 18Q88 14 92 4Q101 20 98 38C100 62 86 92 50 100Z", new SKRect(-10, 2, 190, 177));
            using var heat = Paints.RadialGradient(
                new SKPoint(90, 96), 122, SKColors.White, SKColors.White, fire.ColorAt(.95f), fire.ColorAt(.75f),
                fire.ColorAt(.45f));
            using var edge = Paints.Stroke(fire.ColorAt(.4f), 4);
            // The fill goes over the stroke and hides its inner half, so 2 of the 4 remain as an
            // outline.
            canvas.DrawPath(flames, edge);
            canvas.DrawPath(flames, heat);
            var body = new SKRect(4, 40, 176, 172);
            // A pick without a word gets a gold rim, and one with a word gets chrome.
            Plaque.DrawDark(canvas, body, box =>
                Shapes.Stretch(Plectrum, box), word == "" ? Material.Gold : Material.Chrome, 6, face);
            // The number is drawn only together with a word; alone it would be ignored.
            if (word != "")
            {
                theme.PlainWords.DrawByInk(canvas, word, Shapes.Box(90, 80, 128, 38));
                theme.LoudWords(face).DrawByInk(canvas, number, Shapes.Box(88, 127, 64, 46));
            }
        });

    private static void DrawHeadphones(SKCanvas canvas, SKRect box)
    {
        // A square as high as the box, so that the headphones keep their shape in a wide or narrow
        // one.
        var head = Shapes.Square(box.Center(), box.Height / 2);
        using var band = Shapes.Stretch("M8 54C4 -8 96 -8 92 54", head);
        Tubes.Draw(canvas, band, head.Width * .07f, Material.Ebony);
        // The cups come after the band and cover its ends. In a head of 100 they sit 43 to each
        // side and are 20 wide, so they stick out by 3.
        foreach (float side in (float[])[-.43f, .43f])
        {
            var cup = Shapes.Box(
                head.MidX + side * head.Width, head.MidY + head.Height * .06f, head.Width * .2f, head.Height * .38f);
            Plaque.DrawGlossy(canvas, cup, Cuts.Pill, Material.Chrome, 3, Material.Ruby);
        }
    }
}
