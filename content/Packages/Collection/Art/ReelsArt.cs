/*
 * Draws the cabinet of the collection's slot machine and lists the symbols for its reels.
 * DrawCabinet works from back to front on top of StudyArt's stage, and nearly all its parts are
 * placed from Window, so the cabinet moves with it. Symbols are motifs that paint themselves into
 * whatever box they are given.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Collection;

/// <summary>The top machine: a clockwork cabinet of mahogany and brass, and its symbols.</summary>
internal static class ReelsArt
{
    /// <summary>The reels' window on the screen, from the top left.</summary>
    public static readonly SKRect Window = Shapes.Box(640, 384, 508, 435);

    /// <summary>By id, as the server numbers them.</summary>
    public static readonly Motif[] Symbols =
    [
        OnMedallion("crown", Material.Ruby),
        OnMedallion("owl", CollectionStyle.Plum.Darker(-.1f)),
        new((canvas, box) => CardArt.DrawClosedPack(
            canvas, Shapes.Box(box.MidX, box.MidY, box.Height * .72f, box.Height * .94f), isTop: false)),
        Motif.Icon("gem-stone").Zoomed(.9f, -.04f).With(Motif.Word("VIP", HouseStyle.GoldNumbers), .5f, .78f, .6f),
        Motif.Icon("hourglass-done").Zoomed(.92f, -.02f).With(Motif.Word("XP", HouseStyle.WhiteText), .5f, .76f, .46f),
        Motif.Icon("compass").Zoomed(.88f),
        Motif.Icon("magnifying-glass-tilted-left").Zoomed(.84f),
    ];

    /// <summary>
    /// Window is fixed while the cogs and the sign are centred on box.MidX, so the box has to have
    /// its middle at 640 for the two to line up.
    /// </summary>
    public static void DrawCabinet(SKCanvas canvas, SKRect box)
    {
        StudyArt.DrawStage(canvas, box, CollectionStyle.Plum, CollectionStyle.Wine.Darker(-.08f));
        var body = new SKRect(Window.Left - 74, 30, Window.Right + 74, box.Bottom - 14);
        // The cogs come before the body, which hides their inner halves: the upper one is centred
        // 4 outside the cabinet's edge.
        Ornament.DrawPair(canvas, "cog", Shapes.Box(body.Left - 4, 150, 130, 130), box.MidX, Material.Brass);
        Ornament.DrawPair(canvas, "cog", Shapes.Box(body.Left - 10, 560, 96, 96), box.MidX, Material.Copper);
        using var shape = Cuts.Arched(70)(body);
        Piece.Draw(canvas, shape, CollectionStyle.Mahogany, 12);
        Tubes.Draw(canvas, shape, 7, Material.Gold);
        foreach (var post in Window.Flanks(30, 30))
        {
            Posts.DrawColumn(canvas, post, CollectionStyle.Peacock, Material.Gold);
        }
        Piece.Draw(canvas, new SKRect(body.Left - 20, Window.Bottom + 16, body.Right + 20, box.Bottom + 10),
            CollectionStyle.Mahogany.Darker(.08f), 9, 12);
        Piece.Draw(canvas, Window.Shrink(-6), Material.Ebony, 2);
        for (int reel = -1; reel <= 1; reel++)
        {
            using var paper = Paints.VerticalGradient(
                Window.Top, Window.Bottom, SKColor.Parse("#8c6838"), SKColor.Parse("#f4e2b4"), SKColor.Parse("#fff8e4"),
                SKColor.Parse("#f4e2b4"), SKColor.Parse("#8c6838"));
            // Three strips of 168 at steps of 175 leave gaps of 7, through which the ebony shows.
            // Together they span 518, which is 5 more than the window on each side; the gold rim
            // drawn next covers that.
            canvas.DrawRect(Shapes.Box(Window.MidX + reel * 175, Window.MidY, 168, Window.Height), paper);
        }
        using var rim = Shapes.Border(Window.Shrink(-14), 14, 14);
        Piece.Draw(canvas, rim, Material.Gold, 6);
        using var line = Paints.Stroke(SKColor.Parse("#b0c41c14"), 3);
        // The height of 146 is about a third of the window's 435, which frames the middle of the
        // reels.
        canvas.DrawRoundRect(Shapes.Box(Window.MidX, Window.MidY + 3, Window.Width - 4, 146), 6, 6, line);
        CollectionStyle.DrawSign(canvas, Shapes.Box(box.MidX, 46, 460, 72), "Curio Reels");
    }

    /// <summary>
    /// The medallion is the motif's base and the icon is laid over it at .72 of the size.
    /// </summary>
    private static Motif OnMedallion(string icon, Material enamel) =>
        new Motif((canvas, box) => Medallion.Draw(canvas, box.Center(), box.Height * .48f, Material.Gold, enamel))
            .With(icon, size: .72f);
}
