/*
 * Gives six of the shop's sound keys a recording each, from the music behind the wheel to its
 * three results, in one pass of Build.
 */
namespace Rovav.Content.Packages.Shop;

/// <summary>Music and sounds of the shop's multiplier wheel.</summary>
internal sealed class ShopSounds() : Package("Shop")
{
    protected override void Build()
    {
        Sound("buy__sounds__bgm", "top-up");
        Sound("buy__sounds__clickandrotation", "wheel-spin");
        Sound("buy__sounds__coin_light", "prize-arrive");
        Sound("buy__sounds__result_1", "win-small");
        Sound("buy__sounds__result_2", "win-large");
        Sound("buy__sounds__result_3", "jackpot");
    }
}
