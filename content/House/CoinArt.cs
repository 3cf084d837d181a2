using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>The coin of the house, with its star.</summary>
public static class CoinArt
{
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, Material? metal = null)
    {
        using var star = Shapes.FromSvg(Shapes.Star, Coin.StampArea(center, radius));
        Coin.Draw(canvas, center, radius, metal ?? Material.Gold, star);
    }
}
