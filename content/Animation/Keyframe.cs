using Rovav.Engine;

namespace Rovav.Content.Animation;

/// <summary>A value that a track reaches at a certain time.</summary>
/// <param name="Time">Share of the clip's length, 0 to 1.</param>
/// <param name="Values">One number, or one for each direction or colour channel.</param>
/// <param name="Easing">How the value gets here from the key before.</param>
public sealed record Keyframe(float Time, IReadOnlyList<float> Values, FigureEasing Easing);
