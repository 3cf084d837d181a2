namespace VELKRovav;

/// <summary>The screen of the base game on the newer framework.</summary>
public class NormalUIController : UIController;
