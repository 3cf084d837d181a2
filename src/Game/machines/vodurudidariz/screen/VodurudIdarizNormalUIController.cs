/*
 * Runs the base game's screen: Init puts the lamp row on the scene's collect_panel and starts the
 * clouds, OnStart leaves the average bet that a super game may have entered, and leaving the
 * screen removes what Init added.
 */
using System.Numerics;

namespace VELKRovav.vodurudidariz;

/// <summary>The base game, with its lamps and with clouds over the farm.</summary>
public class VodurudIdarizNormalUIController : NormalUIController
{
    private GameObject? cloud_ps;

    public VodurudIdarizFreeRecordPanel? freeRecordPanel { get; private set; }

    public override void Init()
    {
        base.Init();
        freeRecordPanel = GameObject.Find("collect_panel")?.Add<VodurudIdarizFreeRecordPanel>();
        cloud_ps = VodurudIdarizThemeHelper.Instance!.AddParticle("yun", GameObject.Find("background"));
        cloud_ps?.Position = new Vector2(0, 218);
    }

    protected override void OnStart()
    {
        base.OnStart();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
    }

    /// <summary>
    /// The lamp row goes as soon as the screen is disabled, the clouds only when it is destroyed.
    /// </summary>
    protected override void OnDisable() => freeRecordPanel.OrNull()?.DestroyNow();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        cloud_ps.OrNull()?.Destroy();
    }
}
