/*
 * Shows the number of picks in a popup that destroys its own object after the button has closed
 * it. OnCreate builds the body that Init writes to and opens, so it has to run before Init.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.redevidurozud;

/// <summary>Tells how many bubbles the player may pick, and waits for him.</summary>
public class RedevidUrozudPickFeatureStart : Component
{
    private PopupBody _body = null!;

    protected override void OnCreate()
    {
        GameObject.SetAsFirstSibling();
        _body = new PopupBody(GameObject, "bg", ("button_4", () => StartRoutine(CloseAnimation())));
        MermaidOnPopup.Show(_body);
    }

    public void Init(int pick_count)
    {
        _body.SetText("text_3", pick_count.ToString(CultureInfo.InvariantCulture));
        StartRoutine(_body.Open("free_spin_start"));
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body.Close(isClick: true);
        GameObject.Destroy();
    }
}
