/*
 * Moves the rod of the scales and its two lights, one step for each call of Step. The owner sets
 * balanceState: a MOVE state sways between both ends without rest, and a STOPING state runs to its
 * own side and then turns to IDLE, which the owner can wait for.
 */
namespace VELKRovav.zirorivuza;

/// <summary>Left is the side of the coins, right that of the free spins.</summary>
public enum BalanceState
{
    IDLE = 0,
    MOVE_LEFT = 1,
    MOVE_RIGHT = 2,
    STOPING_TO_LEFT = 3,
    STOPING_TO_RIGHT = 4,
}

/// <summary>The rod of the scales. It sways by fixed steps, and the light follows its lower end.</summary>
public sealed class ZirorIvuzaBalance
{
    /// <summary>In degrees, as is the step.</summary>
    private const float MostTilt = 5;
    private const float ROTATE_STEP = .2f;
    /// <summary>
    /// Tied to the tilt: a full swing of 10 degrees takes 50 steps of .2, and 50 times .02 takes a
    /// light from 0 to 1.
    /// </summary>
    private const float LIGHT_COLOR_STEP = .02f;
    private const int StoppingPace = 3;

    private readonly GameObject balance_rod;
    private readonly Image light_left;
    private readonly Image light_right;
    private readonly GameObject[] _pans;

    public ZirorIvuzaBalance(GameObject rod)
    {
        balance_rod = rod;
        light_left = rod.Part("light_left").Get<Image>()!;
        light_right = rod.Part("light_right").Get<Image>()!;
        _pans = [.. rod.Children.Where(part => part.Name.StartsWith("pan_", StringComparison.Ordinal))];
        Show(0, .5f);
    }

    public BalanceState balanceState { get; set; }

    public void Step()
    {
        if (balanceState == BalanceState.IDLE)
        {
            return;
        }
        // A positive angle is a tilt to the left.
        int side = balanceState is BalanceState.MOVE_LEFT or BalanceState.STOPING_TO_LEFT ? 1 : -1;
        bool isStopping = balanceState is BalanceState.STOPING_TO_LEFT or BalanceState.STOPING_TO_RIGHT;
        int steps = side * (isStopping ? StoppingPace : 1);
        float angle = GetRotationZ(balance_rod.Rotation) + steps * ROTATE_STEP;
        // Multiplying by the side lets one test serve both ends: -4.8 on the way right counts as
        // 4.8.
        if (angle * side < MostTilt)
        {
            Show(angle, light_left.Color.A + steps * LIGHT_COLOR_STEP);
            return;
        }
        // A stop at 4.8 would go on to 5.4, so it is set to 5. The lights are set outright, which
        // keeps rounding errors from piling up.
        Show(isStopping ? side * MostTilt : angle, side > 0 ? 1 : 0);
        balanceState = isStopping ? BalanceState.IDLE : side > 0 ? BalanceState.MOVE_RIGHT : BalanceState.MOVE_LEFT;
    }

    /// <summary>
    /// Brings an angle read as 0 to 360 back to a signed one: 358 becomes -2.
    /// </summary>
    public static float GetRotationZ(float z) => z > 180 ? z - 360 : z;

    private void Show(float angle, float leftLight)
    {
        balance_rod.Rotation = angle;
        light_left.Color = Color.White with { A = leftLight };
        light_right.Color = Color.White with { A = 1 - leftLight };
        foreach (var pan in _pans)
        {
            // The pans hang plumb.
            pan.Rotation = -angle;
        }
    }
}
