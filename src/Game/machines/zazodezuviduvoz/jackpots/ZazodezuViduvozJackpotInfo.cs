namespace VELKRovav.zazodezuviduvoz;

/// <summary>Mini and minor are fixed. The limits are the machine's own, whatever the server tells on entry.</summary>
public class ZazodezuViduvozJackpotInfo() : JackpotMeters(
    limits: null,
    JackpotTier.Fixed(JackpotType.MINI, 5),
    JackpotTier.Fixed(JackpotType.MINOR, 10),
    new JackpotTier(JackpotType.MAJOR, 106, 100, 140),
    new JackpotTier(JackpotType.GRAND, 128, 1000, 1150));
