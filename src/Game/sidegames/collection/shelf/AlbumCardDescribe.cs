/*
 * Fills the panel that AlbumUIController opens for a pressed card: a fresh copy of the card's view
 * beside a text chosen by GetDescribe. The panel is reused, so Init replaces what the previous
 * card left there.
 */
using System.Numerics;

namespace VELKCollection;

/// <summary>Tells what an owned card shows, or how to get one that is missing.</summary>
public sealed class AlbumCardDescribe : Component
{
    private const string Anywhere = "Spinning, leveling up, purchasing,\ncompleting challenges.";
    private const string Featured = "Playing Top featured games or\nreaching a specific Dash Bar\n";

    /// <summary>
    /// Owned cards are looked up by album id and name joined together, so id 3 and name Ace give
    /// 3Ace; an unknown key gives an empty text. For missing ones the first match counts, which
    /// leaves a Top card outside two to five stars with the Lotto line.
    /// </summary>
    public static string GetDescribe(Cardinfo cardinfo) => cardinfo.IsOwn()
        ? CardDescriptions.describeDic.GetValueOrDefault($"{cardinfo.AlbumID}{cardinfo.Name}", "")
        : (cardinfo.CardType, cardinfo.Star) switch
        {
            (CardType.Normal, _) => Anywhere,
            (CardType.Gold, _) => "Receive Gold Card by:\n" + Anywhere,
            (CardType.Top, 2 or 3) => Featured + "milestone.",
            (CardType.Top, 4) => Featured + "milestone, or completing a Quest\non Medium.",
            (CardType.Top, 5) =>
                "Reaching a specific Dash Bar\nmilestone, winning a Top\nTournament, or completing a\nQuest on Hard.",
            (CardType.Top, _) => "Collecting the Lotto Bonus.",
            _ => "",
        };

    /// <param name="card">The view that was pressed.</param>
    public void Init(Cardinfo cardinfo, GameObject card)
    {
        var card_parent = GameObject.Part("card_parent");
        card_parent.DestroyChildrenNow();
        var copy = card.Clone(card_parent);
        // The original may still be fading in.
        copy.GetOrAdd<CanvasGroup>().Alpha = 1;
        var (how_image, text_describe) = (GameObject.Part("how"), GameObject.Part<Text>("describe"));
        text_describe.Value = GetDescribe(cardinfo);
        text_describe.GameObject.Position = new Vector2(150, cardinfo.IsOwn() ? 40 : -8);
        how_image.Active = !cardinfo.IsOwn();
        foreach (var part in (GameObject[])[copy, how_image, text_describe.GameObject])
        {
            // Starting at zero makes the parts grow afresh at each opening.
            part.Scale = Vector2.Zero;
            part.ScaleTo(1, .2f, Ease.InOutCirc);
        }
    }

    protected override void OnCreate() => GameObject.BindClose();
}
