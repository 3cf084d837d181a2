/*
 * Counts the presses of the button on its own object and opens the panel from the GameBase package
 * once there are enough. ForgetTaps sets the count back when the time window ends, and no press
 * counts while the panel is open.
 */
using System.Collections;
using VELKAss;
using VELKModel;

namespace VELKRovav;

/// <summary>Opens the testers' panel when its button is tapped several times in quick succession.</summary>
public sealed class TestBackdoorBtn : Component
{
    private const float WindowSeconds = 4;
    private const int TapsOnDevices = 10;

    private int pressCount;
    private Routine? testTimer;
    private GameObject? backdoor;

    public static bool IsDeveloper() => UserData.user.isTester || PlatformHelper.GetPlatformHelper().Platform() != 0;

    public void OnTestButtonClick()
    {
        if (!IsDeveloper() || backdoor != null)
        {
            return;
        }
        pressCount++;
        LumexDebug.Log($"按下{pressCount}次");
        // The window starts with the first tap and later taps don't extend it: ten taps must fall
        // within 4 seconds.
        if (testTimer is null or { IsDone: true })
        {
            testTimer = StartRoutine(ForgetTaps());
        }
        // One tap is enough outside the production servers or where Platform() isn't 0.
        bool isOneEnough = !ServerHelper.IsProduction() || PlatformHelper.GetPlatformHelper().Platform() != 0;
        if (pressCount >= (isOneEnough ? 1 : TapsOnDevices))
        {
            LumexDebug.Log("启动后门");
            pressCount = 0;
            backdoor = ResourcesLoaderPool.GameBase?.GetGameObject("publicbase__test__fab_test_backdoor")
                ?.Instantiate(Scenes.Find("TopView"));
        }
    }

    protected override void OnCreate() => Get<Button>()!.Clicked += OnTestButtonClick;

    private IEnumerator ForgetTaps()
    {
        yield return Wait.RealSeconds(WindowSeconds);
        LumexDebug.Log("重置计时");
        pressCount = 0;
    }
}
