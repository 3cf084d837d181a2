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
    public static readonly Material Fire = Enamel("#500400", "#a81204", "#f04a08", "#ff9410", "#ffd430", "#fff6b0");
    public static readonly Material Emerald = Enamel("#002a10", "#005a22", "#0a8a35", "#1fc052", "#5eea7c", "#baffc0");
    public static readonly Material Aqua = Enamel("#00262e", "#005562", "#008b99", "#14c3c9", "#62eee6", "#c4fff6");
    public static readonly Material Sapphire = Enamel("#020a36", "#0a2478", "#1546b8", "#2a76ec", "#62a8ff", "#bcdcff");
    public static readonly Material Violet = Enamel("#1c0030", "#43107a", "#6d22b4", "#9a44e6", "#c07cff", "#e7c6ff");
    public static readonly Material Rose = Enamel("#33001c", "#7a0a48", "#b81c70", "#f03c98", "#ff80bc", "#ffcbe4");
    public static readonly Material Pearl = Enamel("#2c3350", "#6b7399", "#a9b0cf", "#dfe0f0", "#f6f0fa", "#ffffff");

    // Metals with a horizon mirrored in them suit titles and ranks.
    public static readonly Material PolishedGold = Gold with { Horizon = .22f, FaceTone = .68f };
    public static readonly Material Chrome = Silver with { Horizon = .42f };
    public static readonly Material Brass =
        Metal("#2c1a04", "#5e3e0c", "#96701c", "#c8a038", "#e8cc6a", "#fff0b0") with { Grain = Grain.Brushed };
    public static readonly Material Copper =
        Metal("#2c0a04", "#64200e", "#a4421e", "#d8703c", "#f4a470", "#ffd8b8") with { Grain = Grain.Brushed };
    public static readonly Material Iron =
        Metal("#0a0c12", "#1e232e", "#3a4252", "#5e687a", "#8c96a8", "#c4ccd8") with { Grain = Grain.Plaster };

    public static readonly Material Lacquer = Enamel("#200002", "#500406", "#8c0c0c", "#c41c14", "#ec4a28", "#ff9a68");
    public static readonly Material Ebony = Enamel("#020204", "#08080e", "#14141e", "#242432", "#44445a", "#8888a4");
    public static readonly Material Cream = Enamel("#4a3018", "#8c6c44", "#c8a878", "#f0dcb0", "#fff2d4", "#fffcf0");
    public static readonly Material Jade =
        Enamel("#02201a", "#08483a", "#147858", "#34a878", "#78d4a0", "#c8f4d4") with { Grain = Grain.Veined };
    public static readonly Material Ice =
        Enamel("#0a2450", "#1c5494", "#4890cc", "#8cccf0", "#c8ecff", "#f0fcff") with { Grain = Grain.Cracked };
    public static readonly Material Marble =
        Enamel("#30303c", "#686878", "#a8a6b0", "#dcd8d8", "#f4f0ea", "#fffdf8") with { Grain = Grain.Veined };

    public static readonly Material Sandstone =
        Matte(Grain.Stone, "#3a1e0a", "#74461c", "#ac783c", "#d8a860", "#f0cc8c", "#fcecc0");
    public static readonly Material Granite =
        Matte(Grain.Stone, "#14161a", "#30343a", "#545a5e", "#7e8482", "#a8aca4", "#d4d6cc");
    public static readonly Material Basalt =
        Matte(Grain.Cracked, "#060406", "#161216", "#2a2428", "#443a3e", "#665a5a", "#94847e");
    public static readonly Material Adobe =
        Matte(Grain.Plaster, "#3c1206", "#7c3010", "#bc5c24", "#e88c44", "#f8b470", "#ffdcac");
    public static readonly Material Wood =
        Matte(Grain.Wood, "#261004", "#54280c", "#86481a", "#b4702e", "#d89c54", "#f0c888");
    public static readonly Material DarkWood =
        Matte(Grain.Wood, "#0e0502", "#241006", "#42200e", "#64361a", "#8c562c", "#b88450");
    public static readonly Material Leather =
        Matte(Grain.Pebbled, "#1c0a04", "#401a0a", "#683014", "#904c22", "#b8743c", "#dca468");
    public static readonly Material Paper =
        Matte(Grain.Plaster, "#5c4020", "#9c7c4c", "#d0b480", "#f0dcb0", "#fcf0d0", "#fffcec");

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

    /// <summary>Strength of the dark band across the middle, as in a mirror that shows sky and land, 0 to 1.</summary>
    public float Horizon { get; init; }

    /// <summary>The pattern in the surface; none for a smooth one.</summary>
    public Grain? Grain { get; init; }

    /// <summary>Used for outlines and for the ground under translucent parts.</summary>
    public SKColor Darkest => Ramp[0];

    public static Material Metal(params string[] ramp) => Enamel(ramp) with { Reflection = .35f };

    /// <param name="ramp">Colours from deepest shadow to bright light; white is added as the last one.</param>
    public static Material Enamel(params string[] ramp) =>
        new() { Ramp = [.. ramp.Select(SKColor.Parse), SKColors.White] };

    /// <summary>Stone, wood or cloth: it has a pattern and hardly shines.</summary>
    public static Material Matte(Grain grain, params string[] ramp) => Enamel(ramp).WithGrain(grain);

    /// <summary>Enamel whose flat face has about this colour.</summary>
    public static Material Of(string color)
    {
        var face = SKColor.Parse(color);
        SKColor shadow = new(0x0c, 0x02, 0x12), light = new(0xff, 0xfa, 0xe8);
        return new()
        {
            Ramp =
            [
                Colors.Mix(face, shadow, .85f), Colors.Mix(face, shadow, .6f), Colors.Mix(face, shadow, .32f),
                Colors.Mix(face, shadow, .06f), Colors.Mix(face, light, .24f), Colors.Mix(face, light, .62f),
                SKColors.White,
            ],
        };
    }

    /// <summary>The same colours, dull and with a pattern: <c>Material.Ruby.WithGrain(Grain.Cloth)</c>.</summary>
    public Material WithGrain(Grain grain) => this with { Grain = grain, Highlight = .12f, Polish = 8, Reflection = 0 };

    /// <summary>The same in less light; a negative step, as a share of the ramp, gives more.</summary>
    public Material Darker(float step) => this with { FaceTone = FaceTone - step };

    /// <summary>The colour at a place on the ramp from 0 (shadow) to 1 (full light).</summary>
    public SKColor ColorAt(float tone)
    {
        float position = Math.Clamp(tone, 0, .9999f) * (Ramp.Count - 1);
        int index = (int)position;
        return Colors.Mix(Ramp[index], Ramp[index + 1], position - index);
    }
}
