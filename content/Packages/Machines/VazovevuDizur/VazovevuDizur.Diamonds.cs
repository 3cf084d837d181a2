/*
 * Builds the hearts of the respin series with all their clips, the font and text for their values,
 * the jackpot badges, the flight of a value to the win, and the chain that binds hearts together.
 * BuildDiamonds makes the hearts and calls BuildCollection itself, while BuildChains is a separate
 * step. Each figure joins a clip text, the sprites that its parts name, and a list that ties a
 * state name to a clip. Red and gold hearts share one clip text and differ in picture, state names
 * and one extra clip.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazovevuDizur.VazovevuDizurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

// The hearts, their values and their chains.
internal sealed partial class VazovevuDizur
{
    /// <summary>What only adds light can play over a heart that goes on beating.</summary>
    private const string HeartClips = """
        part rays  rays    add
        part body  heart
        part shine heart   add
        part star1 sparkle add @-52,-40
        part star2 sparkle add @54,-24
        part star3 sparkle add @0,52
        anim appear .5                         // in place of the symbol that has landed, so never out of sight
          body.scale  0:1 .3:1.2~out .65:.95 1:1
          shine.scale 0:1 .3:1.2~out .65:.95 1:1
          shine.alpha 0:0 .25:.8 1:0
        anim beat 1.1 loop                     // fifteen may beat at once, so there is nothing else in it
          body.scale  0:1 .1:1.1~out .24:1 .36:1.07~out .56:1 1:1
        anim win 3
          rays.scale  0:.2 .1:.9~out .9:1 1:.3
          rays.alpha  0:0 .08:.8 .9:.8 1:0
          rays.rotate 0:0 1:90~linear
          rays.tint   0:#902040 .5:#a04020 1:#902040
          body.scale  0:1 .04:1.22~out .1:1.02 .15:1.15~out .22:1 .36:1 .4:1.22~out .46:1.02 .51:1.15~out .58:1 .7:1 .74:1.22~out .8:1.02 .85:1.15~out .92:1
          shine.scale 0:1 .04:1.22~out .1:1.02 .15:1.15~out .22:1 .36:1 .4:1.22~out .46:1.02 .51:1.15~out .58:1 .7:1 .74:1.22~out .8:1.02 .85:1.15~out .92:1
          shine.alpha 0:0 .04:.6 .12:0 .36:0 .4:.6 .48:0 .7:0 .74:.6 .82:0
          star1.scale .04:0 .1:1.2 .2:0 .4:0 .46:1.2 .56:0
          star2.scale .16:0 .24:1.3 .34:0 .74:0 .8:1.3 .9:0
        anim grow .6
          shine.scale 0:1 1:1.35~out
          shine.alpha 0:.9 1:0
          star1.scale 0:0 .3:1.2 .8:0
          star2.scale .2:0 .5:1.3 1:0
        anim grow_more .8                      // fifteen at once, whose light adds up
          rays.scale  0:.3 .4:.7~out 1:.8
          rays.alpha  0:0 .2:.5 1:0
          rays.tint   0:#903040 1:#903040
          shine.scale 0:1 .4:1.3~out 1:1.4
          shine.alpha 0:.6 1:0
          star1.scale 0:0 .3:1.1 .7:0
          star2.scale .1:0 .4:1.1 .8:0
          star3.scale .2:0 .5:1.1 .9:0
        anim grow_most 1
          rays.scale  0:.4 .3:.9~out 1:1
          rays.alpha  0:0 .1:.6 .6:.6 1:0
          rays.tint   0:#a05030 1:#a05030
          rays.rotate 0:0 1:60~linear
          shine.scale 0:1 .3:1.45~out 1:1.5
          shine.alpha 0:.6 1:0
          star1.scale 0:0 .25:1.3 .6:0
          star2.scale .1:0 .35:1.3 .7:0
          star3.scale .2:0 .45:1.3 .8:0
        anim collect .5                        // over the value, which is being counted
          body.alpha  0:0 1:0
          rays.scale  0:.6 1:1.2~out
          rays.alpha  0:0 .2:.25 1:0
          shine.scale 0:1 1:1.4~out
          shine.alpha 0:.25 1:0
          star1.scale 0:0 .4:.6 1:0
          star3.scale .2:0 .6:.7 1:0
        anim give 1
          rays.scale  0:.3 .4:1.3~out 1:1.5
          rays.alpha  0:0 .2:1 1:0
          rays.rotate 0:0 1:80~linear
          body.scale  0:1 .15:1.3~out .3:1.05 .45:1.2~out .6:1 1:1
          shine.scale 0:1 .15:1.3~out .3:1.05 .45:1.2~out .6:1 1:1
          shine.alpha 0:0 .15:.8 .3:0 .45:.6 .7:0
        """;

    /// <summary>
    /// The state names and asset keys written here are what the rest of the game looks up, so they
    /// must not be tidied or respelled. In the clip texts the key times run from 0 to 1 whatever
    /// the clip's length, so changing a length keeps the rhythm.
    /// </summary>
    private void BuildDiamonds()
    {
        foreach (var (color, id, symbol) in (ReadOnlySpan<(string, int, MachineSymbol)>)[("red", RedId, Red),
            ("gold", GoldId, Gold)])
        {
            // The picture fills one cell and serves both the body and its shine. The two parts
            // therefore need the same scale keys wherever the shine is meant to lie exactly on the
            // heart.
            var picture = Symbol(Texture("heart_" + color), Layout.CellWidth, Layout.CellHeight, symbol);
            // Each entry reads as state name, colon, clip name. The clip must exist in HeartClips:
            // respin_add_num_red_full_1, for example, plays grow_more. The give clip is not
            // listed, as only one colour uses it.
            var acts = Acts(HeartClips, [("heart", picture)],
                $"respin_appear_{color}:appear", $"respin_win_{color}:win", $"respin_loop_{color}:beat",
                $"respin_add_num_{color}:grow", $"respin_add_num_{color}_full_1:grow_more",
                $"respin_add_num_{color}_full_2:grow_most",
                $"respin_collect_start_{color}:collect");
            // Gold hearts get one more act, which plays give when a jackpot is collected. It is
            // made from the same text and picture, so that it matches the others.
            Figure($"{Prefix}animation__heart_{color}", id == GoldId
                ? [.. acts, .. Acts(HeartClips, [("heart", picture)], "respin_collect_start_gold_jackpot:give")]
                : acts);
        }
        // The font is made from these characters alone, so a value's text has to keep to digits,
        // the point and K, M or B.
        var digits = NumberFont(Prefix + "font__bonus", Theme.LoudWords(Material.Ebony), 34, "0123456789.KMB");
        // The size equals the one that the font was made with. A long value is fitted to the 112
        // by 46 box instead of wrapping, and the text takes no touches, so it does not block what
        // lies under it.
        Prefab(Node("bonus_text", 112, 46).Has<Text>(text =>
            (text.Font, text.FontSize, text.BestFit, text.Wrap, text.IsTouchable) = (digits, 34, true, false, false)));
        foreach (string tier in JackpotPlate.FourTiers)
        {
            JackpotBadge(Prefix + "symbol__" + tier, tier);
        }
        BuildCollection();
        // The area is one cell wide and as high as the reels, so the effect covers a single reel.
        Effect(Prefix + "particles__prefabs__speed_ptc", Glitter(Layout.CellWidth, Layout.Height, 60),
            Embers("#ff5070", Layout.CellWidth, Layout.Height, 40));
        // This one spreads over the whole width of the reels. Its hearts do not add light, which
        // would wash out their red against a bright ground. All 50 start at once, fly apart and
        // are drawn down by gravity. Their last colour is white with no alpha, so they fade
        // without changing hue.
        Effect(
            Prefix + "particles__prefabs__full_bonus_ptc",
            Glitter(Layout.Width, Layout.Height, 90),
            Burst("#ffd060", 120),
            new ParticleData("hearts")
            {
                Sprite = Sprite(Texture("tiny_heart"), 40, 38, RedHeart),
                AddsLight = false,
                Bursts = [new(0, 50)],
                Duration = .1f,
                Life = new(1, 1.8f),
                Speed = new(200, 900),
                Gravity = new(0, -500),
                Scale = new(.6f, 1.3f),
                Spin = new(-160, 160),
                ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
            });
    }

    /// <summary>A heart that flies to the win with a value, and the light with which it arrives.</summary>
    private void BuildCollection()
    {
        // The clip has no move track: it only scales and turns the heart, so the path of the
        // flight has to come from whatever plays it.
        Figure(Prefix + "animation__tail", Acts(
            """
            part glow  glow add
            part heart heart
            part star1 sparkle add @-16,10
            part star2 sparkle add @18,-8
            anim fly .6
              glow.scale   0:.4 .3:1 1:.8
              heart.scale  0:.6 .3:1~out 1:.7
              heart.rotate 0:0 1:360~linear
              star1.scale  0:0 .2:1 .5:0 .8:1 1:0
              star2.scale  .2:0 .4:1.2 .7:0
            """,
            [("heart", Sprite(Texture("small_heart"), 56, 52, RedHeart))],
            "bonus_respin_cillect_tail:fly"));
        // No sprites are passed, because rays and glow are known by name without being listed, as
        // sparkle is in the clip above. The glow's last scale of 3,1 widens it into a flat streak.
        Figure(Prefix + "animation__arrival", Acts(
            """
            part rays  rays add
            part glow  glow add
            anim flash .5
              rays.scale  0:.3 1:1.3~out
              rays.alpha  0:1 1:0
              glow.scale  0:.6 1:3,1~out
              glow.alpha  0:1 1:0
            """,
            [],
            "respin_win:flash"));
    }

    /// <summary>Pieces for the edges of a cell, each drawn in the way that the chain runs: clockwise.</summary>
    private void BuildChains()
    {
        // This is the margin at both ends of a piece. It leaves room for links that reach past the
        // corner of a cell, and neighbouring pieces overlap there instead of showing a gap.
        const float overlap = 10;
        const float width = 38;
        // An upright piece is 138 + 2 * 10 = 158 long. Its chain runs from 10 to 148, which is
        // just the height of the cell.
        var (across, down) = (Layout.CellWidth + 2 * overlap, Layout.CellHeight + 2 * overlap);
        // The name goes only into the key: right and left get the same picture, and so do down, up
        // and point. The ring is what sets start and end apart.
        foreach (var (name, isUpright, hasRing) in (ReadOnlySpan<(string, bool, bool)>)
            [
                ("right", false, false), ("down", true, false), ("left", false, false), ("up", true, false),
                ("point", true, false),
                ("start", false, true), ("end", true, true),
            ])
        {
            var size = isUpright ? new SKSize(width, down) : new SKSize(across, width);
            Sprite($"{Prefix}base__lock__{name}", size.Width, size.Height, canvas =>
            {
                // Turns a distance along the piece into a point on its centre line, so one drawing
                // serves both directions.
                SKPoint At(float place) => isUpright ? new(width / 2, place) : new(place, width / 2);
                using var line = Shapes.Sag(At(overlap), At((isUpright ? down : across) - overlap), 0);
                Tubes.DrawChain(canvas, line, 17, Material.PolishedGold);
                if (hasRing)
                {
                    // The ring closes the near end of the line: the left end of start and the top
                    // end of end. It is drawn after the chain and so lies over the first link.
                    using var ring = Shapes.Circle(At(overlap), 8);
                    Tubes.Draw(canvas, ring, 4, Material.Gold);
                }
            });
        }
        // The padlock drops from 2.4 times its size and strikes at .12 of the clip. Shine and
        // stars wait for that moment, so a change to the landing time must move them too.
        Figure(Prefix + "animation__lock", Acts(
            """
            part rays  rays add
            part lock  lock @0,14
            part shine lock add @0,14
            part star1 sparkle add @-20,0
            part star2 sparkle add @22,26
            anim shut 2
              rays.scale  .1:0 .2:.6~out .4:.7
              rays.alpha  .1:0 .14:1 .4:0
              lock.scale  0:2.4 .12:.9~in .18:1.12~out .24:1 1:1
              lock.rotate 0:-40 .12:0~in .2:12 .28:-9 .36:5 .44:0 1:0
              shine.scale .12:1 .3:1.5~out
              shine.alpha 0:0 .12:.9 .3:0
              star1.scale .14:0 .24:1.2 .36:0
              star2.scale .24:0 .34:1.2 .46:0
            """,
            [("lock", Sprite(Texture("small_lock"), 62, 78, Padlock))],
            "lock_dia:shut"));
    }
}
