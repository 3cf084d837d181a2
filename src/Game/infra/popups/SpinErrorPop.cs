/*
 * Shows an error message with one button to dismiss it and one that leads to the lobby. Open
 * ignores scenes without a top view, puts the popup in a layer kept in a static field, and hands
 * the text to Init. Messages opened while that layer lives share it, so Close, which destroys the
 * layer, removes them together.
 */
using VELKModel;
using VELKRovav;

namespace VELKPopup.SpinError;

/// <summary>Tells testers, and only them, what a coin check has found. It has a layer of its own.</summary>
public sealed class SpinErrorPop : Component
{
    /// <summary>
    /// Equals BasePop.DefaultOrder, though this layer is separate from the one BasePop shares.
    /// </summary>
    private const int Order = 5000;

    private static GameObject? systemParent;

    public static void Open(string msg)
    {
        if (!UserData.user.isTester || Scenes.Find("TopView") is not { } topView)
        {
            return;
        }
        if (systemParent == null)
        {
            systemParent = PopupResources.Load("prefabs/base/fab_system_pop").Instantiate(topView);
        }
        systemParent!.Active = true;
        PopupResources.Load("prefabs/spin_error/fab_spin_error_pop").Instantiate(systemParent)
            .Add<SpinErrorPop>().Init(msg);
    }

    protected override void OnCreate()
    {
        if (TransformHelper.GetComponentWithName<Button>(GameObject, "retry_btn") is { } retry)
        {
            retry.Clicked += () =>
            {
                BaseSoundPlayer.Instance?.PlayButtonClick();
                Close();
            };
        }
        if (TransformHelper.GetComponentWithName<Button>(GameObject, "play_new_btn") is { } try_new_btn)
        {
            try_new_btn.Clicked += () =>
            {
                BaseSoundPlayer.Instance?.PlayButtonClick();
                MachineVisit.End();
                Scenes.Load(SceneNames.LoadingLobby);
            };
        }
    }

    private void Init(string msg)
    {
        if (TransformHelper.GetComponentWithName<Text>(GameObject, "writting_text") is { } write_text)
        {
            write_text.Value = msg;
        }
        if (systemParent.OrNull()?.Get<Canvas>() is { } layer)
        {
            (layer.OwnOrder, layer.SortingOrder) = (true, Order);
        }
        // Logged even when the popup has no text label, but only for messages that passed the
        // checks in Open.
        LumexDebug.LogError(msg);
    }

    private static void Close()
    {
        systemParent.OrNull()?.Destroy();
        // Cleared at once, so the next Open builds a new layer instead of using the destroyed one.
        systemParent = null;
    }

    // The game doesn't use what follows; the names are given.

    public static bool IsOpen => systemParent != null;
}
