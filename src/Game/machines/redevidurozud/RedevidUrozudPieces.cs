namespace VELKRovav.redevidurozud;

// These differ from the common classes by a few lines.

public class RedevidUrozudThemEnterClass : ThemeEnterClassV2
{
    /// <summary>On shorter screens the reels need a little more room than the bars leave.</summary>
    public override void ScreenAdaptation(ThemeConfig themeConfig)
    {
        if (GameObject.Find("Base_Plane") is { } plane)
        {
            MachineScreen.Adapt(
                themeConfig, plane,
                DynamicAdaptation.IsWiderThanStandard() ? DynamicAdaptation.GetScalePercentageY() - .02f : 1);
        }
    }
}

/// <summary>The picks have counted their coins into the total themselves.</summary>
public class RedevidUrozudSmallWinPlayer : LinkSmallWinPlayer
{
    public override long GetWinCoins() => ((RedevidUrozudSpinResult)spinResult!).WinsWithoutPicks;
}

/// <inheritdoc cref="RedevidUrozudSmallWinPlayer"/>
public class RedevidUrozudBigWinPlayer : BigWinAnimationPlayerV22
{
    public override long GetWinCoins() => ((RedevidUrozudSpinResult)spinResult!).WinsWithoutPicks;
}

public class RedevidUrozudSuperFreeStart : RedevidUrozudFreeSpinStart;

public class RedevidUrozudSuperFreeSettlement : RedevidUrozudFreeSpinSettlement;
