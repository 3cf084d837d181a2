using VELKFunction.Lobby.DailyBonus;

namespace VELKRovav.revorareve;

/// <summary>Turns a wheel whose segments are numbered counter-clockwise from its pointer.</summary>
/// <param name="disc">The name of the part that turns.</param>
/// <param name="sound">Played when it starts.</param>
public abstract class WheelRotationController(string disc, int segments, string sound) : Component
{
    private GameObject whee_rotation_bg = null!;
    private WheelMotion _motion = null!;

    protected override void OnCreate()
    {
        whee_rotation_bg = GameObject.Part(disc);
        _motion = new WheelMotion(whee_rotation_bg);
    }

    protected override void OnUpdate() => _motion.Update();

    /// <returns>Over when the wheel rests on the segment.</returns>
    public Wait TurnTo(int segment)
    {
        RovavSoundPlayer.Instance?.Play(sound);
        _motion.Start(WheelMotion.GetCounterClockwiseTarget(segment, segments));
        return Wait.Until(() => _motion.Status == BONUS_STATUS.SPIN_STOPED);
    }

    public void ResetWheelRotation() => whee_rotation_bg.Rotation = 0;
}
