using System.Numerics;

namespace VELKRovav.duvidazodor;

/// <summary>The signboards under the roof. The lower the jackpot, the smaller its amount.</summary>
public class DuvidazOdorJackpotUIController : JackpotMeterBar
{
    protected override Text? FindLabel(JackpotTier tier)
    {
        var label = base.FindLabel(tier);
        label?.GameObject.Scale = new Vector2(tier.Type switch
        {
            JackpotType.MINI or JackpotType.MINOR => .8f,
            JackpotType.MAXI or JackpotType.MAJOR => .9f,
            _ => 1,
        });
        return label;
    }
}
