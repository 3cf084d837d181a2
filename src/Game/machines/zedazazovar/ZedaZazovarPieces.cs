namespace VELKRovav.zedazazovar;

// The game doesn't use what follows; the names are given.

public class ZedaZazovarAllLineAnimationPlayer : AllLineAnimationPlayer;
