/*
 * Builds the popup from a JSON entry: cid picks the album, coins gives the sum on its label, and
 * CardsData decides whether the part for one album or for all of them is shown. No timer closes
 * it. A press on btn_collect starts Collect, which flies the coins, plays the ending and destroys
 * the object.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKPS;

namespace VELKCollection;

/// <summary>Celebrates a complete album, or all of them, and stays until the player has let its coins fly.</summary>
public sealed class LuckyCardAlbumFullPopup : Component
{
    private Button btn_collect = null!;

    /// <summary>None for an album that the collection doesn't hold.</summary>
    public static LuckyCardAlbumFullPopup? Open(JsonNode? entry)
    {
        if (!CollectionData.Instance.Albums.TryGetValue(JsonUtil.GetInt(entry, "cid"), out var album))
        {
            return null;
        }
        var popup = CollectionAssets.Create("album_full").Add<LuckyCardAlbumFullPopup>();
        popup.SetData(album, JsonUtil.GetLong(entry, "coins"));
        if (CardsData.IsLastAlbum(entry))
        {
            popup.GameObject.Part("one").Active = false;
            popup.GameObject.Part("all").Active = true;
        }
        return popup;
    }

    private void SetData(AlbumInfo album, long coins)
    {
        CollectionAssets.Show(GameObject.Part<Image>("icon"), album.IconKey);
        GameObject.SetText("coin_label", CollectionCoins.Price(coins));
        btn_collect = GameObject.Bind("btn_collect", () => StartRoutine(Collect()));
        CollectionAssets.PlaySound("album_full", GameObject);
    }

    private IEnumerator Collect()
    {
        // Locked before anything else, so a second press can't fly the coins again during the
        // three seconds.
        btn_collect.IsInteractable = false;
        Prize.Fly(this, btn_collect.GameObject);
        yield return Wait.Seconds(3);
        Get<Animator>()!.SetBool("completed", true);
        GameObject.Destroy(1);
    }
}
