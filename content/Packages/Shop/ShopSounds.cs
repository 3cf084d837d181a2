namespace Rovav.Content.Packages.Shop;

/// <summary>Music and sounds of the shop's multiplier wheel.</summary>
internal sealed class ShopSounds() : Package("Shop")
{
    protected override void Build()
    {
        Sound("buy__sounds__bgm", "wheel");
        Sound("buy__sounds__clickandrotation", "wheel-spin");
        Sound("buy__sounds__coin_light", "coin");
        Sound("buy__sounds__result_1", "reward");
        Sound("buy__sounds__result_2", "reward", 1.12f);
        Sound("buy__sounds__result_3", "jackpot");
    }
}
