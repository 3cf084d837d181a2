/*
 * Gives the bubble code the layers of the play bar that it draws on. InitUIHolder finds each by
 * name once, and the rest only reads or empties them. Clearing destroys what a layer holds but
 * keeps the layer, so the references stay good.
 */
namespace VELKRovav.zerorizide;

/// <summary>Holds the layers over the reels, and the witch's place.</summary>
public class ZerorIzidePlayBarUIController : PlayBarUIControllerV2
{
    /// <summary>
    /// Null while the current play bar is of another class, as the cast doesn't throw.
    /// </summary>
    public static new ZerorIzidePlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as ZerorIzidePlayBarUIController;

    /// <summary>Its middle is that of the reels, as is that of <see cref="bubbleappear"/>.</summary>
    public GameObject bubbleParent { get; private set; } = null!;

    /// <summary>For bursts.</summary>
    public GameObject bubbleappear { get; private set; } = null!;

    public GameObject scatterParent { get; private set; } = null!;

    public GameObject zerorizideParent { get; private set; } = null!;

    public override void InitUIHolder()
    {
        base.InitUIHolder();
        bubbleParent = GameObject.Part("BubbleParent");
        bubbleappear = GameObject.Part("bubbleAppear");
        scatterParent = GameObject.Part("ScatterParent");
        zerorizideParent = ScreenShape.Choose(GameObject.Part("zerorizidefoursize"), "size1024", "size1228",
            "size1280", "size1660")!;
        // Comes after zerorizideParent is chosen, since the looping figure is created inside it.
        ZerorIzideHelper.Instance!.witch = SpineAnimation.CreateSpineItem("nvwu_loop_free", zerorizideParent, true);
    }

    public void ClearBubbleParent() => bubbleParent.DestroyChildrenNow();

    public void ClearBubbleappear() => bubbleappear.DestroyChildrenNow();
}
