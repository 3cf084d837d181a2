using System.Collections;

namespace VELKRovav.vadavideza;

/// <summary>Tells what the free game has won, and leads back to the base game behind the transition.</summary>
public class VadavIdezaFreeStatement : StatementFreeSpin
{
    public override void Init()
    {
        GameObject.Find("free_count")?.Get<Text>()?.Value = $"{Session.FreeSpinCount()}";
        base.Init();
    }

    public override void OnClickButtonClick()
    {
        popupEffect?.CollectOnClick();
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        RovavSoundPlayer.Instance?.Play("popup_click");
        StartRoutine(PlayChangeSceneAni());
        Painter.FadeOut(this, 1);
    }

    private IEnumerator PlayChangeSceneAni()
    {
        yield return Wait.Seconds(.5f);
        GoldFlood.Play();
        yield return Wait.Seconds(GoldFlood.CoveredAfter);
        isEnd = true;
        GameObject.Destroy(1.5f);
    }
}
