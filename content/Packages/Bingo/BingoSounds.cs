/*
 * Registers Bingo's sounds: a table of named clips, and a call for each of the 75 balls, made from
 * one sound at five pitches.
 */
namespace Rovav.Content.Packages.Bingo;

internal sealed class BingoSounds() : Package("Bingo")
{
    private const int Balls = 75;

    /// <summary>Each column has a note of the music's scale, in semitones.</summary>
    private static readonly int[] Notes = [0, 2, 4, 7, 9];

    private static readonly (string Key, string Sound)[] Clips =
    [
        ("Bingo_bgm", "hall"), ("open", "panel-open"), ("click", "click"), ("Bingo", "jackpot"), ("mark", "daub"),
        ("line", "line"), ("chest", "chest"), ("gain", "prize-arrive"), ("boost", "fly"), ("card", "reward"),
        ("win", "win-large"), ("unlock", "upgrade"),
    ];

    protected override void Build()
    {
        foreach (var (key, sound) in Clips)
        {
            Sound($"sounds/{key}.mp3", sound);
        }
        // Fifteen balls share a note: 1 to 15 keep the pitch, and 61 to 75 take index 4, which is
        // 9 semitones or a rate of about 1.68.
        for (int ball = 1; ball <= Balls; ball++)
        {
            Sound($"sounds/{ball}.mp3", "call", MathF.Pow(2, Notes[(ball - 1) / 15] / 12f));
        }
    }
}
