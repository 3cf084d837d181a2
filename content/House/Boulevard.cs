/*
 * Paints the night view and the house's logo onto a canvas that the caller supplies. Both take
 * their measures from the given size, so one drawing serves pictures of different proportions.
 * Letters is shared with ProgramIcon, which writes its single R with it, so a change of the
 * lettering alters the program's icon too.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>The house's own view: a boulevard of lights at night, behind logo, loading screens and lobby.</summary>
public static class Boulevard
{
    /// <summary>What the name of the house is written in.</summary>
    public static Lettering Letters { get; } = new(
        Art.Fonts.LuckiestGuy,
        new SolidStyle(Material.Gold)
        {
            Rim = Material.Ruby,
            RimWidth = 9,
            Bevel = 12,
            OutlineWidth = 6,
            Gloss = .3f,
        })
    {
        Spacing = .14f,
    };

    public static void Draw(SKCanvas canvas, SKSize size) => new Scenery(canvas, size)
        .Sky("#12052e", "#2c0a5a", "#7a1a78", "#e0587a", "#ffb060")
        .Stars(160, 3, .42f)
        .Beams(.5f, .74f, 22, "#2cffb0e0")
        .Skyline(.74f, .36f, 11, "#4a1a72", "#8a2c78", "#ffd890")
        .Skyline(.78f, .25f, 5, "#2c0e54", "#54186a", "#ffe0a0")
        .Hills(.80f, .05f, 6, "#2a0c4a", "#1a0634")
        .Silhouette("palm-tree", .06f, .84f, .40f, "#1a0634")
        .Silhouette("palm-tree", .15f, .83f, .27f, "#220a40")
        .Silhouette("palm-tree", .86f, .83f, .30f, "#220a40")
        .Silhouette("palm-tree", .95f, .84f, .42f, "#1a0634")
        .Road(.82f, "#3a1a5c", "#140628", "#ffb040d0");

    /// <summary>The name of the house.</summary>
    public static void DrawLogo(SKCanvas canvas, SKSize size)
    {
        var middle = new SKPoint(size.Width / 2, size.Height * .5f);
        canvas.Save();
        // Stretches the round light into an ellipse about the middle. At 800 by 400 the radius is
        // 192 and the factor 2, so the rays reach 384 to either side and 192 up and down. Restore
        // must come before the letters, or they would be stretched as well.
        canvas.Scale(size.Width / size.Height, 1, middle.X, middle.Y);
        Rays.Draw(canvas, middle, size.Height * .48f, 26, new SKColor(0xff, 0xd8, 0x80, 0x58), softness: 2);
        Rays.DrawGlow(canvas, middle, size.Height * .48f, new SKColor(0xff, 0xa0, 0x50, 0x90));
        canvas.Restore();
        Letters.Draw(canvas, "ROVAV",
            SKRect.Create(size.Width * .1f, size.Height * .3f, size.Width * .8f, size.Height * .44f), arch: .2f);
        Gem.Draw(canvas, new SKPoint(middle.X, size.Height * .13f), size.Height * .1f, 8, Material.Emerald);
        // The coins mirror each other at 9 and 91 percent of the width. The box of the letters
        // begins at 10 percent, so the coins overlap its ends and have to be drawn after it.
        CoinArt.Draw(canvas, new SKPoint(size.Width * .09f, size.Height * .72f), size.Height * .13f);
        CoinArt.Draw(canvas, new SKPoint(size.Width * .91f, size.Height * .72f), size.Height * .13f);
    }
}
