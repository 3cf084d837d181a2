namespace Rovav.Content.Kit;

/// <summary>
/// A substance such as gold or enamel: which colour its surface shows for how much light it catches.
/// Everything in the kit is coloured through a material, so one word changes the look of a whole shape.
/// </summary>
public sealed record Material
{
    public static readonly Material Gold = Metal("#4a1c00", "#8f4a00", "#c97a06", "#f5b21a", "#ffd84a", "#fff2a0");
    public static readonly Material Bronze = Metal("#2a0e04", "#5c2a10", "#96501f", "#c97f3c", "#eeb271", "#ffe0b8");
    public static readonly Material Silver = Metal("#1c2230", "#4b566b", "#8793a8", "#b9c4d4", "#dfe7f0", "#ffffff");
    public static readonly Material Ruby = Enamel("#2a0008", "#6b0012", "#a80a1e", "#e0202f", "#ff5a50", "#ffb0a0");
    public static readonly Material Amber = Enamel("#3a1200", "#7a2c00", "#c45200", "#ff8a14", "#ffb347", "#ffe0a0");
    public static readonly Material Emerald = Enamel("#002a10", "#005a22", "#0a8a35", "#1fc052", "#5eea7c", "#baffc0");
    public static readonly Material Aqua = Enamel("#00262e", "#005562", "#008b99", "#14c3c9", "#62eee6", "#c4fff6");
    public static readonly Material Sapphire = Enamel("#020a36", "#0a2478", "#1546b8", "#2a76ec", "#62a8ff", "#bcdcff");
    public static readonly Material Violet = Enamel("#1c0030", "#43107a", "#6d22b4", "#9a44e6", "#c07cff", "#e7c6ff");
    public static readonly Material Rose = Enamel("#33001c", "#7a0a48", "#b81c70", "#f03c98", "#ff80bc", "#ffcbe4");
    public static readonly Material Pearl = Enamel("#2c3350", "#6b7399", "#a9b0cf", "#dfe0f0", "#f6f0fa", "#ffffff");

    /// <summary>Tells pictures apart that differ only by their material: the colour of a flat face.</summary>
    public string Name => ColorAt(FaceTone).ToString()[3..];

    /// <summary>Colours from deepest shadow to full light, evenly spaced.</summary>
    public required IReadOnlyList<SKColor> Ramp { get; init; }

    /// <summary>Place on the ramp, 0 to 1, of a surface that faces the viewer.</summary>
    public float FaceTone { get; init; } = .58f;

    /// <summary>Strength of the white highlight on slopes that face the light, 0 to 1.</summary>
    public float Highlight { get; init; } = .9f;

    /// <summary>How small and sharp that highlight is; about 5 is satin, 30 is polished.</summary>
    public float Polish { get; init; } = 28;

    /// <summary>Strength of the second band of reflected light that tells metal from plastic, 0 to 1.</summary>
    public float Reflection { get; init; } = .18f;

    /// <summary>Used for outlines and for the ground under translucent parts.</summary>
    public SKColor Darkest => Ramp[0];

    public static Material Metal(params string[] ramp) => Enamel(ramp) with { Reflection = .35f };

    /// <param name="ramp">Colours from deepest shadow to bright light; white is added as the last one.</param>
    public static Material Enamel(params string[] ramp) =>
        new() { Ramp = [.. ramp.Select(SKColor.Parse), SKColors.White] };

    /// <summary>The colour at a place on the ramp from 0 (shadow) to 1 (full light).</summary>
    public SKColor ColorAt(float tone)
    {
        float position = Math.Clamp(tone, 0, .9999f) * (Ramp.Count - 1);
        int index = (int)position;
        return Colors.Mix(Ramp[index], Ramp[index + 1], position - index);
    }
}
