using VELKModel;

namespace VELKFunction.Shop;

/// <summary>
/// Asks for all prices and prizes again when the player has a new level or VIP tier, whatever has brought it. Nobody waits
/// for the answers. Lives on the game manager's object.
/// </summary>
public sealed class PriceKeeper : Component
{
    private (int Player, int Level, int Tier) _known;

    private static (int Player, int Level, int Tier) Present =>
        (UserData.user.Id, UserData.user.Level, UserData.vipData.vip_level);

    protected override void OnUpdate()
    {
        var present = Present;
        if (present == _known)
        {
            return;
        }
        // What the game starts with holds for the player who has just signed in.
        bool isNew = present.Player != _known.Player || present.Player == 0;
        _known = present;
        if (!isNew)
        {
            PlayerRefresh.FetchPrices();
        }
    }
}
