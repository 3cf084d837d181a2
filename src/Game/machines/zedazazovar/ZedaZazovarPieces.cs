namespace VELKRovav.zedazazovar;

// The classes that only give a shared base the machine's name.

public class ZedaZazovarAllLineAnimationPlayer : AllLineAnimationPlayer;
