namespace VELKRovav;

/// <summary>
/// Two jackpots that grow from anywhere in their range, and a fixed one. The server's limits aren't read.
/// </summary>
public class TunderStormJackpotInfo() : JackpotMeters(
    null,
    new JackpotTier(JackpotType.GRAND, 20, 250, 306) { StartShare = 1 },
    new JackpotTier(JackpotType.MAJOR, 60, 75, 83.3f) { StartShare = 1 },
    JackpotTier.Fixed(JackpotType.MINOR, 15));
