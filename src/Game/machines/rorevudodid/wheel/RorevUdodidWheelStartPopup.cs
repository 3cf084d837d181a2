using System.Collections;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKNet;

namespace VELKRovav.rorevudodid;

/// <summary>
/// Announces the wheel and asks the server where it stops. It closes by itself when no answer can be had.
/// </summary>
public sealed class RorevUdodidWheelStartPopup : Component
{
    private const int MostResends = 3;

    private GameObject bg = null!;
    private int timeout_times;

    /// <summary>The server's answer; none while it is awaited, and after a failure.</summary>
    public JsonNode? data { get; private set; }

    public bool isFinshed { get; private set; }

    private static RorevUdodidSpinRecord Record => RorevUdodidHelper.Instance!.rorevUdodidSpinRecord;

    protected override void OnCreate()
    {
        bg = Props.FitBody(GameObject);
        Props.OnPress(bg, "start", button => StartRoutine(OnClickEvent(button)));
        StartRoutine(Props.PopupAnimation(bg));
        RovavMusicPlayer.Instance?.Stop();
        Props.Play("wheel_start_popup", bg);
        SendMessage();
    }

    private void SendMessage() => this.SendAction(
        "wheel", new JsonObject { ["avg_bet"] = Record.AverageOrPresentBet, ["index"] = Record.feature_Hit_Count },
        OnReply);

    public void OnReply(ReceiveMessage reply)
    {
        switch (reply.Code)
        {
            case 0:
                data = reply.Data ?? new JsonObject();
                // Coins and booster are taken together, so that leaving before the wheel has turned loses neither.
                UserData.user.AddCoins(JsonUtil.GetLong(data, "coins"));
                Record.SetCase(
                    JsonUtil.GetInt(data, "hit_index") == 0 ? RorevUdodidSpinRecord.Won : RorevUdodidSpinRecord.Missed);
                Record.SetFinishedState(false);
                break;
            case ErrorCode.NETWORKING_MSG_TIMEOUT when timeout_times < MostResends:
                timeout_times++;
                SendMessage();
                PlatformHelper.GetPlatformHelper().Toast("Oh, sorry, server connection timeout! In Reconnection....");
                break;
            case ErrorCode.NETWORKING_MSG_TIMEOUT:
                // The wheel goes on waiting, and the next spin asks for it again.
                StartRoutine(Close());
                break;
            default:
                LumexDebug.LogError("RorevUdodid Resquest Wheel Error: " + reply.Msg);
                Record.SetFinishedState(false);
                StartRoutine(Close());
                break;
        }
    }

    private IEnumerator OnClickEvent(GameObject button)
    {
        Props.Play("popup_click", button);
        yield return Wait.Until(() => data is not null);
        yield return Close();
    }

    private IEnumerator Close()
    {
        yield return Props.CloseAnimation(bg);
        isFinshed = true;
        Props.ClosePanel(GameObject);
    }
}
