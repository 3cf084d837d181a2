/*
 * Builds the two templates with which a free game is announced and summed up. Build registers the
 * figure of the light band under a key, and Trigger and Statement only refer to it by that key
 * through Skeleton. Both take their words as finished nodes, so that callers can bring other
 * lettering, as long as the nodes carry the expected names. Nothing here moves the words: they are
 * placed outside, on a first point, and the numbered points mark the way.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>
/// Words that sweep over a band of light when a free game of an older machine begins and ends. The game moves them from
/// point to point.
/// </summary>
internal sealed class FreeGameWords : Celebration
{
    /// <summary>
    /// How far from the middle the words wait and leave. A word's picture is 620 wide, so its
    /// nearer edge is then still 1100 - 310 = 790 away.
    /// </summary>
    private const float Outside = 1100;
    /// <summary>
    /// Sets the short stretch around the middle between the two long ones: in Trigger from -44 to
    /// 132, or 176 units, after 1056 on the way in.
    /// </summary>
    private const float Drift = 44;

    private static readonly Lettering Words = new(
        Fonts.LuckiestGuy,
        new SolidStyle(Material.Aqua) { Rim = Material.Gold, RimWidth = 8, Bevel = 11, OutlineWidth = 4, Gloss = .35f })
    {
        Spacing = .11f,
    };

    protected override void Build()
    {
        const string band = Animations + "youwon";
        Figure(band, new Act("youwon", "band/sweep")
        {
            Pictures = { ["band"] = Band(), ["beams"] = Beams("#ffb050") },
        });
        // Refers to a font by its key and does not build it here, so the key has to match the one
        // under which the font is registered.
        var digits = FontAsset.Reference("base__font__big");
        Template("rovav__themebase__prefabs__trigger_free",
            Trigger(band, digits, Word("youhavewon", "YOU HAVE WON", 560), Word("freespin", "FREE SPINS", 560)));
        Template("rovav__themebase__prefabs__statement_free",
            Statement(band, digits, Word("totalwin", "TOTAL WIN", 560)));
    }

    /// <summary>What begins a free game, also in a machine's own letters.</summary>
    /// <param name="band">Key of the figure behind the words.</param>
    /// <param name="won">Named "youhavewon".</param>
    /// <param name="spins">Named "freespin".</param>
    internal static GameObject Trigger(string band, FontAsset digits, GameObject won, GameObject spins) =>
        Node("trigger_free").With(
            Skeleton(band),
            won.At(-Outside, 128),
            spins.At(Outside, -128),
            Number("times", digits), Number("times_blink", digits),
            Point(0, -Outside, 128), Point(1, -Drift, 128), Point(2, Drift * 3, 128), Point(3, Outside, 128),
            Point(4, Outside, -128), Point(5, Drift, -128), Point(6, -Drift * 3, -128), Point(7, -Outside, -128));

    /// <summary>The same for its end.</summary>
    /// <param name="total">Named "totalwin".</param>
    internal static GameObject Statement(string band, FontAsset digits, GameObject total) =>
        Node("statement_free").With(
            Skeleton(band),
            total.At(-Outside, 100),
            Node("label_win", 900, 120).Has<Text>(text =>
            {
                (text.Value, text.Font, text.FontSize) = ("", digits, 104);
                (text.BestFit, text.IsTouchable) = (true, false);
            }).At(Outside, -62),
            Node("TargetPos").At(0, -62),
            Point(0, -Outside, 100), Point(1, -Drift, 100), Point(2, Drift, 100), Point(3, Outside, 100));

    /// <summary>
    /// The number is part of the node's name and gives the order of the way. In Trigger 0 to 3 lead
    /// the upper word from left to right, and 4 to 7 the lower one from right to left, so
    /// renumbering changes the path.
    /// </summary>
    private static GameObject Point(int number, float x, float y) => Node($"PointPos_{number}").At(x, y);

    private static GameObject Skeleton(string band) => Node("skeleton").Has<Figure>(figure =>
    {
        figure.Data = FigureData.Reference(band);
        figure.IsTouchable = false;
    });

    /// <summary>
    /// The picture is larger than the letters' box by 30 at each side and 26 above and below, which
    /// leaves room for rim and outline: a width of 560 gives 620 by 130.
    /// </summary>
    private GameObject Word(string name, string text, float width) =>
        Picture(name, Ui($"free_{name}", width + 60, 130, canvas =>
            Words.Draw(canvas, text, SKRect.Create(30, 26, width, 78)))).Untouchable();

    /// <summary>
    /// Starts empty. Trigger makes two of these without a place of their own, so "times" and
    /// "times_blink" lie exactly on each other.
    /// </summary>
    private static GameObject Number(string name, FontAsset digits) => Node(name, 500, 220).Has<Text>(text =>
    {
        (text.Value, text.Font, text.FontSize) = ("", digits, 200);
        text.IsTouchable = false;
    });

    /// <summary>A dark band with gold edges, drawn out to the width of the screen.</summary>
    private Sprite Band() => Ui("free_band", 200, 420, canvas =>
    {
        // The first two digits of these colours are the opacity: f0 in the middle is about 94
        // percent, and a0 at both sides about 63, so the band thins out sideways.
        using var ground = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                SKPoint.Empty,
                new SKPoint(200, 0),
                [SKColor.Parse("#a01a0848"), SKColor.Parse("#f04a1a90"), SKColor.Parse("#a01a0848")],
                SKShaderTileMode.Clamp),
        };
        // Reaches from 18 to 402, while the gold edges cover 10 to 24 and 396 to 410. The overlap
        // of 6 leaves no gap between them.
        canvas.DrawRect(0, 18, 200, 384, ground);
        foreach (float y in (float[])[10, 396])
        {
            // Runs 10 past the picture on both sides, so the bevelled ends are cut off and do not
            // show when the band is drawn out.
            using var edge = Shapes.Rectangle(SKRect.Create(-10, y, 220, 14));
            Emboss.Draw(canvas, edge, Material.Gold, 5);
        }
    });
}
