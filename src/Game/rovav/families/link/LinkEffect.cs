using System.Numerics;

namespace VELKRovav;

/// <summary>Something that moves in a machine's background.</summary>
/// <param name="Name">Of a hidden object in the machine's scene.</param>
public sealed record LinkEffect(string Name, Vector2 Place = default);
