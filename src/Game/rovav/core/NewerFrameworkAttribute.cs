namespace VELKRovav;

/// <summary>Only the newer framework asks for it. The build reports a machine of the older one that overrides it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class NewerFrameworkAttribute : Attribute;
