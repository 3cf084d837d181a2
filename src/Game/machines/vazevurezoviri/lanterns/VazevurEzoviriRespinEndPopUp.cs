using System.Collections;

namespace VELKRovav.vazevurezoviri;

/// <summary>The total of the spin that won the lantern bonus. The stacks are whole again when it has gone.</summary>
public class VazevurEzoviriRespinEndPopUp : CollectCoinsPopup
{
    private VazevurEzoviriPopup _popup = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        _popup = new VazevurEzoviriPopup(GameObject, "respinclose");
        _popup.ShowCoins(((VazevurEzoviriSpinResultList)ThemeSession.Instance.SpinResultList!).Bonus_Totalwins);
        collect_btn = bg!.Part("button_4").Get<Button>();
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(Close());

    private IEnumerator Close()
    {
        ThemeSession.Instance.ReSpinCount = 0;
        yield return _popup.Leave();
        VazevurEzoviriPlayBarUiController.Instance!.InitLanternObject();
        GameObject.Destroy();
    }
}
