/*
 * Draws treasure chests, their coins and a percent rosette from vector shapes scaled to the given
 * box. The chest is stacked from back to front, lid first and fittings last, so the order of its
 * parts decides what hides what. Coins and rosette are separate pictures that share no state with
 * it.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Bingo;

/// <summary>What chests are and hold. Each picture fills a square.</summary>
internal static class ChestArt
{
    /// <summary>
    /// Paths are drawn on a grid of 100 by 100. Both lids end at y = 54, where the body begins, so
    /// either fits on it.
    /// </summary>
    private const string Lid = "M6 54V40C6 22 18 15 30 15H70C82 15 94 22 94 40V54Z";
    private const string RaisedLid = "M12 54L5 22C8 9 22 5 32 5H68C78 5 92 9 95 22L88 54Z";
    private const string Body = "M6 54H94L89 92H11Z";

    public static void Draw(SKCanvas canvas, SKRect box, bool isOpen)
    {
        // Scales bevels, gem and glow like the paths. In a box 200 wide a unit is 2, and a bevel
        // of 4 becomes 8.
        float unit = box.Width / 100;
        if (isOpen)
        {
            Part(RaisedLid, Material.Gold, 4);
            Part("M17 54L11 23C14 14 24 11 33 11H67C76 11 86 14 89 23L83 54Z", Material.Lacquer.Darker(.2f), 2);
            // Comes after the lid's inside and before the body, so the light seems to rise from
            // behind the front wall.
            Rays.DrawGlow(canvas, At(50, 48), 44 * unit, SKColor.Parse("#ffe9a0"));
        }
        else
        {
            Part(Lid, Material.Lacquer, 9);
            Part("M18 54V38C18 26 21 18 26 14H36C31 18 29 26 29 38V54Z", Material.Gold, 3);
            Part("M82 54V38C82 26 79 18 74 14H64C69 18 71 26 71 38V54Z", Material.Gold, 3);
        }
        Part(Body, Material.Lacquer.Darker(.1f), 5);
        Part("M18 54H29L31 92H21Z", Material.Gold, 3);
        Part("M82 54H71L69 92H79Z", Material.Gold, 3);
        // Runs from 50 to 59 and so covers the seam between lid and body, and the upper ends of
        // the straps.
        Part("M4 50H96V59H4Z", Material.Gold, 3);
        Part("M9 86H91V94H9Z", Material.Gold, 3);
        Part("M39 46H61V64L50 74L39 64Z", Material.Gold, 3);
        Gem.Draw(canvas, At(50, 58), 6 * unit, 6, Material.Aqua);

        SKPoint At(float x, float y) => new(box.Left + x * unit, box.Top + y * unit);

        void Part(string path, Material material, float bevel) => Piece.Draw(canvas, path, box, material, bevel * unit);
    }

    public static void DrawCoins(SKCanvas canvas, SKRect box)
    {
        (float X, float Y)[] places = [(.5f, .3f), (.34f, .5f), (.66f, .5f), (.22f, .72f), (.78f, .72f), (.5f, .72f)];
        // Listed from the top down, so lower coins overlap the ones above, and the middle one of
        // the bottom row comes last.
        foreach (var (x, y) in places)
        {
            CoinArt.Draw(canvas, new SKPoint(box.Left + x * box.Width, box.Top + y * box.Height), box.Width * .19f);
        }
    }

    /// <summary>A rosette for the percent that is added to a prize.</summary>
    public static void DrawRosette(SKCanvas canvas, SKRect box)
    {
        const int points = 28;
        float radius = box.Width / 2;
        // Even points reach the full radius and odd ones .84 of it, which makes 14 tips. The count
        // must stay even, or two long points would meet where the outline closes.
        using var burst = Shapes.Polygon([.. Enumerable.Range(0, points)
            .Select(index => box.Center().Around(radius * (index % 2 == 0 ? 1 : .84f), index * MathF.Tau / points))]);
        Piece.Draw(canvas, burst, Material.Gold, radius * .1f);
        Plaque.Draw(canvas, box.Shrink(radius * .22f), Cuts.Oval, Material.Gold, radius * .06f, () =>
            Plaque.FillWithRays(canvas, box, Material.Rose));
    }
}
