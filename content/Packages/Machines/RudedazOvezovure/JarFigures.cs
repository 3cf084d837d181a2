/*
 * Draws the moving contents of the jars and the panels that announce their features, as limb
 * figures driven by scripts. Build registers potion, foam, stream and panel for each brew. The
 * first three are separate figures that have to agree, so they take their fill levels from Levels,
 * share the key times .15 and .9, and measure heights against the inside of the glass. A change to
 * these must suit all three.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static System.FormattableString;
using static Rovav.Content.Packages.Machines.RudedazOvezovure.RudedazOvezovureLook;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>
/// What happens in and around the jars: the three layers of each potion, and the panels of their monsters.
/// </summary>
internal sealed class JarFigures() : Package("RudedazOvezovure")
{
    /// <summary>How full a jar is before and after each level's animation. The fourth is the free game's.</summary>
    private static readonly (int Level, float From, float To)[] Levels =
        [(1, 0, .33f), (2, .33f, .66f), (3, .66f, .98f), (4, 0, .98f)];

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        foreach (var brew in Brew.All)
        {
            BuildPotion(brew);
            BuildFoam(brew);
            BuildStream(brew);
            BuildPanel(brew);
        }
    }

    /// <summary>
    /// Y grows downwards in these drawings, so a share of .33 gives an offset of a third of the
    /// inside height upwards from the bottom of the glass.
    /// </summary>
    private static float Surface(float share) => -share * Glassware.Inside.Height;

    /// <summary>
    /// The liquid is drawn full and hinged at the bottom, so scaling y moves its top edge alone.
    /// Invariant keeps the decimal point: the script parts x and y with a comma, and a culture that
    /// writes 0,33 would break the pair.
    /// </summary>
    private void BuildPotion(Brew brew) => Character(
        $"{Figures}jindutiao_xia_{brew.Name}",
        string.Concat(Levels.Select(step => Invariant($"""
            anim jindutiao_xia_{brew.Name}_appear_{step.Level} 1.1
              potion.scale 0:1,{step.From} .15:1,{step.From} .9:1,{step.To}
            anim jindutiao_xia_{brew.Name}_loop_{step.Level} 2 loop
              potion.scale 0:1,{step.To}
              potion.alpha wave 1 .8 1

            """))),
        new Limb("potion", Glassware.Inside, canvas => Glassware.DrawPotion(canvas, brew))
            .On(null, 0, Glassware.Inside.Bottom));

    private void BuildFoam(Brew brew)
    {
        // Centred on the bottom of the glass, so that a move by Surface lays the foam on the
        // liquid's top edge.
        var foam = Shapes.Box(0, Glassware.Inside.Bottom, Glassware.Inside.Width, 16);
        Character(
            $"{Figures}jindutiao_shang_{brew.Name}",
            string.Concat(Levels[..3].Select(step => Invariant($"""
                anim jindutiao_shang_{brew.Name}_appear_{step.Level} 1.1
                  foam.move  0:0,{Surface(step.From)} .15:0,{Surface(step.From)} .9:0,{Surface(step.To)}
                  foam.scale wave 1 1,1.7 4
                anim jindutiao_shang_{brew.Name}_loop_{step.Level} 2 loop
                  foam.move  0:0,{Surface(step.To)}
                  foam.scale wave 1 1,.6 1

                """))),
            new Limb("foam", foam, canvas =>
            {
                using var froth = Paints.Fill(Colors.Mix(brew.Glow, SKColors.White, .55f));
                foreach (var (index, part) in foam.Split(13, 1).Index())
                {
                    // The vertical radius runs 4, 7, 6, 5 and repeats, so neighbours differ.
                    canvas.DrawOval(part.MidX, part.MidY, 7.5f, 4 + index * 7 % 4, froth);
                }
            }));
    }

    /// <summary>The potion pours from the lid, and afterwards bubbles rise in it.</summary>
    private void BuildStream(Brew brew)
    {
        // The stream hangs from its top and is as long as the empty share of the jar. For level 2
        // it reaches 1 - .33 = .67 of the height at .15 and shortens to .34 at .9, while the
        // potion rises to .66.
        var stream = Shapes.Box(0, Glassware.Inside.MidY, 14, Glassware.Inside.Height);
        // The loop stops the climb 24 short of Surface, which leaves the centre of this box 10
        // below the liquid's top, so the bubbles fade out while still inside it.
        var bubbles = Shapes.Box(0, Glassware.Inside.Bottom - 14, 130, 26);
        Character(
            $"{Figures}shuiliu_{brew.Name}",
            string.Concat(Levels[..3].Select(step => Invariant($"""
                anim shuiliu_{brew.Name}_appear_{step.Level} 1.1
                  stream.alpha  .8:1 1:0
                  stream.scale  0:1,0 .15:1,{1 - step.From}~in .9:.7,{1 - step.To}
                  bubbles.alpha 0:0
                anim shuiliu_{brew.Name}_loop_{step.Level} {1 + step.Level * .5f} loop
                  bubbles.move  0:0,0 1:0,{Surface(step.To) + 24}~linear
                  bubbles.alpha 0:0 .15:1 .8:1 1:0

                """))),
            new Limb("stream", stream, canvas => Piece.Draw(canvas, stream, brew.Color, 6, 7))
                .On(null, 0, stream.Top).Hidden(),
            new Limb("bubbles", bubbles, canvas =>
            {
                using var skin = Paints.Stroke(SKColors.White.Fade(.8f), 1.8f);
                foreach (var (index, part) in bubbles.Split(5, 1).Index())
                {
                    canvas.DrawCircle(part.MidX, part.Top + 7 + index * 5 % 13, 3 + index * 3 % 4, skin);
                }
            }));
    }

    /// <summary>The board shrinks into the ball of light that then flies to the jar.</summary>
    private void BuildPanel(Brew brew)
    {
        var field = Shapes.Box(0, 10, 600, 230);
        var heading = Shapes.Box(124, 6, 280, 76);
        var cabinet = new Apparatus(brew.Color, brew.Light) { Reels = Base.Cabinet.Reels };
        // Roar's text ends in a line break, so the lines added here belong to the same act.
        // Monster limbs without a parent are hung on the board and shrink with it.
        Character(
            Figures + brew.Name,
            Monsters.Roar(brew.Name, 2.8f) + """
                  board.scale   0:0 .12:1~back .85:1 1:0~in
                  heading.scale .12:0 .24:1~back .5:1 .56:1.1 .64:1
                """,
            [
                new Limb("board", SKRect.Inflate(field, 34, 80), canvas =>
                {
                    cabinet.DrawBoard(canvas, field);
                    Rays.Draw(canvas, new SKPoint(-176, 10), 150, 14, brew.Glow);
                    Base.LoudWords(brew.Color).DrawByInk(canvas, "RESPIN", Shapes.Box(118, -68, 200, 46));
                    Base.PlainWords.Draw(canvas, brew.Promise, Shapes.Box(118, 82, 310, 28));
                }),
                .. brew.Monster().Select(limb => limb.Placed(1.15f, -176, -2))
                    .Select(limb => limb with { Parent = limb.Parent ?? "board" }),
                new Limb("heading", heading, canvas => Base.Letters.DrawByInk(canvas, brew.Word, heading)).On("board"),
            ]);
    }
}
