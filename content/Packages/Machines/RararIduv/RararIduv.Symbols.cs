/*
 * Makes the sprites and animated figures that appear on the reels. BuildSymbols draws each symbol
 * of ReelSet at the size of a cell and again at the size of the giant, then passes both sets on,
 * so that small and giant acts of one symbol share a figure or a pair of them. The symbol's place
 * in ReelSet decides how it is treated: 0 is the scatter, 1 the wild, 2 the bonus, 3 to 5 are
 * animals and letters start at 6. DrawGiant, BuildCritter and the rank figure all rely on that
 * order.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RararIduv;

// Every symbol in its two sizes, and what plays on the reels.
internal sealed partial class RararIduv
{
    private const string SymbolKeys = "rovav__rarariduv__symbol__";

    /// <summary>
    /// The shine is the same picture added on top of the body, so its scale and rotation keys
    /// repeat the body's; if they differed, the light would slide off the symbol. In win it flashes
    /// three times, at .5, .4 and .3, each weaker than the last.
    /// </summary>
    private const string BonusClips = """
        part body  symbol
        part shine symbol add
        anim appear .45
          body.scale  0:1.35 .4:.9,.86~out .7:1.06 1:1
          shine.scale 0:1.35 .4:.9,.86~out .7:1.06 1:1
          shine.alpha 0:.7 1:0
        anim loop 1.8 loop
          shine.alpha 0:0 .5:.28 1:0
        anim rest 1 loop
          body.alpha  0:1
        anim win 2
          body.rotate wave -14 14 4
          body.scale  0:1 .12:1.22~out .88:1.16 1:1
          shine.rotate wave -14 14 4
          shine.scale 0:1 .12:1.22~out .88:1.16 1:1
          shine.alpha 0:0 .12:.5 .3:0 .5:.4 .7:0 .85:.3 1:0
        anim light .8
          body.scale  0:1 .3:1.16~out 1:1
          shine.scale 0:1 .3:1.16~out 1:1
          shine.alpha 0:0 .3:.7 1:0
        """;

    /// <summary>
    /// The small letters wobble, while the giant ones use glow, which leaves the body still and
    /// only lights it. As with the bonus, the shine's scale keys must equal the body's.
    /// </summary>
    private const string RankClips = """
        part body  symbol
        part shine symbol add
        anim wobble 2                           // like jelly
          body.scale  0:1 .08:1.25,.75 .2:.9,1.25~out .32:1.18,.92 .44:1.02,1.16 .56:1.14,1.04 .8:1.1 1:1
          shine.scale 0:1 .08:1.25,.75 .2:.9,1.25~out .32:1.18,.92 .44:1.02,1.16 .56:1.14,1.04 .8:1.1 1:1
          shine.alpha 0:0 .2:.4 .5:0 .7:.25 1:0
        anim glow 2
          shine.alpha 0:0 .2:.35 .5:0 .7:.25 1:0
        """;

    private void BuildSymbols()
    {
        // The sprites come back in the order of ReelSet, so an id is also an index into this list.
        // Id 7 is named rarariduv_07 here and rarariduv_big_07 among the giants.
        var small = Symbols(SymbolKeys + "rarariduv_{0:00}", Cells, ReelSet);
        Sprite[] giants = [.. ReelSet.Select((_, id) =>
            Sprite($"{SymbolKeys}rarariduv_big_{id:00}", Giant.Width, Giant.Height, canvas => DrawGiant(canvas, id)))];
        // The fourth argument ends the giant's act names, and it differs: xiaoxiong_win becomes
        // xiaoxiong_win2, but ji becomes ji_2. Only the scatter has an act for its appearance.
        BuildCritter(Critter.Scatter, "scatter", "xiaoxiong_win", "2", "xiaoxiong_appear");
        BuildCritter(Critter.Cupcake, "wild", "weild_win", "2");
        BuildCritter(Critter.Chick, "ji", "ji", "_2");
        BuildCritter(Critter.Hedgehog, "ciwei", "ciwei", "_2");
        BuildCritter(Critter.Snail, "woniu", "woniu", "_2");
        // RankNames begins with the symbol at id 6, hence the offset. A rank "K" would give the
        // acts "k" and "k_2".
        Figure(Figures + "normal_item", [.. RankNames.SelectMany((rank, index) => (Act[])
        [
            .. Acts(RankClips, [("symbol", small[6 + index])], rank.ToLowerInvariant() + ":wobble"),
            .. Acts(RankClips, [("symbol", giants[6 + index])], rank.ToLowerInvariant() + "_2:glow"),
        ])]);
        BuildBonus(small[2], giants[2]);
        // A dark film the size of one cell. Its alpha of b0, about 69 percent, lets the symbol
        // beneath show through.
        Sprite(SymbolKeys + "item_black", Cell.Width, Cell.Height, canvas => canvas.Clear(SKColor.Parse("#b0180620")));
        Sprite(SymbolKeys + "free_add_3", 300, 210, canvas =>
        {
            // The game hangs the picture just below the bear's middle, so the plate lies at its foot.
            var plate = Shapes.Box(150, 164, 280, 68);
            Theme.Cabinet.DrawPlate(canvas, plate, Material.Ruby);
            // The words are fitted into 232 by 38, which is the plate of 280 by 68 less 24 at each
            // side and 15 above and below. The number is the same one the pay table tells.
            Theme.LoudWords(Material.Ruby)
                .DrawByInk(canvas, $"+{Facts.Data["spinsPerGiant"]} SPINS", SKRect.Inflate(plate, -24, -15));
        });
        Figure(Figures + "speed_up", LightFrames("zhongxian", "jiasu", Cells, SKColor.Parse("#ff50c0"))[1]);
        BuildHitFrame();
    }

    /// <summary>
    /// A thin cane around a winning cell, whose stripes seem to run. The common frame would hide so small a symbol.
    /// </summary>
    private void BuildHitFrame()
    {
        // The two pictures take turns for half of the loop each, and hold makes them switch at
        // once where a fade would blur the stripes.
        const string clips = """
            part first  first
            part second second
            anim run .5 loop
              first.alpha  0:1 .5:0~hold
              second.alpha 0:0 .5:1~hold
            """;
        // A dash and its gap are 7 + 11 = 18 long, so a phase of 9 moves the stripes by exactly
        // half a period. Both switches of the loop are then equal steps, and the stripes seem to
        // run.
        Figure(Figures + "hit_line_frame", Acts(clips, [("first", Draw(0)), ("second", Draw(9))], "zhongxian:run"));

        Sprite Draw(int phase) => Sprite(Texture("hit_frame_" + phase), 122, 90, canvas =>
        {
            // The path lies 4 inside the sprite, half the width of the outline, so that the stroke
            // is not cut off at the edge.
            using var edge = Shapes.RoundRectangle(SKRect.Create(122, 90).Shrink(4), 14);
            using var outline = Paints.Stroke(SKColor.Parse("#500820"), 8);
            using var cane = Paints.Stroke(SKColor.Parse("#ffe838"), 5.5f);
            using var stripes = Paints.Stroke(SKColor.Parse("#ff3060"), 5.5f);
            // Butt caps keep each dash 7 long; round ones would lengthen it and eat into the
            // yellow gaps.
            using var dashes = SKPathEffect.CreateDash([7, 11], phase);
            (stripes.PathEffect, stripes.StrokeCap) = (dashes, SKStrokeCap.Butt);
            // The order matters: the wide dark outline goes first, the yellow cane over it leaves
            // 1.25 of dark on either side, and the red dashes cover parts of the yellow.
            Array.ForEach([outline, cane, stripes], paint => canvas.DrawPath(edge, paint));
        });
    }

    /// <summary>
    /// Paints one giant symbol at full size, for any id in ReelSet. The test for 2 must come before
    /// the one for less than 6, which takes the wild and the animals.
    /// </summary>
    private void DrawGiant(SKCanvas canvas, int id)
    {
        var box = SKRect.Create(Giant);
        if (id == 0)
        {
            Puppet.DrawStill(canvas, box, Giant.Height, Critter.Scatter.In(Theme, Giant, hasWord: false));
        }
        else if (id == 2)
        {
            Theme.Cabinet.DrawTile(canvas, box.Shrink(2), Material.Ruby, () =>
                SymbolArt.Draw(canvas, Bonus, Theme, box.Shrink(6)));
        }
        else if (id < 6)
        {
            ReelSet[id].Draw(canvas, Theme, box);
        }
        else
        {
            string rank = RankNames[id - 6];
            Theme.Cabinet.DrawTile(canvas, box.Shrink(2), Theme.Ranks.Faces[rank], () =>
            {
                // Darkens the coloured face by about 44 percent before the sprinkles and the
                // letter are drawn, so that these stand out.
                canvas.DrawColor(SKColor.Parse("#70100420"), SKBlendMode.SrcOver);
                Sweets.DrawSprinkles(canvas, box, 46, 13);
                SymbolArt.Draw(canvas, ReelSet[id], Theme, box);
            });
        }
    }

    /// <param name="giant">Ends the names of the giant's acts.</param>
    private void BuildCritter(Critter critter, string key, string win, string giant, string? appear = null)
    {
        Character(Figures + key, Clips(""), critter.In(Theme, Cell));
        Character(Figures + key + "_big", Clips(giant), critter.In(Theme, Giant, hasWord: appear is null));

        // Writes the clip text. Each line belongs to the last "anim" above it, so the word's line
        // has to follow the win before the appearance opens a new clip. For the chick's giant it
        // starts with "anim ji_2 2", where the last 2 is the length.
        string Clips(string ending) =>
            $"anim {win}{ending} 2\n{critter.Win}\n" + (critter.Word is null ? "" : "  word.scale wave 1 1.14 3\n")
            + (appear is null ? "" : $"anim {appear}{ending} .5\n  head.scale 0:.6 .45:1.3~out 1:1\n");
    }

    private void BuildBonus(Sprite small, Sprite giant)
    {
        Symbol(SymbolKeys + "respin_bonus", Cell.Width, Cell.Height, Bonus);
        // Several act names share one clip, as bonus_loop and bonus_respin_loop do. The giant only
        // lights up where the small one drops in or swings: bonus_appear2 and bonus_chufa2 both
        // play light.
        Figure(Figures + "bonus_zhuanchang",
        [
            .. Acts(BonusClips, [("symbol", small)],
                "bonus_appear:appear", "bonus_loop:loop", "bonus_loop_dyz:rest", "bonus_chufa:win",
                "bonus_free_chufa:light",
                "bonus_respin_appear:appear", "bonus_respin_loop:loop", "bonus_respin_loop_dyz:rest"),
            .. Acts(BonusClips, [("symbol", giant)],
                "bonus_appear2:light", "bonus_loop2:loop", "bonus_loop2_dyz:rest", "bonus_chufa2:light",
                "bonus_free_chufa2:light"),
            ChocolateDoors(),
        ]);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            Sprite($"{SymbolKeys}rarariduv_{tier}", 112, 52,
                canvas => DrawTier(canvas, Shapes.Box(56, 26, 96, 36), tier));
            Sprite($"{SymbolKeys}rarariduv_big_{tier}", 270, 110, canvas =>
                DrawTier(canvas, Shapes.Box(135, 55, 244, 86), tier));
        }
    }

    /// <summary>
    /// All measures are shares of the box, so one drawing serves the cell, the giant and the
    /// jackpot popup. In a box of 96 by 36 the words get about 71 by 17.
    /// </summary>
    private void DrawTier(SKCanvas canvas, SKRect box, string tier)
    {
        Plaque.DrawDark(canvas, box, Cuts.Pill, Sweets.Sugar, box.Height * .09f, JackpotPlate.ColorOf(tier));
        Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(),
            SKRect.Inflate(box, -box.Width * .13f, -box.Height * .26f));
    }
}
