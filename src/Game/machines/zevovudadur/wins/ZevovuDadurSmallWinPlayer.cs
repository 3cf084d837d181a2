using Rovav.Engine;

namespace VELKRovav.zevovudadur;

/// <summary>In a free game it counts on from the total on the bar, which holds the bingos as well.</summary>
public class ZevovuDadurSmallWinPlayer : EndSoundSmallWinPlayer
{
    public override void SetBaseValue(Text text) => ZevovuDadurBigWinPlayer.StartFromTotal(text, spinResult!);
}
