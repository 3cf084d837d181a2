/*
 * Holds the fixed places of a machine's controls for a wide and a tall screen. Both layouts are
 * shared static records whose rectangles are given as left, top, width and height from the top
 * left corner. Since each property is required, a new part of the screen must be placed in both.
 */
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>Where the parts of a machine's screen go, in canvas units; one layout per orientation.</summary>
public sealed record ScreenLayout
{
    public static readonly ScreenLayout Landscape = new()
    {
        Size = new SKSize(1280, 720),
        Balance = SKRect.Create(14, 12, 250, 46),
        Gems = SKRect.Create(1088, 12, 178, 46),
        Title = SKRect.Create(390, 18, 500, 64),
        Reels = SKRect.Create(196, 74, 888, 528),
        Jackpots =
        [
            SKRect.Create(14, 92, 168, 112),
            SKRect.Create(14, 218, 168, 112),
            SKRect.Create(14, 344, 168, 112),
            SKRect.Create(14, 470, 168, 112),
        ],
        BonusMeter = SKRect.Create(1098, 92, 168, 306),
        Bet = SKRect.Create(196, 622, 276, 80),
        Win = SKRect.Create(486, 616, 398, 92),
        Spin = SKRect.Create(898, 610, 186, 104),
        MaxBet = SKRect.Create(1098, 412, 168, 78),
        Auto = SKRect.Create(1098, 504, 168, 78),
    };

    public static readonly ScreenLayout Portrait = new()
    {
        Size = new SKSize(720, 1280),
        Balance = SKRect.Create(16, 16, 270, 54),
        Gems = SKRect.Create(514, 16, 190, 54),
        Title = SKRect.Create(70, 102, 580, 96),
        Reels = SKRect.Create(8, 346, 704, 500),
        Jackpots =
        [
            SKRect.Create(14, 224, 224, 108),
            SKRect.Create(248, 224, 224, 108),
            SKRect.Create(482, 224, 224, 108),
        ],
        BonusMeter = SKRect.Empty,
        Bet = SKRect.Create(170, 980, 380, 82),
        Win = SKRect.Create(90, 862, 540, 104),
        Spin = SKRect.Create(264, 1076, 192, 192),
        MaxBet = SKRect.Create(34, 1126, 200, 92),
        Auto = SKRect.Create(486, 1126, 200, 92),
    };

    public required SKSize Size { get; init; }

    public required SKRect Balance { get; init; }

    public required SKRect Gems { get; init; }

    public required SKRect Title { get; init; }

    /// <summary>The outer edge of the reel frame.</summary>
    public required SKRect Reels { get; init; }

    /// <summary>The highest jackpot first; a screen shows as many as it has room for.</summary>
    public required IReadOnlyList<SKRect> Jackpots { get; init; }

    /// <summary>Empty where the screen has no room for it.</summary>
    public required SKRect BonusMeter { get; init; }

    public required SKRect Bet { get; init; }

    public required SKRect Win { get; init; }

    public required SKRect Spin { get; init; }

    public required SKRect MaxBet { get; init; }

    public required SKRect Auto { get; init; }
}
