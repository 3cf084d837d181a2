namespace VELKRovav;

/// <summary>The button that ends auto spins on the newer framework.</summary>
public class OnAutoStopButtonPressedV2 : OnAutoStopButtonPressed;
