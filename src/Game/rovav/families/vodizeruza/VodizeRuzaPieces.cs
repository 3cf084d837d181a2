namespace VELKRovav;

// The classes that only give a shared base the family's name.
public class VodizeRuzaClassicRotationUnit : HoldClassicRotationUnit;

public class VodizeRuzaJackpotPlayingController : JackpotPopup;
