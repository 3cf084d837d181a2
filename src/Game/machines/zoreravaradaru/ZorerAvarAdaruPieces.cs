/*
 * Gives the machine its own bet table, and its own names for four shared classes that it takes
 * over unchanged.
 */
using BestQuillo.numbers;

namespace VELKRovav.zoreravaradaru;

public class ZorerAvarAdaruThemeSessionV2 : ThemeSessionV2
{
    public override IBetConfig? CurThemeBetConfig() => new ZorerAvarAdaruBetConfig();
}

public class ZorerAvarAdaruBigWinPlayer : BigWinAnimationPlayerV2;

public class ZorerAvarAdaruController : HoldThemeController;

public class ZorerAvarAdarLineAnimationPlayer : BowlLineAnimationPlayer;

public class ZorerAvarAdaruSmallWinPlayer : BowlSmallWinPlayer;
