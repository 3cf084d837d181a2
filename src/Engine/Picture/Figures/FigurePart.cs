using System.Numerics;

namespace Rovav.Engine;

/// <summary>A picture that moves as one piece.</summary>
/// <param name="Position">Of its middle, from the figure's middle.</param>
/// <param name="AddsLight">Brightens what lies below.</param>
/// <param name="Joint">
/// A part with one is a limb: from one animation to the next it moves in a moment, where others jump.
/// </param>
public sealed record FigurePart(Sprite? Sprite, Vector2 Position, bool AddsLight, FigureJoint? Joint = null)
{
    /// <summary>Where a point of the picture lies in a pose; both are measured from the figure's middle.</summary>
    internal Vector2 Place(Vector2 point, in FigurePose pose) => Position + pose.Move + Vector2.Transform(
        (point - Position) * pose.Scale, Matrix3x2.CreateRotation(float.DegreesToRadians(pose.Rotation)));
}
