namespace VELKRovav;

/// <summary>One symbol id of the open machine. Every item of that id shares the same object.</summary>
public sealed class Symbol
{
    public int ItemID { get; set; }

    /// <summary>Key of the picture.</summary>
    public string Image { get; set; } = "";

    /// <summary>Height; 1 for an ordinary symbol.</summary>
    public int Rows { get; set; } = 1;

    public string? AnimationName { get; set; }

    /// <summary>Higher ones are drawn on top. Above 99 the symbol is lifted over the reels when it stands.</summary>
    public int Zindex { get; set; } = 1;

    public string? SoundName { get; set; }

    public int Priority { get; set; }

    /// <summary>The animation isn't cut at the cell's edge.</summary>
    public bool RemoveMask { get; set; }

    /// <summary>Played when the symbol lands.</summary>
    public string? Appear_Animation { get; set; }

    public bool Animation_order { get; set; } = true;

    public override string ToString() =>
        $"ItemID: {ItemID}, Rows: {Rows}, Image: {Image},zindex: {Zindex},Priority{Priority}";
}
