/*
 * Holds the shop's offers in one shared list, which each UpdateData replaces as a whole. The named
 * packs are read by place, so the server's order decides which is which, and a short list leaves
 * the later ones null.
 */
using System.Text.Json.Nodes;

namespace VELKPS.bingogame;

/// <summary>The three packs on offer; none of them before the server has told.</summary>
public sealed class BingoGoods
{
    private static readonly BingoGoods _instance = new();

    private List<BingoOffer> _offers = [];

    public BingoOffer? powerBallGoods => _offers.ElementAtOrDefault(0);

    public BingoOffer? powerChestGoods => _offers.ElementAtOrDefault(1);

    public BingoOffer? X2BallGoods => _offers.ElementAtOrDefault(2);

    public static BingoGoods GetInstance() => _instance;

    public void UpdateData(JsonNode? data) =>
        _offers = JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bingo_payments"), (_, offer) => new BingoOffer(offer!))
            ?? [];

    public bool Sells(string purchaseType) => _offers.Exists(offer => offer.SaleType == purchaseType);
}
