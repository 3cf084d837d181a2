using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>
/// Announces a free game of the newer framework on a <see cref="PopupBody"/>, and waits for the player. The free game
/// may stand behind it already.
/// </summary>
public abstract class FreeStartPopup : TriggerFreeSpinManager
{
    protected PopupBody Body { get; private set; } = null!;

    protected virtual string ButtonName => "button_4";

    /// <summary>Shows the number of free spins.</summary>
    protected virtual string CountName => "text_2";

    protected virtual string OpeningSound => "free_spin_start";

    public override void Init()
    {
        base.Init();
        // The transition may still be going on.
        GameObject.SetAsFirstSibling();
        Body = CreateBody(OnStartClick);
        Body.SetText(CountName, Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        StartRoutine(Body.Open(OpeningSound));
    }

    /// <param name="press">What <see cref="ButtonName"/> does.</param>
    protected virtual PopupBody CreateBody(Action press) => new(GameObject, "bg", (ButtonName, press));

    public void OnStartClick() => StartRoutine(CloseAnimation());

    private IEnumerator CloseAnimation()
    {
        yield return Body.Close(isClick: true);
        Close();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }
}
