/*
 * Builds the animated bowl as a character: a list of limbs and a script of acts that moves them.
 * The script is made twice, without a suffix and with "_fg", and has a loop and a collect act for
 * each state besides one win act. Limbs and tracks meet only by name, so renaming a limb means
 * changing the script too. The still picture reuses the same limbs with the fullest heap and the
 * spilled coins made visible.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>
/// The treasure bowl in its five states. Its foot is at the origin, and it bears a sapphire in the free game.
/// </summary>
internal sealed class Bowl() : Package("VadavIdeza")
{
    /// <summary>The height of its mouth above its foot.</summary>
    public const float Mouth = 214;

    /// <summary>
    /// Counts both the states and the heaps. The script and the still picture also name heap5
    /// outright, so a change here has to be carried over to them.
    /// </summary>
    private const int States = 5;

    private static readonly SolidStyle Gilt = new(Material.Gold) { Bevel = 9, OutlineWidth = 2.5f };

    /// <summary>For the lobby, the popups and the pay table.</summary>
    public static Motif Brimming => Limb.Still(
        new SKRect(-205, -370, 205, 6),
        [.. Limbs().Select(limb => limb.Name is "heap5" or "spill" ? limb with { IsHidden = false } : limb)]);

    protected override bool HasAnimationTable => true;

    /// <summary>
    /// Both sets of acts drive the same limbs, so the two bowls differ in what the tracks show and
    /// not in their drawing.
    /// </summary>
    protected override void Build() =>
        Character("rovav__vadavideza__animation__jubaopen", ActsOf("") + ActsOf("_fg"), Limbs());

    /// <summary>
    /// Writes the acts for one suffix: ten for the five states, then the win, then the tracks of
    /// the leaping things, which come last because they continue the win act. In the win heap5 has
    /// tracks of its own, which throw it upwards and fade it out by .36, so Heaps.UpTo is asked for
    /// one heap fewer.
    /// </summary>
    private static string ActsOf(string suffix)
    {
        // Without a suffix this is an empty line, and the sapphire stays hidden as its limb is
        // declared.
        string gem = suffix == "" ? "" : "sapphire.alpha 0:1";
        // The tracks that show how full the bowl is. The spilled coins get alpha 1 at state 5 and
        // 0 at the states below it.
        string Gold(int state) => $"{gem}\n{Heaps.UpTo(state, States)}spill.alpha 0:{(state == States ? 1 : 0)}";
        // Concat puts nothing between the acts. The blank line that closes the text ends each
        // collect act with a line break, without which the next "anim" would run on from the last
        // track.
        return string.Concat(Enumerable.Range(1, States).Select(state => FormattableString.Invariant($"""
            anim jubaopen_loop_{state}{suffix} 3 loop
              {Gold(state)}
              glint1.alpha 0:1
              glint2.alpha 0:1
              glint1.scale 0:0 .12:1 .24:0
              glint2.scale .5:0 .62:1 .74:0
              {(state == States ? "body.rotate wave -1.2 1.2 6\nheap5.scale wave 1 1,1.05 3" : "")}
            anim jubaopen_collect_{state}{suffix} .6
              {Gold(state)}
              body.scale 0:1 .2:1.07,.92 .5:.97,1.06 .75:1.02,.99 1:1
              heap{state}.move 0:0,0 .2:0,4 .5:0,-14 .8:0,0
              glow.alpha 0:0 .2:1 1:0

            """))) + $"""
            anim jubaopen_win{suffix} 2.2
              {gem}
              {Heaps.UpTo(0, States - 1)}
              heap5.alpha 0:1 .27:1 .36:0
              spill.alpha 0:1 .27:1 .36:0
              heap5.move  .24:0,0 .36:0,-120~out
              body.rotate 0:0 .04:-3 .08:4 .12:-5 .16:5 .2:-4 .25:0
              body.scale  0:1 .22:1.14,.84 .3:.94,1.2~out .42:1.1 .7:1.1 1:1
              glow.alpha  0:0 .24:.6 .3:1 .8:1 1:0
              glow.scale  .24:1 .4:2.2~out

            """ + Leaps.Tracks;
    }

    private static Limb[] Limbs()
    {
        var handle = new Limb("handle_l",
            (Thick("M-128 -96 C-200 -90 -214 -170 -186 -196 C-166 -212 -146 -190 -162 -176", 19), Gilt),
            (Thick("M-176 -112 C-206 -104 -200 -72 -178 -76", 11), Gilt with { Bevel = 5 })).On("body");
        var foot = new Limb("foot_l", ("M-112 -70 H-56 C-60 -40 -72 -34 -66 -16 Q-64 0 -84 0 H-116 Q-132 -4 -120 -20 "
            + "C-104 -34 -108 -50 -112 -70Z", Gilt));
        // Listed from back to front. The heaps stand before the body, so its front hides their
        // base, and the sapphire after it, so it covers the emerald of the inlay when it is shown.
        return
        [
            new Limb("glow", Shapes.Box(0, -Mouth, 340, 340),
                canvas => Rays.DrawGlow(canvas, new SKPoint(0, -Mouth), 170, SKColor.Parse("#ffd060")))
            {
                AddsLight = true,
                IsHidden = true,
            },
            foot,
            foot.Mirror("foot_r"),
            handle,
            handle.Mirror("handle_r"),
            new Limb("mouth", (Oval(0, -Mouth, 150, 26), Gilt),
                (Oval(0, -Mouth + 1, 136, 17), new(Material.Gold.Darker(.42f)) { Bevel = 1, OutlineWidth = 1 }))
                .On("body"),
            .. Enumerable.Range(1, States).Select(Heap),
            new Limb("body",
                ("M-126 -190 C-176 -160 -166 -36 0 -36 C166 -36 176 -160 126 -190Z", Gilt with { Bevel = 46 }),
                ("M-150 -150 Q0 -118 150 -150 Q152 -126 142 -104 Q0 -66 -142 -104 Q-152 -126 -150 -150Z",
                    new(Material.Lacquer) { Rim = Material.Gold, RimWidth = 3, Bevel = 10, OutlineWidth = 1 }),
                (Thick("M-146 -212 C-110 -182 110 -182 146 -212", 22),
                    Gilt with { Face = Material.Gold.Darker(-.08f) }))
                .With(DrawInlay).On(null, 0, -20),
            new Limb("sapphire", Shapes.Box(0, -112, 56, 56),
                canvas => Gem.Draw(canvas, new SKPoint(0, -112), 27, 8, Material.Sapphire)).On("body").Hidden(),
            new Limb("spill", new SKRect(-160, -230, 160, -130), DrawSpill).On("body").Hidden(),
            Leaps.Glint("glint1", -96, -196),
            Leaps.Glint("glint2", 84, -78),
            .. Leaps.From(Mouth, thing => thing % 3 == 0 ? Riches.Ingot : Riches.Coin),
        ];
    }

    private static Limb Heap(int state)
    {
        // Widths are 190, 230 and 270, then 300 for states 4 and 5, where the cap holds; heights
        // go from 57 to 157 in steps of 25. The base stays at -180, ten units below the upper edge
        // of the body, so a higher state grows upwards.
        float width = Math.Min(300, 150 + state * 40), height = 32 + state * 25;
        var box = new SKRect(-width / 2, -Mouth + 34 - height, width / 2, -Mouth + 34);
        // The limb's box starts 40 units above the heap, which leaves room for what stands out at
        // the top.
        return new Limb("heap" + state, box with { Top = box.Top - 40 }, canvas =>
        {
            Riches.DrawHeap(canvas, box, 40, state);
            // From state 3 on an ingot crowns the heap, sized 84, 102 and 120.
            if (state >= 3)
            {
                Riches.DrawIngot(canvas, new SKPoint(0, box.Top + 12), 30 + state * 18);
            }
        }).On("body", 0, -Mouth).Hidden();
    }

    private static void DrawInlay(SKCanvas canvas)
    {
        foreach (float side in (float[])[-1, 1])
        {
            Riches.DrawCloud(canvas, new SKPoint(side * 84, -116), side * 62, Material.Gold);
        }
        // Drawn after the clouds, so that it covers their inner ends.
        Medallion.Draw(canvas, new SKPoint(0, -112), 42, Material.Gold, Material.Lacquer);
        Gem.Draw(canvas, new SKPoint(0, -112), 26, 8, Material.Emerald);
    }

    private static void DrawSpill(SKCanvas canvas)
    {
        // With a radius of 19 these coins reach from -153 to 155 across and from -225 to -141
        // down, within the box of the spill limb. Keep a moved or added coin inside that box.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-134, -206), (-112, -188), (-128, -160), (128, -204),
            (136, -176), (52, -190)])
        {
            Riches.DrawCoin(canvas, new SKPoint(x, y), 19, Material.Gold);
        }
    }
}
