using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav;

/// <summary>The player's choice of a feature, on its way to the server as an action of the machine.</summary>
/// <param name="panel">Hears nothing more once it has gone.</param>
/// <param name="choice">The action's parameters.</param>
public sealed class ChoiceRequest(Component panel, JsonObject choice)
{
    private const string Action = "choose_free_spin";

    private readonly double clickTime = Time.RealNow;

    public void Send(MessageCallback answered) => panel.SendAction(Action, choice, answered);

    /// <summary>
    /// Waits until the press is so many seconds old, so that a quick reply doesn't cut its animation short.
    /// </summary>
    public Wait Linger(float seconds) => Wait.Until(() => Time.RealNow - clickTime >= seconds);
}
