namespace VELKRovav;

/// <summary>Four jackpots that grow from anywhere in their range. The server's limits aren't read.</summary>
public class VodizeRuzaJackpotInfo() : JackpotMeters(
    null,
    new JackpotTier(JackpotType.MINI, 112, 10, 18) { StartShare = 1 },
    new JackpotTier(JackpotType.MINOR, 170, 50, 75) { StartShare = 1 },
    new JackpotTier(JackpotType.MAJOR, 225, 200, 280) { StartShare = 1, OpensAt = 100_000 },
    new JackpotTier(JackpotType.GRAND, 160, 5000, 5750) { StartShare = 1, OpensAt = 200_000 });
