using System.Globalization;
using System.Text.RegularExpressions;

namespace VELKRovav.zevovudadur;

/// <summary>
/// What the bingo of one board has fixed so far, so that it pays the same when it is interrupted and played again.
/// </summary>
public sealed partial record BingoRecoverData
{
    /// <summary>In the order in which they are stored.</summary>
    public static readonly IReadOnlyList<JackpotType> Tiers =
        [JackpotType.GRAND, JackpotType.MEGA, JackpotType.MAJOR, JackpotType.MINOR, JackpotType.MINI];

    private const string FileName = "RecoverData";

    /// <summary>The wheel's answer; empty until it has come.</summary>
    public ZevovuDadurBonusCell Wheel { get; init; } = ZevovuDadurBonusCell.Empty;

    /// <summary>
    /// How far each of the <see cref="Tiers"/> stood above its base when the bingo began; -1 before that.
    /// </summary>
    public IReadOnlyList<long> Increases { get; init; } = [-1, -1, -1, -1, -1];

    /// <summary>
    /// The text of the board with the full lines. Another bet, another account or another bingo has another board.
    /// Empty in files of older versions, which didn't store it.
    /// </summary>
    public string Board { get; init; } = "";

    /// <summary>0 without a board.</summary>
    public long TotalBet =>
        long.TryParse(Board.Split('/')[0], CultureInfo.InvariantCulture, out long bet) ? bet : 0;

    /// <summary>A missing or damaged file gives a fresh record.</summary>
    public static BingoRecoverData Load()
    {
        if (Fields().Match(BingoFileStorage.Load(FileName) ?? "") is not { Success: true } match)
        {
            return new();
        }
        long[] numbers =
            [.. match.Groups[2].Captures.Select(number => long.Parse(number.Value, CultureInfo.InvariantCulture))];
        return new()
        {
            Wheel = new(ZevovuDadurBonusCell.ReadTier(match.Groups[1].Value), numbers[0]),
            Increases = numbers[1..],
            Board = match.Groups[3].Value,
        };
    }

    public void Save() => BingoFileStorage.Save(FileName, ToString());

    public override string ToString() =>
        string.Join('-', Increases.Prepend(Wheel.coins).Select(number => number.ToString(CultureInfo.InvariantCulture))
            .Prepend($"{Wheel.jackpotType}")) + (Board == "" ? "" : "/" + Board);

    [GeneratedRegex("^([A-Za-z]+)(?:-(-?[0-9]{1,18})){6}(?:/(.+))?$")]
    private static partial Regex Fields();
}
