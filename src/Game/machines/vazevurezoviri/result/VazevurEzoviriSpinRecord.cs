using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>The way to the next super free game, which is every fifth.</summary>
public class VazevurEzoviriSpinRecord(string playingName) : AverageBetRecord(playingName, "vazevurezoviri", cycle: 5)
{
    /// <summary>
    /// Counts a paid spin. The server's figures in the reply, if it has any, replace the record's own.
    /// </summary>
    public void Count(SpinResult result, JsonNode? reply)
    {
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            Count(result);
            TakeOver(reply, isInFreeGame: result.HasFreeSpin());
        }
    }
}
