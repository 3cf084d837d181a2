/*
 * Either button reports its choice as an event first; staying then closes the popup, while leaving
 * takes down the networking object and exits.
 */
using VELKNet;

namespace VELKPopup.LeaveGame;

/// <summary>Asks whether to leave the game, and ends it.</summary>
public sealed class LeaveGamePop : BasePop
{
    public static LeaveGamePop? OpenDisplay() => OpenAndDisplay<LeaveGamePop>("prefabs/leave/fab_Leave_pop");

    protected override void OnStart()
    {
        MessageSender.Instance.UserEvent("exitdialog.open");
        OnClick("leave_btn", _ => Leave());
        OnClick("stay_btn", _ => Stay());
    }

    private void Stay()
    {
        MessageSender.Instance.UserEvent("exitdialog.close");
        Close();
    }

    private static void Leave()
    {
        MessageSender.Instance.UserEvent("app.exit");
        // Comes after the event, which is sent while the networking object still exists, and
        // before the exit.
        NetworkingManager.Instance?.DestroyNow();
        PlatformHelper.GetPlatformHelper().Exit();
    }
}
