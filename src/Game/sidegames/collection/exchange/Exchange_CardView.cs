using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKCollection;

/// <summary>The grid of cards with spare copies, and what the player has picked of them.</summary>
public sealed class Exchange_CardView : Component
{
    private readonly OrderedDictionary<Cardinfo, int> selectCards = [];
    private readonly OrderedDictionary<Cardinfo, Exchange_Card> CardDic = [];
    private Vector2 _rest;

    /// <summary>Tells the stars of the selection after every change.</summary>
    public event Action<int>? Event_SelectCard;

    public int GetStarCount() => selectCards.Sum(picked => picked.Value * picked.Key.StarValue);

    public void DeSelectOptimal()
    {
        foreach (var card in CardDic.Values)
        {
            card.Select(0);
        }
    }

    /// <summary>Picks copies that just reach the level, or else all.</summary>
    public void SelectOptimal(int level)
    {
        DeSelectOptimal();
        Cardinfo[] candidates = [.. CardDic.Keys.SelectMany(card => Enumerable.Repeat(card, card.Spare))];
        var found = candidates.Sum(card => card.StarValue) > level ? StarSearch.FindReslution(candidates, level) : null;
        foreach (var (card, count) in (found ?? [.. candidates]).CountBy(card => card))
        {
            CardDic[card].Select(count);
        }
    }

    /// <summary>For each card that is picked: its album, its id and the copies.</summary>
    public JsonArray GetSelectCardData() => new([.. selectCards
        .Where(picked => picked.Value > 0)
        .Select(picked => new JsonArray(picked.Key.AlbumID, picked.Key.ID, picked.Value))]);

    protected override void OnCreate() => _rest = GameObject.Parent!.AnchoredPosition;

    protected override void OnEnable()
    {
        foreach (var cardinfo in CollectionData.Instance.GegSurplusCards())
        {
            var card = CardDic[cardinfo] = CollectionAssets.Create("exchange_card", GameObject).Add<Exchange_Card>();
            card.Init(cardinfo);
            card.Event_OnSelectCard += OnSelectCard;
        }
        GameObject.AnchoredPosition = Vector2.Zero;
        var window = GameObject.Parent!;
        window.KillTweens();
        window.AnchoredPosition = _rest + new Vector2(window.Size.X, 0);
        window.MoveBy(new Vector2(-window.Size.X, 0), .667f, Ease.OutQuad);
    }

    protected override void OnDisable()
    {
        foreach (var card in CardDic.Values)
        {
            card.GameObject.Destroy();
        }
        CardDic.Clear();
        selectCards.Clear();
    }

    private void OnSelectCard(Cardinfo card, int count)
    {
        selectCards[card] = count;
        Event_SelectCard?.Invoke(GetStarCount());
    }
}
