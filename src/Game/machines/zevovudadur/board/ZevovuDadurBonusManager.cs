using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>
/// The boards of all bets. Each change is written at once, so that closing the window loses no bonus.
/// </summary>
public sealed class ZevovuDadurBonusManager(InitBingoData initBingoData)
{
    private readonly Dictionary<long, ZevovuDadurData> betBingoMap = [];

    public ZevovuDadurData GetZevovuDadurData(long totalBet) =>
        betBingoMap.TryGetValue(totalBet, out var board) ? board : betBingoMap[totalBet] = Load(totalBet)
            ?? Renew(totalBet);

    /// <summary>Puts a new board with its first bonuses in place of the bet's present one.</summary>
    public ZevovuDadurData Renew(long totalBet)
    {
        var board = initBingoData.CreateBoard(totalBet);
        Save(board);
        return board;
    }

    public void Save(ZevovuDadurData data)
    {
        betBingoMap[data.TotalBet] = data;
        BingoFileStorage.Save(NameOf(data.TotalBet), data.ToString());
    }

    public void Delete(long totalBet)
    {
        betBingoMap.Remove(totalBet);
        BingoFileStorage.Delete(NameOf(totalBet));
    }

    /// <summary>
    /// Replaces the device's boards with the server's, if it tells them. They differ after a lost reply, and when the
    /// player has used another device or account.
    /// </summary>
    /// <param name="bets">Where the server has no board for one of these, only a new board may stay.</param>
    /// <returns>Whether a board that the reply tells has changed.</returns>
    public bool TakeOver(JsonNode? reply, params long[] bets)
    {
        if (JsonUtil.GetJsonData(reply, "bingo_boards") is not JsonObject told)
        {
            return false;
        }
        foreach (long bet in bets.Where(
            bet => !told.ContainsKey(NameOf(bet)) && Load(bet)?.FilledIds.Count() > initBingoData.GetCellCount(1)))
        {
            Delete(bet);
        }
        bool hasChanged = false;
        foreach (var (bet, cells) in told)
        {
            var board = new ZevovuDadurData(long.Parse(bet, CultureInfo.InvariantCulture));
            foreach (var (id, cell) in cells!.AsArray().Index())
            {
                board.Add(id, ZevovuDadurBonusCell.ReadTier($"{cell![0]}"), JsonUtil.ParseLong(cell[1]));
            }
            var own = betBingoMap.GetValueOrDefault(board.TotalBet) ?? Load(board.TotalBet);
            if (own?.CellList.SequenceEqual(board.CellList) != true)
            {
                Save(board);
                hasChanged = true;
            }
        }
        return hasChanged;
    }

    private static ZevovuDadurData? Load(long totalBet) =>
        ZevovuDadurData.Parse(totalBet, BingoFileStorage.Load(NameOf(totalBet)));

    private static string NameOf(long totalBet) => totalBet.ToString(CultureInfo.InvariantCulture);
}
