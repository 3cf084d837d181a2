using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>The way to the next super free game, which is every tenth.</summary>
public class RozovavarEzedivoRecord(string playingName) : AverageBetRecord(playingName, "rozovavarezedivo")
{
    /// <summary>
    /// The free game that runs or has just been won is a super game. One that comes back on a device without a count
    /// isn't.
    /// </summary>
    public bool IsSuperGame => free_triggers > 0 && IsSuperFreeSpin();

    /// <summary>The marks that are lit in the base game.</summary>
    public int Marks => free_triggers % Cycle;

    /// <summary>Counts a paid spin. A super game is played at the average of the spins before it.</summary>
    public void Count(SpinResult result, JsonNode reply)
    {
        if (ThemeSession.Instance.IsFreeSpin())
        {
            return;
        }
        if (result.HasFreeSpin())
        {
            FeatureHit();
            TakeOver(reply, isInFreeGame: true);
        }
        RecordSpinInfo();
    }

    protected override void StoreBets(long old, long average)
    {
        base.StoreBets(old, average);
        Settings.SetInt(
            "rozovavarezedivo_isaddBet", average > 0 && ThemeSession.Instance.IsAddNewTotalBet(average) ? 1 : 0);
    }
}
