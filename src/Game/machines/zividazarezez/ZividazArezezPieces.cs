namespace VELKRovav.zividazarezez;

// The classes that only give a shared base the machine's name.
public class ZividazArezezSmallWinPlayerV2 : EndSoundSmallWinPlayer;
