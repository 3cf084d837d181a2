using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKNet;

namespace VELKRovav;

/// <summary>
/// Requests that a machine waits for. Each gets exactly one answer, so that no feature waits for ever.
/// </summary>
public static class MachineRequests
{
    /// <summary>Seconds after which the message layer gives a request up without a word.</summary>
    public const float GiveUpTime = 120;

    /// <summary>Sends an action of the open machine; see <see cref="Ask"/>.</summary>
    public static Wait SendAction(this Component asker, string action, JsonObject data, MessageCallback answered) =>
        asker.Ask(
            reply => MessageSender.Instance.RovavThemeAPI(ThemeSession.Instance.ThemeName ?? "", action, data, reply),
            answered);

    /// <param name="send">Sends any request, with the callback that it is given.</param>
    /// <param name="answered">
    /// Gets the reply, or a time-out in its place; nothing if the asker has gone by then.
    /// </param>
    /// <returns>For a routine that goes on after the answer.</returns>
    public static Wait Ask(this Component asker, Action<MessageCallback> send, MessageCallback answered)
    {
        bool isAnswered = false;
        // The timer has no owner, since hiding the asker or killing its tweens must not end it.
        var timer = Tween.Value(null, 0, 1, GiveUpTime, _ => { }).InRealTime();
        timer.OnDone(() => Answer(new ReceiveMessage(ErrorCode.NETWORKING_MSG_TIMEOUT, "no reply", "")));
        send(Answer);
        return Wait.Until(() => isAnswered);

        void Answer(ReceiveMessage reply)
        {
            if (isAnswered)
            {
                return;
            }
            isAnswered = true;
            timer.Kill();
            if (asker != null)
            {
                answered(reply);
            }
        }
    }
}
