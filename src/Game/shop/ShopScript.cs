using Rovav.Engine;

namespace VELKFunction.Shop;

/// <summary>Opens the shop of a scene.</summary>
public class ShopScript : Component
{
    /// <summary>The coins don't cover a bet.</summary>
    public void NoEnoughCoins()
    {
    }
}
