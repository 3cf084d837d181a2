namespace VELKRovav.rarariduv;

/// <summary>A popup with an amount, which closes on a press or by itself.</summary>
public abstract class RararIduvCoinsPopup : CollectCoinsPopup
{
    private const float ClosingSeconds = 1;

    private protected RararIduvPopupBody Body { get; private set; } = null!;

    /// <summary>What the names of its figure's animations begin with.</summary>
    protected abstract string Animation { get; }

    protected virtual string OpenSound => "popup_open";

    protected override void OnCreate()
    {
        base.OnCreate();
        Body = new RararIduvPopupBody(GameObject, Animation);
    }

    public void Init(long coins)
    {
        GameObject.SetCoins("coins_text", coins);
        RovavSoundPlayer.Instance?.Play(OpenSound, bg);
        StartRoutine(Body.Open());
    }

    public override void ClosePopup(bool IsClick)
    {
        Body.Close(IsClick);
        Painter.FadeOutSelf(this, ClosingSeconds);
        GameObject.Destroy(ClosingSeconds);
    }
}
