namespace VELKCollection;

public enum CardType
{
    Normal = 0,

    /// <summary>Shows a gold back while it isn't owned.</summary>
    Gold = 1,

    Top = 2,
}
