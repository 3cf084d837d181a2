/*
 * On start the banner writes the free spin count of the current spin result. A routine then holds
 * it, folds it flat while it fades, and destroys it.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>A plain banner for more free spins; templates carry it, and it runs by itself.</summary>
public class RetriggerFreeSpin : Component
{
    private const float ShownSeconds = 1;
    private const float FoldSeconds = .5f;

    protected Text? count { get; private set; }

    protected override void OnStart() => Init();

    public virtual void Init()
    {
        SetFreeSpinCount(ThemeSession.Instance.SpinResult?.FreeSpinCount ?? 0);
        StartRoutine(ShowRetriggerFreeSpin());
    }

    public virtual IEnumerator ShowRetriggerFreeSpin()
    {
        yield return Wait.Seconds(ShownSeconds);
        GameObject.ScaleTo(GameObject.Scale with { Y = 0 }, FoldSeconds, Ease.OutQuad);
        Painter.FadeOut(this, FoldSeconds, true);
        // The bar and the scene change as the fold begins, because the tweens above don't hold up
        // the routine.
        BottomBarUIController.Instance?.RefreshButton(false);
        UILogicController.Instance?.SwitchFreeScene();
        // The delay equals the fold, so the object goes about 1.5 seconds after the start: 1 shown
        // and .5 folding.
        GameObject.Destroy(FoldSeconds);
    }

    public virtual void SetFreeSpinCount(int freeSpinCount)
    {
        count = GameObject.Find("count")?.Get<Text>() ?? count;
        if (count is not null)
        {
            count.Value = freeSpinCount.ToString(CultureInfo.InvariantCulture);
        }
    }
}
