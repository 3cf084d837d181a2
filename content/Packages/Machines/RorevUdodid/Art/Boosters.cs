/*
 * Draws five round badges, each with a picture above an amount and a word. Badge lays these out in
 * units of a hundredth of the box's shorter side, so a badge keeps its proportions in a box of any
 * shape. Grid supplies the picture for an added reel or row.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>The badges of what the wheel can add to a super game, in the order in which the map offers it.</summary>
internal static class Boosters
{
    public static readonly Motif[] All =
    [
        Badge("+5", "SPINS", Material.Emerald, Motif.Emblem("clockwise-rotation", Material.Pearl)),
        Badge("+20", "PIGS", Material.Sapphire, Piggy.Still(Piggy.Pink)),
        Badge("+1", "REEL", Material.Violet, Grid(isColumn: true)),
        Badge("+1", "ROW", Material.Aqua, Grid(isColumn: false)),
        Badge("+100", "PIGS", Material.Ruby, Piggy.Still(Material.Gold)),
    ];

    private static Motif Badge(string amount, string word, Material color, Motif picture) => new((canvas, box) =>
    {
        // In a box of 200 by 150 a unit is 1.5, which makes the medallion's radius 69 and leaves a
        // small margin.
        float unit = Math.Min(box.Width, box.Height) / 100;
        var look = RorevUdodidLook.Base;
        Medallion.Draw(canvas, box.Center(), 46 * unit, Material.Gold, color);
        picture.Draw(canvas, Shapes.Box(box.MidX, box.MidY - 21 * unit, 52 * unit, 44 * unit));
        look.LoudWords(color).Draw(canvas, amount, Shapes.Box(box.MidX, box.MidY + 9 * unit, 80 * unit, 23 * unit));
        look.PlainWords.Draw(canvas, word, Shapes.Box(box.MidX, box.MidY + 34 * unit, 70 * unit, 14 * unit));
    });

    /// <summary>A small board whose last column or first row is golden.</summary>
    private static Motif Grid(bool isColumn) => new((canvas, box) =>
    {
        // Twelve cells come row by row, four to a row: 3, 7 and 11 are the last column, 0 to 3 the
        // first row.
        foreach (var (index, cell) in box.Shrink(box.Height * .14f).Split(4, 3).Index())
        {
            bool isNew = isColumn ? index % 4 == 3 : index < 4;
            using var paint = Paints.Fill(isNew ? Material.Gold.ColorAt(.62f) : SKColors.White.Fade(.75f));
            canvas.DrawRoundRect(cell.Shrink(cell.Height * .1f), 1, 1, paint);
        }
    });
}
