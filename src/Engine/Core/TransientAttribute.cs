namespace Rovav.Engine;

/// <summary>A property that templates and copies of objects leave out.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TransientAttribute : Attribute;
