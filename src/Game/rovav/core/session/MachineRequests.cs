using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav;

/// <summary>
/// Requests that a machine waits for. Each goes out until the server accepts or refuses it, however long that takes, so
/// that nothing it has paid is missed.
/// </summary>
public static class MachineRequests
{
    /// <summary>Sends an action of the open machine; see <see cref="Ask"/>.</summary>
    public static Wait SendAction(this Component asker, string action, JsonObject data, MessageCallback answered) =>
        asker.Ask(
            reply => MessageSender.Instance.RovavThemeAPI(ThemeSession.Instance.ThemeName ?? "", action, data, reply),
            answered);

    /// <param name="send">
    /// Sends the request with the callback that it is given. Runs again when the server asks for that.
    /// </param>
    /// <param name="answered">Gets the reply; nothing if the asker has gone by then.</param>
    /// <returns>For a routine that goes on after the answer.</returns>
    public static Wait Ask(this Component asker, Action<MessageCallback> send, MessageCallback answered)
    {
        bool isAnswered = false;
        send(Answer);
        return Wait.Until(() => isAnswered);

        void Answer(ReceiveMessage reply)
        {
            if (reply.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
            {
                send(Answer);
                return;
            }
            isAnswered = true;
            if (asker != null)
            {
                ZodurAroruRirirez.Instance?.TakePrize(reply.Data);
                answered(reply);
            }
            else if (reply.IsSucceed())
            {
                UnseenCoins.Fetch();
            }
        }
    }
}
