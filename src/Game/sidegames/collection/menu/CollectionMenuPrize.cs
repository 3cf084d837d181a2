using VELKFunction.Shop;
using VELKPS;

namespace VELKCollection;

/// <summary>What each album and the whole collection pay at the player's present level.</summary>
public sealed class CollectionMenuPrize : Component
{
    protected override void OnCreate()
    {
        GameObject.BindClose();
        LivePrices.Show(GameObject, InitContent);
    }

    private void InitContent()
    {
        var data = CollectionData.Instance;
        GameObject.SetText("total_rewards", CollectionCoins.Price(data.RewardsCoins));
        foreach (var (entry, album) in GameObject.Part("album_parent").Children.Zip(data.Albums.Values))
        {
            CollectionAssets.Show(entry.Part<Image>("icon"), album.IconKey);
            entry.SetText("reward", CollectionCoins.Price(album.RewardsCoins));
        }
    }
}
