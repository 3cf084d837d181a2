using Rovav.Engine;

namespace VELKPopup.SpinError;

/// <summary>Tells testers what went wrong with a spin.</summary>
public class SpinErrorPop : Component
{
    public static void Open(string msg)
    {
    }
}
