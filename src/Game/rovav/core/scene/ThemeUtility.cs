namespace VELKRovav;

/// <summary>What the machines of a family share on their screens.</summary>
public class ThemeUtility : Component;
