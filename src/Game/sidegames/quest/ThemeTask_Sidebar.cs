using Rovav.Engine;

namespace VELKRovav;

/// <summary>The tasks of the machine quest beside the reels.</summary>
public class ThemeTask_Sidebar : Component;
