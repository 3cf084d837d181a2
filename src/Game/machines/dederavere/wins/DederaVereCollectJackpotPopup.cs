/*
 * Shows a jackpot win and closes by itself or through ClosePopup. Init sets the pictures and the
 * plain amount and starts PlayAnimation, which for a boost above 1 lets PlayBoost drop the factor
 * and show the full sum. Both ways out end in Close, which resets the jackpot, tells the helper
 * and destroys the popup.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKCom;

namespace VELKRovav.dederavere;

/// <summary>A jackpot of the wheel or of a series. A boost is shown falling onto the plain amount.</summary>
public class DederaVereCollectJackpotPopup : CollectCoinsPopup
{
    private const string url_name = "rovav__dederavere__dynamicloadassets__di_";
    private const string url_name_1 = "rovav__dederavere__dynamicloadassets__";

    private Text boost_text = null!;
    private Text label_win = null!;
    private JackpotType jackpotType;
    private GameObject? up_blue_boom;
    /// <summary>
    /// Kept so that ClosePopup can stop the animation that Init started.
    /// </summary>
    private Routine? _showing;

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        boost_text = bg!.Part("multiple_text").Get<Text>()!;
        label_win = bg.Part("value_text").Get<Text>()!;
        PopupEffect.AddTo(bg).Popup(null);
    }

    /// <param name="coins">With the boost.</param>
    public void Init(long coins, JackpotType type, int boost)
    {
        jackpotType = type;
        ShowPicture("bg", url_name);
        ShowPicture("Image__frame", url_name_1);
        boost_text.Value = boost > 1 ? $"X{boost}" : "";
        // The coins include the boost, so 3,000 at a boost of 3 starts as 1,000. The boost must be
        // at least 1, as it is the divisor.
        ShowCoins(coins / boost);
        _showing = StartRoutine(PlayAnimation(coins, boost));
    }

    public override void OnClick()
    {
        base.OnClick();
        RovavSoundPlayer.Instance?.Play("12_JPpopupbutton");
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        // Left running, the animation could reach its own Close and reset the jackpot a second
        // time.
        StopRoutine(_showing);
        up_blue_boom.OrNull()?.Destroy();
        Close(.5f);
    }

    private IEnumerator PlayAnimation(long coins, int boost)
    {
        RovavSoundPlayer.Instance?.Play("11_JPpopupopen", bg);
        yield return boost > 1 ? PlayBoost(coins) : Wait.Seconds(2);
        // From here the popup is about to close itself, so the button no longer takes a press.
        collect_btn!.Enabled = false;
        yield return Wait.Seconds(1);
        IsClosing = true;
        Close(.3f);
    }

    private IEnumerator PlayBoost(long coins)
    {
        yield return Wait.Seconds(.5f);
        boost_text.GameObject.MoveTo(new Vector2(0, -35), .5f);
        // The factor moves for half a second and rests for another half before the burst replaces
        // it.
        yield return Wait.Seconds(1);
        RovavSoundPlayer.Instance?.Play("27_doublesoundFK", Helper.Sound_3);
        boost_text.GameObject.Active = false;
        up_blue_boom = Helper.ShowEffect("up_blue_boom", label_win.GameObject);
        up_blue_boom?.Scale = new Vector2(4);
        CollectFlash.LayOnPlate(label_win.GameObject, up_blue_boom);
        ShowCoins(coins);
    }

    /// <summary>The jackpot starts again, whether the player has pressed or not.</summary>
    private void Close(float seconds)
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        Helper.PopupClose(GameObject, seconds, isJP: true);
        GameObject.Destroy(seconds);
    }

    private void ShowCoins(long coins)
    {
        label_win.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        // Separators count too: "1,234,567,890" has 13 characters, 3 beyond the 10 that fit, and
        // gets 1 - .08 * 3 = .76.
        LabelScale.SetForAmount(label_win, 1 - .08f * Math.Max(0, label_win.Value.Length - 10));
    }

    private void ShowPicture(string name, string prefix) => ImageHelper.ReplaceSprite(
        bg!.FindChild(name)!.Get<Image>()!,
        RovavResourcesLoader.GetSprite(prefix + jackpotType.ToString().ToLowerInvariant()));
}
