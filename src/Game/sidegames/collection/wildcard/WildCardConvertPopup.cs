/*
 * Fades in around the chosen card, then sends the conversion when the player confirms. The reply
 * can outlast the popup, so its results go to the collection first and the popup is touched only
 * if it still exists.
 */
using System.Numerics;
using VELKNet;
using VELKPS;

namespace VELKCollection;

/// <summary>Asks whether the wild card should really become this card.</summary>
public sealed class WildCardConvertPopup : Component
{
    private const float Patience = 20;

    private Cardinfo _Cardinfo = null!;
    private Button btn_cancel = null!;
    private Button btn_confirm = null!;

    public void Init(Cardinfo selectCard)
    {
        _Cardinfo = selectCard;
        btn_cancel = GameObject.Bind("btn_cancel", Close);
        btn_confirm = GameObject.Bind("btn_confirm", RequestWildConvert);
        Open();
    }

    private void Open()
    {
        var card_parent = GameObject.Part("card_parent");
        CardView.CreateCard_HaveRes(_Cardinfo, card_parent, isShowCount: false, ignoreCount: false)
            .Scale = new Vector2(1.06f);
        card_parent.Scale = Vector2.Zero;
        card_parent.ScaleTo(1, .26f, Ease.OutQuad);
        var backdrop = Get<Image>()!;
        backdrop.Color = backdrop.Color with { A = 0 };
        backdrop.FadeTo(.8f, .2f);
        foreach (var part in (GameObject[])[btn_cancel.GameObject, btn_confirm.GameObject, GameObject.Part("you")])
        {
            // These fade from .13 to .36 seconds, ending .1 after the card has grown to full size.
            var fade = part.GetOrAdd<CanvasGroup>();
            fade.Alpha = 0;
            fade.FadeTo(1, .23f).SetDelay(.13f);
        }
    }

    private void Close() => GameObject.OrNull()?.Destroy();

    private void Unlock() => btn_cancel.IsInteractable = btn_confirm.IsInteractable = true;

    private void RequestWildConvert()
    {
        btn_cancel.IsInteractable = btn_confirm.IsInteractable = false;
        // Without an answer the buttons come back after 20 seconds, so the player can retry or
        // cancel; a later reply is still handled.
        CallLater(Unlock, Patience);
        LoadingImage.Open(false, Patience);
        MessageSender.Instance.WildCard(_Cardinfo.AlbumID, _Cardinfo.ID, reply =>
        {
            LoadingImage.Close();
            if (reply.IsSucceed())
            {
                CollectionData.Instance.ConsumeWildCard();
                CollectionManager.CollectCard(reply.Data);
                Close();
                return;
            }
            CollectionManager.OnRefused();
            if (this != null)
            {
                // Otherwise the old timer would cut into a retry: refused at 5 seconds and
                // confirmed again at 10, the buttons would unlock at 20, halfway through the
                // second wait.
                CancelCalls(nameof(Unlock));
                Unlock();
            }
        });
    }
}
