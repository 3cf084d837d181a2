using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Changes the colours of a graphic after it has been drawn, mostly a component beside it.</summary>
public interface IColoring
{
    /// <param name="canvas">Holds the graphic and nothing else.</param>
    /// <param name="area">What the graphic fills.</param>
    void Apply(SKCanvas canvas, SKRect area);
}
