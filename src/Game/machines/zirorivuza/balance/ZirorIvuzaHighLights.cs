/*
 * Pulses the light on both buttons, one step for each call of Step. The owner starts it with
 * LIGHT_UP and ends it with STOP, and in between Step turns the direction itself at 0 and 1.
 */
namespace VELKRovav.zirorivuza;

public enum HighLightState
{
    IDLE = 0,
    LIGHT_UP = 1,
    LIGHT_DOWN = 2,
    /// <summary>
    /// Lasts for one step, which puts the light out and goes to IDLE.
    /// </summary>
    STOP = 3,
}

/// <summary>The light around the two offers. It swells and fades by fixed steps until the player has chosen.</summary>
public sealed class ZirorIvuzaHighLights
{
    private const float HIGHT_LIGHT_COLOR_STEP = .02f;

    private readonly Image high_light_left;
    private readonly Image high_light_right;

    public ZirorIvuzaHighLights(Button left, Button right)
    {
        high_light_left = left.GameObject.Part("high_light").Get<Image>()!;
        high_light_right = right.GameObject.Part("high_light").Get<Image>()!;
        Show(0);
    }

    public HighLightState highLightState { get; set; }

    public void Step()
    {
        // The left image stands for both, as Show gives them the same alpha. From 0 to 1 takes
        // about 50 steps, and an overshoot such as 1.01 is cut to 1.
        float up = high_light_left.Color.A + HIGHT_LIGHT_COLOR_STEP;
        float down = high_light_left.Color.A - HIGHT_LIGHT_COLOR_STEP;
        (float alpha, highLightState) = highLightState switch
        {
            HighLightState.LIGHT_UP => up < 1 ? (up, highLightState) : (1, HighLightState.LIGHT_DOWN),
            HighLightState.LIGHT_DOWN => down > 0 ? (down, highLightState) : (0, HighLightState.LIGHT_UP),
            _ => (0, HighLightState.IDLE),
        };
        Show(alpha);
    }

    private void Show(float alpha) => high_light_left.Color = high_light_right.Color = Color.White with { A = alpha };
}
