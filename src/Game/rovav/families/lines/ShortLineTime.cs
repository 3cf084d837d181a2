using Rovav.Engine;
using VELKCom;

namespace VELKRovav;

/// <summary>For as long as it exists, the whole game shows a winning line for two seconds.</summary>
public sealed class ShortLineTime : Component
{
    private const float Seconds = 2;

    private float _usual;

    protected override void OnCreate() =>
        (_usual, Constants.HIT_LINE_PLAYING_TIME) = (Constants.HIT_LINE_PLAYING_TIME, Seconds);

    protected override void OnDestroy() => Constants.HIT_LINE_PLAYING_TIME = _usual;
}
