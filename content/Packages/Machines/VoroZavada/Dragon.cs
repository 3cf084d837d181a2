/*
 * Draws the dragon as a set of limbs, and its breath as a second figure of flame sprites, both
 * moved by clips written as text. Build registers the dragon with its tail, coils, two arms and
 * the limbs of Serpent.Head, then calls BuildFire, which computes the text of its clip instead of
 * spelling out a track for each flame. Limb names tie drawing and movement together: a track such
 * as pearl.rotate moves the limb called "pearl". Coordinates count downwards here, so the flames
 * fall towards larger y.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>
/// The dragon that lies coiled above the reels with a pearl and an ingot in its claws, and the fire that it breathes.
/// </summary>
internal sealed class Dragon() : Package("VoroZavada")
{
    public const string Key = "rovav__vorozavada__animation__dragon";

    /// <summary>
    /// The number should stay even and share no factor with the 5 used in BuildFire. Then the
    /// flames take 14 different directions; with 15 there would be just three.
    /// </summary>
    private const int Flames = 14;

    /// <summary>
    /// Key times are shares of the clip's length, so .5 in the loop of 6 is at 3. The roar starts
    /// and ends with the jaw at -6, the middle of its idle range from -9 to -3, and with the throat
    /// at its idle scale, which softens the change between clips. The notes after the slashes are
    /// part of the string.
    /// </summary>
    private const string Acts = """
        anim long_loop_1 6 loop                      // sways, blinks and weighs its treasures
          face.move        wave 0,-5 0,5 2
          face.rotate      0:0 .15:-5 .35:-5 .55:5 .8:5 1:0
          mane.scale       wave 1 1.05 4
          jaw.move         wave 0,-9 0,-3 2
          throat.scale     0:1,.8
          eyes.scale       .4:1 .415:1,.1 .43:1 .88:1 .895:1,.1 .91:1
          whisker_r.rotate wave -9 9 3
          whisker_l.rotate wave 9 -9 3 .15
          tail.rotate      wave -14 14 3
          pearl.rotate     wave -5 7 2
          ingot.rotate     wave -6 5 2 .3
        anim long_fire_1 3                           // draws breath, lunges and roars
          face.move        0:0,0 .14:0,-26 .2:0,22~in .8:0,16 1:0,0
          face.scale       0:1 .14:.92 .2:1.24~in .8:1.18 1:1
          face.rotate      .2:0 .32:-7 .48:7 .64:-7 .8:0
          mane.scale       0:1 .14:.9 .22:1.22 .4:1.12 .55:1.22 .8:1.12 1:1
          jaw.move         0:0,-6 .14:0,-14 .2:0,22~in .8:0,22 1:0,-6
          throat.scale     0:1,.8 .14:1,.8 .2:1,1.3 .8:1,1.3 1:1,.8
          brows.move       0:0,0 .14:0,-6 .2:0,5 .8:0,5 1:0,0
          whisker_r.rotate 0:0 .14:16 .22:-34 .5:-20 .8:-34 1:0
          whisker_l.rotate 0:0 .14:-16 .22:34 .5:20 .8:34 1:0
          tail.rotate      wave -24 24 4
          pearl.rotate     0:0 .2:22 .8:22 1:0
          ingot.rotate     0:0 .2:-22 .8:-22 1:0
        """;

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        Character(
            Key,
            Acts,
            [
                new Limb("tail", new SKRect(-352, -60, -240, 40), canvas =>
                    Serpent.Hide.DrawTuft(canvas, new SKPoint(-296, -44), 78, 92))
                    .On(null, -296, -44),
                new Limb("coils", new SKRect(-330, -160, 340, 164), DrawCoils),
                Arm("pearl", -1, (canvas, box) => Treasures.DrawPearl(canvas, box.Center(), box.Width * .42f)),
                Arm("ingot", 1, Treasures.Ingot.Draw),
                .. Serpent.Head,
            ]);
        BuildFire();
    }

    /// <summary>
    /// The body's path ends at -296,-40, where the tail limb is anchored at -296,-44. Move one and
    /// the other must follow, or the tuft comes off the body.
    /// </summary>
    private static void DrawCoils(SKCanvas canvas)
    {
        Serpent.Hide.DrawBody(
            canvas,
            "M10 0C90 -20 130 -112 208 -106C296 -98 300 36 226 80C160 120 70 112 0 110C-70 108 -136 118 -180 72"
            + "C-220 28 -156 -50 -206 -98C-246 -132 -300 -98 -296 -40",
            74,
            24);
        Treasures.DrawCloud(canvas, Shapes.Box(-262, 108, 150, 72));
        Treasures.DrawCloud(canvas, Shapes.Box(272, 126, 130, 62));
    }

    /// <param name="side">-1 for the left one.</param>
    private static Limb Arm(string name, int side, Action<SKCanvas, SKRect> treasure)
    {
        // Side mirrors the arm by its sign: the pearl is held at x -142 and the ingot at 142.
        var held = Shapes.Square(new SKPoint(side * 142, 62), 44);
        var talons = new Limb(
            name,
            (Tapered($"M{side * 74} 116Q{side * 112} 140 {side * 142} 108", 38, 28, 26),
                Serpent.Skin with { Bevel = 10 }),
            (Oval(side * 142, 106, 24, 15), Serpent.Skin with { Bevel = 9 }));
        // The limb's box joins the talons and the treasure, since both are drawn inside it.
        return new Limb(name, SKRect.Union(talons.Box, held), canvas =>
        {
            talons.Draw(canvas);
            treasure(canvas, held);
            // The claws come after the treasure so that they close over its front. On the right
            // arm they start at x 127, 142 and 157, and the last one leans out from 157,108 to a
            // tip at 171,80.
            foreach (int finger in (int[])[-1, 0, 1])
            {
                using var claw = Shapes.FromSvg(
                    Tapered($"M{side * 142 + finger * 15} 108q{finger * 20} -8 {finger * 14} -28", 13, 10, 1));
                Solid.Draw(canvas, claw, Serpent.Ivory);
            }
        }).On(null, side * 80, 116);
    }

    /// <summary>Tongues of flame leave the mouth one after another, twice each, and spread over the reels.</summary>
    private void BuildFire()
    {
        var flame = Sprite("rovav__vorozavada__texture__breath", 150, 190, canvas =>
            Treasures.DrawFlame(canvas, new SKRect(14, 14, 136, 176)));
        // Flames with an odd index are blended additively. The line break at the end keeps each
        // part on a line of its own.
        var parts = Enumerable.Range(0, Flames)
            .Select(index => $"part f{index} flame{(index % 2 == 0 ? "" : " add")} @0,96\n");
        var tracks = Enumerable.Range(0, Flames).Select(index =>
        {
            // Steps of 5 scatter neighbouring flames over the fan instead of sweeping it from side
            // to side. The result runs from -1 to 6/7: flame 0 gets -1, flame 1 gets (5 - 7) / 7 =
            // -.29 and flame 2 gets (10 - 7) / 7 = .43.
            float fan = (index * 5 % Flames - Flames / 2) / (Flames / 2f);
            // Repeats the keys for two bursts. A burst lasts .27 and the starts are .28 apart, so
            // the keys stay in rising order: flame 0 burns from .18 to .45 and again from .46.
            // Flame 13 starts .234 later and ends at .964, inside the clip. The invariant format
            // keeps the decimal point in any culture.
            string Keys(params (float Share, string Value)[] keys) =>
                string.Join(' ', ((float[])[.18f, .46f]).SelectMany(start => keys.Select(
                key => FormattableString.Invariant(
                    $"{start + index * .018f + key.Share * .27f:0.000}:{key.Value}~linear"))));
            // Flame 0 travels to -270,440, while one in the middle of the fan falls the full 560.
            // Alpha is 0 at both ends of a burst, which hides the jump back to the mouth. The
            // blank last line separates this flame's tracks from the next.
            return $"""
                  f{index}.move   {Keys((0, "0,0"), (1, $"{(int)(fan * 270)},{560 - (int)(Math.Abs(fan) * 120)}"))}
                  f{index}.scale  {Keys((0, ".25"), (1, "1.7"))}
                  f{index}.rotate 0:{(int)(fan * -28)}
                  f{index}.alpha  {Keys((0, "0"), (.08f, "1"), (.65f, ".9"), (1, "0"))}

                """;
        });
        // The key "flame" must match the picture named in the part lines.
        Figure("rovav__vorozavada__animation__fire", new Act("long_fire", "own/fire")
        {
            Text = $"{string.Concat(parts)}anim fire 2.9\n{string.Concat(tracks)}",
            Pictures = { ["flame"] = flame },
        });
    }
}
