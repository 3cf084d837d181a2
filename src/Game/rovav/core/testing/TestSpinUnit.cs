using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>What the next spins shall be like, and how many of them.</summary>
public sealed record TestSpinUnit(JsonNode? condition, int count);
