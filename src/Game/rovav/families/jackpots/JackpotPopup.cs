using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// One jackpot on the older framework: the machine's template "jackpot" counts it up under the tier's name, until the
/// player collects it.
/// </summary>
public class JackpotPopup : JackPotPlayingController
{
    public override void ShowJackPotScene()
    {
        base.ShowJackPotScene();
        jackPot = CollectPanel.Open(jackpotobject, "win_coins", jackpotCoins, ClickBtn);
        if (jackPot is null)
        {
            // Nobody could press its button, and the settlement waits for it.
            Close();
            return;
        }
        if (jackPot.Find("type")?.Get<Image>() is { } name)
        {
            SetJackpotFrame(name);
        }
    }

    public virtual void SetJackpotFrame(Image image)
    {
        image.OverrideSprite = RovavResourcesLoader.GetSprite(
            $"{ThemeManager.GetInstance().GetThemeResourcesName()}/base/jackpot2/{jackpotType}".ToLowerInvariant());
        image.SetNativeSize();
    }

    public virtual void ClickBtn(PopupEffect popupEffect)
    {
        popupEffect.CollectOnClick();
        Close();
    }
}
