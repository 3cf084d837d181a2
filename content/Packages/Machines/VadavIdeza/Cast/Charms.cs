/*
 * Makes the limbs of the two special symbols and holds the scripts that move them. The caller puts
 * the symbol's id into a script and pairs it with the limbs from Gong or Wild, which must keep the
 * names that the tracks use. Both symbols are a tile at the back, the moving things on it and a
 * word in front, and isGold changes materials but not shapes, so one script serves both looks.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>The scatter, a gong with its mallet, and the wild, a lucky coin. Each is plain or all gold.</summary>
internal static class Charms
{
    /// <summary>"#" stands for the symbol's id.</summary>
    public const string GongActs = """
        anim symbol_#_win 2
          mallet.rotate 0:0 .1:46 .18:-16~in .3:0 .5:0 .6:46 .68:-16~in .8:0
          gong.rotate   .18:0 .24:-11 .32:9 .42:-5 .52:0 .68:0 .74:-11 .82:9 .92:-4 1:0
          gong.scale    .18:1 .22:1.14 .4:1 .68:1 .72:1.14 .9:1
          ring.alpha    0:0 .17:0 .19:1 .5:0 .67:0 .69:1 1:0
          ring.scale    .18:.8 .5:1.6~out .68:.8~hold 1:1.6~out
          word.scale    wave 1 1.12 2
        anim symbol_#_appear .5
          mallet.rotate 0:46 .25:-16~in .7:0
          gong.scale    .2:1 .35:1.2 1:1
          ring.alpha    0:0 .2:0 .28:1 1:0
          ring.scale    .25:.8 1:1.5~out
        """;

    /// <inheritdoc cref="GongActs"/>
    public const string WildActs = """
        anim symbol_#_win 2
          coin.move   0:0,0 .2:0,-12~out .45:0,0~in .55:0,0 .75:0,-12~out 1:0,0~in
          coin.scale  0:1 .11:.05,1.1~in .22:1.15~out .33:.05,1.1~in .45:1~out .55:1 .75:1.18 1:1
          coin.rotate .55:0 1:360
          word.scale  wave 1 1.14 2
        anim symbol_#_appear .5
          coin.scale  0:1 .25:.05,1.2~in .5:1.25~out 1:1
          word.scale  0:1 .4:1.2 1:1
        """;

    /// <summary>
    /// Reaches 61 units to either side of the origin and 57 up and down; the other limbs are placed
    /// against it.
    /// </summary>
    private static readonly SKRect Tile = Shapes.Box(0, 0, 122, 114);

    public static Limb[] Gong(bool isGold)
    {
        var metal = isGold ? Material.Gold.Darker(-.06f) : Material.Silver;
        var center = new SKPoint(0, -9);
        // Back to front, with the word last so that it stays readable over the swinging gong. The
        // mallet turns about (50, 30), the lower end of its handle, so a rotation swings its head
        // in an arc towards the gong.
        return
        [
            Ground(isGold, Material.Sapphire),
            new Limb("gong", Shapes.Square(center, 44), canvas =>
            {
                // The largest disc comes first, since each smaller one is laid on top of it. The
                // middle one is darker and so reads as a groove, and only the outermost has the
                // heavy outline. The gong's top edge is at -53 and it turns about -54, so it
                // swings as if hung there.
                foreach (var (radius, tone) in (ReadOnlySpan<(float, float)>)[(44, 0), (35, .14f), (27, 0)])
                {
                    using var disc = Shapes.Circle(center, radius);
                    Solid.Draw(canvas, disc,
                        new SolidStyle(metal.Darker(tone)) { Bevel = 5, OutlineWidth = radius > 40 ? 2.5f : .8f });
                }
                Piece.DrawBall(canvas, center, 13, Material.Ruby);
            }).On(null, 0, -54),
            new Limb("ring", Shapes.Square(center, 48), canvas =>
            {
                // The stroke reaches 46.5 from the centre, and the box of 48 leaves the rest for
                // its soft edge. The ring is hidden until a track gives it alpha.
                using var wave = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffe890"), 5), 2);
                canvas.DrawCircle(center, 44, wave);
            }) { AddsLight = true, IsHidden = true },
            new Limb("mallet",
                (Thick("M50 30 L34 -16", 6), new(Material.Wood) { Bevel = 3, OutlineWidth = 1.5f }),
                (Oval(32, -22, 11, 11), new(Material.Ruby) { Bevel = 9, OutlineWidth = 1.5f })).On(null, 50, 30),
            Word("FREE", isGold, Material.Sapphire),
        ];
    }

    /// <summary>
    /// The limbs "coin" and "word" are the two that WildActs moves; the tile has no track and stays
    /// still. The plain coin is jade, so that it differs from the gold one at a glance.
    /// </summary>
    public static Limb[] Wild(bool isGold) =>
    [
        Ground(isGold, Material.Ruby),
        new Limb("coin", Shapes.Box(0, -9, 90, 90), canvas =>
            Riches.DrawCoin(canvas, new SKPoint(0, -9), 44,
                isGold ? Material.Gold.Darker(-.08f) : Material.Jade.Darker(-.1f))),
        Word("WILD", isGold, Material.Ruby),
    ];

    /// <summary>
    /// The lacquer colour counts only for the plain tile. On a gold one the rays are gold, with a
    /// glow and two sparkles added over them.
    /// </summary>
    private static Limb Ground(bool isGold, Material color) => new("tile", Tile, canvas =>
        Plaque.Draw(canvas, Tile, Cuts.Notched(9), Material.Gold, 5, () =>
        {
            Plaque.FillWithRays(canvas, Tile, isGold ? Material.Gold.Darker(-.1f) : color);
            if (isGold)
            {
                // The first two digits are the alpha: 70 in hexadecimal is 112 of 255, so the rays
                // still show through the glow.
                Rays.DrawGlow(canvas, SKPoint.Empty, 84, SKColor.Parse("#70ffd040"));
                Rays.DrawSparkle(canvas, new SKPoint(-42, -38), 16);
                Rays.DrawSparkle(canvas, new SKPoint(46, 8), 11);
            }
        }));

    /// <summary>
    /// The colour is used for the rim on plain and gold symbols alike, so a gold gong keeps a blue
    /// edge and a gold wild a red one. The box spans 22 to 54 down, across the foot of the gong or
    /// coin and within the tile.
    /// </summary>
    private static Limb Word(string word, bool isGold, Material color)
    {
        var box = Shapes.Box(0, 38, 100, 32);
        var style = new SolidStyle(isGold ? Material.PolishedGold : Material.Pearl.Darker(-.15f))
        {
            Rim = color.Darker(.15f),
            RimWidth = 12,
            Bevel = 6,
            OutlineWidth = 6,
            Depth = 6,
        };
        return new Limb("word", box,
            canvas => new Lettering(Fonts.Lilita, style) { Spacing = .1f }.DrawByInk(canvas, word, box, arch: -.08f));
    }
}
