using System.Numerics;

namespace Rovav.Engine;

/// <summary>How one part moves in an animation.</summary>
/// <param name="Part">Its place among the figure's parts.</param>
/// <param name="Curves">By property, see the constants; null where the part stays as it is.</param>
public sealed record FigureMotion(int Part, IReadOnlyList<FigureCurve?> Curves)
{
    public const int MoveX = 0;
    public const int MoveY = 1;
    public const int ScaleX = 2;
    public const int ScaleY = 3;

    /// <summary>Degrees, counter-clockwise.</summary>
    public const int Rotation = 4;
    public const int Alpha = 5;
    public const int Red = 6;
    public const int Green = 7;
    public const int Blue = 8;
    public const int Properties = 9;

    /// <param name="time">Share of the animation, 0 to 1.</param>
    public FigurePose At(float time)
    {
        return new FigurePose(
            new Vector2(Value(MoveX, 0), Value(MoveY, 0)),
            new Vector2(Value(ScaleX, 1), Value(ScaleY, 1)),
            Value(Rotation, 0),
            new Color(Value(Red, 1), Value(Green, 1), Value(Blue, 1), Value(Alpha, 1)));

        float Value(int property, float standard) => Curves[property]?.At(time) ?? standard;
    }
}
