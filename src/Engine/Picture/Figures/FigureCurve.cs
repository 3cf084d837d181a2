namespace Rovav.Engine;

/// <summary>The course of one number over an animation.</summary>
/// <param name="Numbers">For each key its time as a share of the animation, how the value gets there, and the
/// value.</param>
public sealed record FigureCurve(IReadOnlyList<float> Numbers)
{
    private const int KeyLength = 3;

    private readonly float[] _numbers = [.. Numbers];

    /// <param name="time">From 0 to 1.</param>
    public float At(float time)
    {
        int next = 0;
        while (next < _numbers.Length && _numbers[next] <= time)
        {
            next += KeyLength;
        }
        if (next == 0 || next == _numbers.Length)
        {
            return _numbers[Math.Max(0, next - KeyLength) + 2];
        }
        int last = next - KeyLength;
        float share = Ease((FigureEasing)_numbers[next + 1],
            (time - _numbers[last]) / (_numbers[next] - _numbers[last]));
        return _numbers[last + 2] + (_numbers[next + 2] - _numbers[last + 2]) * share;
    }

    private static float Ease(FigureEasing easing, float share) => easing switch
    {
        FigureEasing.Linear => share,
        FigureEasing.In => share * share,
        FigureEasing.Out => 1 - (1 - share) * (1 - share),
        FigureEasing.Back => 1 + 2.7f * MathF.Pow(share - 1, 3) + 1.7f * MathF.Pow(share - 1, 2),
        FigureEasing.Hold => 0,
        _ => share * share * (3 - 2 * share),
    };
}
