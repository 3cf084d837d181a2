namespace Rovav.Content.Kit;

/// <summary>The cross-section of an embossed edge.</summary>
public enum BevelProfile
{
    /// <summary>A quarter circle: looks inflated or cast.</summary>
    Round,

    /// <summary>A straight slope: looks cut, with sharp ridges where slopes meet.</summary>
    Chiselled,
}
