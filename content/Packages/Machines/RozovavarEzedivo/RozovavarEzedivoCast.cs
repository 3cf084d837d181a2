/*
 * Defines the animated figures: the portraits of the high symbols, the standing Santa and the
 * sleigh ride. Build joins limbs from Folk with scripts in a small text language that moves limbs
 * by name, so a limb renamed there loses its movement here. The same limbs also serve for still
 * pictures: Symbols draws the framed portraits for the reels and Flight the sleigh without its
 * snow.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>
/// The four who act in their portraits, Santa beside the reels, and his sleigh that leads from game to game.
/// </summary>
internal sealed class RozovavarEzedivoCast() : Package("RozovavarEzedivo")
{
    /// <summary>
    /// The machine's panels and popups find the figure by this key.
    /// </summary>
    public const string Santa = Keys + "santa";

    /// <summary>
    /// Equals Figures in RozovavarEzedivo; both sets of figures share this prefix.
    /// </summary>
    private const string Keys = "rovav__rozovavarezedivo__animation__";

    /// <summary>
    /// Lacks the "anim" line, which Build puts in front with each portrait's own act name. The two
    /// spaces left at the start of each line mark it as part of that act. Times are fractions of
    /// the act's length: at length 2 the eyes are closed from .9 to 1.2. It fits all four portraits
    /// because each has a head, eyes, a mouth, a left and a right.
    /// </summary>
    private const string Cheering = """
          head.scale   0:1 .12:.94 .26:1.16~out .4:1.1 .88:1.1 1:1
          head.rotate  .2:0 .36:-9 .54:9 .72:-9 .88:5 1:0
          eyes.scale   .4:1 .45:1,.1 .6:1,.1 .65:1
          mouth.scale  wave 1 1.25,1.5 4
          left.rotate  wave -14 16 3
          right.rotate wave 16 -14 3
        """;

    /// <summary>
    /// Both acts loop, so the movements have to end where they begin: the keyed ones return to
    /// their first value and the waves run a whole number of times.
    /// </summary>
    private const string SantaActs = """
        anim greet 5 loop
          body.scale   wave 1 1.02,.985 2
          head.rotate  0:0 .15:-5 .5:-5 .65:4 .9:0
          eyes.scale   .7:1 .72:1,.1 .74:1
          mouth.scale  0:1,.5 .15:1,1.1 .45:1,1.1 .55:1,.5
          left.rotate  wave -8 8 2
          right.rotate .1:0 .16:-26 .22:8 .28:-26 .34:8 .4:-26 .5:0
        anim laugh 1.6 loop
          body.scale   wave 1.04,.96 .98,1.03 3
          head.rotate  wave -6 6 1
          mouth.scale  wave 1 1.2,1.5 3
          left.rotate  wave -20 20 3
          right.rotate wave -30 8 2
        """;

    // The figure starts 1154 units left of the middle, and the game changes after .69 of the time.
    private const string Ride = """
        anim shengdan_zhuancang 2.6
          flurry.scale 0:4.4 1:4.4
          flurry.move  0:-900,0 .62:1120,0~linear .74:1190,0~linear 1:3200,0~linear
          sleigh.move  0:-200,120 .5:1000,-10~linear 1:2400,-150~linear
          sleigh.rotate wave -8 -2 3
          deer.move    wave 0,10 0,-14 5
          legs.rotate  wave -24 24 5
          hind.rotate  wave 24 -24 5
          far_legs.rotate wave -24 24 5 .2
          far_hind.rotate wave 24 -24 5 .2
          head.rotate  wave -6 6 3
          right.rotate wave -34 8 6
          left.rotate  wave -20 20 6
        """;

    /// <summary>
    /// The high symbols in the order of their ids: each one's figure, its act, its limbs and its ground.
    /// </summary>
    private static readonly (string Figure, string Act, Func<Limb[]> Limbs, Material Ground)[] Portraits =
    [
        ("sdlr", "sdlr_win", () => Folk.Santa(), Material.Amber),
        ("nvhai", "xiaonvhai_win3", Folk.Girl, Material.Violet),
        ("juese", "nanhai", Folk.Boy, Material.Aqua),
        ("lu", "lu_win", Folk.Reindeer, Material.Emerald),
    ];

    /// <summary>
    /// Yields the portraits in the order of the table, which must match the ids from FirstHigh on.
    /// The limbs are made inside the drawing callback, so each drawing starts with a new set and
    /// uses the theme it is given.
    /// </summary>
    public static IEnumerable<MachineSymbol> Symbols =>
        Portraits.Select(portrait => new MachineSymbol((canvas, theme, cell) =>
        Puppet.DrawStill(canvas, cell, RozovavarEzedivoLook.Cells.CellHeight,
            Framed(theme, portrait.Limbs(), portrait.Ground))));

    /// <summary>The sleigh and its reindeer.</summary>
    public static Motif Flight => Limb.Still(new SKRect(-210, -190, 630, 190), Sleigh()[1..]);

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        foreach (var (figure, act, limbs, ground) in Portraits)
        {
            // The still symbol and the moving figure both come from Framed, so the picture does
            // not change when the act takes over from it.
            Character(Keys + figure, $"anim {act} 2\n{Cheering}", Framed(RozovavarEzedivoLook.Base, limbs(), ground));
        }
        Character(Santa, SantaActs, Folk.Santa(WholeBody()));
        Character(Keys + "sdlr_zc", Ride, Sleigh());
    }

    /// <summary>
    /// Puts a gold-edged tile behind the limbs, 6 units smaller than the cell both ways. At .56 the
    /// 198 units of a bust's height shrink to about 111.
    /// </summary>
    private static Limb[] Framed(MachineTheme theme, Limb[] limbs, Material ground)
    {
        var tile =
            Shapes.Box(0, 0, RozovavarEzedivoLook.Cells.CellWidth - 6, RozovavarEzedivoLook.Cells.CellHeight - 6);
        return
        [
            new Limb(
                "tile",
                tile,
                canvas => Plaque.Draw(canvas, tile, theme.Cabinet.Cut, Material.Gold, 5, () =>
                    Plaque.FillWithRays(canvas, tile, ground))),
            .. limbs.Select(limb => limb.Placed(.56f, 0, 2)),
        ];
    }

    /// <summary>
    /// Takes the place of the shoulders in Folk.Santa, so it keeps the name "body" and has no
    /// parent. The joint at 226 lies at the boots, which keeps the feet on the ground while the
    /// body stretches. The inner outline of the buckle runs against the outer one and so leaves a
    /// hole.
    /// </summary>
    private static Limb WholeBody() => new Limb(
        "body",
        (Thick("M-30 180V212H-52", 34), Folk.Black),
        (Thick("M30 180V212H52", 34), Folk.Black),
        (Thick("M58 66Q104 96 78 132", 30), Folk.Red),
        ("M0 36Q66 36 82 112Q90 156 80 180H-80Q-90 156 -82 112Q-66 36 0 36Z", Folk.Red with { Bevel = 30 }),
        (Thick("M0 80V176M-74 180H74", 20), Folk.Fur),
        (Thick("M-78 130Q0 146 78 130", 17), Folk.Black),
        ("M-19 123H19V153H-19ZM-10 131V145H10V131Z", Folk.Gold)).On(null, 0, 226);

    private static Limb[] Sleigh()
    {
        var cloud = Shapes.Box(0, 0, 500, 190);
        // A darker hide sets the two far legs apart from the near ones.
        var shade = Folk.Hide with { Face = Folk.Hide.Face.Darker(.12f) };
        var deer = new Limb(
            "deer",
            (Thick("M400 60L440 0", 46), Folk.Hide),
            (Oval(340, 66, 86, 44), Folk.Hide),
            (Oval(254, 42, 14, 16), Folk.Fur));
        // The flurry has to stay first because Flight cuts off one limb to lose it. Parents are
        // found by name, so the sleigh can come last and cover Santa's lower half. His body has no
        // parent and is tied to the sleigh here, while his other limbs keep theirs. The reindeer's
        // head is painted as a still inside "antlers", since its own "head", "left" and "right"
        // would clash with Santa's in the ride.
        return
        [
            new Limb("flurry", cloud, canvas => DrawFlurry(canvas, cloud)),
            new Limb(
                "sack", (Oval(-130, 20, 66, 74), Folk.Hide), (Thick("M-150 -56H-112", 12), Folk.Gold)).On("sleigh"),
            .. Folk.Santa().Select(
                limb => (limb.Parent is null ? limb with { Parent = "sleigh" } : limb).Placed(1.15f, 0, -34)),
            new Limb("far_legs", (Thick("M372 84L418 118L400 156", 16), shade)).On("deer", 372, 84),
            new Limb("far_hind", (Thick("M306 86L276 128L238 144", 18), shade)).On("deer", 306, 86),
            new Limb("legs", (Thick("M390 86L440 112L428 152", 17), Folk.Hide)).On("deer", 390, 86),
            new Limb("hind", (Thick("M288 84L254 122L214 132", 19), Folk.Hide)).On("deer", 290, 84),
            deer.On("sleigh"),
            new Limb(
                "harness",
                (Thick("M340 24Q354 66 340 108", 13), Folk.Red),
                (Thick("M384 30Q398 58 430 50", 15), Folk.Red),
                (Thick("M130 78Q240 92 350 72Q388 66 408 52", 6), Folk.Gold),
                (Oval(350, 72, 9, 9), Folk.Gold),
                (Oval(408, 52, 9, 9), Folk.Gold)).On("deer"),
            new Limb("antlers", Shapes.Box(446, -44, 190, 210), canvas =>
                Puppet.DrawStill(canvas, Shapes.Box(446, -30, 190, 190), 200, Folk.Reindeer().Skip(1))).On("deer"),
            new Limb(
                "sleigh",
                (Thick("M-190 186H130Q190 186 184 140M-110 150V186M70 150V186", 11), Folk.Gold),
                ("M-206 10Q-150 0 -130 56Q-110 76 60 70Q100 66 110 30Q150 10 156 50Q150 152 80 154H-130Q-196 140 -206 "
                    + "10Z", Folk.Red with { Rim = Material.Gold, RimWidth = 7 }))
                .With(canvas => Winter.DrawHolly(canvas, new SKPoint(-20, 108), 40)),
        ];
    }

    /// <summary>It is soft, so it is drawn small and enlarged.</summary>
    private static void DrawFlurry(SKCanvas canvas, SKRect box)
    {
        // The ride enlarges the cloud 4.4 times, so a softness of 4 looks like about 18 on the
        // screen.
        using var snow = Paints.Soften(
            Paints.VerticalGradient(
                box.Top, box.Bottom, SKColor.Parse("#78a8f0"), SKColor.Parse("#e8f4ff"), SKColors.White),
            4);
        // Narrower than the box by 36 on each side, which the circles below fill with a bumpy
        // edge.
        canvas.DrawRect(SKRect.Inflate(box, -36, 6), snow);
        // Five rows of 38 units with circles 60 across overlap, so no gaps open between them.
        // Every second row moves 8 inwards to break up the line. The outermost circles stop 6
        // short of the box, which leaves room for the softened edge.
        foreach (var (index, row) in box.Split(1, 5).Index())
        {
            canvas.DrawCircle(box.Left + 36 + index % 2 * 8, row.MidY, 30, snow);
            canvas.DrawCircle(box.Right - 36 - index % 2 * 8, row.MidY, 30, snow);
        }
    }
}
