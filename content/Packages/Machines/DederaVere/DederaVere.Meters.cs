/*
 * Builds the displays of the respins as backgrounds and values in separate figures, so a number
 * can change while its plate stays. BuildMeters makes the two meters, their values and the boost
 * announcement, then calls BuildCounter for the row of picks. Still wraps a picture that does not
 * move, and Values adds the steps between neighbouring numbers. The act names are put together
 * from colour and value, so they depend on the lists passed in.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DederaVere.DederaVereLook;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DederaVere;

// The three displays of the respins: the boost, the rows and the counter.
internal sealed partial class DederaVere
{
    /// <summary>
    /// The offset of 14 is the same as in RiseClips, and a rise ends at scale 1 where this wave
    /// begins, so the number does not jump between the two.
    /// </summary>
    private const string ValueClips = """
        part value value @0,14

        anim steady 1.8 loop
          value.scale wave 1 1.06
        """;

    /// <summary>
    /// The old value is gone after .12 of two seconds, just as the new one starts to grow at .1, so
    /// the display is hardly ever empty.
    /// </summary>
    private const string RiseClips = """
        part old   old   @0,14
        part value value @0,14
        part rays  rays  add @0,14

        anim rise 2
          old.scale   0:1 .12:0~in
          value.scale .1:0 .28:1.9~out .5:1 .62:1.2 .75:1
          rays.scale  .1:.2 .6:.9~out
          rays.alpha  .1:0 .2:1 .8:0
        """;

    private const string StillClips = """
        part body symbol

        anim still 1 loop
          body.alpha 0:1
        """;

    /// <summary>
    /// The shade is drawn at 280 and grows to 3 times that, 840. The word waits until it is nearly
    /// open, and from .6, which is 2.4 seconds, they all fade together.
    /// </summary>
    private const string BoostClips = """
        part shade shade
        part rays  rays  add
        part word  word  @0,-190

        anim boost 4
          shade.scale 0:0 .15:3~out
          shade.alpha .6:1 1:0
          rays.scale  0:0 .25:2.2~out
          rays.rotate 0:0 1:80~linear
          rays.tint   0:#3080ff
          rays.alpha  .6:1 1:0
          word.scale  .15:0 .28:1~back
          word.alpha  .6:1 1:0
        """;

    private void BuildMeters()
    {
        Figure(Figures + "sketch__sketch_bg",
            Still("sketch_blue", Meter("ALL WINS", Material.Sapphire)),
            Still("sketch_pink", Meter("ROWS", Material.Rose)));
        // Names and texts are paired by position: blue_unlock shows x1 and blue_2 shows x2. The
        // large collected factors start at x2.
        Figure(Figures + "sketch__sketch_wd",
        [
            .. Values("blue", Material.Sapphire, ["unlock", "2", "3", "4"], ["x1", "x2", "x3", "x4"]),
            .. Values("pink", Material.Rose, ["unlock", "1", "2", "3"], ["+0", "+1", "+2", "+3"]),
            .. Enumerable.Range(2, 3)
                .Select(boost => Still($"blue_collect_{boost}", Factor($"x{boost}", Material.Sapphire, 380, 270))),
        ]);
        var shade = Sprite(Texture("boost_shade"), 280, 280, canvas =>
        {
            // The leading f0 is the alpha. The outer colour is the same one at zero alpha, so the
            // shade thins out without a tinted rim.
            var night = SKColor.Parse("#f0020828");
            using var dark = Paints.RadialGradient(new SKPoint(140, 140), 140, night, night, night.WithAlpha(0));
            canvas.DrawPaint(dark);
        });
        Figure(Figures + "mulit__multi_bg",
            Acts(BoostClips, [("shade", shade), ("word", Words(Texture("all_wins"), "ALL WINS", 460, 130))],
                "multi_bg:boost"));
        BuildCounter();
    }

    private static Act Still(string name, Sprite picture) =>
        Acts(StillClips, [("symbol", picture)], name + ":still")[0];

    /// <summary>
    /// The plate is 120 by 100 in a larger picture, which leaves room around it for its border. The
    /// caption stays in the upper part, because the value clips put the number 14 below the centre.
    /// </summary>
    private Sprite Meter(string caption, Material light) => Sprite(Texture("meter_" + caption), 152, 134, canvas =>
    {
        var box = Shapes.Box(76, 67, 120, 100);
        using var tube = Shapes.RoundRectangle(box.Shrink(7), 8);
        Theme.Cabinet.DrawPlate(canvas, box, light);
        Neon.Draw(canvas, tube, light.ColorAt(.65f), 2);
        Theme.PlainWords.Draw(canvas, caption, Shapes.Box(76, 42, 92, 19));
    });

    /// <summary>
    /// The texture name holds the text and the width but not the rim or the height. That is enough
    /// while blue uses x and pink uses +; the same text and width in another rim would need a
    /// longer name.
    /// </summary>
    private Sprite Factor(string text, Material rim, float width, float height) =>
        Sprite(Texture($"factor_{text}_{width}"), width, height, canvas =>
            Theme.LoudWords(rim).DrawByInk(canvas, text, SKRect.Create(width, height).Shrink(height * .17f)));

    /// <summary>A steady act for each value, and one that leads to it from the value before.</summary>
    private IEnumerable<Act> Values(string color, Material rim, string[] names, string[] texts)
    {
        // One picture per text, shared by the steady act and by the rises to and from it.
        var pictures = Array.ConvertAll(texts, text => Factor(text, rim, 104, 72));
        // The first value has none before it and gets a steady act alone, so four names give seven
        // acts, such as pink_1_to_2.
        return names.SelectMany((name, step) => (Act[])
        [
            .. Acts(ValueClips, [("value", pictures[step])], $"{color}_{name}:steady"),
            .. step == 0 ? [] : Acts(
                RiseClips, [("old", pictures[step - 1]), ("value", pictures[step])],
                $"{color}_{names[step - 1]}_to_{name}:rise"),
        ]);
    }

    /// <summary>Three picks, of which as many burn as there are respins left.</summary>
    private void BuildCounter()
    {
        const int full = 3;
        // Measured from the middle of the plate: 26, 86 and 146. The clips use it as it is, and
        // the plate's drawing adds its own centre, 206, so lit picks land on the dark ones.
        static float LampX(int lamp) => 60 * lamp - 34;
        var plate = Sprite(Texture("respin_counter"), 412, 84, canvas =>
        {
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(206, 42, 380, 52), Material.Violet);
            Theme.PlainWords.Draw(canvas, "RESPINS", Shapes.Box(112, 42, 146, 24));
            for (int lamp = 1; lamp <= full; lamp++)
            {
                // The unlit pick is part of the plate and shows wherever a lamp is hidden with
                // alpha 0.
                Piece.Draw(canvas, Plectrum, Shapes.Box(206 + LampX(lamp), 43, 36, 34), Material.Ebony, 3);
            }
        });
        (string, Sprite)[] lamps = [.. Enumerable.Range(1, full).Select(lamp => ($"lamp{lamp}",
            Symbol(Texture($"respin_lamp_{lamp}"), 60, 52, RedPick.With((canvas, look, _) =>
                look.PlainWords.DrawByInk(canvas, $"{lamp}", Shapes.Box(90, 98, 80, 80))))))];

        // The lamps that have just been lit again keep pulsing.
        Act Lit(string name, int steady, int lit) => Acts(
            string.Concat(Enumerable.Range(1, full).Select(lamp => $"part lamp{lamp} lamp{lamp} @{LampX(lamp)},0\n"))
            + "anim lit .8 loop\n"
            + string.Concat(Enumerable.Range(1, full).Select(lamp =>
                $"lamp{lamp}." + (lamp > lit ? "alpha 0:0\n" : lamp > steady ? "scale wave 1 1.2\n" : "alpha 0:1\n"))),
            lamps, name + ":lit")[0];
        // The loops run from 0 to 3 and light as many lamps, without a pulse. The others run from
        // 0 to 2 and light all three: in respin_1_to_3 lamp 1 is steady while 2 and 3 pulse.
        Figure(Figures + "respin__respin_frame",
        [
            Still("respin_bg_loop", plate),
            .. Enumerable.Range(0, full + 1).Select(left => Lit($"respin_{left}_loop", left, left)),
            .. Enumerable.Range(0, full).Select(left => Lit($"respin_{left}_to_3", left, full)),
        ]);
    }
}
