using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>The course of one property of one object, as a change from how the template has it.</summary>
/// <param name="Path">Below the animator's object, by name; empty for the object itself.</param>
public sealed record AnimatorMove(string Path, AnimatedProperty Property, FigureCurve Curve)
{
    /// <param name="keys">Times as shares of the state's length, and values.</param>
    public AnimatorMove(string path, AnimatedProperty property, params ReadOnlySpan<(float Time, float Value)> keys)
        : this(path, property, FigureEasing.Smooth, keys)
    {
    }

    /// <param name="easing">How each value is reached.</param>
    public AnimatorMove(
        string path, AnimatedProperty property, FigureEasing easing,
        params ReadOnlySpan<(float Time, float Value)> keys)
        : this(path, property, CreateCurve(easing, keys))
    {
    }

    internal static AnimatorMove Read(JsonArray json) => new(
        (string)json[0]!,
        Enum.Parse<AnimatedProperty>((string)json[1]!),
        new FigureCurve([.. json.Skip(2).Select(number => (float)number!)]));

    internal JsonArray Write() =>
        new([Path, Property.ToString(), .. Curve.Numbers.Select(number => (JsonNode)number)]);

    private static FigureCurve CreateCurve(FigureEasing easing, ReadOnlySpan<(float Time, float Value)> keys)
    {
        var numbers = new List<float>();
        foreach (var (time, value) in keys)
        {
            numbers.AddRange([time, (float)easing, value]);
        }
        return new FigureCurve(numbers);
    }
}

public enum AnimatedProperty
{
    /// <summary>Canvas units, to the right.</summary>
    X,

    /// <summary>Canvas units, upwards.</summary>
    Y,

    /// <summary>Times the object's own scale.</summary>
    Scale,
    ScaleX,
    ScaleY,

    /// <summary>Degrees, counter-clockwise.</summary>
    Rotation,

    /// <summary>Times the opacity of the object and all below it.</summary>
    Alpha,

    /// <summary>Canvas units more than the object's own size; a mask opens by them.</summary>
    Width,
    Height,
}
