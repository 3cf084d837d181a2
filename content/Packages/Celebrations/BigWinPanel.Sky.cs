/*
 * Builds the SUPER tier: a night sky with stars and drifting clouds, and a figure for each
 * orientation whose board has wings. Sky sends each Layout through BuildFigures, where AddSky
 * writes wings, crown, board and runners before the title is added, and then gives both layouts to
 * Scene. Time is kept in two ways: SkyAnimator's keys are shares of its state's length, while
 * those in AddSky are seconds of the figure's clip.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Celebrations;

// SUPER WIN: the board flies on wings between the stars, above the clouds.
internal sealed partial class BigWinPanel
{
    private GameObject Sky()
    {
        var tier = WinTier.Super;
        var landscape = new Layout(new SKSize(880, 218), 78, new SKSize(784, 108), [(-130, 146)], 860, 32);
        var portrait = new Layout(new SKSize(680, 206), 92, new SKSize(594, 98), [(-300, 156), (-134, 142)], 590, 26);
        // The wing's X of 440 is half the board's width of 880, so in landscape the inner half of
        // each wing disappears behind the board.
        BuildFigures(tier, landscape, "heng", script =>
            AddSky(script, tier, landscape, new SKPoint(0, -258), new SKPoint(440, -50), 350));
        BuildFigures(tier, portrait, "shu", script =>
            AddSky(script, tier, portrait, new SKPoint(0, -444), new SKPoint(214, -170), 300));
        return Scene(tier, landscape, portrait,
            Node("shade").Stretch().Has<Shade>(shade => shade.Color = Color.Parse("#081448") with { A = .86f }).With(
                WideRays("#ffd070c0"),
                EffectNode("stars", Prefabs + "bigwin_stars", Glitter(1500, 1300, 40), FallingStars()),
                Node("clouds").From(0, -1).With(
                    Cloud("far").At(-330, 90), Cloud("far").At(400, 70),
                    Cloud("near").At(-480, 20), Cloud("near").At(120, -10), Cloud("near").At(620, 20)))
                .Has<Animator>(animator => animator.Data = SkyAnimator()),
            EffectNode("back_coins", Prefabs + "bigwin_sky",
                CoinStream("far", 1100, .1f, .8f, 15), CoinStream("far_side", 1100, .3f, .45f, 9),
                CoinStream("middle", 1000, .6f, 1, 11), CoinStream("middle_side", 1000, .7f, .5f, 7))
                .From(0, -1).At(0, -20),
            Node("coin_effect_pos").Stretch(),
            light: 1.3f);
    }

    /// <summary>
    /// The state lasts as long as the figures' clips, so the clouds drift until the end: 140 units
    /// in 18.5 seconds. Their rise takes .06 of that, about 1.1 seconds. Both moves act on the
    /// parent node "clouds", which carries the five clouds with it.
    /// </summary>
    private AnimatorData SkyAnimator() => Animator(new AnimatorData("animators/sky")
    {
        States =
        [
            new AnimatorState("open", Seconds,
                new AnimatorMove("rays", AnimatedProperty.Alpha, (0, 0), (.02f, 1)),
                new AnimatorMove("clouds", AnimatedProperty.Y, (0, -260), (.06f, 0)),
                new AnimatorMove("clouds", AnimatedProperty.X, (0, -70), (1, 70))),
        ],
    });

    /// <param name="name">"near" or "far", which is darker.</param>
    private GameObject Cloud(string name)
    {
        // Any name but "near" gets the darker pair. The name is also part of the picture's name,
        // so clouds that share a name must share their colours.
        var (light, shade) = name == "near" ? ("#c4d4ff", "#4c68cc") : ("#5474d0", "#20348c");
        return Picture(name, Ui("celebration_cloud_" + name, 740, 270, canvas => Vapour.DrawCloud(
            canvas, SKRect.Create(740, 270).Shrink(12), SKColor.Parse(light), SKColor.Parse(shade), 4)));
    }

    /// <summary>
    /// Direction and Rotation have to stay equal: the spark's bright head is at its right end, so
    /// turning it by the angle of flight puts the head in front and the tail behind. At 205
    /// degrees, with 90 as up, the stars fall to the left, 25 degrees below the level. Equal bounds
    /// keep their paths parallel.
    /// </summary>
    private ParticleData FallingStars() => new("falling")
    {
        Sprite = Spark,
        Rate = 1.6f,
        Loops = true,
        Life = new(.7f, 1.1f),
        Area = new(1500, 700),
        IsBox = true,
        Direction = new(205, 205),
        Speed = new(700, 900),
        Scale = new(3, 5),
        ScaleOverLife = [.3f, 1, .6f],
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
        Rotation = new(205, 205),
    };

    private void AddSky(FigureScript script, WinTier tier, Layout layout, SKPoint emblem, SKPoint wing, float size)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            string name = side < 0 ? "wing_left" : "wing_right";
            // Only X changes its sign, so both wings sit at the same height.
            script.Add(name, Wing(size, side), wing with { X = side * wing.X });
            script.Move(name, "scale", (0, "0"), (.3f, "0"), (.7f, "1.12~out"), (.9f, "1"));
            // Rotation and move share start and period, so that a wing is highest, at -16 with y
            // down, just when its turn is widest at .5. With a different period they would drift
            // apart. The angle changes its sign with the side, but the lift does not, as both
            // wings rise together.
            script.Repeat(name, "rotate", .9f, 1.6f, (0, "0"), (.5f, $"{-9 * side}"), (1, $"{5 * side}"), (1.6f, "0"));
            script.Repeat(name, "move", .9f, 1.6f, (0, "0,0"), (.5f, "0,-16"), (1, "0,10"), (1.6f, "0,0"));
        }
        AddEmblem(script, Ui($"celebration_emblem_{tier.Name}", 190, 190, canvas =>
            Sticker.DrawIcon(canvas, "crown", SKRect.Create(190, 190), SKColor.Parse("#ffe27a"))), emblem);
        // Comes after the wings to cover their inner parts, and before the runners, which would
        // otherwise be hidden behind it.
        AddBoard(script, AmountBoard(tier, layout.Board.Width, layout.Board.Height), layout);
        AddRunners(script, layout);
    }

    private Sprite Wing(float size, int side) =>
        Ui($"celebration_wing_{size}_{(side < 0 ? "left" : "right")}", size, size, canvas =>
        {
            // A side of -1 mirrors the picture about its upright middle line, so that x = 0 lands
            // on size; 1 leaves it as it is.
            canvas.Scale(side, 1, size / 2, 0);
            Motif.Icon("wing").Draw(canvas, SKRect.Create(size, size).Shrink(8));
        });
}
