/*
 * Describes a machine's symbols as puppets: a tile material, a function that makes the limbs, and
 * a text of animation tracks for the win. In fits the limbs into a cell over a drawn tile and may
 * add a word, while Alone draws them still. Tracks find limbs by name, and limbs find their
 * parents by name too, so a limb's name must change in its builder, its children and the tracks
 * together. The builders work in units around the origin, with y pointing down, and list their
 * limbs from back to front.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>A symbol that acts: somebody on a tile. The limbs are drawn within about 240 by 180 units.</summary>
/// <param name="Win">The tracks of his win. They only turn and scale, so they serve at any size.</param>
internal sealed record Critter(Material Tile, Func<Limb[]> Limbs, string Win)
{
    /// <summary>
    /// The limb function is passed uncalled, so the limbs are made when In or Alone asks for them.
    /// Limbs and tracks both come from Bear and must keep matching each other there.
    /// </summary>
    public static readonly Critter Scatter =
        new(Material.Amber, Bear.Head, Bear.Laugh) { Word = ("FREE", Material.Ruby) };

    /// <summary>
    /// A key is a share of the win's length, then a value: .1:1.2,.75 makes the cream a fifth wider
    /// and a quarter lower after a tenth of the win. The cream's keys end at 1, so it leaves the
    /// win in its resting shape.
    /// </summary>
    public static readonly Critter Cupcake = new(Material.Violet, CupcakeLimbs, """
          cup.rotate    wave -7 7 3
          cream.scale   0:1 .1:1.2,.75 .25:.95,1.3~out .4:1.1,.9 .55:1,1.2 .7:1.08,.92 1:1
          cherry.scale  wave 1 1.4 3
        """) { Word = ("WILD", Material.Sapphire) };

    /// <summary>
    /// The eyes blink by flattening to a tenth of their height at .49, between full height at .46
    /// and .52. The wings have opposite signs because one is the mirror of the other.
    /// </summary>
    public static readonly Critter Chick = new(Material.Sapphire, ChickLimbs, """
          body.scale    0:1 .1:1.1,.82 .22:1.04,1.24~out .85:1.04,1.16 1:1
          body.rotate   .2:0 .35:-8 .55:8 .75:-6 1:0
          wing_l.rotate wave 0 70 6
          wing_r.rotate wave 0 -70 6
          beak.scale    wave 1 1.15,1.7 5
          eyes.scale    .46:1 .49:1,.1 .52:1
          shell.rotate  wave 4 -4 2
        """);

    /// <summary>
    /// Spines and face swing by the same 8 degrees but in opposite directions, so the face seems to
    /// turn against its coat.
    /// </summary>
    public static readonly Critter Hedgehog = new(Material.Emerald, HedgehogLimbs, """
          spines.scale  0:1 .1:.86 .22:1.2~out .4:1.06 .55:1.2 .7:1.06 .85:1.16 1:1
          spines.rotate wave -8 8 2
          face.rotate   wave 8 -8 2
          mouth.scale   0:1 .2:1.3,1.6 .85:1.3,1.6 1:1
          eyes.scale    .46:1 .49:1,.1 .52:1
          paw_l.rotate  wave 0 70 4
          paw_r.rotate  wave 0 -70 4
        """);

    /// <summary>
    /// The shell makes two full turns. Its last angle has to be a multiple of 360, or it would jump
    /// when the win ends and it goes back to rest. Head and shell swell on the same keys to stay in
    /// proportion.
    /// </summary>
    public static readonly Critter Snail = new(Material.Rose, SnailLimbs, """
          shell.rotate  0:0 1:720
          shell.scale   0:1 .2:1.14 .8:1.14 1:1
          head.rotate   wave -10 8 3
          head.scale    0:1 .2:1.14 .8:1.14 1:1
          feelers.scale wave 1 1.1,1.4 4
          mouth.scale   0:1 .2:1.3,1.6 .85:1.3,1.6 1:1
          foot.scale    wave 1 1.06,.94 3
        """);

    /// <summary>Across the foot of a special symbol.</summary>
    public (string Text, Material Rim)? Word { get; init; }

    /// <summary>Without the tile.</summary>
    public Motif Alone => new((canvas, box) => Puppet.DrawStill(canvas, box, 210, Limbs()));

    /// <summary>The whole symbol in a cell of this size.</summary>
    /// <param name="hasWord">False leaves the room for it free.</param>
    public Limb[] In(MachineTheme theme, SKSize cell, bool hasWord = true)
    {
        // Only single cells are so flat. They mostly lie under a bubble, where a border and rays would crowd them.
        bool isSmall = cell.Width > 1.2f * cell.Height;
        // Centred on the origin like the limbs, and a little smaller than the cell, so that
        // neighbouring tiles keep a gap.
        var tile = Shapes.Box(0, 0, cell.Width - 5, cell.Height - 4);
        // The smaller ratio wins, so the limbs fit both ways. Dividing by 250 and 192 instead of
        // 240 and 180 leaves a margin: a cell of 250 by 192 gives a scale of 1.
        float scale = Math.Min(cell.Height / 192, cell.Width / 250);
        // The tile is itself the first limb, so it lies behind the others. It is not passed
        // through Placed, because it is already measured in cell units.
        var ground = new Limb("tile", tile, isSmall
            ? canvas => Sweets.DrawCushion(canvas, tile, Tile)
            : canvas => theme.Cabinet.DrawTile(canvas, tile, Tile, () => { }));
        // This pattern fails when Word is null, so the branch serves symbols without a word. Below
        // it, text and rim are set.
        if (Word is not var (text, rim))
        {
            // On a small cell the figure grows by 12 percent, since the cushion has no border to
            // keep clear of. A symbol with a word does not get this.
            return [ground, .. Limbs().Select(limb => limb.Placed(isSmall ? scale * 1.12f : scale, 0, 0))];
        }
        // In a cell 200 high the band's middle is 62 below the centre and its height is 64, so it
        // runs from 30 to 94 and ends just inside the cell's edge at 100. The cap of 76 takes
        // effect above a height of 237.5.
        var word = Shapes.Box(0, cell.Height * .31f, cell.Width * .8f, Math.Min(cell.Height * .32f, 76));
        // The figure shrinks by 4 percent and moves up by 4 percent of the cell to make room. With
        // hasWord false the word's limb stays in the list but hidden, so the figure has the same
        // place and size either way.
        return
        [
            ground,
            .. Limbs().Select(limb => limb.Placed(scale * .96f, 0, -cell.Height * .04f)),
            new Limb("word", SKRect.Inflate(word, 0, word.Height * .2f), canvas =>
                theme.LoudWords(rim).DrawByInk(canvas, text, word, arch: -.06f)) { IsHidden = !hasWord },
        ];
    }

    /// <summary>
    /// The limbs form a chain: the cup turns about its foot at y 84, the cream stands on the cup
    /// and the cherry on the cream. Rocking the cup therefore carries everything above it.
    /// </summary>
    private static Limb[] CupcakeLimbs()
    {
        // The middle layer uses this style as it is, and the layers below and above it swap the
        // face for strawberry.
        var cream = new SolidStyle(Sweets.Sugar) { Bevel = 16, OutlineWidth = 2.5f };
        return
        [
            new Limb("cup", ("M-84 6H84L62 84H-62Z", Sweets.Soft("#30c8e8", 8)),
                (Thick("M-54 14L-42 78M-18 14L-14 78M18 14L14 78M54 14L42 78", 9), Sweets.Soft("#c8f8ff", 3, 0)))
                    .On(null, 0, 84),
            new Limb("cream",
                (Thick("M-76 0Q0 18 76 0", 46), cream with { Face = Sweets.Strawberry }),
                (Thick("M-52 -28Q0 -14 52 -30", 40), cream),
                (Thick("M-24 -52Q0 -46 24 -56", 32), cream with { Face = Sweets.Strawberry }))
                .With(canvas => Sweets.DrawSprinkles(canvas, new SKRect(-62, -34, 62, 12), 17, 9)).On("cup", 0, 20),
            new Limb("cherry", (Oval(2, -76, 14, 14), new(Material.Ruby) { Bevel = 12, OutlineWidth = 2 }))
                .On("cream", 2, -64),
        ];
    }

    /// <summary>He hatches from a chocolate egg.</summary>
    private static Limb[] ChickLimbs()
    {
        var down = Sweets.Soft("#ffd830", 28);
        var beak = Sweets.Soft("#ff7818", 5, 2);
        // It is hung near the shoulder, where it turns. The right wing is made from it by Mirror,
        // so a change of shape here reaches both.
        var wing = new Limb("wing_l",
            ("M-56 -6C-84 -14 -108 4 -106 22C-92 38 -66 34 -52 24Z", down with { Bevel = 10 })).On("body", -58, 8);
        // The wings come before the body to lie behind it, though the body is their parent: the
        // order sets what covers what, not who carries whom. The shell has no parent, so it stays
        // put while the body stretches out of it, and it rocks about its own bottom.
        return
        [
            wing,
            wing.Mirror("wing_r"),
            new Limb("body", (Thick("M0 -62Q-4 -78 -18 -80M2 -62Q6 -78 16 -84", 11), down with { Bevel = 5 }),
                (Oval(0, -2, 70, 66), down))
                .With(Faces.Cheeks(0, 4, 48)).On(null, 0, 60),
            Faces.Eyes(0, -20, 30, 12).On("body"),
            new Limb("beak", ("M-13 2H13Q8 20 0 20Q-8 20 -13 2Z", beak), ("M-18 0Q0 -20 18 0Q0 12 -18 0Z", beak))
                .On("body", 0, -4),
            new Limb("shell",
                ("M-78 22L-54 42L-36 24L-14 46L6 28L28 46L48 24L62 40L78 20C80 64 46 86 0 86C-46 86 -80 64 -78 22Z",
                    new(Sweets.Chocolate) { Bevel = 14, OutlineWidth = 2.5f }))
                .With(canvas => Sweets.DrawSprinkles(canvas, new SKRect(-50, 52, 50, 72), 10, 8)).On(null, 0, 86),
        ];
    }

    /// <summary>He carries gumdrops home on his spines.</summary>
    private static Limb[] HedgehogLimbs()
    {
        var skin = Sweets.Soft("#ffdcb0", 22);
        // It has no parent, so the paws wave on their own while the face rocks.
        var paw = new Limb("paw_l", (Thick("M-44 66L-66 70", 22), skin with { Bevel = 9 })).On(null, -40, 64);
        return
        [
            new Limb("spines", (Spines(108, 19), Sweets.Soft("#6a3418", 9)),
                (Spines(84, 15), Sweets.Soft("#a05c2c", 9, 1.5f)))
                .With(canvas =>
                {
                    // DrawGumdrop seeds its sugar grain from the box's left edge. The three boxes
                    // start at -85, -10 and 59, so their grains differ.
                    Sweets.DrawGumdrop(canvas, Shapes.Box(-70, -36, 30, 30), "#ff3c78");
                    Sweets.DrawGumdrop(canvas, Shapes.Box(6, -62, 32, 30), "#ffb020");
                    Sweets.DrawGumdrop(canvas, Shapes.Box(74, -28, 30, 30), "#38b0ff");
                }),
            new Limb("face", (Oval(-50, -14, 14, 14), skin with { Bevel = 7 }),
                (Oval(50, -14, 14, 14), skin with { Bevel = 7 }),
                    ("M0 -14C14 -42 58 -34 62 18C64 60 32 78 0 78C-32 78 -64 60 -62 18C-58 -34 -14 -42 0 -14Z", skin),
                    (Oval(0, 31, 12, 10), new(Material.Of("#38180c")) { Bevel = 8, OutlineWidth = 0 }))
                .With(Faces.Cheeks(0, 38, 42)).On(null, 0, 60),
            Faces.Eyes(0, 12, 27, 11).On("face"),
            Faces.Mouth(0, 48, 14).On("face", 0, 48),
            paw,
            paw.Mirror("paw_r"),
        ];

        static string Spines(float radius, int count)
        {
            // Even points lie at .76 of the radius and odd ones at the full radius. With 2 * count
            // + 1 points the row begins and ends in a notch: 19 spines take 39 points.
            using var star = Shapes.Polygon([.. Enumerable.Range(0, 2 * count + 1).Select(index =>
            {
                // The angles run from 2.25 to 7.17 radians. That leaves about 1.36 of the full
                // 6.28 without spines.
                var tip = default(SKPoint).Around(radius * (index % 2 == 0 ? .76f : 1),
                    2.25f + 4.92f * index / (2 * count));
                return new SKPoint(tip.X, 12 + tip.Y * .88f);
            })]);
            // The pieces of a limb take their outline as path text, and the text outlives the
            // path, which is disposed here.
            return star.ToSvgPathData();
        }
    }

    /// <summary>Her house is a lollipop.</summary>
    private static Limb[] SnailLimbs()
    {
        var skin = Sweets.Soft("#a8e850", 16);
        var berry = new SolidStyle(Material.Ruby) { Bevel = 7, OutlineWidth = 2 };
        // The middle of the shell, shared by its bounds and its drawing so that they cannot drift
        // apart.
        var house = new SKPoint(38, -2);
        // The feelers precede the head, which covers their roots, yet they name it as their
        // parent. Feelers, eyes and mouth thus follow when the head nods or swells.
        return
        [
            new Limb("foot",
                ("M-84 0H-36C-36 40 0 48 50 48C76 48 96 56 110 74C70 82 -20 82 -56 78C-84 72 -88 40 -84 0Z", skin))
                .On(null, 0, 80),
            new Limb("shell", Shapes.Square(house, 64), canvas =>
                Sweets.DrawSwirl(canvas, house, 64, "#30b8ff", "#fff8f0", "#ffc830")),
            new Limb("feelers", (Thick("M-74 -36Q-76 -56 -88 -68M-46 -36Q-44 -58 -34 -70", 7), skin with { Bevel = 3 }),
                (Oval(-89, -70, 9, 9), berry), (Oval(-33, -72, 9, 9), berry)).On("head", -60, -36),
            new Limb("head", (Oval(-60, -4, 46, 42), skin with { Bevel = 22 })).With(Faces.Cheeks(-60, 10, 29))
                .On(null, -60, 34),
            Faces.Eyes(-60, -10, 19, 10).On("head"),
            Faces.Mouth(-60, 10, 12).On("head", -60, 10),
        ];
    }
}
