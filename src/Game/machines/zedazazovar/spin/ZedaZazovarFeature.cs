using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>A held symbol. Two are equal when they stand in the same cell.</summary>
public readonly struct ZedaZazovarFeature : IComparable<ZedaZazovarFeature>, IEquatable<ZedaZazovarFeature>
{
    private const string MoneyMarker = "TB";
    private const int MoneyId = 6;

    /// <summary>Only to look for the one in a cell.</summary>
    public ZedaZazovarFeature(Position pos) => Pos = pos;

    public ZedaZazovarFeature(Position pos, FeatureType type, long value) =>
        (Pos, this.type, Value, ItemID) = (pos, type, value, MapItemId(type));

    public Position Pos { get; }

    public FeatureType type { get; }

    /// <summary>Coins of a money symbol; 0 for the others.</summary>
    public long Value { get; }

    /// <summary>The symbol that shows it.</summary>
    public int ItemID { get; }

    /// <param name="entry">Column, row, a marker, and coins or the name of a type.</param>
    /// <returns>None for what this build doesn't know: the symbol then stays an ordinary one.</returns>
    public static ZedaZazovarFeature? Read(JsonNode? entry)
    {
        try
        {
            if (entry is JsonArray { Count: >= 4 } members && !members.Contains(null))
            {
                var cell = SpinResultUtil.ParsePosition(0, members);
                string value = members[3]!.ToString();
                if (members[2]!.ToString() == MoneyMarker)
                {
                    return new ZedaZazovarFeature(cell, FeatureType.money, JsonUtil.ParseLong(members[3]));
                }
                if (Enum.TryParse(value.ToLowerInvariant(), out FeatureType type) && Enum.IsDefined(type)
                    && char.IsLetter(value[0]))
                {
                    return new ZedaZazovarFeature(cell, type, 0);
                }
            }
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            LumexDebug.LogException(error);
        }
        LumexDebug.LogError("Unknown feature: " + entry?.ToJsonString());
        return null;
    }

    public static int MapItemId(FeatureType type) => type switch
    {
        FeatureType.mini => 12,
        FeatureType.minor => 10,
        FeatureType.major => 8,
        FeatureType.angel => 14,
        FeatureType.cc => 16,
        FeatureType.teacher => 18,
        FeatureType.conjuror => 20,
        _ => MoneyId,
    };

    public bool IsJackpot() => type is FeatureType.mini or FeatureType.minor or FeatureType.major;

    public bool IsNotMoney() => type != FeatureType.money;

    public int GetPriority() => -(Pos.Column * 10 + Pos.Row + 10);

    /// <summary>Column by column, each from the top.</summary>
    public int CompareTo(ZedaZazovarFeature other) => other.GetPriority().CompareTo(GetPriority());

    public bool Equals(ZedaZazovarFeature other) => Pos == other.Pos;

    public override bool Equals(object? obj) => obj is ZedaZazovarFeature other && Equals(other);

    public override int GetHashCode() => Pos.Row + Pos.Column * 10500;

    public override string ToString() => $"Pos = {Pos}, type = {type}, value = {Value}, itemID = {ItemID}";
}
