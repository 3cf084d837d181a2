namespace VELKRovav.zevi;

/// <summary>One of the three looks of a bonus symbol, with the names of its animations.</summary>
/// <param name="Name">What those names begin with.</param>
/// <param name="Collected">The loop once its prize is in the total.</param>
public sealed record ZeviBonusKind(string Name, string Picture, string Collected)
{
    public const string CoinsType = "TB";
    public const string JackpotType = "JP";
    public const string LightningType = "LK";
    public const string FramedType = "WB";

    public static readonly ZeviBonusKind Plain = new("normal", "rovav__zevi__symbol__02", "normal_loop_none_line");
    public static readonly ZeviBonusKind Lightning = new(
        "thunder", "rovav__zevi__symbol__13", "thunder_normal_loop_none_line");
    public static readonly ZeviBonusKind Framed = new(
        "revolve", "rovav__zevi__symbol__14", "thunder_revolve_loop_none_line");
    public static readonly ZeviBonusKind[] All = [Plain, Lightning, Framed];

    public string Appear { get; } = Name + "_appear";

    public string Loop { get; } = Name + "_loop";

    /// <summary>The loop in the cells of a series.</summary>
    public string HeldLoop { get; } = Name + "_loop_2";

    public string Win { get; } = Name + "_win";

    /// <summary>None for a type that the machine doesn't know.</summary>
    public static ZeviBonusKind? Of(BonusFeature feature) => feature.type switch
    {
        CoinsType or JackpotType => Plain,
        LightningType => Lightning,
        FramedType => Framed,
        _ => null,
    };

    /// <summary>
    /// Tells the kind by the picture, since symbols without a feature of the server's have a look too.
    /// </summary>
    public static ZeviBonusKind Of(Image symbol) =>
        Array.Find(All, kind => kind.Picture == symbol.Sprite?.Name) ?? Plain;
}
