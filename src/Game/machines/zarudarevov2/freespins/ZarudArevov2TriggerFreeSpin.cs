using System.Globalization;
using System.Numerics;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// The popup of a free game whose kind the player chooses, which can also show a count and close by itself.
/// </summary>
public class ZarudArevov2TriggerFreeSpin : TriggerFreeSpin
{
    // The game doesn't use what follows; the names are given.

    private const float ShownSeconds = 3;
    private const float FadeSeconds = 1;

    private bool isEnd;

    public void SetSpinResult(ZarudArevov2SpinResult spinResult)
    {
        GameObject.Find("freecount")?.Get<Text>()?.Value =
            spinResult.FreeSpinCount.ToString(CultureInfo.InvariantCulture);
        var content = GameObject.Children[0];
        content.Scale = DynamicAdaptation.GetScaleUniform(content, fixWidth: false);
        content.GetOrAdd<PopupEffect>().Popup(null);
        CallLater(SetEnd, ShownSeconds);
    }

    public bool IsEnd() => isEnd;

    public void Close(Vector2 scale, float seconds)
    {
        GameObject.Children[0].ScaleTo(scale, seconds);
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        CallLater(End, FadeSeconds);
    }

    private void SetEnd() => isEnd = true;

    private void End() => GameObject.Destroy();
}
