/*
 * Counts a jackpot up on its label. InitLobbyJackpot sets the start and the step, then OnUpdate
 * adds a step whenever time_step has passed and redraws the text.
 */
using System.Globalization;

namespace VELKFunction.Lobby;

/// <summary>A jackpot's growing amount on a machine's icon.</summary>
public class LobbyJackpot : Component
{
    private const float time_step = .05f;

    private Text? text;
    private float timer;
    private float increase_step;
    private bool isInit;

    public double target_jackpot { get; private set; }

    /// <param name="jackpot_increase">Coins a second.</param>
    public void InitLobbyJackpot(long jackpot_current, float jackpot_increase)
    {
        text = Get<Text>();
        target_jackpot = jackpot_current;
        // The rate is per second, the step per 0.05 s: 100 coins a second make 5 a step.
        increase_step = time_step * jackpot_increase;
        isInit = true;
        RefreshJackpotText();
    }

    protected override void OnUpdate()
    {
        if (!isInit)
        {
            return;
        }
        timer += Time.Delta;
        if (timer >= time_step)
        {
            timer = 0;
            target_jackpot += increase_step;
            RefreshJackpotText();
        }
    }

    protected virtual void RefreshJackpotText()
    {
        if (text is not null)
        {
            // Only the text is rounded; target_jackpot keeps its fraction, so small steps still
            // add up.
            text.Value = target_jackpot.ToString("N0", CultureInfo.InvariantCulture);
        }
    }
}
