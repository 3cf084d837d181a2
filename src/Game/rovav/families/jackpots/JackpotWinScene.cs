using System.Collections;
using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// One jackpot of a series: the machine's template counts it up on "win_coins" under the picture "Type". Its button
/// adds the amount to the total win, so the settlement must not add it too.
/// </summary>
public class JackpotWinScene : JackPotPlayingController
{
    private const float TotalSeconds = .8f;
    private const float CloseSeconds = .5f;

    protected virtual float CountSeconds => 3;

    protected virtual string ButtonName => "Collect";

    /// <summary>Shows a jackpot on the object of a settlement, which waits until the player has collected it.</summary>
    /// <param name="coins">Nothing is shown for 0.</param>
    public static IEnumerator Play(GameObject settlement, long coins, JackpotType type, SpinResult? result)
    {
        if (coins == 0)
        {
            yield break;
        }
        yield return JackpotMoment.Show(type, coins);
        var scene = (JackPotPlayingController)settlement.Add(RovavClasses.GetDefault()!.GetJackpotPlayingController());
        scene.SetJackPotData(coins, type, result);
        scene.ShowJackPotScene();
        yield return Wait.While(() => scene.isShow);
        yield return Wait.Seconds(.3f);
    }

    public override void ShowJackPotScene()
    {
        base.ShowJackPotScene();
        jackPot = jackpotobject?.Instantiate(PlayBarUIController.Instance?.TopView);
        if (jackPot?.Find(ButtonName)?.Get<Button>() is not { } button)
        {
            // Nobody could press it, and the settlement waits.
            ClickBtn();
            return;
        }
        SetJackpotFrame(jackPot);
        var effect = jackPot.Add<PopupEffect>();
        effect.SetCoins((ulong)jackpotCoins, "win_coins", CountSeconds, haveDollar: true);
        effect.Popup(null);
        RovavSoundPlayer.Instance?.Play("jackpot_won", jackPot);
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            RovavSoundPlayer.Instance?.PlayButtonClick();
            ClickBtn();
            effect.CollectOnClick();
        };
    }

    protected virtual void SetJackpotFrame(GameObject popup) => ShowTier(popup.Find("Type"), "/base/");

    /// <param name="folder">What stands between the machine's resources and the tier's name in the picture's
    /// key.</param>
    protected void ShowTier(GameObject? part, string folder)
    {
        if (part?.Get<Image>() is { } image)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(
                ThemeManager.GetInstance().GetThemeResourcesName() + folder + jackpotType.ToString()
                    .ToLowerInvariant()));
            image.SetNativeSize();
        }
    }

    /// <summary>The player has collected it.</summary>
    protected virtual void ClickBtn()
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        (IsCompletesh, isShow) = (true, false);
        SpinTotalWinLabel.Instance?.AddCoins(jackpotCoins, TotalSeconds, 0);
        RovavSoundPlayer.Instance?.Stop(jackPot);
        jackPot.OrNull()?.Destroy(CloseSeconds);
        CallLater(Destroy, CloseSeconds);
    }
}
