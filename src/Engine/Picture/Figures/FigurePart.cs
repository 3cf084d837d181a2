using System.Numerics;

namespace Rovav.Engine;

/// <summary>A picture that moves as one piece.</summary>
/// <param name="Position">Of its middle, from the figure's middle.</param>
/// <param name="AddsLight">Brightens what lies below.</param>
public sealed record FigurePart(Sprite? Sprite, Vector2 Position, bool AddsLight);
