using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.GameBase;

/// <summary>The coins that fly to the player's counter.</summary>
internal sealed class Coins() : Package("GameBase")
{
    private const int FrameCount = 11;
    private const float Size = 76;

    protected override void Build()
    {
        Sprite[] frames = [.. Enumerable.Range(0, FrameCount).Select(i =>
            Sprite($"publicbase__coins__chips_{i + 1}", Size, Size,
                canvas => DrawTurned(canvas, i / (float)FrameCount)))];
        // On its way a coin grows to twice its size, above the dialog that it comes from.
        Template("publicbase__coins__fab_coins_animation", Picture("fab_coins_animation", frames[0])
            .Sized(Size * .6f, Size * .6f).Untouchable()
            .Has<Canvas>(canvas => (canvas.OwnOrder, canvas.SortingOrder) = (true, 5500)));
    }

    /// <param name="turn">Share of a whole turn about the upright axis.</param>
    private static void DrawTurned(SKCanvas canvas, float turn)
    {
        var center = new SKPoint(Size / 2, Size / 2);
        float width = Math.Max(.12f, MathF.Abs(MathF.Cos(turn * MathF.Tau)));
        canvas.Scale(width, 1, center.X, center.Y);
        CoinArt.Draw(canvas, center, Size * .44f);
    }
}
