using System.Numerics;

namespace VELKRovav;

/// <summary>Springs up over the cells, moves above them, and tells how many are still to be marked.</summary>
public class MarkingHint : Component
{
    private const float Delay = 1;
    private const float MoveSeconds = .5f;

    /// <summary>With none left it asks for the spin.</summary>
    public void SetHintUI(int left)
    {
        GameObject.Find("selcectspin")?.Active = left == 0;
        var select2 = GameObject.Find("selcect2");
        select2?.Active = left > 0;
        if (left > 0 && select2?.Find("count")?.Get<Image>() is { } count)
        {
            ImageHelper.ReplaceSprite(count, RovavResourcesLoader.GetSprite(ThunderStorm.Path_selectcount + left));
        }
    }

    protected override void OnCreate()
    {
        GameObject.Position = Vector2.Zero;
        var springing = GameObject.ScaleTo(1.2f, 1.5f, Ease.OutElastic);
        GameObject.MoveTo(ThunderStormRespinFrameManamger.PanelPlace, MoveSeconds).SetDelay(Delay);
        GameObject.ScaleTo(1, MoveSeconds).SetDelay(Delay).OnDone(() => springing.Kill());
    }
}
