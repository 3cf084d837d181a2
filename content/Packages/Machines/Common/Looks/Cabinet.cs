using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// The stuff that a machine is built from. Each machine derives its own and draws a frame from the parts in Kit/Pieces;
/// plates, signs, tiles, popups and the pay table follow from it, and each can be drawn another way. As a record it is
/// varied for another game by <c>with</c>.
/// </summary>
/// <param name="Trim">The border of plates, tiles and buttons.</param>
/// <param name="Field">Signs, counters and the ground of popups. Light letters must be legible on its darker
/// tones.</param>
public abstract record Cabinet(Material Trim, Material Field)
{
    /// <summary>The ground behind the symbols: its colour at the top and the bottom, and in the middle.</summary>
    public required (string Edge, string Middle) Reels { get; init; }

    /// <summary>
    /// How far the frame and its shadow reach beyond the window, sideways and up or down; more is cut off.
    /// </summary>
    public virtual SKSize Reach => new(100, 90);

    /// <summary>The form of plates, signs, tiles and buttons.</summary>
    public virtual Cut Cut => Cuts.Round(14);

    /// <summary>
    /// Around a window of any size, which stays clear: that of the reels, of a popup or of the pay table.
    /// </summary>
    public abstract void DrawFrame(SKCanvas canvas, SKRect window);

    /// <summary>The ground of one reel, or of one cell where cells turn by themselves.</summary>
    public virtual void DrawReel(SKCanvas canvas, SKRect reel)
    {
        var (edge, middle) = (SKColor.Parse(Reels.Edge), SKColor.Parse(Reels.Middle));
        using var shape = Shapes.Rectangle(reel);
        using var ground = Paints.VerticalGradient(
            reel.Top, reel.Bottom, edge, Colors.Mix(edge, middle, .8f), middle, Colors.Mix(edge, middle, .8f), edge);
        canvas.DrawRect(reel, ground);
        Piece.Sink(canvas, shape, 7, .4f);
    }

    /// <summary>The ground of popups and of the pay table.</summary>
    public virtual void DrawField(SKCanvas canvas, SKRect field)
    {
        using var ground = Paints.RadialGradient(
            field.Center(), Math.Max(field.Width, field.Height) * .6f, Field.ColorAt(.4f), Field.ColorAt(.22f),
            Field.ColorAt(.06f));
        canvas.DrawRect(field, ground);
    }

    /// <summary>A popup or the pay table: the field in its frame.</summary>
    public virtual void DrawBoard(SKCanvas canvas, SKRect field)
    {
        using var shape = Shapes.Rectangle(field.Shrink(-2));
        Layers.Clipped(canvas, shape, () => DrawField(canvas, field.Shrink(-2)));
        Piece.Sink(canvas, shape, 14);
        DrawFrame(canvas, field);
    }

    /// <summary>
    /// Behind the title and the headings of popups. It may reach 60 units beyond the box, 30 up and down.
    /// </summary>
    public virtual void DrawSign(SKCanvas canvas, SKRect box) => Plaque.DrawDark(canvas, box, Cut, Trim, 6, Field);

    /// <summary>Behind a jackpot, a counter or an amount. It may reach 16 units beyond the box.</summary>
    public virtual void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawDark(canvas, box, Cut, Trim, 5, color);

    /// <summary>Without its word. It may reach 16 units beyond the box.</summary>
    public virtual void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cut, Trim, 6, color);

    /// <summary>The frame of a portrait or of a tall wild.</summary>
    /// <param name="picture">Draws what is in it, and is clipped by the frame.</param>
    public virtual void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cut, Trim, 8, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });

    /// <summary>The round plate under an emblem.</summary>
    public virtual void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color) =>
        Medallion.Draw(canvas, center, radius, Trim, color);
}
