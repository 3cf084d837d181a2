using Rovav.Engine;

namespace VELKRovav;

/// <summary>Tells the tasks of a machine that was entered from the machine quest.</summary>
public class ThemeTask_Welcome : Component;
