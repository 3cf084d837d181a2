namespace VELKRovav.rozovavarezedivo;

/// <summary>A jackpot that has been won. It starts anew when the popup closes.</summary>
public abstract class RozovavarEzedivoJackpotPopup : CollectCoinsPopup
{
    private const float CloseSeconds = .5f;

    protected RozovavarEzedivosJackpotType jackpotType { get; set; }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        RozovavarEzedivoJackpotUIController.Instance?.ResetJackpot(jackpotType);
        ShadedPopup.Close(GameObject, CloseSeconds);
        CallLater(PlayCloseSound, 0);
        GameObject.Destroy(CloseSeconds);
    }

    /// <summary>Sounds on a part of its own, so that it cuts off none of the popup's other sounds.</summary>
    private void PlayCloseSound() => RovavSoundPlayer.Instance?.Play("freespinpopclose", GameObject.Find("board"));
}
