/*
 * Shows what a mini game's jackpot has won; Init must run before ClosePopup, which resets the
 * jackpot through the base class.
 */
namespace VELKRovav.rozovavarezedivo;

/// <summary>The jackpot of a mini game.</summary>
public class RozovavarEzedivoMiniGamePop : RozovavarEzedivoJackpotPopup
{
    private const int LongAmount = 18;

    public void Init(long coins, RozovavarEzedivosJackpotType jackpotType2)
    {
        ShadedPopup.Open(GameObject, from: 0);
        collect_btn = GameObject.Part("button_4").Get<Button>();
        RovavSoundPlayer.Instance?.Play("classicpopopen", GameObject);
        // The base's ClosePopup resets the jackpot named here, so it must be set before the player
        // can close.
        jackpotType = jackpotType2;
        ShadedPopup.ShowCoins(GameObject.Part("text_3").Get<Text>()!, coins, LongAmount);
    }

    public override void ClosePopup(bool IsClick)
    {
        RovavSoundPlayer.Instance?.Play("freespinbutton", collect_btn?.GameObject);
        base.ClosePopup(IsClick);
    }
}
