namespace VELKRovav.rireviv;

/// <summary>What one tile of the prize strip shows.</summary>
/// <param name="Jackpot">A tier; none on a tile with only coins or a multiplier.</param>
/// <param name="Number">Coins when the strip rolls for a mystery prize, and otherwise a multiplier.</param>
public readonly record struct PrizeTile(string? Jackpot, long Number)
{
    public const int allItemCount = 77;

    /// <summary>The prize is the fourth tile from the end, so that tiles stand on both sides of it.</summary>
    public const int PrizeIndex = allItemCount - 4;

    private const string Pictures = "rovav__rireviv__base__wheel__";

    private static readonly string[] DecoyJackpots = ["maxi", "major", "grand"];

    /// <summary>The whole strip: the prize among decoys, of which no jackpot follows itself.</summary>
    public static List<PrizeTile> RandomItemList(WheelState state, PrizeTile prize)
    {
        bool isMystery = state == WheelState.Mysterious_Bonus;
        var tiles = new List<PrizeTile>(allItemCount);
        int last = -1;
        while (tiles.Count < allItemCount - 1)
        {
            // Positive numbers are the jackpots; the more numbers lie below them, the more plain tiles there are.
            int kind = Chance.Next(isMystery ? -3 : -1, DecoyJackpots.Length + 1);
            if (kind != last)
            {
                long number = isMystery ? ThemeSession.Instance.TotalBets * Chance.Next(4, 7) : Chance.Next(2, 4);
                tiles.Add(new(kind > 0 ? DecoyJackpots[kind - 1] : null, number));
                last = kind;
            }
        }
        tiles.Reverse();
        tiles.Insert(PrizeIndex, prize);
        return tiles;
    }

    /// <param name="tile">A copy of the tiles' template.</param>
    public void ShowOn(GameObject tile, WheelState state)
    {
        string times = Number == 2 ? "2x" : "3x";
        if (Jackpot is not null)
        {
            Show(tile, Jackpot);
            if (state == WheelState.Settlement_Bonus && DecoyJackpots.Contains(Jackpot))
            {
                Show(tile.Find("jackpotinfo"), $"{Jackpot}_{times}");
            }
        }
        else if (state == WheelState.Mysterious_Bonus)
        {
            tile.Find("Text")?.Get<Text>()?.Value = BonusLabels.GetBet(Number);
        }
        else
        {
            Show(tile, "wheelbetsettlement");
            Show(tile.Find("betinfo"), times + "_allwins");
        }
    }

    private static void Show(GameObject? part, string picture)
    {
        part?.Get<Image>()?.Sprite = RovavResourcesLoader.GetSprite(Pictures + picture);
        part?.Active = true;
    }
}
