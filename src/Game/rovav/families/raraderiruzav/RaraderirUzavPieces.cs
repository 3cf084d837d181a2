using System.Text.Json.Nodes;

namespace VELKRovav;

// The classes that only give a shared base the family's name.

public class RaraderirUzavSpinResultList(JsonNode data) : SpinResultList(data);

public class RaraderirUzavJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class RaraderirUzavJackpotPlayingController : JackpotPopup;

public class RaraderirUzavJackpotAnimationPlayer : ThemeJackpotPlayer;
