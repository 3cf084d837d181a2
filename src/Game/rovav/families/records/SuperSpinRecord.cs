using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>Counts the free games that lead up to a super game, which is played at the average bet.</summary>
/// <param name="playingName">The machine, as its stored keys begin.</param>
/// <param name="leastBet">Spins and free games below it don't count.</param>
/// <param name="cycle">The free game of this number is the super game.</param>
public class SuperSpinRecord(string playingName, long leastBet, int cycle = 10) : SpinRecord(playingName, leastBet)
{
    public int Cycle { get; } = cycle;

    /// <summary>The next free game that counts is the super game; requests tell the server so.</summary>
    public bool IsSuperNext => feature_Hit_Count == Cycle - 1;

    /// <summary>The present bet stands in until a spin has been counted.</summary>
    public long AverageOrPresentBet => average_bet > 0 ? average_bet : Session.TotalBets;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>From the spin that wins the super game until that game's last spin.</summary>
    public bool IsSuperFree() => feature_Hit_Count >= Cycle;

    /// <summary>It is stored at once: after a kill the super game would be played at an older average.</summary>
    public override void RecordSpinInfo()
    {
        base.RecordSpinInfo();
        SaveAverage();
    }

    /// <summary>Counts a paid spin, and the free game that it has won. Free spins are passed over.</summary>
    public void Count(SpinResult result)
    {
        if (Session.IsFreeSpin())
        {
            return;
        }
        RecordSpinInfo();
        if (result.HasFreeSpin() && Session.TotalBets >= leastBet)
        {
            FeatureHit();
        }
    }

    /// <summary>It is the server that pays, so its count of all free games so far decides which one is super.</summary>
    /// <param name="isInFreeGame">A free game is running or has just been won.</param>
    public virtual void TakeOverCount(JsonNode? reply, bool isInFreeGame)
    {
        if (!JsonUtil.Contains(reply, "free_triggers"))
        {
            return;
        }
        int triggers = JsonUtil.GetInt(reply, "free_triggers") % Cycle;
        feature_Hit_Count = isInFreeGame && triggers == 0 ? Cycle : triggers;
        average_bet = JsonUtil.GetLong(reply, "avg_bet", average_bet);
        SaveDataOnExit();
    }

    /// <summary>For each result of a free game: the last one of a super game starts the next cycle.</summary>
    public void ClearAfterSuperGame()
    {
        if (Session.IsFreeSpin() && Session.FreeSpinLeft() == 0 && IsSuperFree())
        {
            ClearAllData();
        }
    }
}
