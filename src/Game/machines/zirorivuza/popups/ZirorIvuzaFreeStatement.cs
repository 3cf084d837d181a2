using System.Collections;
using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.zirorivuza;

/// <summary>What the free game has won. Then the base game comes back.</summary>
public class ZirorIvuzaFreeStatement : FreeSpinEnd
{
    public override void Init()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        ZirorIvuzaPopup.Open(GameObject);
        mBtnConllect = Require(GameObject, "button_5").Get<Button>();
        coins = Session.TotalWins;
        SetLabelText("text_3", coins.ToString("0,0", CultureInfo.InvariantCulture));
        SetLabelText("text_4", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void OnClick()
    {
        if (ZirorIvuzaHelper.Instance?.collectType != CollectType.Collect)
        {
            CheckCoins();
        }
        IsClosing = true;
        ClosePopup(true);
    }

    public override void ClosePopup(bool IsClick)
    {
        ZirorIvuzaPopup.Close(GameObject);
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return Wait.Seconds(ZirorIvuzaPopup.FadeSeconds);
        ZirorIvuzaHelper.ReturnToBaseGame();
        Close();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    /// <summary>The base game must come back even if the popup can't be shown.</summary>
    protected override void GiveUp()
    {
        IsClosing = true;
        ClosePopup(false);
    }

    protected override void OnDestroy()
    {
        ZirorIvuzaHelper.Instance?.collectType = CollectType.None;
        base.OnDestroy();
    }
}
