/*
 * Turns short animation scripts into the figures that play over the reels. Each script lists parts
 * and then named clips with keyed tracks, and Acts binds the script to its sprites and to pairs in
 * the form "name:clip", where the right side must be a clip of that script. Build makes the
 * coloured lights, the extra spin, the hint and the two coin piles, and leaves the flights into
 * the bowl to BuildTrails, which writes its script in code, one clip per cell.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZorerAvarAdaru.ZorerAvarAdaruLook;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Lights that fly between the coins and into the bowl, and the coins that play above the reels.</summary>
internal sealed class ZorerAvarAdaruEffects() : ZorerAvarAdaruPackage()
{
    /// <summary>"#" stands for a colour.</summary>
    private const string Lights = """
        part ring glow add
        part star sparkle add
        anim burst .5
          ring.tint   0:#
          star.tint   0:#
          ring.scale  0:.2 .5:.85~out
          ring.alpha  0:0 .2:1 1:0
          star.scale  0:0 .35:1.6~out 1:0
          star.rotate 0:0 1:60
        anim orb .667
          ring.tint   0:#
          ring.scale  wave .34 .46 3
          star.scale  wave 1 1.7 3
          star.rotate 0:0 1:240~linear
        anim cross 1
          ring.tint   0:#
          ring.scale  0:.3 .3:1~out 1:1.1
          ring.alpha  0:0 .1:1 .7:0
          star.scale  0:0 .16:1.9~out .5:0
          star.rotate 0:0 1:45
        anim tick .5                        // the game shows it three times as large
          ring.tint   0:#
          ring.scale  0:.1 .5:.3~out
          ring.alpha  0:0 .2:.8 1:0
          star.scale  0:0 .3:.45~out 1:0
        """;

    /// <summary>
    /// Its tint is written out, unlike in Lights, as this script goes to Acts without any
    /// replacement.
    /// </summary>
    private const string MoreActs = """
        part rays rays add
        part star sparkle add
        anim more 1.3
          rays.scale  0:.2 .3:.8~out 1:.7
          rays.alpha  0:0 .15:1 .7:1 1:0
          rays.rotate 0:0 1:90~linear
          rays.tint   0:#70e8ff
          star.scale  0:0 .25:3~out .7:0
        """;

    /// <summary>
    /// "grows" ends at alpha .3, inside the .15 to .5 that "waits" swings through, so going from
    /// one to the other makes no great jump.
    /// </summary>
    private const string HintActs = """
        part halo halo add
        anim waits 2 loop
          halo.alpha wave .15 .5
        anim grows .9
          halo.alpha 0:0 .15:1 .4:.2 .6:1 1:.3
          halo.scale 0:1 .15:1.08 .4:1 .6:1.08 1:1
        """;

    /// <summary>
    /// The top coin seems to turn because its width shrinks to .1 and back twice while its height
    /// barely changes. "gains" brings the coins back to offset 0 and the rays to scale 1, where
    /// "waits" has them, so the pile is not left askew.
    /// </summary>
    private const string PileActs = """
        part rays  rays add
        part left  left  @-72,44
        part right right @72,44
        part top   top   @0,-30
        part star  sparkle add @40,-70
        anim waits 4 loop
          rays.scale   0:1
          rays.alpha   wave .25 .6 2
          rays.rotate  0:0 1:45~linear
          left.rotate  wave -6 6 1
          right.rotate wave 6 -6 1
          top.move     wave 0,0 0,-10 2
          top.scale    0:1 .4:1 .45:.1,1.05 .5:1 .55:.1,1.05 .6:1
          star.scale   .1:0 .18:1.4 .28:0 .7:0 .78:1.2 .88:0
        anim gains 1
          rays.scale   0:1 .3:1.5~out 1:1
          rays.alpha   0:.4 .2:1 1:.4
          left.move    0:0,0 .2:-10,-8 .5:0,0
          right.move   0:0,0 .2:10,-8 .5:0,0
          top.scale    0:1 .2:1.3~out .6:1
          star.scale   0:0 .25:2.4 .7:0
        """;

    protected override void Build()
    {
        (string Color, string Tint)[] colors = [("red", "#ff7040"), ("yellow", "#ffd040"), ("green", "#70ff80")];
        // One figure per colour from the same script. Replacing "#" turns "ring.tint 0:#" into
        // "ring.tint 0:#ff7040" for red, so Lights must hold no other "#".
        foreach (var (color, tint) in colors)
        {
            // All colours get burst, orb and cross under their own names. Red and yellow carry a
            // few further names that reuse the same clips, and green adds none.
            Figure(FigureKey("lights_" + color), Acts(
                Lights.Replace("#", tint),
                [],
                [
                    color + "_collect_1:burst", color + "_green:orb", color + "_juji:cross",
                    .. color == "red" ? (string[])["red_yellow:orb"]
                        : color == "yellow" ? ["fg_cir:orb", "coin_collect:tick"]
                        : [],
                ]));
        }
        Figure(FigureKey("add_spin"), Acts(MoreActs, [], "add_spin:more"));

        var halo = Sprite(Texture("hint_halo"), 390, 110, canvas =>
        {
            using var outline = Shapes.RoundRectangle(new SKRect(26, 26, 364, 84), 18);
            Neon.Draw(canvas, outline, SKColor.Parse("#60d8ff"), 5);
        });
        Figure(FigureKey("hint"), Acts(HintActs, [("halo", halo)], "respin_select_loop:waits", "respin_select:grows"));

        // The two piles share one script and differ only in the coins bound to left, right and
        // top. The respin pile binds only "waits", the free one "gains" as well.
        Engine.Sprite Pile(string name, Motif coin) => Sprite(Texture("pile_" + name), 140, 140, coin);
        var (red, gold, green) = (Pile("red", Coins.Red), Pile("gold", Coins.Gold), Pile("green", Coins.Green));
        Figure(FigureKey("pile_respin"),
            Acts(PileActs, [("left", red), ("right", green), ("top", gold)], "rs_coin_main:waits"));
        Figure(FigureKey("pile_free"), Acts(
            PileActs, [("left", gold), ("right", gold), ("top", gold)], "fg_coin_main:waits",
            "fg_coin_main_collect:gains"));
        BuildTrails();
    }

    /// <summary>From each cell an ingot flies into the bowl, where the trail has its origin.</summary>
    private void BuildTrails()
    {
        // Cells are numbered row by row from 0, so the remainder by Columns gives the column and
        // the quotient the row.
        int[] cells = [.. Enumerable.Range(0, Cells.Columns * Cells.Rows)];
        string clips = "part tail glow add\npart ingot ingot\npart star sparkle add\n" + string.Concat(
            cells.Select(cell =>
            {
                float x = Cells.ColumnX(cell % Cells.Columns);
                // How far the cell lies below the bowl's mouth: half the reels' height, plus the
                // 20 and the mouth's height used for the target of "frame_agate", less the cell's
                // own height above the middle. Clips count y downward, so y - 30 is a short hop up
                // before the flight to 0,0.
                float y = Cells.Height / 2 + 20 + TreasureBowl.Mouth - Cells.RowY(cell / Cells.Columns);
                // Invariant formatting keeps the decimal point; under a culture with decimal
                // commas "1.5" would become "1,5" and break the x,y pairs. The blank line at the
                // end gives each clip its line break, without which the next "anim" would run on.
                // Ingots left of the middle turn by 360, the others by -360, and the star flares
                // as the ingot fades on arrival at .9.
                return FormattableString.Invariant($"""
                    anim trail{cell} 1.1
                      ingot.move   0:{x},{y} .2:{x},{y - 30}~out .9:0,0~in
                      ingot.scale  0:.6 .2:1.15~out .9:.55
                      ingot.rotate 0:0 .2:0 .9:{(x < 0 ? 360 : -360)}
                      ingot.alpha  0:1 .88:1 .92:0
                      tail.move    0:{x},{y} .2:{x},{y - 30}~out .9:0,0~in
                      tail.scale   0:.6 .2:.5 .9:.3
                      tail.tint    0:#ffc040
                      tail.alpha   0:0 .2:.8 .9:1 1:0
                      star.scale   .85:0 .93:3~out 1:0

                    """);
            }));
        var ingot = Sprite(Texture("flying_ingot"), 110, 80, Machines.Bowl.Riches.Ingot);
        // The names count from 1 and the clips from 0, so cell 0 is "tailling_1:trail0".
        Figure(FigureKey("trail"),
            Acts(clips, [("ingot", ingot)], [.. cells.Select(cell => $"tailling_{cell + 1}:trail{cell}")]));
    }
}
