/*
 * Draws the star meter and its two bonuses from the model, and collects a bonus through the
 * server. A press runs Collect, which hands a successful reply to TakeGift or TakeWheel. These set
 * the collected flag before Show redraws, so the bonus then appears as taken. Show also runs
 * whenever the component is enabled.
 */
using System.Text.Json.Nodes;
using VELKNet;
using VELKPopup.Purchase;

namespace VELKPS.dailytasks;

/// <summary>The meter of the season's stars, with a gift of coins on its way and a bonus wheel at its end.</summary>
public sealed class DailyTaskSpinStars : Component
{
    private const int GiftStars = 1001;
    private const int WheelStars = 2000;

    private static DailyMissionData Mission => TaskScreens.Mission;

    protected override void OnCreate()
    {
        GameObject.Part<Figure>("spin_stars_spine").TimeScale = 0;
        GameObject.Bind("gift_btn", () => Collect("gift_btn", "half", TakeGift));
        GameObject.Bind("wheel_btn", () => Collect("wheel_btn", "full", TakeWheel));
    }

    protected override void OnEnable() => Show();

    private static void TakeGift(JsonNode? data)
    {
        Mission.spin_dash.Half_Collected = true;
        PurchaseSuccessfulPop.Give(JsonUtil.GetLong(data, "coins"));
    }

    private static void TakeWheel(JsonNode? data)
    {
        Mission.spin_dash.Full_Collected = true;
        // The routine runs on the manager and not on this component, so it doesn't hang on the
        // page staying open.
        DailyTaskManager.Instance!.StartRoutine(TaskScreens.OpenWheel(data));
    }

    private void Show()
    {
        TaskScreens.ShowProgress(GameObject, Mission.GetProgramBar(), Mission.GetProgramText(), least: 0);
        ShowBonus("gift", Mission.spin_dash.Half_Collected, GiftStars);
        ShowBonus("wheel", Mission.spin_dash.Full_Collected, WheelStars);
    }

    private void ShowBonus(string name, bool isCollected, int stars)
    {
        // The bound is inclusive: the gift is ready at 1001 stars but not at 1000.
        bool isReady = !isCollected && Mission.Spin_stars >= stars;
        var button = GameObject.Part<Button>(name + "_btn");
        button.IsInteractable = isReady;
        button.Get<Image>()!.Color = isCollected ? Color.White : Color.Clear;
        button.GameObject.Part("collected_image").Active = isCollected;
        // A ready bonus is animated, one not yet reached stands still, and a collected one is
        // hidden.
        var icon = GameObject.Part<Figure>(name + "_spine");
        (icon.GameObject.Active, icon.TimeScale) = (!isCollected, isReady ? 1 : 0);
    }

    private void Collect(string button, string bonus_type, Action<JsonNode?> take)
    {
        // Locked at once, so that a second press can't send another request while this one is
        // pending. Show unlocks it if the bonus is still uncollected, as after a failed reply.
        GameObject.Part<Button>(button).IsInteractable = false;
        LoadingImage.Open(false, 20);
        MessageSender.Instance.MissionCollect(Mission.Mission_id, bonus_type, reply =>
        {
            LoadingImage.Close();
            if (reply.IsSucceed())
            {
                take(reply.Data);
            }
            // The page may have been closed before the reply came. The bonus has been handled
            // above by then, and just the redraw is skipped.
            if (this != null)
            {
                Show();
            }
        });
    }
}
