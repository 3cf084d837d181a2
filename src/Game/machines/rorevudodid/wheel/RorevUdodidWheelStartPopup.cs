/*
 * Asks for the wheel's result as soon as the popup opens, not when the player presses start.
 * OnReply stores the answer in data, and gives the prize and notes the outcome in the record at
 * the same time. The press only waits for data and closes the popup. RorevUdodidWheelPlayer waits
 * for isFinshed and opens the wheel if data is there.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKNet;

namespace VELKRovav.rorevudodid;

/// <summary>
/// Announces the wheel and asks the server where it stops. It closes by itself when the server refuses.
/// </summary>
public sealed class RorevUdodidWheelStartPopup : Component
{
    private const int MostToasts = 3;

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

    private void SendMessage()
    {
        this.Ask(Send, OnReply);

        void Send(MessageCallback reply)
        {
            // The first sending finds 0 and shows no toast. The next three find 1, 2 and 3 and
            // show one each; from 4 on, further tries are silent.
            if (timeout_times is > 0 and <= MostToasts)
            {
                PlatformHelper.GetPlatformHelper()
                    .Toast("Oh, sorry, server connection timeout! In Reconnection....");
            }
            timeout_times++;
            MessageSender.Instance.RovavThemeAPI(
                ThemeSession.Instance.ThemeName ?? "", "wheel",
                new JsonObject { ["avg_bet"] = Record.AverageOrPresentBet, ["index"] = Record.feature_Hit_Count },
                reply);
        }
    }

    public void OnReply(ReceiveMessage reply)
    {
        // Done for a refusal as well as for a good answer.
        Record.SetFinishedState(false);
        if (reply.Code != 0)
        {
            LumexDebug.LogError("RorevUdodid Resquest Wheel Error: " + reply.Msg);
            // data stays null here, so the player's routine skips the wheel.
            StartRoutine(Close());
            return;
        }
        // An answer without content becomes an empty object, because a null would keep
        // OnClickEvent waiting forever.
        data = reply.Data ?? new JsonObject();
        // Coins and booster are taken together, so that leaving before the wheel has turned loses neither.
        Prize.Give(JsonUtil.GetLong(data, "coins"), RorevUdodidHelper.Instance);
        Record.SetCase(
            JsonUtil.GetInt(data, "hit_index") == 0 ? RorevUdodidSpinRecord.Won : RorevUdodidSpinRecord.Missed);
    }

    private IEnumerator OnClickEvent(GameObject button)
    {
        Props.Play("popup_click", button);
        // A press before the answer is kept and takes effect when the answer comes.
        yield return Wait.Until(() => data is not null);
        yield return Close();
    }

    private IEnumerator Close()
    {
        yield return Props.CloseAnimation(bg);
        // Set only after the closing animation, so the wheel doesn't open over a popup that is
        // still visible.
        isFinshed = true;
        Props.ClosePanel(GameObject);
    }
}
