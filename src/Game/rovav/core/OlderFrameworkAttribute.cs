namespace VELKRovav;

/// <summary>Only the older framework asks for it. The build reports a machine of the newer one that overrides it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OlderFrameworkAttribute : Attribute;
