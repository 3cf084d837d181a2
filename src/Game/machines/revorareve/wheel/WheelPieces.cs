namespace VELKRovav.revorareve;

// The classes that only tell a base which wheel they are.
public class RevoRarEveBaseWheelRotationController() : WheelRotationController("wheel_rotation", 16, "WheelRotation");

public class RevoRarEveBonusWheelRotationController()
    : WheelRotationController("bonus_wheel_rotation", 8, "BonusWheelBg");

public class RevoRarEveFireWheelDisplay() : RevoRarEveBaseWheelDisplay(Elements.Fire, "spin_red");

public class RevoRarEveIceWheelDisplay() : RevoRarEveBaseWheelDisplay(Elements.Ice, "spin_blue");
