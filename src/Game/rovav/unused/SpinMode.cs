/*
 * Spin modes with fixed numbers; NormalSpin, at 0, is the default value.
 */
namespace VELKRovav;

public enum SpinMode
{
    NormalSpin = 0,
    FastSpin = 1,
    AccelerateSpin = 2,
}
