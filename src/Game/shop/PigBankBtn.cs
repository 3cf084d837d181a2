/*
 * Loads the piggy bank's panel on a click and frees its art when the panel is gone. The click
 * starts Open, which keeps the button disabled from loading until the panel is destroyed, so one
 * panel at a time comes from this button. The loader sits in the shared
 * ResourcesLoaderPool.PigBank, and Release empties that slot both after closing and when the
 * button itself is destroyed. Apart from that, a repeating timer runs Shake.
 */
using System.Collections;
using BestQuilloModel;
using Velk.addressable;
using VELKAss;
using VELKModel;

namespace VELKFunction.Shop;

/// <summary>Opens the piggy bank, and shakes now and then while much is in it.</summary>
public sealed class PigBankBtn : Component
{
    private const string Landscape = "piggybank__new_pic__fab_new_pig_bank";
    private const string Portrait = "piggybank__vertical_pic__fab_vertical_pig_bank";
    private const float ShakePause = 20;

    private static readonly float[] ShakeAngles = [-10, 10, -10, 10, -10, 10, 0];

    private Button button = null!;

    protected override void OnCreate()
    {
        button = Get<Button>()!;
        button.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            StartRoutine(Open());
        };
        CallEvery(Shake, ShakePause, ShakePause);
    }

    protected override void OnDestroy() => Release();

    /// <summary>
    /// Clears the slot after releasing, so a second call, from OnDestroy after Open has finished,
    /// does nothing.
    /// </summary>
    private static void Release()
    {
        ResourcesLoaderPool.PigBank?.ReleaseAll();
        ResourcesLoaderPool.PigBank = null;
    }

    private IEnumerator Open()
    {
        button.IsInteractable = false;
        LoadingImage.Open(false, 20);
        ResourcesLoaderPool.PigBank = new ResourcesLoader(["piggybank_atlas"]);
        var request = ResourcesLoaderPool.PigBank.InstantiateGameObjectAsync(
            DynamicAdaptation.IsVertical() ? Portrait : Landscape, Scenes.Find("TopView"));
        yield return request;
        LoadingImage.Close();
        if (request.Result is { } panel)
        {
            panel.Name = "smallpigbank";
            BaseSoundPlayer.Instance?.PlayDailogOpen();
            // The atlas must outlive the panel that draws from it, so Release waits for the
            // panel's end. When loading gives no panel, this is skipped and the button comes back
            // at once.
            yield return Wait.Until(() => panel == null);
        }
        Release();
        button.IsInteractable = true;
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.GetUserID()}", EventParam.PIG_OPEN);
    }

    private void Shake()
    {
        var pig = PigBank.GetInstance();
        // With a sale price of 5, a value of 10 keeps still and anything above it shakes.
        if (string.IsNullOrEmpty(pig.Sku_id) || pig.Value <= 2 * pig.Sale_price)
        {
            return;
        }
        float start = 0;
        foreach (float angle in ShakeAngles)
        {
            // The first and last turns cover 10 degrees and the others 20, so half the time keeps
            // the speed even. The delays run 0, .05, .15, .25, .35, .45 and .55, and the shake
            // ends after .6 seconds.
            float seconds = start == 0 || angle == 0 ? .05f : .1f;
            GameObject.RotateTo(angle, seconds).SetDelay(start);
            start += seconds;
        }
    }
}
