namespace VELKRovav;

/// <summary>The reel area's geometry as a component of its own, beside a reel controller.</summary>
public class ViewportHelper : ReelArea;
