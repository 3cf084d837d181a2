/*
 * Looks the cards up in CollectionData, lays out their places and plays one sequence:
 * OpenCardPopup builds the popup, SetCardInfo grows the title, OnTitleGrown offers the buttons,
 * and Reveal brings out the cards and closes. Loose cards go from the title straight to Reveal,
 * while a pack waits for btn_open. _packName, null for loose cards, carries that difference
 * through the later steps. SetCardInfo uses the fields that OnCreate fills, so OnCreate has to run
 * first.
 */
using System.Collections;
using System.Numerics;
using VELKPS;

namespace VELKCollection;

/// <summary>Reveals the cards of one card object, loose or out of a pack. They are the player's already.</summary>
public sealed class LuckyCardPopup : Component
{
    /// <summary>
    /// The title's plate is as wide as its text plus this: a text of 600 makes it 1040.
    /// </summary>
    private const float TitleMargin = 440;
    private const float TitleHeight = 117;

    /// <summary>By the number of cards: their places, in the order in which they land.</summary>
    private static readonly int[][] Landings = [[], [0], [1, 2], [3, 4, 0], [3, 4, 1, 2], [3, 4, 1, 2, 0]];

    private List<Cardinfo> _cards = [];
    private Image _backdrop = null!;
    private Figure _pack = null!;

    /// <summary>What the names of the pack's animations begin with; none for single cards.</summary>
    private string? _packName;

    /// <summary>None if there is no card to show. More cards than it has places for are left out.</summary>
    public static LuckyCardPopup? OpenCardPopup(CardsData cardsData)
    {
        if (CollectionData.Instance.GetCards(cardsData.Cards) is not [_, ..] cards)
        {
            return null;
        }
        var popup = CollectionAssets.Create("card_popup").Add<LuckyCardPopup>();
        // Landings has rows for zero to five cards, so five is the most that is kept, and the
        // count stays a valid index into it.
        popup._cards = [.. cards.Take(Landings.Length - 1)];
        CardPopupLayout.Arrange(popup.GameObject, Landings[popup._cards.Count]);
        popup.SetCardInfo(cardsData);
        return popup;
    }

    public void Close()
    {
        // The opening fade may still run, and would pull against the one to zero.
        _backdrop.KillTweens();
        _backdrop.FadeTo(0, .1f);
        GameObject.Destroy(.1f);
    }

    protected override void OnCreate()
    {
        _backdrop = Get<Image>()!;
        _backdrop.Color = _backdrop.Color with { A = 0 };
        _pack = GameObject.Part<Figure>("kabao_spine");
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, fixWidth: true);
    }

    private static void PlayThenLoop(Figure figure, string first, string loop)
    {
        figure.GameObject.Active = true;
        figure.SetAnimation(0, first, false);
        figure.AddAnimation(0, loop, true);
    }

    private static void Land(GameObject card, GameObject slot)
    {
        var place = slot.Part<Image>("top_kapai_1");
        place.Enabled = false;
        slot.Active = true;
        // Keeping the world place lets the card glide from where it appeared to the slot's centre.
        // The place's own image is off, but its object stays as the parent.
        card.SetParent(place.GameObject, keepWorldPlace: true);
        card.SetAsFirstSibling();
        card.MoveTo(Vector2.Zero, .5f, Ease.OutQuad);
        card.RotateTo(0, .5f, Ease.OutQuad);
    }

    private void SetCardInfo(CardsData cardsData)
    {
        _backdrop.FadeTo(.8f, .2f);
        CollectionAssets.PlaySound("drop", GameObject);
        _packName = cardsData.Collection_type switch
        {
            CardsData.OrdinaryPack => "putong",
            CardsData.TopPack => "top",
            _ => null,
        };
        if (_packName is not null)
        {
            GameObject.Part("light_loop").Active = true;
            PlayThenLoop(_pack, _packName + "_appear", _packName + "_loop");
            PlayThenLoop(GameObject.Part<Figure>("title_spine"), "kabao_biaoti", "kabao_loop");
        }
        var title = GameObject.Part("title_di");
        var text = title.GetInChildren<Text>(includeHidden: true).First();
        text.Value = $"YOU GOT IT FROM {cardsData.Comefrom}".ToUpperInvariant();
        title.Size = new Vector2(text.PreferredSize.X + TitleMargin, TitleHeight);
        title.Scale = Vector2.Zero;
        title.ScaleTo(1, 1.5f, Ease.InOutBack).OnDone(OnTitleGrown);
        var fade = title.GetOrAdd<CanvasGroup>();
        fade.Alpha = 0;
        fade.FadeTo(1, 1);
    }

    private void OnTitleGrown()
    {
        // An unopened pack closes by itself after five seconds. Reveal cancels the call by the
        // name of its method, so Close is passed here directly and not in a lambda.
        CallLater(Close, 5);
        GameObject.Bind("btn_close", Close).GameObject.Active = true;
        if (_packName is null)
        {
            StartRoutine(Reveal());
            return;
        }
        var btn_open = GameObject.Part("btn_open");
        btn_open.Active = true;
        GameObject.Bind("btn_open", () =>
        {
            _pack.SetAnimation(0, _packName + "_kai", false);
            CollectionAssets.PlaySound("tear", _pack.GameObject);
            // Hidden at once, so that a pack can't start Reveal twice.
            btn_open.Active = false;
            StartRoutine(Reveal());
        });
    }

    private IEnumerator Reveal()
    {
        CancelCalls(nameof(Close));
        if (_packName is not null)
        {
            yield return Wait.Seconds(.6667f);
        }
        GameObject.Part("light_loop").Active = false;
        GameObject.Part("card_appear").Active = true;
        // Cards come one after another: Appear is waited for, Land isn't, so a card still glides
        // while the next one grows. Five from a pack take about .67 + .97 + 4 * .7 + 3 = 7.4
        // seconds until Close.
        foreach (var (index, place) in Landings[_cards.Count].Index())
        {
            var card = CardView.CreateCard_HaveRes(
                _cards[index], GameObject.Part("card_parent"), isShowCount: false, ignoreCount: true);
            CollectionAssets.PlaySound($"card_{index}", card);
            yield return Appear(card, isOutOfPack: index == 0 && _packName is not null);
            Land(card, GameObject.Part($"point_{place}").Part("lucky_card"));
        }
        yield return Wait.Seconds(3);
        Close();
    }

    private static IEnumerator Appear(GameObject card, bool isOutOfPack)
    {
        float settling = isOutOfPack ? .47f : .2f;
        card.Scale = Vector2.Zero;
        card.ScaleTo(1.1f, .5f, Ease.OutQuad).OnDone(() => card.ScaleTo(1, settling, Ease.OutQuad));
        if (isOutOfPack)
        {
            // This move takes .73 seconds in all and the wait below .97, so it is over before Land
            // moves the card again.
            card.MoveTo(new Vector2(13, 45), .26f, Ease.OutQuad)
                .OnDone(() => card.MoveTo(Vector2.Zero, .47f, Ease.InOutQuad));
        }
        yield return Wait.Seconds(.5f + settling);
    }
}
