using VELKPS;

namespace VELKCollection;

/// <summary>Builds a card as popups, albums, the exchange and the wild card's page show it.</summary>
public static class CardView
{
    /// <summary>The view is its parent's first child. The collection's package must be held.</summary>
    /// <param name="isShowCount">A badge tells the spare copies.</param>
    /// <param name="ignoreCount">Picture and stars show even if the card isn't owned.</param>
    public static GameObject CreateCard_HaveRes(Cardinfo cardinfo, GameObject parent, bool isShowCount,
        bool ignoreCount)
    {
        var card = CollectionAssets.Create("card_" + cardinfo.TypeName, parent);
        card.Name = "card";
        card.SetAsFirstSibling();
        if (cardinfo.IsOwn() || ignoreCount)
        {
            CollectionAssets.Show(card.Part<Image>("card_image"), cardinfo.SpriteKey);
        }
        else if (cardinfo.CardType == CardType.Gold)
        {
            CollectionAssets.Show(card.Part<Image>("gold_image"), "collection__card__gold_card_2");
        }
        card.SetText("card_name", cardinfo.Name);
        ShowSpare(card, isShowCount ? cardinfo.Spare : 0);
        ShowLights(card, cardinfo.IsOwn());
        foreach (var star in CollectionAssets.Create($"star_{cardinfo.Star}", card)
            .GetInChildren<Image>(includeHidden: true))
        {
            CollectionAssets.Show(star, cardinfo.GetStarName(ignoreCount));
        }
        var dark = card.Part("card_dark");
        dark.Active = false;
        dark.SetAsLastSibling();
        return card;
    }

    public static void ShowSpare(GameObject card, int copies)
    {
        card.Part("count").Active = copies > 0;
        card.SetText("text_count", $"+{copies}");
    }

    /// <summary>Only gold and top cards have lights.</summary>
    public static void ShowLights(GameObject card, bool areOn)
    {
        card.FindChild("star_light")?.Active = areOn;
        card.FindChild("light_di")?.Active = areOn;
    }
}
