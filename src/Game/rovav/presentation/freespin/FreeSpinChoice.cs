using VELKNet;

namespace VELKRovav;

/// <summary>Asks the server for the kind of free game that the player has picked.</summary>
internal sealed class FreeSpinChoice
{
    public const string Command = "rovav_feature_game";

    /// <summary>The series that was asked for and not answered yet; 0 for none.</summary>
    private int _asked;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>Does nothing while an answer is due: a second one would start the series anew.</summary>
    public void Send(int count, MessageCallback? callback)
    {
        LumexDebug.Log("choose FreeSpinCount = " + count);
        if (_asked != 0)
        {
            return;
        }
        int id = _asked = Session._FreeSpinInfo.GetCurFreeSpinId();
        try
        {
            MessageSender.Instance.ChooseFreeSpin(Session.ThemeName ?? "", count, id, Session.TotalBets, callback);
        }
        catch (Exception error)
        {
            _asked = 0;
            LumexDebug.LogError("ChooseFreeSpin Error " + count);
            LumexDebug.LogException(error);
        }
    }

    /// <summary>
    /// Starts the series with what the server grants. After a refusal the machine opens anew, and offers the choice again
    /// if the server still knows it.
    /// </summary>
    /// <param name="close">Removes the present panel.</param>
    public void Take(ReceiveMessage message, Action start, Action close)
    {
        int id = _asked;
        _asked = 0;
        if (Session._FreeSpinInfo.GetFreeSpin(id) is not { ChooseFreeSpin: > 0 })
        {
            return;
        }
        int granted = JsonUtil.GetInt(message.Data, "free_spin_count");
        if (message.IsSucceed() && granted > 0)
        {
            Session.UpdateRetriggerFreeSpin(id, granted);
            start();
            return;
        }
        LumexDebug.LogError(message.ToString());
        close();
        TopBarUIController.Instance?.OpenAnew();
    }
}
