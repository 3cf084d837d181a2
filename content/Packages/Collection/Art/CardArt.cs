/*
 * Paints the parts of a collector's card, the album covers and the packs onto a canvas it is
 * given. A card is not painted in one go: picture or blank, frame and star are separate drawings
 * that CollectionCards stacks, so their measures have to agree. Packs are split in the same way
 * into a body and a flap, which share one box. The class keeps no state besides its constants and
 * tables, and each method disposes of the paths and paints it makes.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Collection;

/// <summary>Cards, their packs and the albums' covers.</summary>
internal static class CardArt
{
    public const float Width = 170;
    public const float Height = 226;

    /// <summary>
    /// The frame's window is 170 - 18 = 152 wide and 226 - 54 = 172 high, so a picture is 4 larger
    /// each way and tucks 2 under the frame on every side. Change it together with the window in
    /// DrawFrame.
    /// </summary>
    public static readonly SKSize PictureSize = new(156, 176);
    /// <summary>
    /// CollectionCards repeats this radius of 13 for its dark overlay, which has to cover the same
    /// outline.
    /// </summary>
    public static readonly Cut Form = Cuts.Round(13);

    /// <summary>The kinds of cards, by their names in keys.</summary>
    public static readonly (string Name, Material Metal, Material Cloth)[] Kinds =
    [
        ("normal", Material.Cream, CollectionStyle.Peacock), ("gold", Material.PolishedGold, CollectionStyle.Wine),
        ("top", Material.Violet, CollectionStyle.Plum),
    ];

    /// <summary>
    /// Needs a card number within album.Cards. The vignette comes before the motif, so it darkens
    /// the land but not the subject.
    /// </summary>
    public static void DrawPicture(SKCanvas canvas, AlbumLook album, int card)
    {
        var land = new Scenery(canvas, PictureSize);
        album.Land(land, card + 1);
        land.Vignette("#50000000");
        album.Cards[card].Draw(canvas, Shapes.Box(PictureSize.Width / 2, PictureSize.Height * .55f, 134, 134));
    }

    /// <summary>What a card shows until the player has it.</summary>
    public static void DrawBlank(SKCanvas canvas, SKRect box, Material cloth)
    {
        CollectionStyle.FillWithDamask(canvas, box, cloth, 40);
        // The keyhole sits 8 below the middle. It is filled first and stroked second, so the
        // lighter edge stays whole.
        using var keyhole = Shapes.FromSvg(
            "M50 0A26 26 0 0 1 63 48L74 100H26L37 48A26 26 0 0 1 50 0Z", Shapes.Box(box.MidX, box.MidY + 8, 46, 76));
        using var dark = Paints.Fill(cloth.Darkest.Fade(.75f));
        using var edge = Paints.Stroke(cloth.ColorAt(.62f).Fade(.7f), 3);
        canvas.DrawPath(keyhole, dark);
        canvas.DrawPath(keyhole, edge);
    }

    /// <summary>The border and the plate for the name; the window for the picture stays open.</summary>
    public static void DrawFrame(SKCanvas canvas, SKRect box, Material metal, Material cloth)
    {
        // The 45 kept free at the bottom holds the name's plate. On a card 226 high the window
        // ends at 181 and the plate runs from 186 to 219.
        var window = new SKRect(box.Left + 9, box.Top + 9, box.Right - 9, box.Bottom - 45);
        using var outer = Form(box);
        using var opening = Cuts.Notched(8)(window);
        // Cutting the window out of the outline makes one shape with a hole, so whatever lies
        // below the frame shows through.
        using var frame = Shapes.Subtract(outer, opening);
        Piece.Draw(canvas, frame, metal, 4);
        Plaque.DrawDark(canvas, new SKRect(window.Left - 1, window.Bottom + 5, window.Right + 1, box.Bottom - 7),
            Cuts.Round(7), metal, 2, cloth);
    }

    public static void DrawStar(SKCanvas canvas, SKRect box, Material metal) =>
        Piece.Draw(canvas, Shapes.Star, box, metal, 5);

    /// <summary>
    /// Built from back to front: back cover, pages, front cover, spine, gold line, cameo, name.
    /// </summary>
    public static void DrawCover(SKCanvas canvas, SKRect box, AlbumLook album)
    {
        // The front is 9 narrower and 5 shorter than the box, and the pages end 3 short of it.
        // That leaves a strip of cream 6 wide at the right and 2 high at the bottom, with the back
        // cover beyond it.
        var front = box with { Right = box.Right - 9, Bottom = box.Bottom - 5 };
        var leather = album.Leather.WithGrain(Grain.Pebbled);
        Piece.Draw(canvas, box with { Top = box.Top + 6 }, leather.Darker(.2f), 3, 8);
        Piece.Draw(canvas, new SKRect(box.Left + 10, box.Top + 8, box.Right - 3, box.Bottom - 3), Material.Cream, 2);
        Piece.Draw(canvas, front, leather, 6, 8);
        Posts.DrawBanded(
            canvas, front with { Right = front.Left + 20 }, leather.Darker(.1f), Material.Gold, .14f, .5f, .86f);
        var field = new SKRect(front.Left + 28, front.Top + 10, front.Right - 9, front.Bottom - 10);
        using var outline = Cuts.Notched(11)(field);
        Tubes.Draw(canvas, outline, 3, Material.Gold);
        DrawCameo(canvas,
            Shapes.Box(field.MidX, field.Top + field.Height * .61f, field.Width * .88f, field.Width * .98f), album);
        string[] lines = album.Name.Split(' ');
        foreach (var (index, line) in lines.Index())
        {
            // One line is 42 high; several are 31 each and centred on the same point, so two lines
            // sit 15.5 above and below it. On the cover of 202 by 268 the cameo starts about 72
            // below the field's top. Two lines fit above it, but three would be 93 high.
            float height = lines.Length == 1 ? 42 : 31;
            CollectionStyle.Script.DrawByInk(canvas, line, Shapes.Box(
                field.MidX, field.Top + field.Height * .15f + (index - (lines.Length - 1) / 2f) * height,
                field.Width * .88f, height));
        }
    }

    /// <summary>
    /// Serves the cover and, by itself, the small icon. The hero is drawn after the plaque and not
    /// in its fill, so it lies over the rim.
    /// </summary>
    public static void DrawCameo(SKCanvas canvas, SKRect box, AlbumLook album)
    {
        Plaque.Draw(canvas, box, Cuts.Oval, Material.Gold, box.Width * .055f, () =>
            Plaque.FillWithRays(canvas, box, album.Leather));
        album.Cards[album.Hero].Draw(canvas, Shapes.Square(box.Center(), box.Width * .38f));
    }

    /// <summary>An envelope of cloth under a seal.</summary>
    public static void DrawPack(SKCanvas canvas, SKRect box, bool isTop)
    {
        var cloth = isTop ? Material.Violet : CollectionStyle.Peacock.Darker(-.1f);
        Plaque.Draw(canvas, box, Cuts.Round(box.Width * .05f), Material.Gold, box.Width * .035f, () =>
            Plaque.FillWithRays(canvas, box, cloth));
        Motif.Icon(isTop ? "crown" : "old-key")
            .Draw(canvas, Shapes.Square(new SKPoint(box.MidX, box.Top + box.Height * .57f), box.Width * .25f));
        CollectionStyle.Heading.DrawByInk(
            canvas, isTop ? "top pack" : "curios",
            Shapes.Box(box.MidX, box.Top + box.Height * .86f, box.Width * .78f, box.Height * .09f));
    }

    /// <param name="box">That of the whole pack.</param>
    public static void DrawFlap(SKCanvas canvas, SKRect box, bool isTop)
    {
        // The flap takes the top .3 of the pack and narrows to a point at its lower edge. The seal
        // is centred .06 of the width above that point and hides it.
        var flap = box with { Bottom = box.Top + box.Height * .3f };
        var cloth = isTop ? CollectionStyle.Plum : CollectionStyle.Peacock;
        var place = new SKPoint(box.MidX, flap.Bottom - box.Width * .06f);
        Plaque.DrawGlossy(
            canvas, flap, form => Shapes.Stretch("M0 0H100V45L50 100L0 45Z", form), Material.Gold,
            box.Width * .03f, cloth);
        using var seal = Cuts.Scalloped(box.Width * .03f)(Shapes.Square(place, box.Width * .1f));
        Piece.Draw(canvas, seal, Material.Lacquer, box.Width * .03f);
        Piece.Draw(canvas, Shapes.Star, seal.Bounds.Shrink(box.Width * .05f), Material.Gold, 3);
    }

    /// <summary>
    /// The flap has to come second, as it lies on the body.
    /// </summary>
    public static void DrawClosedPack(SKCanvas canvas, SKRect box, bool isTop)
    {
        DrawPack(canvas, box, isTop);
        DrawFlap(canvas, box, isTop);
    }

    /// <summary>
    /// The hat's height is a share of the width, so it keeps its proportions in a box of any
    /// height.
    /// </summary>
    public static void DrawWildCard(SKCanvas canvas, SKRect box)
    {
        Plaque.Draw(canvas, box, Cuts.Round(box.Width * .08f), Material.PolishedGold, box.Width * .06f, () =>
            Plaque.FillWithRays(canvas, box, Material.Rose));
        Motif.Emblem("jester-hat", Material.PolishedGold)
            .Draw(canvas, Shapes.Box(box.MidX, box.Top + box.Height * .38f, box.Width * .76f, box.Width * .7f));
        HouseStyle.WhiteText.DrawByInk(
            canvas, "WILD", Shapes.Box(box.MidX, box.Top + box.Height * .79f, box.Width * .72f, box.Height * .19f));
    }
}
