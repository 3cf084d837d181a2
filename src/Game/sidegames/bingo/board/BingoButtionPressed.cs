namespace VELKPS.bingogame;

/// <summary>Holding the draw button starts the automatic draw, and a button on top of it ends that again.</summary>
public sealed class BingoButtionPressed : Component, IPointerDown, IPointerUp, IPointerExit
{
    private const float delay = 2;

    private bool isDown;
    private double lastIsDownTime;

    private static BingoGameManager Manager => BingoGameManager.Instance!;

    private Button autospin => GameObject.Part<Button>("AutoSPin");

    public void OnPointerDown(PointerEvent pointer) => (isDown, lastIsDownTime) = (true, Time.Now);

    public void OnPointerUp(PointerEvent pointer) => isDown = false;

    public void OnPointerExit(PointerEvent pointer) => isDown = false;

    public void SetAuto(bool isOn) => Manager.isAuto = autospin.GameObject.Active = isOn;

    protected override void OnCreate() => autospin.OnClick(() => SetAuto(false));

    protected override void OnUpdate()
    {
        if (isDown && Time.Now - lastIsDownTime > delay)
        {
            isDown = false;
            SetAuto(true);
            // During a draw the next one follows by itself.
            if (Get<Button>()!.IsInteractable)
            {
                Manager.bingoUiManager!.SpinClick();
            }
        }
    }
}
