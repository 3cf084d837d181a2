namespace Rovav.Engine;

/// <summary>Clips what lies below to the object's picture, or to its rectangle where it has none.</summary>
public sealed class Mask : Component
{
    public bool ShowsPicture { get; set; } = true;
}

/// <summary>Clips what lies below to the object's rectangle; cheaper than <see cref="Mask"/>.</summary>
public sealed class RectMask : Component;
