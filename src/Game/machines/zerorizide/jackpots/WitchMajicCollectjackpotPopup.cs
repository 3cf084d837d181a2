/*
 * Init picks the tier, its picture and the coins, and ClosePopup uses the same tier to reset the
 * meter, so Init has to run before the popup closes.
 */
namespace VELKRovav.zerorizide;

/// <summary>Shows a jackpot that a bubble has paid, and puts its meter back to the beginning.</summary>
public class WitchMajicCollectjackpotPopup : CollectCoinsPopup
{
    private JackpotType jackpotType;

    protected override void OnCreate()
    {
        base.OnCreate();
        collect_btn = GameObject.Find("button_6")?.Get<Button>();
        RovavSoundPlayer.Instance?.Play("jackpotpopopen", GameObject);
    }

    /// <param name="tier">The jackpot's name in lower case.</param>
    public void Init(long coins, string tier)
    {
        // An unknown name throws here, before anything is shown.
        jackpotType = Enum.Parse<JackpotType>(tier, ignoreCase: true);
        if (GameObject.Find("2_1")?.Get<Image>() is { } jackpot_icon)
        {
            // The picture is borrowed from the image named after the tier in another popup's
            // prefab.
            jackpot_icon.OverrideSprite =
                ZerorIzideHelper.Instance!.GetPopupPrefab("jackpotimg")?.Find(tier)?.Get<Image>()?.Sprite;
            jackpot_icon.SetNativeSize();
        }
        ZerorIzidePopups.ShowCoins(GameObject.Find("text_4"), coins);
        ZerorIzidePopups.Open(GameObject);
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        JackPotUIController.GetInstance()?.ResetJackpot(jackpotType);
        ZerorIzidePopups.Close(GameObject);
        // Destroyed only after the fade that Close starts has had its time.
        GameObject.Destroy(ZerorIzidePopups.FadeSeconds);
    }
}
