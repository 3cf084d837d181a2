/*
 * Registers the figures that play on and around the reels, from win portraits and the flask to the
 * closing door. Build hands Character a name, a script of acts and the limbs to move, and leaves
 * the three larger figures to methods of their own. The longer scripts are the constants at the
 * top. They reach limbs by name, so a name changed in a script must change in the drawing as well.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RudedazOvezovure.RudedazOvezovureLook;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>What acts on the reels and around them: monsters, flasks, lightning, light and the door.</summary>
internal sealed class ReelFigures() : Package("RudedazOvezovure")
{
    /// <summary>
    /// In bonus_pour the cork has faded out by .5 and jumps home at .51 while its alpha is 0, so
    /// the return is not seen. The blank line at the end matters: Build appends the pouring act of
    /// each brew directly to this text.
    /// </summary>
    private const string FlaskActs = """
        anim bonus_loop 1.6 loop
          flask.rotate wave -5 5 1
          bubbles.move wave 0,3 0,-5 2
          glow.scale   wave 1 1.2 1
        anim bonus_appear2 .5
          flask.scale 0:.9,1.2 .25:1.35,.85 .6:1.1,1.2 1:1
          cork.move   .25:0,0 .55:0,-16~out 1:0,0~in
          glow.scale  0:1 .3:1.9~out 1:1
          word.scale  0:1 .4:1.2 1:1
        anim bonus_appear .5 like bonus_appear2
          word.scale 0:1
        anim bonus_pour 1.6
          flask.scale  0:1 .28:1.35 .36:1.2 .85:1.2 1:1
          flask.rotate 0:0 .06:-12 .12:12 .18:-12 .24:12 .3:0
          cork.move    .28:0,0 .5:14,-60~out .51:0,0~hold
          cork.alpha   .4:1 .5:0 .85:0 1:1
          glow.scale   0:1 .3:1.8 1:1

        """;

    /// <summary>
    /// The bolts take turns, each for about a third of the loop, with short cross-fades. Bolt 0
    /// returns between .96 and 1, so the end of the loop meets its start. A negative x scale
    /// mirrors a bolt as well as widening it.
    /// </summary>
    private const string LightningActs = """
        anim lunpan_di_texiao .9 loop
          bolt_0.alpha 0:.8 .3:.3 .34:0 .96:0 1:.8
          bolt_1.alpha .3:0 .34:.8 .63:.3 .67:0
          bolt_2.alpha .63:0 .67:.8 .96:.3 1:0
        anim lunpan_di_texiao2 .24 loop
          bolt_0.alpha wave 1 .2 1
          bolt_1.alpha wave .2 1 1
          bolt_2.alpha wave 1 0 2
          bolt_0.scale 0:2.2,1
          bolt_1.scale 0:-2.6,1
        """;

    /// <summary>
    /// The top bar rises by 366, as far as the screen's opening grows, while the side bars double
    /// in height. The lan2 loop states those end values again to keep the frame open after the
    /// one-second act.
    /// </summary>
    private const string LightActs = """
        anim lunpan_fense1_loop .8 loop
          light.tint  0:#ff50c0
          light.alpha wave 1 .55 1
        anim lunpan_lv_loop .8 loop like lunpan_fense1_loop
          light.tint  0:#70ff50
        anim lunpan_lan1_lan2 1
          light.tint  0:#50c0ff
          top.move    0:0,0 1:0,-366
          left.scale  0:1 1:1,2
          right.scale 0:1 1:1,2
        anim lunpan_lan2_loop .8 loop like lunpan_fense1_loop
          light.tint  0:#50c0ff
          top.move    0:0,-366
          left.scale  0:1,2
          right.scale 0:1,2
        """;

    /// <summary>
    /// The halves start 380 out, 22 more than their width, so the doorway is clear. They meet at
    /// .24, about .6 seconds in, rebound by 16 and close at .34. The wheel grows only then, and
    /// turns one and a half times.
    /// </summary>
    private const string DoorActs = """
        anim free_spin_start 2.6
          door_l.move  0:-380,0 .24:0,0~in .29:-16,0~out .34:0,0~in
          door_r.move  0:380,0 .24:0,0~in .29:16,0~out .34:0,0~in
          wheel.scale  .34:0 .44:1~back
          wheel.rotate .4:0 .76:540
          bolts.alpha  .5:0 .54:1 .58:.2 .62:1 .66:.3 .72:1 .9:.7
        """;

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        foreach (var (name, head, color) in Portraits)
        {
            Character($"{Figures}{name}_win", Monsters.Roar(name + "_win", 2.9f), Portrait(head(), color));
        }
        // Each brew's act fades in a flask limb that bears the brew's name while the bubbles fade
        // out, so Glassware.Flask has to supply that limb.
        Character(
            Figures + "bonus",
            FlaskActs + string.Concat(Brew.All.Select(brew => $"""
                anim bonus_{brew.Name} 1.6 like bonus_pour
                  {brew.Name}.alpha 0:0 .2:1 .85:1 1:0
                  bubbles.alpha 0:1 .2:0 .85:0 1:1

                """)),
            Glassware.Flask(Base));
        BuildLightning();
        BuildLight();
        BuildDoor();

        var ring = Shapes.Box(0, 0, 150, 150);
        Character(
            Figures + "huiju",
            "anim huiju .8\n  ring.scale 0:1.8 .62:.1~in\n  ring.alpha 0:0 .15:1 .6:1 .66:0",
            new Limb("ring", ring, canvas =>
            {
                using var circle = Shapes.Circle(SKPoint.Empty, 56);
                Neon.Draw(canvas, circle, SKColor.Parse("#ffe080"), 4);
            }));
        // Alpha is 0 at both ends of the loop, which hides the jump from -14 back to 22.
        Character(
            Figures + "jiantou_di",
            "anim jiantou_di 1.6 loop\n  arrow.move 0:0,22 1:0,-14~linear\n  arrow.alpha 0:0 .3:1 .7:1 1:0",
            new Limb("arrow", Shapes.Box(0, 0, 70, 64), canvas =>
            {
                using var chevrons = Shapes.FromSvg("M-16 0 L0 -14 L16 0 M-16 16 L0 2 L16 16");
                Neon.Draw(canvas, chevrons, Brew.Blue.Glow, 4);
            }));
    }

    private void BuildLightning() => Character(Figures + "lightning", LightningActs,
    [
        .. Enumerable.Range(0, 3).Select(bolt => new Limb($"bolt_{bolt}", Shapes.Box(0, 0, 24, 310), canvas =>
        {
            // Seeded with the bolt's number, so a bolt keeps its shape whenever it is drawn.
            var random = new Random(bolt);
            // From -155 the line takes 22 steps of 14 down to 153, inside the box of 310, and
            // strays at most 6 to either side.
            using var line = Shapes.FromSvg("M0 -155"
                + string.Concat(Enumerable.Range(1, 22).Select(step => $" L{random.Next(-6, 7)} {step * 14 - 155}")));
            using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#60e8ff"), 7), 3);
            using var core = Paints.Stroke(SKColors.White, 2);
            canvas.DrawPath(line, glow);
            canvas.DrawPath(line, core);
        })),
    ]);

    /// <summary>Four bars of light around the open rows. The game hangs them 25 above the middle of all six.</summary>
    private void BuildLight()
    {
        // The 25 downwards makes up for the height at which the figure hangs, so the frame starts
        // at the middle of the rows. The side bars hinge at their lower ends and therefore stretch
        // upwards.
        var rows = SKRect.Create(-Cells.Width / 2, 25, Cells.Width, Cells.Height / 2);
        Character(
            Figures + "lunpan",
            LightActs,
            Bar("light", Shapes.Box(0, rows.Bottom, rows.Width, 6)),
            Bar("top", Shapes.Box(0, rows.Top, rows.Width, 6)).On("light"),
            Bar("left", Shapes.Box(rows.Left, rows.MidY, 6, rows.Height)).On("light", rows.Left, rows.Bottom),
            Bar("right", Shapes.Box(rows.Right, rows.MidY, 6, rows.Height)).On("light", rows.Right, rows.Bottom));

        // The bars are white so that the acts can tint them, and the limb's box is larger than the
        // bar to leave room for the glow.
        static Limb Bar(string name, SKRect bar) => new(name, bar.Shrink(-12), canvas =>
        {
            using var glow = Paints.Soft(SKColors.White, 6);
            using var core = Paints.Fill(SKColors.White);
            canvas.DrawRect(bar.Shrink(-4), glow);
            canvas.DrawRect(bar, core);
        });
    }

    private void BuildDoor()
    {
        // Only the left half is drawn, and Mirror makes the right one. The stripe of 26 along the
        // inner edge becomes 52 wide where they meet.
        var half = new SKRect(-358, -186, 0, 186);
        var door = new Limb("door_l", half, canvas =>
        {
            foreach (var plate in half.Split(2, 2))
            {
                Tubes.DrawRivetedPlate(canvas, plate, Material.Iron);
            }
            Ornament.Draw(canvas, "thunder-skull", Shapes.Box(-262, 0, 130, 130), Material.Copper);
            Posts.DrawStriped(canvas, half with { Left = -26 }, Material.Amber, Material.Ebony);
        });
        Character(
            Figures + "free_spin_start",
            DoorActs,
            door,
            door.Mirror("door_r"),
            new Limb("bolts", Shapes.Box(0, 0, 690, 350), canvas =>
            {
                foreach (var (index, corner) in Shapes.Box(0, 0, 640, 300).Corners().Index())
                {
                    Neon.DrawLightning(canvas, SKPoint.Empty, corner, SKColor.Parse("#60e8ff"), index, 4);
                }
            }).Hidden(),
            new Limb("wheel", Shapes.Box(0, 0, 320, 320), canvas =>
            {
                // The balls are 45 degrees apart; 142 out with a radius of 18 they just reach the
                // edge of the 320 box. The medallion, drawn later, covers their inner sides.
                for (int spoke = 0; spoke < 8; spoke++)
                {
                    Piece.DrawBall(canvas, SKPoint.Empty.Around(142, spoke * MathF.PI / 4), 18, Material.Brass);
                }
                Medallion.Draw(canvas, SKPoint.Empty, 138, Material.Copper, Material.Ruby.Darker(.2f));
            }));
    }
}
