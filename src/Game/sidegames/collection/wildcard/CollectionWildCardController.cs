/*
 * Shows albums and the cards of one album on a fixed set of buttons, and keeps at most one card
 * picked. Enabling the page rebuilds the album list, then the filter decides which album to open;
 * opening an album drops the pick and refills the card buttons. A pick enables the confirm button,
 * which hands the card to WildCardConvertPopup and hides the page.
 */
using System.Numerics;
using VELKPS;

namespace VELKCollection;

/// <summary>The page on which the player picks the card that a wild card becomes.</summary>
public sealed class CollectionWildCardController : Component
{
    private readonly List<(Button Button, AlbumInfo Album)> albumBtns = [];
    private readonly List<(Button Button, Cardinfo Card)> _cardBtns = [];
    private GameObject albums_view = null!;
    private GameObject cards_view = null!;
    private Toggle only_show_dont_have = null!;
    private Button btn_add_to = null!;
    private Cardinfo? selectCard;

    protected override void OnCreate()
    {
        albums_view = GameObject.Part("albums_view");
        cards_view = GameObject.Part("cards_view");
        only_show_dont_have = GameObject.Part<Toggle>("only_show_dont_have");
        only_show_dont_have.Changed += _ => OnToggleChange();
        btn_add_to = GameObject.Bind("btn_add_to", SelectComplete);
        GameObject.BindClose();
    }

    protected override void OnEnable()
    {
        // Set without raising Changed, which would run the filter before the album list is
        // rebuilt.
        only_show_dont_have.SetSilently(true);
        InitAlbumCard();
        // OnToggleChange opens no album when the filter hides them all, so the card buttons are
        // filled here first.
        DisplayAlbumm(0);
        OnToggleChange();
    }

    /// <summary>Albums for which the page has no button are left out.</summary>
    private void InitAlbumCard()
    {
        albumBtns.Clear();
        foreach (var (index, album) in CollectionData.Instance.Albums.Values.Take(albums_view.Children.Count).Index())
        {
            var button = albums_view.Bind($"album_{index}", () => DisplayAlbumm(index));
            button.GameObject.Part<Image>("icon").Sprite = CollectionAssets.Loader.GetSprite(album.IconKey);
            albumBtns.Add((button, album));
        }
    }

    private void DisplayAlbumm(int index)
    {
        // A pick left from the album before would make the cards of this one ignore their presses.
        Pick(null);
        foreach (var (place, (button, _)) in albumBtns.Index())
        {
            button.IsInteractable = place != index;
        }
        _cardBtns.Clear();
        foreach (var (place, card) in albumBtns[index].Album.CardBag.Values.Take(cards_view.Children.Count).Index())
        {
            _cardBtns.Add((ShowCard($"card_{place}", card), card));
        }
        RefreshCardView(only_show_dont_have.IsOn);
    }

    private Button ShowCard(string name, Cardinfo card)
    {
        var button = cards_view.Part<Button>(name);
        var select = button.GameObject.Part<Image>("select");
        button.GameObject.FindChild("card")?.DestroyNow();
        CardView.CreateCard_HaveRes(card, button.GameObject, isShowCount: false, ignoreCount: true)
            .Scale = new Vector2(.8f);
        CollectionAssets.Show(select, "collection__texture__wild_card__dark_" + card.TypeName);
        Mark(false);
        cards_view.Bind(name, () =>
        {
            // A second card can't replace the pick; the overlay of the first must be pressed to
            // free it.
            if (selectCard is null)
            {
                Pick(card);
                Mark(true);
            }
        });
        button.GameObject.Bind("select", () =>
        {
            Pick(null);
            Mark(false);
        });
        return button;

        void Mark(bool isPicked) => (select.GameObject.Active, button.IsInteractable) = (isPicked, !isPicked);
    }

    /// <summary>
    /// Changes both together, so that SelectComplete can't be pressed without a card.
    /// </summary>
    private void Pick(Cardinfo? card) => (selectCard, btn_add_to.IsInteractable) = (card, card is not null);

    private void RefreshCardView(bool isOn)
    {
        foreach (var (button, card) in _cardBtns)
        {
            button.GameObject.Active = !(isOn && card.IsOwn());
        }
        foreach (var (button, album) in albumBtns)
        {
            button.GameObject.Active = !(isOn && album.IsCollectFinished());
        }
    }

    private void OnToggleChange()
    {
        RefreshCardView(only_show_dont_have.IsOn);
        // Reads the visibility that RefreshCardView has just set. With the filter on and albums 0
        // and 1 finished, this gives 2; with it off, 0; with all of them hidden, -1.
        int first = albumBtns.FindIndex(entry => entry.Button.GameObject.Active);
        GameObject.Part("nothing_missing").Active = first < 0;
        if (first >= 0)
        {
            DisplayAlbumm(first);
        }
    }

    private void SelectComplete()
    {
        // Created beside the page, not under it, so that hiding the page leaves the popup visible.
        CollectionAssets.Create("confirm_popup", GameObject.Parent).Add<WildCardConvertPopup>().Init(selectCard!);
        GameObject.Active = false;
    }
}
