namespace VELKRovav.vazovevudizur;

// The classes that only give a shared base the machine's name.

public class VazovevuDizurAnimationChain : SettlingAnimationChain;

public class VazovevuDizurSmallWinPlayer : EndSoundSmallWinPlayer;
