/*
 * Reads all properties of one part at one time from its tracks. A property without a track takes
 * its neutral value: no offset or turn, full size and opacity, and a white tint.
 */
using SkiaSharp;

namespace Rovav.Content.Animation;

/// <summary>How a part stands at one moment.</summary>
internal readonly record struct Pose(SKPoint Move, SKSize Scale, float Rotation, float Alpha, SKColor Tint)
{
    public static Pose At(IReadOnlyDictionary<TrackProperty, Track> tracks, float time)
    {
        float Value(TrackProperty property, float standard, int index = 0) =>
            tracks.TryGetValue(property, out var track) ? track.ValueAt(time, index) : standard;

        // Clamped before the cast, as a float outside a byte's range has no dependable result: 260
        // becomes 255.
        byte Channel(int index) => (byte)Math.Clamp(Value(TrackProperty.Tint, 255, index), 0, 255);

        return new Pose(
            new SKPoint(Value(TrackProperty.Move, 0), Value(TrackProperty.Move, 0, 1)),
            new SKSize(Value(TrackProperty.Scale, 1), Value(TrackProperty.Scale, 1, 1)),
            Value(TrackProperty.Rotate, 0),
            Value(TrackProperty.Alpha, 1),
            new SKColor(Channel(0), Channel(1), Channel(2)));
    }
}
