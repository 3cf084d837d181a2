using Rovav.Engine;

/// <summary>Shows how many frames a second are drawn.</summary>
public class ShowFPS : Component;
