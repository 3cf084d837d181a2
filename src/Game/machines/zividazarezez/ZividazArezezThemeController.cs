/*
 * Ties the machine's helper into the course of a spin: the start of a rotation clears the old
 * burning chillies and updates the jackpots, and the server's reply goes first to the base and
 * then to the helper.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zividazarezez;

/// <summary>Lets the jackpots grow before each spin, and tells the server how far the super game is.</summary>
public class ZividazArezezThemeController : ThemeController
{
    private static ZividazArezezHelper Helper => ZividazArezezHelper.Instance!;

    public override void OnRotationStart()
    {
        Helper.DestoryJackpotAnimation();
        ZividazArezezJackpotUIController.Current?.UpdateJackpotValue();
        base.OnRotationStart();
    }

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.TakeOver((ZividazArezezSpinResult)result, reply);
    }

    /// <summary>
    /// In a super free game the passed total is ignored and SuperBet is used.
    /// </summary>
    public override JsonNode? GetJackpotData(long totalBets) =>
        base.GetJackpotData(Helper.IsSuperFree() ? ZividazArezezHelper.SuperBet : totalBets);

    public override JsonNode GetExtraData() => new JsonObject
    {
        ["super"] = Helper.spinRecord.IsSuperNext,
        ["avg_bets"] = Helper.spinRecord.GetAvarageBet(),
    };
}
