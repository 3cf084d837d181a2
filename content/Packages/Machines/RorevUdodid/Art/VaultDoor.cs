/*
 * Paints the cabinet style of the machine: the frame round the reels, and the backgrounds, signs,
 * plates and tiles that match it. The overrides hold no state and paint straight into the
 * rectangle they are given; those for reel, field and tile let the base draw first and add to its
 * picture. The frame is built from the back to the front, and its band is a method of its own
 * because the jackpot reel uses it too, at a narrower width.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>
/// The door of a vault: thick enamel between golden rails, with rivets, hinges and locking bolts of steel.
/// </summary>
internal sealed record VaultDoor(Material Enamel, Material Field) : Cabinet(Material.Gold, Field)
{
    /// <summary>
    /// BoardLamps takes half of this to set its lamps on the middle of the band, so a new value
    /// moves them too.
    /// </summary>
    public const float Band = 27;

    public override SKSize Reach => new(60, 56);

    public override Cut Cut => Cuts.Round(18);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (float share in (float[])[.2f, .4f, .6f, .8f])
        {
            var level = Shapes.Box(window.MidX, window.Top + window.Height * share, window.Width, 24);
            foreach (var bolt in level.Flanks(26, Band - 6))
            {
                Piece.Draw(canvas, bolt, Material.Chrome, 9, 8);
            }
        }
        // The band comes after the bolts and hides whatever part of them lies under it.
        DrawBand(canvas, window, Band);
        // A negative shrink grows the window: -13.5 + 1 puts the corners 12.5 outside it, close to
        // the middle of the band.
        foreach (var corner in window.Shrink(-Band / 2 + 1).Corners())
        {
            Piece.DrawBall(canvas, corner, 24, Material.Silver);
            CoinArt.Draw(canvas, corner, 19);
        }
    }

    /// <summary>Enamel and rivets around a window.</summary>
    public void DrawBand(SKCanvas canvas, SKRect window, float width)
    {
        using var enamel = Shapes.Border(window.Shrink(-width), width, width);
        using var outerRail = Shapes.Border(window.Shrink(-width - 1), width, 5);
        using var innerRail = Shapes.Border(window.Shrink(-4), 9, 6);
        // Half the width puts the rivets on the middle of the band: 13.5 outside the window for a
        // width of 27, and 9 for 18. Lamps follows the same line with the same corner of 12 and
        // step of 37, so change both together.
        using var rivets = Shapes.RoundRectangle(window.Shrink(-width / 2), 12);
        Piece.Draw(canvas, enamel, Enamel, width * .45f);
        Piece.Draw(canvas, outerRail, Trim, 2.5f);
        Piece.Draw(canvas, innerRail, Trim, 3);
        Tubes.DrawBeads(canvas, rivets, width * .15f, 37, Material.Silver);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Ornament.Repeat(canvas, "piggy-bank", reel, reel.Width / 2, SKColors.White.Fade(.045f));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);

        // Turned a little, so that no ray ends in a level line across the whole field.
        Layers.Turned(canvas, field.Center(), 4.5f, () =>
            Rays.Draw(canvas, field.Center(), field.Width * .7f, 20, Field.ColorAt(.5f).Fade(.3f)));
        Ornament.Repeat(canvas, "piggy-bank", field, 84, SKColors.White.Fade(.04f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // A low sign gets fully round ends, a high one stops at 34: a height of 44 gives 22, a
        // height of 80 gives 34.
        var cut = Cuts.Round(Math.Min(box.Height / 2, 34));
        using var plate = cut(box.Shrink(-7));
        Piece.Draw(canvas, plate, Enamel, 7);
        Plaque.DrawDark(canvas, box.Shrink(2), cut, Trim, 4, Field);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cut, Trim, 4, color.Darker(-.05f));
        // The clasps are 11 wide and centred 2 inside the ends, so they stand out 3.5 beyond the
        // plate.
        foreach (float x in (float[])[box.Left + 2, box.Right - 2])
        {
            Piece.Draw(canvas, Shapes.Box(x, box.MidY, 11, box.Height * .44f), Material.Chrome, 4);
        }
    }

    /// <summary>A tile is the door of a deposit box.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        base.DrawTile(canvas, box, color, picture);
        foreach (var corner in box.Shrink(9).Corners())
        {
            Piece.DrawBall(canvas, corner, 6, Material.Silver);
        }
    }
}
