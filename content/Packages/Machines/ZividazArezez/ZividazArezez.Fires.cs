/*
 * Makes the game's symbols and its moving fire, and registers them under the names by which the
 * game asks for them. BuildSymbols draws the pictures, gives each its acts and writes the table
 * that links the two; BuildReelFires and BuildTransition add the burning frame, the flames for the
 * faster reel and the change of game. The flickering is drawn in phases: one picture for each
 * step, made by passing the phase on to the drawing. Names of figures, acts and table entries have
 * to agree across these steps.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZividazArezez.ZividazArezezLook;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

// The symbols, and everything that burns on the reels or across them.
internal sealed partial class ZividazArezez
{
    /// <summary>
    /// The names before the dots are those of limbs in Wild. The tracks with keys come back to rest
    /// at or before the end, so the symbol stands as it did when the act is over; the eyes shut at
    /// .7, which is 1.4 seconds.
    /// </summary>
    private const string WildAct = """
        anim symbol_1_win 2
          body.scale       0:1 .1:1.03~out .9:1.03 1:1
          hat.move         0:0,0 .15:0,-5~out .3:0,0~in .45:0,-5~out .6:0,0~in
          hat.rotate       0:0 .15:-14 .3:0 .45:14 .6:0
          eyes.scale       0:1 .15:1.25 .6:1.25 .7:1,.1 .8:1
          moustache.rotate wave -9 9 4
          word.scale       wave 1 1.08 3
        """;

    /// <summary>
    /// The wild and the chillies have acts of their own, which the common table of symbols can't name.
    /// </summary>
    private void BuildSymbols()
    {
        const string key = Keys + "symbol__{0:00}";
        var pictures = Symbols(key, Layout, ReelSet);
        // The burning chillies start at 20, apart from the ordinary symbols: the first is 20,
        // plain, and the second 21, wild. The loop over fires below relies on this order when it
        // asks for index 1.
        var fires = Symbols(key, Layout, [Fire(isWild: false), Fire(isWild: true)], firstId: 20);
        Character(Figures + "symbol_1", WildAct,
            [.. Wild.Select(limb => limb.Placed(Layout.CellHeight / SymbolArt.Size, 0, 0))]);
        Figure(
            Figures + "symbol_0",
            new Act("symbol_0_win", "held/pale", pictures[0]),
            new Act("symbol_0_appear", "held/appear", pictures[0]));
        // Starts at 2 because 0 and 1 have been given their acts above. A symbol added to the end
        // of ReelSet is included, but the ids must stay below 20, where the fires begin.
        for (int id = 2; id < pictures.Length; id++)
        {
            Figure($"{Figures}symbol_{id}", new Act($"symbol_{id}_win", "picture/win", pictures[id]));
        }
        foreach (var (index, picture) in fires.Index())
        {
            int id = 20 + index;
            // The chilli is drawn anew for each phase, so the flames are part of the pictures and
            // the act only has to step through them and sway the body.
            var phases = Phases($"fire_{id}", 196, 160, (canvas, box, phase) =>
                SymbolArt.Draw(canvas, Fire(isWild: index == 1, phase), Theme, box));
            Figure($"{Figures}symbol_{id}", Acts(
                Flicker("burn", 2, 5, "body.scale wave .84 1 2"), phases, $"symbol_{id}_win:burn"));
            Figure($"{Figures}landing_{id}", new Act($"symbol_{id}_appear", "held/appear", picture));
        }
        Json("ZividazArezez__symbol", (object[])
            [.. pictures.Select(Describe), .. fires.Select((picture, index) => Describe(picture, 20 + index))]);

        // The animation names repeat those given to the acts above. Only 0 and the fires have an
        // act for appearing, and the same ones are lifted over the rest. Among the others a lower
        // id lies higher: 2 gets 18 and 5 gets 15.
        static object Describe(Sprite picture, int id) => new
        {
            id,
            image = picture.Name,
            animation = $"symbol_{id}_win",
            appear_animation = id is 0 or >= 20 ? $"symbol_{id}_appear" : "",
            remove_mask = 1,
            zindex = id is 0 or >= 20 ? LiftedOrder + id : 20 - id,
        };
    }

    private void BuildReelFires()
    {
        Figure(Figures + "hit_frame", Acts(
            Flicker("burn", .5f, 1),
            Phases("hit_frame", Layout.CellWidth + 40, Layout.CellHeight + 56, (canvas, box, phase) =>
            {
                // The picture is larger than the cell by 40 and 56, which leaves room around it
                // for the flames that stand on its edges.
                var cell = Shapes.Box(box.MidX, box.MidY, Layout.CellWidth - 4, Layout.CellHeight - 4);
                using var outline = Theme.Cabinet.Cut(cell);
                Flames.Draw(canvas, cell.Above(24, 4), Material.Fire, 11, phase, 0);
                // Both sides are cut into four, which gives eight single flames numbered in one
                // run. Each is .3 of a flicker ahead of the last, and only the fraction counts:
                // the fifth, at 1.2, burns like .2.
                foreach (var lick in cell.Flanks(14, -6).SelectMany(side => side.Split(1, 4)).Index())
                {
                    Flames.Draw(canvas, lick.Item, Material.Fire, 1, phase + lick.Index * .3f);
                }
                Neon.Draw(canvas, outline, SKColor.Parse("#ff8810"), 4);
            }),
            "lajiao_zhongxiankuang:burn"));

        // The game doubles these in size, and plays the whole list once in two seconds.
        var flames = Phases("speedup", 44, 192, (canvas, box, phase) =>
        {
            // From the top down, so each flame covers the foot of the one above. The last ends at
            // 4 + 144 + 40 = 188, just inside the 192.
            for (int lick = 0; lick < 9; lick++)
            {
                Flames.Draw(canvas, SKRect.Create(14, 4 + lick * 18, 22, 40), Material.Fire, 2, phase + lick * .37f, 0);
            }
        });
        // Naming the same pictures six times in those two seconds makes one flicker a third of a
        // second, without any further pictures.
        NameFrames("speedup",
            [.. Enumerable.Range(0, 6 * PhaseCount).Select(frame => flames[frame % PhaseCount].Picture.Name)]);
    }

    /// <summary>
    /// The cook rides a chilli ahead of a wall of fire. The game enlarges the figure by two thirds, puts its middle on
    /// the screen's lower edge, and draws it to the left. After 1.4 seconds it changes the game, after 2 it opens the
    /// pick, and the wall covers the whole screen from the one to the other.
    /// </summary>
    private void BuildTransition()
    {
        var wall = Sprite(Texture("fire_wall"), 1540, 600, DrawWallOfFire);
        var rider = Sprite(Texture("rider"), 390, 330, canvas =>
        {
            // The cook comes first, so that the chilli covers his feet and he seems to sit on it.
            Cook.Whole.Turned(-8).Draw(canvas, Shapes.Box(206, 123, 190, 200));
            Chillies.Hot.Turned(68).Draw(canvas, Shapes.Box(196, 229, 260, 300));
        });
        // Times are shares of the 3.1 seconds. The wall stands at x 0 from .42 to .66, which is
        // 1.3 to 2.05 seconds and spans the moments at 1.4 and 2; a new duration means working
        // these shares out again.
        Figure(Figures + "transition", Acts(
            """
            part wall  wall  @340,-265
            part rider rider @-150,-215
            anim ride 3.1 loop
              wall.alpha   0:1 .94:1 .96:0
              wall.move    0:380,0 .1:290,-8 .2:200,8 .3:110,-8 .42:0,8 .5:0,-8 .58:0,8 .66:0,-8 .78:-190,8 .95:-680,0
              rider.alpha  0:0 .05:1
              rider.move   0:0,0 .25:60,-20 .5:330,16 .75:480,-20 1:300,0
              rider.rotate wave -6 6 5
            """,
            [("wall", wall), ("rider", rider)],
            "lajiao_zhuanchang:ride"));
        Effect(Effects + "lajiao_zhuanchang_lizi", Glitter(1500, 620, 40));
    }

    /// <summary>Rows of flames, with tongues that lick ahead and trail behind.</summary>
    private static void DrawWallOfFire(SKCanvas canvas)
    {
        const float tongue = 300;
        var core = new SKRect(170, 0, 1370, 600);
        using var heat = Paints.Soft(Material.Fire.ColorAt(.24f), 20);
        // It goes 60 beyond the top and the bottom of the picture, so the soft edge doesn't thin
        // the wall there.
        canvas.DrawRect(SKRect.Inflate(core, -10, 60), heat);
        for (int row = 0; row < 4; row++)
        {
            // The rows end at 230, 380, 530 and 680. Each covers the foot of the one above, and
            // the last foot lies below the picture's edge at 600.
            Vapour.DrawFlames(
                canvas, SKRect.Create(core.Left - 110, row * 150 - 210, core.Width + 220, 440), Material.Fire, row * .23f);
        }
        foreach (int side in (int[])[-1, 1])
        {
            // The feet stand at 300 and 1240, inside the wall, and the turned tongues are 300
            // long, so their tips just reach the picture's edges at 0 and 1540.
            var foot = new SKPoint(core.MidX + side * (core.Width / 2 - 130), core.MidY);
            var box = Shapes.Box(foot.X, foot.Y - tongue / 2, 760, tongue);
            using var root = Paints.VerticalGradient(box.MidY, box.Bottom, SKColors.Black, SKColors.Transparent);
            root.BlendMode = SKBlendMode.DstIn;
            Layers.Turned(canvas, foot, side * 90, () =>
            {
                // The gradient keeps the upper half of the tongues and fades their roots into the
                // wall. DstIn works on all that is in the current layer, so without a layer of
                // their own it would wipe out the wall beneath as well.
                canvas.SaveLayer();
                Vapour.DrawFlames(canvas, box, Material.Fire, .5f + side * .3f);
                canvas.DrawRect(box, root);
                canvas.Restore();
            });
        }
    }
}
