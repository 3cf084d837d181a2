namespace VELKPopup.ForceUpdate;

/// <summary>Tells that this version no longer works. It stays until the game is left.</summary>
public sealed class ForceUpdatePop : BasePop
{
    /// <summary>The popup's object, so that the caller can wait for its end; none when it can't be shown.</summary>
    public static GameObject? OpenForceUpdate()
    {
        var popup = OpenAndDisplay<ForceUpdatePop>("prefabs/update/fab_force_update");
        popup?.SetDescription();
        return popup?.GameObject;
    }

    protected override void OnStart()
    {
        OnClick("exit_btn", _ => PlatformHelper.GetPlatformHelper().Exit());
        OnClick("ok_btn", _ => PlatformHelper.GetPlatformHelper().UpdateApp(UpdateInfo.GetInstance().update_url ?? ""));
    }

    private void SetDescription() => Find<Text>("title_text").Value = UpdateInfo.GetInstance().force_description ?? "";
}
