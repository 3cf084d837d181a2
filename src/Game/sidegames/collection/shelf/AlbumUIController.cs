/*
 * Shows the album with the given id on a page that is reused from one album to the next. ShowAlbum
 * sets the index, arrows and page light and calls OpenAlbum, which starts the opening animation
 * and one SwitchCard routine per slot. Pressing a filled slot opens the description panel. While
 * the animation's Animator exists, the close button and the arrows do nothing, so one album is
 * settled before the next is asked for.
 */
using System.Collections;
using VELKFunction.Shop;
using VELKPS;

namespace VELKCollection;

/// <summary>One open album, with arrows to its neighbours.</summary>
public sealed class AlbumUIController : Component
{
    private const int Slots = 10;
    private const int SlotsInRow = 5;
    private const float OpeningSeconds = 1.4f;

    private int _OpenIddex;
    private AlbumInfo? _info;
    private GameObject album = null!;
    private Button btn_left = null!;
    private Button btn_right = null!;
    private GameObject? cur_page_point;

    /// <summary>It exists only while the album opens.</summary>
    private Animator? animator;

    public void ShowAlbum(int albumId)
    {
        var data = CollectionData.Instance;
        _OpenIddex = data.GetIndex(albumId);
        OpenAlbum(data.Albums[albumId]);
        // The first album has no left neighbour and the last no right one: of eight, index 7 hides
        // btn_right. This also keeps the index given to GetAlbumID within range.
        btn_left.GameObject.Active = _OpenIddex > 0;
        btn_right.GameObject.Active = _OpenIddex < data.Albums.Count - 1;
        cur_page_point?.Active = false;
        cur_page_point = GameObject.Part("page_hint").Find($"page_{_OpenIddex}/light");
        cur_page_point?.Active = true;
    }

    public void Close() => GameObject.Active = false;

    public void OpenCardDescribe(Cardinfo cardinfo, GameObject card)
    {
        var panel = GameObject.Part("card_describe");
        panel.Active = true;
        panel.GetOrAdd<AlbumCardDescribe>().Init(cardinfo, card);
    }

    protected override void OnCreate()
    {
        album = GameObject.Part("album");
        LivePrices.Show(GameObject, ShowReward);
        BindWhenOpen("btn_close", Close);
        btn_left = BindWhenOpen("btn_left", () => ShowAlbum(CollectionData.Instance.GetAlbumID(_OpenIddex - 1)));
        btn_right = BindWhenOpen("btn_right", () => ShowAlbum(CollectionData.Instance.GetAlbumID(_OpenIddex + 1)));
    }

    private Button BindWhenOpen(string name, Action action) => GameObject.Bind(name, () =>
    {
        // The field is never set back to null. A destroyed component compares equal to null, which
        // is what frees the buttons after OpeningSeconds.
        if (animator == null)
        {
            action();
        }
    });

    private void OpenAlbum(AlbumInfo albumInfo)
    {
        animator = album.Add<Animator>();
        animator.Data = CollectionAssets.Loader.GetAnimationClip("album_ani");
        animator.Play("open");
        CallLater(animator.Destroy, OpeningSeconds);
        CollectionAssets.PlaySound("page", album);
        CollectionAssets.Show(album.Part<Image>("logo_1"), albumInfo.IconKey + "_light");
        CollectionAssets.Show(album.Part<Image>("logo"), albumInfo.IconKey + "_light");
        CollectionAssets.Show(album.Part<Image>("icon"), albumInfo.IconKey + "_small");
        _info = albumInfo;
        ShowReward();
        CollectionCoins.TellWhetherWon(album, albumInfo.IsCollectFinished());
        for (int slot = 0; slot < Slots; slot++)
        {
            StartRoutine(SwitchCard(slot, albumInfo.CardBag.GetValueOrDefault(slot)));
        }
    }

    /// <summary>
    /// LivePrices gets this in OnCreate, before an album is set; the sum is zero until then.
    /// </summary>
    private void ShowReward() => album.SetText("total_reward", CollectionCoins.Price(_info?.RewardsCoins ?? 0));

    /// <summary>The cards appear in five waves from left to right.</summary>
    private IEnumerator SwitchCard(int index, Cardinfo? cardinfo)
    {
        string name = $"card_{index}";
        var slot = album.Part<Button>(name);
        slot.GameObject.FindChild("card")?.DestroyNow();
        // The slots outlive the albums, so an old listener would open the previous album's card.
        slot.ClearListeners();
        if (cardinfo is null)
        {
            yield break;
        }
        var card = CardView.CreateCard_HaveRes(cardinfo, slot.GameObject, isShowCount: true, ignoreCount: false);
        var fade = card.GetOrAdd<CanvasGroup>();
        fade.Alpha = 0;
        // Slots 0 and 5 wait 13/30 of a second, slots 4 and 9 wait 21/30. That is well within
        // OpeningSeconds, so the arrows can't start new routines over these.
        yield return Wait.Seconds((index % SlotsInRow * 2 + 13) / 30f);
        fade.FadeTo(1, 1 / 15f);
        album.Bind(name, () => OpenCardDescribe(cardinfo, card));
    }
}
