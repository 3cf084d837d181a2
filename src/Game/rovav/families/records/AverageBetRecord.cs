using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// The way to a super game on the newer framework, where the session plays that game at the average bet. That bet and
/// the player's own are stored, so that they outlive the visit.
/// </summary>
/// <param name="keyWord">Begins the keys of the two bets.</param>
public class AverageBetRecord(string playingName, string keyWord, int cycle = 10)
    : TriggerSpinRecord(playingName, 0, keyWord, cycle)
{
    private readonly string _oldBetKey = keyWord + "_oldBet";
    private readonly string _averageBetKey = keyWord + "_avgBet";

    /// <summary>
    /// The bet of the running super game. The stored one outlasts the record's own average, which the game's last spin
    /// clears although a feature may still follow.
    /// </summary>
    public long SuperBet => Settings.GetLong(_averageBetKey) is > 0 and var stored ? stored : AverageOrPresentBet;

    /// <summary>A super game that another player has left waits with its bets for him.</summary>
    protected override IEnumerable<string> OwnBetKeys => [.. base.OwnBetKeys, _oldBetKey, _averageBetKey];

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>
    /// Follows the server's count and average, if the reply has them, and stores the bets of a super game.
    /// </summary>
    /// <param name="isInFreeGame">A free game is running or has just been won.</param>
    public void TakeOver(JsonNode? reply, bool isInFreeGame)
    {
        TakeOverCount(reply, isInFreeGame);
        if (isInFreeGame && IsSuperFreeSpin())
        {
            StoreBets(Session.TotalBets, average_bet > 0 ? average_bet : SuperBet);
            LumexDebug.Log("记录的以前的bet:" + Session.TotalBets);
            LumexDebug.Log("记录的平均的bet:" + SuperBet);
        }
    }

    /// <summary>The session and the bottom bar turn to the average bet.</summary>
    public void EnterSuperGame()
    {
        Session.EnterAvgJackPot(SuperBet);
        // The session only takes the average as its bet when its list lacks it.
        Session.TotalBets = SuperBet;
        BottomBarUIControllerV2.Instance?.EnterAveragebet();
    }

    /// <summary>After a super game the player gets his own bet back.</summary>
    public void RestoreBet()
    {
        if (TakeStoredBets() is not var (old, average))
        {
            return;
        }
        bool isOffered = Session._BetController?.GetBetList(UserData.user.Level)?.Contains(average) == true;
        Session.ExitAvgJackPot(average, old, isadd: !isOffered && average != old);
        BottomBarUIControllerV2.Instance?.ChangeTotalBet(
            Math.Max(0, Array.FindLastIndex(Session.TotalBetsList, bet => bet <= old)));
        JackPotUIController.instance?.RefreshJackpotBarOnBetChange();
    }

    /// <summary>
    /// The bets that the last super game has stored, once; none if there are none or they can't be read.
    /// </summary>
    public (long Old, long Average)? TakeStoredBets()
    {
        var (old, average) = (Settings.GetLong(_oldBetKey), Settings.GetLong(_averageBetKey));
        if (old <= 0 || average <= 0)
        {
            return null;
        }
        StoreBets(0, 0);
        return (old, average);
    }

    /// <summary>Both are 0 when the super game is over.</summary>
    protected virtual void StoreBets(long old, long average)
    {
        Settings.SetLong(_oldBetKey, old);
        Settings.SetLong(_averageBetKey, average);
    }
}
