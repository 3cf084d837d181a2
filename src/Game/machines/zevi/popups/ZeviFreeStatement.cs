using System.Collections;

namespace VELKRovav.zevi;

/// <summary>What the free game has won. Then the base game comes back.</summary>
public class ZeviFreeStatement : FreeEndPopup
{
    /// <summary>None if the popup couldn't be shown: the base game must come back all the same.</summary>
    private ZeviPrizePopup? _body;

    public override void Init()
    {
        base.Init();
        _body = new ZeviPrizePopup(GameObject, "freegame", coins);
        _body.SetCount(Session.FreeSpinCount());
        StartRoutine(_body.Open("freeover"));
        RovavMusicPlayer.Instance?.Stop();
    }

    public override void OnClick()
    {
        base.OnClick();
        _body?.PlayClick();
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body?.Leave("freeclose");
        ThemeControllerV2.Instance?.EndFreeGame();
        GameObject.Destroy();
    }
}
