/*
 * Pairs a name with path strings; equality compares Path by reference, not content.
 */
namespace VELKRovav;

public sealed record AnimationRes(string Name, string[] Path);
