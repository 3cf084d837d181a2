/*
 * Adapts three moments of a spin to this machine: which cells stay still, what happens when a
 * reply arrives, and what is sent. A reply that carries a list of spins switches the layout to the
 * grid of the series, and GetFixedUnitId then counts its cells by that layout.
 */
using System.Text.Json.Nodes;
using VELKCom;
using VELKModel;
using VELKNet;

namespace VELKRovav.zarudarevov2;

/// <summary>Tells the server the jackpots with each spin, and holds the pearls in a series.</summary>
public class ZarudArevov2ThemeController : ThemeController
{
    /// <summary>Cells without a symbol stand still too.</summary>
    public override List<int> GetFixedUnitId(SpinResult result)
    {
        var held = new List<int>();
        // The last respin has none left after it but still belongs to the series, hence the second
        // test.
        if (!Session.HasReSpinLeft() && !Session.IsLastRespin())
        {
            return held;
        }
        var config = ThemeConfigPool.GetCurrentConfig()!;
        for (int column = 0; column < config.Columns; column++)
        {
            for (int row = 0; row < config.Rows; row++)
            {
                var item = result.GetItemList(column).ElementAtOrDefault(row);
                if (item is null || item.symbol.ItemID == Constants.ITEM_BONUS_ID)
                {
                    // Cells are numbered row by row: with 5 columns, column 2 of row 3 is 2 + 3 *
                    // 5 = 17.
                    held.Add(column + row * config.Columns);
                }
            }
        }
        return held;
    }

    /// <summary>The grid of a series is the layout from the moment that its reply comes.</summary>
    public static void LoadSeriesGrid() =>
        ThemeConfigPool.Instance.LoadJson("normal", ZarudArevov2Assets.Keys + "zarudarevov2_respin");

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        if (JsonUtil.Contains(reply, "spin_list"))
        {
            LoadSeriesGrid();
        }
    }

    protected override void SendSpinRequest()
    {
        var jackpots = Session.GetJackpotInfo() as ZarudArevov2JackpotInfo;
        // The amounts are offered before the request leaves, so that the session and the server
        // get the same ones for this spin.
        Session.JackpotsInPlay.Offer(jackpots?.GetInfo(Session.TotalBets));
        MessageSender.Instance.Spin_Mirrel(
            Session.ThemeName ?? "",
            Session.TotalBets,
            Session.IsFreeSpin() ? 1 : 0,
            UserData.user.Coins,
            Session._FreeSpinInfo.GetCurFreeSpinId(),
            null,
            jackpots?.GetCurrentJackpotData());
    }
}
