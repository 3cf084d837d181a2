using VELKPS;

namespace VELKCollection;

/// <summary>A card with spare copies, and the buttons that pick some of them.</summary>
public sealed class Exchange_Card : Component
{
    private Button btn_sub = null!;
    private Button btn_plus = null!;
    private Button btn_plus2 = null!;
    private GameObject _view = null!;
    private Cardinfo _cardInfo = null!;
    private int _spare;

    public event Action<Cardinfo, int>? Event_OnSelectCard;

    public int select_count { get; private set; }

    public void Init(Cardinfo card)
    {
        (_cardInfo, _spare) = (card, card.Spare);
        GameObject.Name = $"spare_{card.AlbumID}_{card.ID}";
        btn_sub = GameObject.Bind("btn_sub", () => Select(select_count - 1));
        btn_plus = GameObject.Bind("btn_plus", () => Select(select_count + 1));
        btn_plus2 = GameObject.Bind("btn_plus2", () => Select(select_count + 1));
        _view = CardView.CreateCard_HaveRes(card, GameObject.Part("card_image"), isShowCount: true, ignoreCount: false);
        Refresh();
    }

    public void Select(int count)
    {
        select_count = count;
        Event_OnSelectCard?.Invoke(_cardInfo, count);
        Refresh();
    }

    private void Refresh()
    {
        int left = _spare - select_count;
        btn_plus.IsInteractable = btn_plus2.IsInteractable = left > 0;
        btn_sub.IsInteractable = select_count > 0;
        GameObject.SetText("count_text", $"{select_count}");
        CardView.ShowSpare(_view, left);
        CardView.ShowLights(_view, left > 0);
        _view.Part("card_dark").Active = left == 0;
    }
}
