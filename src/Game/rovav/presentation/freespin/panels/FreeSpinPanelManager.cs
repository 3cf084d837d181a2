namespace VELKRovav;

/// <summary>A panel over the reels in a free game.</summary>
public class FreeSpinPanelManager : MachinePanel
{
    protected override void OnStart()
    {
        try
        {
            base.OnStart();
        }
        catch (Exception error)
        {
            // The machine waits for the panel to end, and nobody could press its button.
            LumexDebug.LogException(error);
            GiveUp();
        }
    }

    /// <summary>The panel can't be shown: goes on as if the player had closed it.</summary>
    protected virtual void GiveUp() => Close();

    public virtual void SetLabelText(string labelName, string text)
    {
        var label = Require(GameObject, labelName).Get<Text>()!;
        LumexDebug.Log("label:" + labelName + "  text:" + text);
        label.Value = text;
    }

    protected override void OnDestroy() => LumexDebug.Log("FreeSpinPanelManager OnDestroy");
}
