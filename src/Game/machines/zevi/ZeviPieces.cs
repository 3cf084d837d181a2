using System.Text.Json.Nodes;

namespace VELKRovav.zevi;

// The machine plays by the common rules: these only have its name.
public class ZeviJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class ZeviFreeSpinHitPlayer : LinkFreeSpinHitPlayer;

// This one differs from them by a name.
public class ZeviLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => LinkRovavClasses.CurrentStyle.HitFrame;
}
