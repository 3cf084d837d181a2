namespace VELKRovav;

/// <summary>Holds and presses of the spin button on the newer framework.</summary>
public class OnSpinButtonPressedV2 : OnSpinButtonPressed;
