/*
 * Adds two looping figures to the free game's closing panel, one on the panel and one on its
 * title. InitPopupupEffect starts a routine that creates them after two seconds, and a click
 * removes them before the base handles it.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>What the free game has won. Light plays over the panel once the coins are counted.</summary>
public class VazovevuDizurStatementFreeSpin : StatementFreeSpin
{
    private const float CountSeconds = 2;

    protected GameObject? popup_animation { get; private set; }

    protected GameObject? sweep_light_image { get; private set; }

    protected GameObject? title { get; private set; }

    public override void InitPopupupEffect()
    {
        title = bg!.Find("title");
        base.InitPopupupEffect();
        StartRoutine(DelayPlayAnimation());
    }

    public override void OnClickButtonClick()
    {
        // A click within the first two seconds finds neither figure, hence the null checks.
        popup_animation.OrNull()?.Destroy();
        sweep_light_image.OrNull()?.Destroy();
        base.OnClickButtonClick();
    }

    private IEnumerator DelayPlayAnimation()
    {
        yield return Wait.Seconds(CountSeconds);
        popup_animation = VazovevuDizur.ShowFigure(bg, "fg_end_tc", isLooping: true);
        sweep_light_image = VazovevuDizur.ShowFigure(title, "end_title", isLooping: true);
    }
}
