/*
 * Builds the pictures, effects and prefabs of the bonus: the board with its ten columns, the fires
 * and beams that play on it, and the curtain with the puppy. Build calls one method for each of
 * these. The static Draw methods hold the painting and are passed on as callbacks; those with a
 * time parameter are drawn once for each frame of a cycle. Children of a node are listed from back
 * to front.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.PuppyGrand.PuppyGrandLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The board of the bonus feature, and all that burns or shines in it.</summary>
internal sealed class PuppyGrandBoard() : PuppyGrandPackage()
{
    /// <summary>
    /// Divides the painted ground and also counts the column nodes. Ground and nodes line up only
    /// while this many times StripeWidth equals the width of the cells.
    /// </summary>
    private const int Columns = 10;
    private const string Orange = "#ff9020";

    protected override void Build()
    {
        BuildBoard();
        BuildFires();
        BuildCurtain();
    }

    private static void DrawGround(SKCanvas canvas, SKRect box)
    {
        // The box includes the cabinet's reach on all sides, so the window is found again from the
        // centre.
        var window = Shapes.Box(box.MidX, box.MidY, Cells.Width, Cells.Height);
        var night = new Kennel(Material.Amber.Darker(.2f), Material.Ruby) { Reels = ("#0c0414", "#401838") };
        using var divider = Paints.Stroke(Material.Gold.ColorAt(.45f), 2);
        foreach (var (index, column) in window.Split(Columns).Index())
        {
            // The colours start over when there are more columns than colours.
            var color = Yard.Rainbow[index % Yard.Rainbow.Length];
            using var ground = Paints.VerticalGradient(column.Top, column.Bottom, color.ColorAt(0), color.ColorAt(.15f),
                color.ColorAt(0));
            canvas.DrawRect(column, ground);
            canvas.DrawRect(column, divider);
        }
        // The frame comes last and covers the outer edges of the columns.
        night.DrawFrame(canvas, window);
    }

    /// <summary>
    /// A fire that climbs a whole column. It is soft on all sides, since the reels fade out behind it.
    /// </summary>
    private static void DrawPillar(SKCanvas canvas, SKRect box, float time)
    {
        using var glow = Paints.Soft(SKColor.Parse("#70ff5a00"), 12);
        using var top = Paints.VerticalGradient(box.Top, box.Top + 60, SKColors.Transparent, SKColors.Black);
        // DstIn keeps what is already painted only as far as the gradient is opaque: nothing at
        // the top edge, half at 30 below it, all from 60 on.
        top.BlendMode = SKBlendMode.DstIn;
        // The layer limits that fading to the fire. Without it, the blend would also erase what
        // the canvas held before.
        canvas.SaveLayer();
        canvas.DrawOval(Shapes.Box(box.MidX, box.MidY + 50, box.Width - 50, box.Height - 160), glow);
        // The flame starts 30 percent of the height above the box, so its tip is out of sight and
        // the column looks filled to the top.
        Yard.DrawFire(canvas, box with { Top = box.Top - box.Height * .3f }, time);
        canvas.DrawRect(box, top);
        canvas.Restore();
    }

    /// <summary>The game shows it at half its width.</summary>
    private static void DrawBeam(SKCanvas canvas, SKRect box, float time)
    {
        // From the wide, dim glow to the narrow white core, each over the last. The blur shrinks
        // with the width, from 12 to about 2.6.
        foreach (var (width, color) in ((float, string)[])[(84, "#c0ff5010"), (48, "#ffffc030"), (18, "#ffffffff")])
        {
            using var light = Paints.Soft(SKColor.Parse(color), width / 7);
            // A full sine wave over time 0 to 1, so the cycle closes. The widest light swells from
            // 84 to about 96, which leaves room for its blur in a picture 140 wide.
            float beat = 1 + .14f * MathF.Sin(time * MathF.Tau);
            canvas.DrawRoundRect(Shapes.Box(box.MidX, box.MidY, width * beat, box.Height - 50), 30, 30, light);
        }
    }

    private static void DrawCurtain(SKCanvas canvas, SKRect sheet)
    {
        foreach (var (index, place) in sheet.Split(12).Index())
        {
            var satin = Yard.Rainbow[index % Yard.Rainbow.Length];
            // Every second ribbon ends 50 higher, for an uneven hem.
            float stagger = index % 2 * 50;
            Yard.DrawRibbon(canvas, place with { Top = 40, Bottom = place.Bottom - stagger }, satin,
                satin.Darker(-.2f));
        }
        // On a sheet 720 wide the rosettes stand about 103 apart and are 116 wide, so they overlap
        // into a closed row. They reach from 4 to 120 and hide the ribbons' upper ends at 40.
        foreach (var (index, place) in sheet.Split(7).Index())
        {
            Yard.DrawRosette(canvas, new(place.MidX, 62), 58, Yard.Rainbow[index % Yard.Rainbow.Length]);
        }
    }

    private void BuildBoard()
    {
        var miss = Sprite(Root + "jackpotrotation__symbol_an", 44, 44, canvas =>
            Yard.DrawPaw(canvas, SKRect.Create(2, 2, 40, 40), SKColor.Parse("#58ffffff")));
        Sprite(Root + "jackpotrotation__symbol_hit", StripeWidth, 124, canvas =>
            Yard.DrawBurningDollar(canvas, SKRect.Create(StripeWidth, 124)));
        // One column of the board: a paw print in each of its three rows, all from the same
        // sprite.
        Prefab(Node("columnpanel", StripeWidth, Cells.Height)
            .With([.. Enumerable.Range(0, 3).Select(row => Picture("NotHit", miss).At(0, Cells.RowY(row)))])
                .Untouchable());

        var reach = Theme.Cabinet.Reach;
        float top = Cells.Height / 2 + 54;
        // The offsets run from -4.5 to 4.5 stripes around the centre; the 2f matters, since whole
        // numbers would give 4 for the half. The mask hides whatever in the columns passes beyond
        // the area of the cells.
        Prefab(Node("jackpotrotation").With(Node("bg").With(
            Prop("board_ground", Cells.Width + 2 * reach.Width, Cells.Height + 2 * reach.Height, DrawGround),
            Node("columns", Cells.Width, Cells.Height).Has<RectMask>()
                .With([.. Enumerable.Range(0, Columns).Select(column =>
                Node($"col_{column}").At((column - (Columns - 1) / 2f) * StripeWidth, 0))]),
            Counter("respins", Theme, new Spot(-118, top, 210, 78), "RESPINS", "time_left"),
            Counter("fires", Theme, new Spot(118, top, 210, 78), "FIRES TO GRAND", "fire_left"))));
        Effect(Root + "prefabs__respin_count_reset", Burst(Orange, 22));
    }

    private void BuildFires()
    {
        Cycle("fire_dollar", 10, StripeWidth, 124, Yard.DrawBurningDollar);
        Cycle("fire", 12, StripeWidth - 4, Cells.Height, DrawPillar);
        var beam = Picture("beam", Cycle("laser", 6, 140, 340, DrawBeam));
        // With the pivot at the middle of its lower edge, the beam grows and turns from its foot.
        beam.Pivot = new(.5f, 0);
        // White, so that the colours over a particle's life show unchanged.
        var ember = Sprite(Texture("ember"), 64, 64, canvas =>
            Rays.DrawGlow(canvas, new SKPoint(32, 32), 32, SKColors.White));
        // Particles shrink and go from pale yellow through orange to a clear red. Directions are
        // degrees around 90, straight up: a spread of 12 gives 78 to 102, and 180 gives the full
        // circle.
        ParticleData Flames(float rate, float speed, float scale, float spread = 12) => new("flames")
        {
            Sprite = ember,
            Rate = rate,
            Loops = true,
            Life = new(.3f, .6f),
            Area = new(22, 14),
            Direction = new(90 - spread, 90 + spread),
            Speed = new(speed / 2, speed),
            Scale = new(scale * .7f, scale),
            ScaleOverLife = [1, .8f, .2f],
            ColorOverLife = [Color.Parse("#fff0a0"), Color.Parse(Orange), Color.Parse("#ff2000") with { A = 0 }],
        };
        // The node and the key of its effect share one name, which has to be unique among the
        // machine's particles.
        GameObject Emitting(string name, params ReadOnlySpan<ParticleData> emitters) =>
            EffectNode(name, $"{Root}particles__{name}", emitters);

        Prefab(Node("respin_shoot_fire").With(
            Node("laser").With(beam.At(0, -30)),
            Emitting("ptc_light", Flames(10, 40, 2.2f, 180)),
            Emitting("ptc_blow", Burst(Orange, 12)),
            Emitting("ptc_fire", Flames(16, 130, 1.1f)),
            Prop("beam_dollar", 60, 80, (canvas, box) => Yard.DrawDollar(canvas, box.Shrink(7)))).Untouchable());
        // Glow, ball and dollar lie on one another. The glow's radius of 55 just fills the
        // picture, and the dollar, 42 wide, fits on the ball of 54.
        var ball = Prop("fire_ball", 110, 110, (canvas, box) =>
        {
            Rays.DrawGlow(canvas, box.Center(), 55, SKColor.Parse("#ff5000"));
            Piece.DrawBall(canvas, box.Center(), 27, Material.Fire.Darker(-.15f));
            Yard.DrawDollar(canvas, box.Shrink(34));
        });
        // The ball is a child of the flames and moves with them, while the blast stays beside them
        // as a node of its own.
        Prefab(Node("bonus_increase_fire").With(
            Emitting("Upward", Flames(60, 150, 1.2f, 180)).With(ball),
            Emitting("Blast", Burst(Orange, 36))));
    }

    private void BuildCurtain()
    {
        const int height = 1800;
        // A radius of 200 leaves a margin of 10 in the picture, so the turned rosette is not cut
        // at the edges.
        var emblem = Cycle("transition", 4, 420, 420, (canvas, box, time) =>
            Layers.Turned(canvas, box.Center(), time * 20, () =>
                Yard.DrawRosette(canvas, box.Center(), 200, Material.Pearl)));
        // The curtain lies at the back, then the rosette, the puppy in front of it and the glitter
        // over all.
        Prefab(Node("transition", 720, height).With(
            Prop("curtain", 720, height, DrawCurtain),
            Picture("animation", emblem),
            Actor("pup", Pup.Key, "cheer"),
            EffectNode("ptc", Root + "particles__curtain", Glitter(700, 1200, 40))).Untouchable());
    }
}
