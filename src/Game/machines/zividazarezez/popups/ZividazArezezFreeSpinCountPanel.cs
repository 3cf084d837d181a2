namespace VELKRovav.zividazarezez;

/// <summary>Tells what the chillies have won; its button starts the free game.</summary>
public class ZividazArezezFreeSpinCountPanel : TriggerFreeSpinManager
{
    public override void Init()
    {
        OnPress(GameObject, "start", OnClickEvent);
        base.Init();
        GameObject.ShowNumber("free_count", Session.FreeSpinCount());
        ZividazArezezPopupEffect.ShowPopupAnimation(GameObject);
    }

    public void OnClickEvent()
    {
        // The panel is gone at once, and a sound on its button would end with it.
        RovavSoundPlayer.Instance?.Play("click", GameObject.Parent);
        UILogicController.Instance?.SwitchFreeScene();
        Close();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    protected override void OnCreate() => GameObject.SetOrder(ZividazArezezPopupEffect.PanelOrder);

    protected override void GiveUp() => OnClickEvent();
}
