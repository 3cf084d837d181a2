using VELKNet;

namespace VELKRovav;

/// <summary>
/// Offers several kinds of free game. Machines bring the buttons and call <see cref="SendUserChoose"/> with the spins
/// of the kind that was picked; the server tells how many there will be.
/// </summary>
public class ChooseFreeSpinPanelManager : TriggerFreeSpinManager
{
    private readonly FreeSpinChoice _choice = new();

    protected GameObject? bg { get; set; }

    public override void Init()
    {
        MessageHandlers.AddListener(FreeSpinChoice.Command, OnReply);
        base.Init();
        bg = Require(GameObject, "bg");
        InitPopupupEffect();
    }

    public virtual void InitPopupupEffect() => popupEffect = bg!.Add<VELKCom.PopupEffect>();

    public override void Open()
    {
        base.Open();
        PopupPanel();
    }

    public virtual void PopupPanel() => popupEffect!.Popup(null);

    public virtual void SendUserChoose(int FreeSpinCount) => _choice.Send(FreeSpinCount, null);

    private void OnReply(ReceiveMessage message)
    {
        if (this != null)
        {
            OnChooseFreeSpin(message);
        }
    }

    public virtual void OnChooseFreeSpin(ReceiveMessage message)
    {
        LumexDebug.Log("收到choosefreespin消息");
        _choice.Take(message, Start, Close);

        void Start()
        {
            UILogicController.Instance?.SwitchFreeScene();
            Close();
        }
    }
}
