using VELKPS;

namespace VELKCollection.TopMachine;

/// <summary>The top machine's page, with its own music. It can't be left while a request is on its way.</summary>
public sealed class TopMachineController : Component
{
    private TopMachineUIController topMachineUI = null!;
    private GameObject? _music;

    /// <summary>Follows each showing of the page, since reels can only be built in a window that is visible.</summary>
    public void Show()
    {
        CollectionAssets.PlayMusic("machine_bgm", _music = new GameObject("music", GameObject));
        topMachineUI.Show();
    }

    public void OpenInfo()
    {
        var paytable = GameObject.Part("paytable");
        paytable.GetOrAdd<TopMachinePaytable>();
        paytable.Active = true;
    }

    public void Close()
    {
        GameObject.Active = false;
        topMachineUI.QueueWins();
    }

    protected override void OnCreate()
    {
        topMachineUI = GameObject.Part("machine").Add<TopMachineUIController>();
        topMachineUI.Event_OnCollectAllSpins += Close;
        BindWhenFree("btn_close", Close);
        BindWhenFree("btn_info", OpenInfo);
    }

    protected override void OnDisable() => _music.OrNull()?.Destroy();

    private void BindWhenFree(string name, Action action) => GameObject.Bind(name, () =>
    {
        if (!topMachineUI.IsSpining)
        {
            action();
        }
    });
}
