using System.Text.Json.Nodes;

namespace VELKRovav.zovarededuruzeruri;

// The classes that only give a shared base the machine's name.

public class ZovarededUruzeruriJackpotInfo(JsonNode? jackpotData) : LinkJackpotInfo(jackpotData);

public class ZovarededUruzeruriSmallWinPlayer : EndSoundSmallWinPlayer;
