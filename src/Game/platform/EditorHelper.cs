/// <summary>The desktop for developers: hidden switches are shown, and what services would get is logged.</summary>
public sealed class EditorHelper : DesktopHelper
{
    public override int Platform() => 1;

    public override void UpdateApp(string url) => Report(nameof(UpdateApp));

    public override void SetSpinEvent(string id, string name) => Report(nameof(SetSpinEvent));

    public override void SetPurchaseEvent(string id, string price) => Report(nameof(SetPurchaseEvent));

    public override void SetUserEvent(string id, string type, string place = "") => Report(nameof(SetUserEvent));

    private static void Report(string operation) => LumexDebug.Log("call PlatformHelper." + operation);

    // The game doesn't use what follows; the names are given.

    public override void SetLevelupEvent(string id) => Report(nameof(SetLevelupEvent));

    public override void InstallApk(string path) => Report(nameof(InstallApk));

    public override void InitAdPlayer(IReadOnlyList<string> placementIds) => Report(nameof(InitAdPlayer));

    public override void RequestAd() => Report(nameof(RequestAd));
}
