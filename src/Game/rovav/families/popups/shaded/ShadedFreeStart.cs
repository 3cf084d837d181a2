using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Tells how many free spins have been won, and leads into them at the player's press.</summary>
public abstract class ShadedFreeStart : TriggerFreeSpinManager
{
    private const float LingerSeconds = 1;

    private Button? start_btn;

    protected abstract ShadedPopupStyle Style { get; }

    public override void Init()
    {
        var bg = ShadedPopup.Open(GameObject);
        SetLabelText(Style.Value, Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        start_btn = OnPress(bg, ShadedPopupStyle.Button, OnStartClick);
        ShadedPopupStyle.Play(Style.OpenSound, GameObject);
    }

    public void OnStartClick() => StartRoutine(CloseAnimation());

    /// <summary>The free game must begin even if the popup can't be shown.</summary>
    protected override void GiveUp() => OnStartClick();

    private IEnumerator CloseAnimation()
    {
        yield return Style.Leave(GameObject, start_btn?.GameObject, () => isEnd = true);
        ThemeControllerV2.Instance?.ChangeScene(new ThemeState { themeScene = GameType.Free });
        GameObject.Destroy(LingerSeconds);
    }
}
