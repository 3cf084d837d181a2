/*
 * Paints the lobby's pieces, from the backdrop and the bars to single tiles, tags and stars. The
 * methods share no state: they work on the canvas they get and derive most places from the size or
 * box passed in, so a picture can change its size without new code. Within a method, what is drawn
 * later lies on top. DrawFeature and DrawFeatureShade take a drawing as an argument, and Emblem
 * makes one that suits DrawFeature from an icon's name.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Lobby;

/// <summary>Drawings of the lobby.</summary>
internal static class LobbyArt
{
    /// <summary>The boulevard at its brightest hour, seen from the casino's steps.</summary>
    public static void DrawBackground(SKCanvas canvas, SKSize size) => new Scenery(canvas, size)
        .Sky("#14063a", "#3a0c6e", "#8a1c86", "#e8508a", "#ffb45c")
        .Stars(190, 8, .5f)
        .Beams(.5f, .86f, 26, "#38ffb8e8")
        .Skyline(.80f, .52f, 21, "#52207e", "#a03a86", "#ffe0a0")
        .Skyline(.86f, .34f, 15, "#301058", "#6a2078", "#ffd070")
        .Silhouette("palm-tree", .03f, .95f, .46f, "#1c0638")
        .Silhouette("palm-tree", .97f, .95f, .48f, "#1c0638")
        .Silhouette("palm-tree", .90f, .93f, .30f, "#260a48")
        .Silhouette("palm-tree", .11f, .93f, .32f, "#260a48")
        .Road(.87f, "#3a1a5c", "#140628", "#ffb040e0");

    /// <summary>A searchlight's beam upwards from the picture's middle, around which it turns.</summary>
    public static void DrawBeam(SKCanvas canvas, SKSize size)
    {
        // As narrow as its soft edge allows: every clear pixel takes time, too.
        const float edge = 32;
        // The picture is turned around its middle, so the lamp stands there and the beam fills
        // only the upper half. At the top it stays 32 from the sides, where the softened edge
        // needs room.
        var lamp = new SKPoint(size.Width / 2, size.Height / 2);
        using var beam = Shapes.Polygon(
            new SKPoint(lamp.X - 10, lamp.Y), new SKPoint(lamp.X + 10, lamp.Y), new SKPoint(size.Width - edge, 0),
            new SKPoint(edge, 0));
        using var light = Paints.Soften(
            Paints.VerticalGradient(0, lamp.Y, SKColor.Parse("#ffe0ff").Fade(0), SKColor.Parse("#ffd0f0").Fade(.34f)),
            14);
        canvas.DrawPath(beam, light);
    }

    /// <summary>The ground of a bar, stretched over the window's width.</summary>
    public static void DrawStrip(SKCanvas canvas, SKSize size, bool isTop)
    {
        const float shadow = 14;
        // The shadow's strip is part of the picture's height. At a height of 100 a top bar has its
        // ground from 0 to 86 and its shadow from 86 to 100; a bottom bar has the shadow from 0 to
        // 14 and the ground from 14 to 100. The edge is where the two meet, at 86 or 14.
        float height = size.Height - shadow;
        float top = isTop ? 0 : shadow;
        float edge = isTop ? height : shadow;
        using var ground = Paints.VerticalGradient(
            top, top + height, SKColor.Parse("#6a35b4"), SKColor.Parse("#3c1a78"), SKColor.Parse("#1c0a40"));
        // The shadow is darkest beside the bar and fades away from it, so the two opacities change
        // places with the side.
        using var shade = Paints.VerticalGradient(
            isTop ? height : 0, isTop ? size.Height : shadow, SKColors.Black.Fade(isTop ? .55f : 0),
            SKColors.Black.Fade(isTop ? 0 : .55f));
        using var gold = Paints.VerticalGradient(
            edge - 4, edge + 4, Material.Gold.ColorAt(1), Material.Gold.ColorAt(.6f), Material.Gold.ColorAt(.25f));
        canvas.DrawRect(0, isTop ? height : 0, size.Width, shadow, shade);
        canvas.DrawRect(0, top, size.Width, height, ground);
        canvas.DrawRect(0, edge - 3, size.Width, 6, gold);
    }

    /// <summary>The same for the bar at the left side.</summary>
    public static void DrawSide(SKCanvas canvas, SKSize size, float shadow)
    {
        float edge = size.Width - shadow;
        using var ground = Paints.Fill(SKColor.Parse("#2a1058").Fade(.82f));
        canvas.DrawRect(0, 0, edge, size.Height, ground);
        // Turns the axes so that a vertical gradient runs across the bar. A point (x, y) now lands
        // at (y, -x): y is measured from the picture's left edge, and x from -size.Height to 0
        // covers its whole height. The ground is in the old coordinates and has to be drawn before
        // the turn.
        canvas.RotateDegrees(-90);
        using var shade = Paints.VerticalGradient(edge, size.Width, SKColors.Black.Fade(.55f), SKColors.Black.Fade(0));
        using var gold = Paints.VerticalGradient(
            edge - 4, edge + 4, Material.Gold.ColorAt(1), Material.Gold.ColorAt(.6f), Material.Gold.ColorAt(.25f));
        canvas.DrawRect(-size.Height, edge, size.Height, shadow, shade);
        canvas.DrawRect(-size.Height, edge - 3, size.Height, 6, gold);
    }

    /// <summary>The plate behind the name of the house, in the middle of the top bar.</summary>
    public static void DrawCrest(SKCanvas canvas, SKSize size)
    {
        float right = size.Width - 6;
        float bottom = size.Height - 12;
        // The outline starts 20 above the picture, so its upper rim falls outside and the plate
        // seems to hang from the edge. The two halves mirror each other, and the lowest point is
        // in the middle. Invariant formatting keeps a decimal point in the numbers, as SVG needs.
        using var plate = Shapes.FromSvg(FormattableString.Invariant(
            $"M6 -20H{right}V{bottom * .55f}Q{right - 10} {bottom * .74f} {size.Width * .74f} {bottom * .82f}")
            + FormattableString.Invariant(
                $"Q{size.Width * .6f} {bottom * .86f} {size.Width / 2} {bottom}Q{size.Width * .4f} {bottom * .86f} ")
            + FormattableString.Invariant(
                $"{size.Width * .26f} {bottom * .82f}Q16 {bottom * .74f} 6 {bottom * .55f}Z"));
        using var inner = Shapes.Grow(plate, -1);
        using var ground = Paints.VerticalGradient(0, bottom, SKColor.Parse("#b0184a"), SKColor.Parse("#4a0526"));
        // This paint never touches the canvas: it only turns a stroke 9 wide into a shape that can
        // be embossed, so its color has no effect.
        using var edge = Paints.Stroke(SKColors.Black, 9);
        using var rim = edge.GetFillPath(plate);
        Shadow.Draw(canvas, plate, 5);
        canvas.DrawPath(plate, ground);
        // The clip keeps the rays within the plate. It has to be lifted before the rim, half of
        // whose width lies outside the plate.
        canvas.Save();
        canvas.ClipPath(plate, antialias: true);
        Rays.Draw(canvas, new SKPoint(size.Width / 2, bottom * .45f), size.Width * .6f, 30,
            SKColor.Parse("#50ffc070"), softness: 2);
        canvas.Restore();
        Emboss.Draw(canvas, rim, Material.Gold, 4);
        // Nine lamps along a sine curve, lit and dark in turn, with both ends lit. The middle one,
        // at share .5, gets y = bottom * .92, and the outermost, at share 1 / 18, about bottom *
        // .67.
        for (int i = 0; i < 9; i++)
        {
            float share = (i + .5f) / 9;
            float x = 24 + share * (size.Width - 48);
            float y = bottom * (.62f + .3f * MathF.Sin(share * MathF.PI));
            Lamp.Draw(canvas, new SKPoint(x, y - 6), 3.2f, isLit: i % 2 == 0);
        }
    }

    public static void DrawName(SKCanvas canvas, SKSize size) => new Lettering(
        Fonts.LuckiestGuy,
        new SolidStyle(Material.Gold) { Rim = Material.Ruby, RimWidth = 6, Bevel = 12, OutlineWidth = 5, Gloss = .3f })
    {
        Spacing = .14f,
    }.Draw(canvas, "ROVAV", new SKRect(14, 12, size.Width - 14, size.Height - 16), arch: .16f);

    /// <summary>A golden rod between pages of the list.</summary>
    public static void DrawRod(SKCanvas canvas, SKSize size, Material stone)
    {
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        using var rod = Shapes.RoundRectangle(new SKRect(middle.X - 2.5f, 16, middle.X + 2.5f, size.Height - 16), 2.5f);
        Solid.Draw(canvas, rod, new SolidStyle(Material.Gold) { Bevel = 3, OutlineWidth = 1.5f });
        // The gems come after the rod, so they cover its ends and its middle.
        foreach (float y in (float[])[14, middle.Y, size.Height - 16])
        {
            Gem.Draw(canvas, new SKPoint(middle.X, y), size.Width * .36f, 8, stone);
        }
    }

    public static void DrawPoint(SKCanvas canvas, float size) =>
        Gem.Draw(canvas, new SKPoint(size / 2, size / 2 - 1), size * .38f, 8, Material.Amber);

    /// <summary>The plate of a jackpot's amount, over the upper edge of an icon.</summary>
    public static void DrawJackpotPlate(SKCanvas canvas, SKSize size) => Panel.DrawDisplay(
        canvas, new SKRect(4, 3, size.Width - 4, size.Height - 7), size.Height / 2, Material.Ruby, Material.Gold);

    /// <summary>Over an icon that can't be played.</summary>
    public static void DrawShade(SKCanvas canvas, SKSize size, float opacity)
    {
        using var shade = Paints.VerticalGradient(
            0, size.Height, SKColor.Parse("#1a0838").Fade(opacity * .7f), SKColor.Parse("#0c0220").Fade(opacity));
        canvas.DrawRoundRect(SKRect.Create(5, 4, size.Width - 10, size.Height - 14), size.Width * .1f,
            size.Width * .1f, shade);
    }

    public static void DrawDownload(SKCanvas canvas, SKRect box)
    {
        using var arrow = Shapes.FromSvg("M32 0H68V46H100L50 100L0 46H32Z",
            Shapes.Square(box.Center(), box.Width * .25f));
        Kit.Button.Draw(canvas, box, box.Height / 2, Material.Sapphire, Material.Gold);
        Solid.Draw(canvas, arrow, new SolidStyle(Material.Pearl) { Bevel = 3, OutlineWidth = 2.5f });
    }

    public static void DrawTag(SKCanvas canvas, SKSize size, string word, Material color)
    {
        Ribbon.Draw(canvas, new SKRect(3, 3, size.Width - 3, size.Height - 5), color);
        HouseStyle.WhiteText.Draw(canvas, word,
            new SKRect(size.Width * .24f, size.Height * .2f, size.Width * .76f, size.Height * .6f));
    }

    /// <summary>A side game's button; the lower part stays free for its name.</summary>
    public static void DrawFeature(SKCanvas canvas, SKSize size, Action<SKCanvas, SKRect> drawEmblem, Material color)
    {
        // The body begins 26 below the picture's top and the emblem's middle is at 36, only 10
        // lower, so the emblem rises above the body.
        var bounds = new SKRect(6, 26, size.Width - 6, size.Height - 8);
        Kit.Button.Draw(canvas, bounds, 20, color, Material.Gold);
        Rays.DrawGlow(canvas, new SKPoint(size.Width / 2, 38), 46, color.ColorAt(.8f).Fade(.8f));
        drawEmblem(canvas, Shapes.Square(new SKPoint(size.Width / 2, 36), 37));
    }

    /// <summary>A tile's emblem that is a plain icon.</summary>
    public static Action<SKCanvas, SKRect> Emblem(string icon) =>
        (canvas, box) => Sticker.DrawIcon(canvas, icon, box, new SKColor(0xff, 0xe0, 0x90));

    /// <summary>Covers a tile with its emblem, which stands out above it.</summary>
    public static void DrawFeatureShade(SKCanvas canvas, Action drawTile)
    {
        // SrcIn puts this color wherever the layer has something and multiplies its opacity by
        // what is there: .55 on a solid pixel, .275 on a half clear one, none on an empty one. So
        // the shade gets the tile's outline without its colors.
        using var color = SKColorFilter.CreateBlendMode(SKColor.Parse("#12042c").Fade(.55f), SKBlendMode.SrcIn);
        using var shade = new SKPaint { ColorFilter = color };
        // The filter works on the layer as a whole when Restore puts it back. The callback must
        // therefore undo each Save of its own, or Restore would end the wrong one.
        canvas.SaveLayer(shade);
        drawTile();
        canvas.Restore();
    }

    public static void DrawStar(SKCanvas canvas, float size)
    {
        using var star = Shapes.FromSvg(Shapes.Star, SKRect.Create(5, 3, size - 10, size - 12));
        Solid.Draw(canvas, star,
            new SolidStyle(Material.Gold) { Rim = Material.Ruby, RimWidth = 2, Bevel = 9, OutlineWidth = 3 });
    }
}
