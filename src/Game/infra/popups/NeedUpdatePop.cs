namespace VELKPopup.NeedUpdate;

/// <summary>Tells of a newer version; the player may go on with this one.</summary>
public sealed class NeedUpdatePop : BasePop
{
    /// <summary>The popup's object, so that the caller can wait for its end; none when it can't be shown.</summary>
    public static GameObject? OpenNeedUpdate()
    {
        var popup = OpenAndDisplay<NeedUpdatePop>("prefabs/update/fab_need_update");
        popup?.SetDescription();
        return popup?.GameObject;
    }

    protected override void OnStart()
    {
        OnClick("close_btn", _ => Close());
        OnClick("update_btn", OnUpdateClick);
    }

    private void SetDescription() => Find<Text>("coins").Value = UpdateInfo.GetInstance().description ?? "";

    private void OnUpdateClick(Button updateBtn)
    {
        updateBtn.IsInteractable = false;
        PlatformHelper.GetPlatformHelper().UpdateApp(UpdateInfo.GetInstance().update_url ?? "");
        Close();
    }
}
