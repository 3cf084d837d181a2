using System.Numerics;

namespace VELKRovav.rudedazovezovure;

/// <summary>The lightning beside a screen's reels, which rages while potions land, and the arrows above them.</summary>
public sealed class ReelLightning : Component
{
    private const string Calm = "lunpan_di_texiao";
    private const string Falling = "lunpan_di_texiao2";

    /// <summary>
    /// The arrows' places, measured from the middle of the six rows, which is 428 above their lower edge.
    /// </summary>
    private static readonly Vector2[] ArrowPlaces = [new(-136, 62), new(136, 62)];

    private readonly List<GameObject> lightning_particles = [];

    private List<Figure> lightning_sgs = [];

    /// <summary>The lightning of the screen that is shown.</summary>
    public static ReelLightning? Instance => PlayBarUIControllerV2.Instance?.cur_panel.Get<ReelLightning>();

    protected override void OnCreate()
    {
        lightning_sgs = [.. ((string[])["lightning_left", "lightning_right"])
            .Select(anchor => SpineAnimation.CreateSpineItem(Calm, GameObject.Part(anchor), true))
            .OfType<Figure>()];
        foreach (var place in ArrowPlaces)
        {
            // The reels cover the arrows when they grow.
            var arrow = new GameObject("arrow", GameObject.Find("RotatingRegion")) { Position = place };
            arrow.SetAsFirstSibling();
            SpineAnimation.CreateSpineItem("jiantou_di", arrow, true);
        }
    }

    public void PlayBonusDropEffect()
    {
        foreach (var lightning in lightning_sgs)
        {
            lightning.SetAnimation(0, Falling, true);
            var sparks = RudedazOvezovureHelper.Instance!.Copy(RudedazOvezovureHelper.Particles + "lunpantexiao",
                lightning.GameObject.Parent);
            sparks.Position = new Vector2(0, 6);
            lightning_particles.Add(sparks);
        }
    }

    public void ResetBonusDorpEffect()
    {
        lightning_sgs.ForEach(lightning => lightning.SetAnimation(0, Calm, true));
        lightning_particles.ForEach(sparks => sparks.OrNull()?.Destroy());
        lightning_particles.Clear();
    }
}
