using VELKCom;

namespace VELKRovav.zozavideva;

/// <summary>Winning lines are shown for a shorter time while this machine is open.</summary>
public class ZozaviDevaHelper : LinkHelper
{
    private const float LineSeconds = 2;

    private float _usualLineSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_usualLineSeconds, Constants.HIT_LINE_PLAYING_TIME) = (Constants.HIT_LINE_PLAYING_TIME, LineSeconds);
    }

    protected override void OnDestroy()
    {
        Constants.HIT_LINE_PLAYING_TIME = _usualLineSeconds;
        base.OnDestroy();
    }
}
