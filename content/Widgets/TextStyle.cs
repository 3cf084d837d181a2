using Rovav.Engine;

namespace Rovav.Content.Widgets;

/// <summary>How a live text looks. Sizes are canvas units.</summary>
/// <param name="Font">A key of the built-in package.</param>
public sealed record TextStyle(string Font, float Size)
{
    public const string House = "fonts/house";
    public const string Loud = "fonts/loud";

    /// <summary>Explanations and questions.</summary>
    public static readonly TextStyle Body = new(House, 28) { Color = "#fff4dc", Shadow = 2 };

    /// <summary>Headings of boards, on their ribbon.</summary>
    public static readonly TextStyle Title = new(Loud, 44)
    {
        Top = "#ffffff",
        Bottom = "#ffe9a8",
        Outline = 4,
        OutlineColor = "#3a0f4a",
        Shadow = 3,
    };

    /// <summary>Words on buttons.</summary>
    public static readonly TextStyle Button = new(House, 34)
    {
        Top = "#ffffff",
        Bottom = "#e4e6ff",
        Outline = 4,
        OutlineColor = "#1c1830",
        Shadow = 2,
    };

    /// <summary>Amounts of coins.</summary>
    public static readonly TextStyle Gold = new(House, 44)
    {
        Top = "#fff2a0",
        Bottom = "#f5a81a",
        Outline = 4,
        OutlineColor = "#4a1c00",
        Shadow = 2,
    };

    public string Color { get; init; } = "#ffffff";

    /// <summary>With <see cref="Bottom"/>: a gradient over the height of the letters.</summary>
    public string? Top { get; init; }

    public string? Bottom { get; init; }

    public float Outline { get; init; }

    public string OutlineColor { get; init; } = "#000000";

    public float Shadow { get; init; }

    public TextStyle At(float size) => this with { Size = size, Outline = Outline * size / Size };

    internal void ApplyTo(Text text)
    {
        text.Font = FontAsset.Reference(Font);
        text.FontSize = Size;
        text.Color = Engine.Color.Parse(Color);
        text.GradientTop = Top is null ? null : Engine.Color.Parse(Top);
        text.GradientBottom = Bottom is null ? null : Engine.Color.Parse(Bottom);
        text.OutlineWidth = Outline;
        text.OutlineColor = Engine.Color.Parse(OutlineColor);
        text.ShadowDistance = Shadow;
    }
}
