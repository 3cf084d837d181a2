/*
 * Builds the progress bar with its safe, pig and map button, and registers the animations and
 * particles that play on it. Nothing here counts pigs: the progress picture is only made fillable,
 * and the amount is left to the game. The pictures share the track's size and its offset, so that
 * fill, words and lock lie exactly over one another, and their order in the prefab decides which
 * covers which.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The bar that the pigs fill, and the coins that fly to it.
internal sealed partial class RorevUdodid
{
    /// <summary>The game lets its light sweep from the left end over a track of this length.</summary>
    private const float TrackWidth = 484;

    private const float TrackHeight = 28;
    /// <summary>
    /// The track is moved right to make room for the map button. It runs from 24 - 242 = -218 to
    /// 266, and what stands at its ends is placed from those edges.
    /// </summary>
    private const float TrackX = 24;

    private void BuildBar()
    {
        // The safe becomes picture 1 and the four banks 2 to 5, the same numbers that the map
        // gives its boxes. ToArray makes all five at once, though only the first is placed in the
        // bar below.
        var boxes = ((Motif[])[Treasure.ShutSafe.Zoomed(1.15f), .. Banks])
            .Select((box, index) => Sprite($"{Prefix}base__collect_coins_box_{index + 1}", 92, 72, canvas =>
                box.Draw(canvas, SKRect.Create(8, 6, 76, 62))))
            .ToArray();
        var progress = Prop("progress", TrackWidth, TrackHeight, DrawFill);
        // A filled image can be shown in part, which lets the bar grow without squeezing its
        // coins. The line relies on Prop giving the node an image.
        progress.Get<Engine.Image>()!.Kind = Engine.ImageKind.Filled;
        Prefab(LetTouchesThrough(Node("map_progress_bar").With(
            Picture("bg", Drawing("bar", 660, 72, DrawBar)).At(TrackX, 0),
            progress.At(TrackX, 0),
            Picture("words", Drawing("bar_words", TrackWidth, TrackHeight, DrawWords)).At(TrackX, 0),
            Node("progress_sweep_light").At(TrackX - TrackWidth / 2, 0),
            Prop("lock_bg", TrackWidth + 8, TrackHeight + 8, DrawLock).At(TrackX, 0),
            Actor("pig_icon", PiggyKey, "pig_trot").Scaled(.5f).At(TrackX - TrackWidth / 2 - 30, 2),
            Picture("current_point", boxes[0]).At(TrackX + TrackWidth / 2 + 38, 2),
            CabinetButton("i_btn", "MAP", width: 84, height: 42).At(-338, 0))));

        // The star is brightest at .85, about .6 seconds in, while the light is already fading out
        // at the right end.
        const string sweep = """
            part light glow    add
            part star  sparkle add
            anim jindutiao_saoguang .7
              light.move  0:-230,0 1:230,0
              light.scale 0:.5,.16 1:.5,.16
              light.alpha 0:0 .2:1 .8:1 1:0
              star.move   0:-230,0 1:236,0
              star.scale  0:0 .7:.6 .85:1 1:0
            """;
        Animate(sweep, [], "jindutiao_saoguang");

        // The light repeats the keys of the coin's move, so that the glow stays on the coin;
        // change both together. The coin's width goes through zero to -1 and back between .16 and
        // .34, which looks like a flip.
        const string flight = """
            part light glow add
            part coin  coin
            anim jinbi_shouji .833
              coin.scale  0:0 .16:1.15~out .24:-1,1.1 .34:1.1 .44:1 1:.6
              coin.move   0:-19,-40 .22:-10,-62~out .44:0,-20 1:0,0
              light.move  0:-19,-40 .22:-10,-62~out .44:0,-20 1:0,0
              light.scale 0:0 .2:.5 1:.3
              light.tint  0:#ffc040 1:#ffc040
            """;
        // Only the coin needs a picture from here; the glow is a part that the scripts can name
        // without one.
        Animate(flight, new() { ["coin"] = CoinPicture(56) }, "jinbi_shouji");
        Effect(Particles("pig_lizi_tuowei"), Glitter(50, 50, 30));
        Effect(Particles("jindutiao_shouji"), Glitter(TrackWidth, TrackHeight, 24));
        Effect(Particles("pig_jiesuo"), Glitter(TrackWidth, 50, 70));
        Effect(Particles("shoujiman"), Glitter(TrackWidth, 70, 120));
        Effect(Particles("jindutiao_baoxiangui_zhadian"), Burst("#ffd040", 36));
    }

    private static void DrawBar(SKCanvas canvas, SKRect box)
    {
        var track = Shapes.Box(box.MidX, box.MidY, TrackWidth, TrackHeight);
        // The housing is the track plus 70 at each end and 11 above and below, so 624 by 50, which
        // still fits the picture of 660 by 72.
        using var housing = Cuts.Pill(SKRect.Inflate(track, 70, 11));
        Piece.Draw(canvas, housing, PinkDoor.Enamel, 10);
        Plaque.DrawDark(canvas, track.Shrink(-4), Cuts.Pill, Material.Gold, 4, Material.Sapphire.Darker(.2f));
    }

    /// <summary>They lie over the coins, which would cut them off in the middle.</summary>
    private static void DrawWords(SKCanvas canvas, SKRect box)
    {
        var line = SKRect.Inflate(box, -60, -7);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
        using var shade = new SKPaint { Color = SKColors.Black.WithAlpha(120), MaskFilter = blur };
        // The blurred shade goes under the words, to keep them readable on both the dark track and
        // the bright fill.
        canvas.DrawRoundRect(SKRect.Inflate(line, 4, 0), 8, 8, shade);
        Base.PlainWords.Draw(canvas, "COLLECT PIGS TO OPEN THE NEXT SAFE", line);
    }

    /// <summary>Coins lie at both ends, and the words between them on enamel.</summary>
    private static void DrawFill(SKCanvas canvas, SKRect box)
    {
        using var shape = Cuts.Pill(box);
        Emboss.Draw(canvas, shape, Material.Amber.Darker(.1f), 10);
        // The second coin at each end lies 17 further in than the first and overlaps it; the clip
        // keeps them all inside the round ends. The right pair comes into view only when the bar
        // is about nine tenths full.
        Layers.Clipped(canvas, shape, () =>
        {
            for (int coin = 0; coin < 2; coin++)
            {
                CoinArt.Draw(canvas, new SKPoint(box.Left + 14 + coin * 17, box.MidY), 13);
                CoinArt.Draw(canvas, new SKPoint(box.Right - 14 - coin * 17, box.MidY), 13);
            }
        });
    }

    private static void DrawLock(SKCanvas canvas, SKRect box)
    {
        // The box is 4 larger than the track on every side, which is the size of the dark plate in
        // DrawBar, so the lock covers fill and words entirely.
        Plaque.DrawDark(canvas, box, Cuts.Pill, Material.Silver, 3, Material.Iron);
        Ornament.Draw(canvas, "padlock", Shapes.Box(44, box.MidY, 26, 26), Material.Gold);
        // Moved 16 to the right, the words run from 72 to 452 and clear the padlock, which ends at
        // 57.
        Base.PlainWords.Draw(canvas, "RAISE YOUR BET TO COLLECT PIGS", Shapes.Box(box.MidX + 16, box.MidY, 380, 16));
    }
}
