namespace VELKRovav;

/// <summary>A method named so that a pending call of it can be cancelled by name.</summary>
public delegate void DelayedMethod();
