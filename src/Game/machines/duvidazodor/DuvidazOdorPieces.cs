namespace VELKRovav.duvidazodor;

// The classes that only give a shared base the machine's name.
public class DuvidazOdorSmallWinPlayer : EndSoundSmallWinPlayer;
