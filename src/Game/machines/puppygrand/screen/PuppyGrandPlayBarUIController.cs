/*
 * Sets up the screen around the reels and opens the panels of the free spins. OnCreate builds the
 * ring from the helper's config; Init relies on that ring, works out the reels' place and lets the
 * ring fit itself to it. SetBasePanelPos can be called again later to put the reels back at the
 * stored place.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>Builds the ring, places the reels under it, and shows the machine's own panels of the free game.</summary>
public class PuppyGrandPlayBarUIController : PlayBarUIController
{
    private const float RETRIGGER_DESTROY_TIME = 3;

    /// <summary>Where the panel stands, in the world; none before the first frame.</summary>
    private Vector2? basePanelPos;

    public override void Init()
    {
        base.Init();
        var bar = BottomBarUIController.Instance!.GameObject;
        // Upper edge of the bottom bar: with height 100 and pivot .5 it lies 50 above the bar's
        // position.
        float edge = bar.ToWorld(new Vector2(0, bar.Size.Y * (1 - bar.Pivot.Y))).Y;
        float height = ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Height;
        // The panel's middle is half the view port's height above that edge, plus 40 at ReelScale
        // 1.
        basePanelPos = new Vector2(0, edge + height / 2 + PuppyGrandAssets.ReelScale * 40);
        SetBasePanelPos();
        // Comes after SetBasePanelPos, since the ring measures the panel's place and scale.
        StartRoutine(PuppyGrandJackpotBackController.Instance!.ResetUI());
    }

    public void SetBasePanelPos()
    {
        if (basePanelPos is { } place)
        {
            (basePanel!.WorldPosition, basePanel.Scale) = (place, new Vector2(PuppyGrandAssets.ReelScale));
            FitSpinArea();
        }
    }

    public override void ShowFreeTriggerPanel(SpinResult result) =>
        OpenPanel("trigger_free", ThemeSession.Instance.FreeSpinCount())
            .Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin());

    public override TriggerFreeSpinCount? ShowRetriggerPanel(SpinResult result)
    {
        var panel = OpenPanel("extra_freespin", result.FreeSpinCount);
        panel.AddPopupEffect().Popup(null);
        panel.Destroy(RETRIGGER_DESTROY_TIME);
        // Has the same delay as the panel's removal, so the game goes on as the panel disappears.
        CallLater(StartNextFreeSpin, RETRIGGER_DESTROY_TIME);
        return null;
    }

    public override FreeSpinWinView? SettlementFreeSpin()
    {
        freeWinPanel = OpenOverReels("statement_free");
        // The class that RovavClasses names must derive from FreeSpinWinView, or the cast throws.
        var view = (FreeSpinWinView)freeWinPanel.Add(RovavClasses.GetDefault()!.GetFreeSpinWinView());
        view.InitFreeSpinWinView(ThemeSession.Instance.TotalWins);
        return view;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Has to exist before the ring, whose stripes are built from its config.
        var helper = PlayingScene.Instance!.GameObject.GetOrAdd<PuppyGrandHelper>();
        var ring = PuppyGrandAssets.Create("jackpot_back", GameObject);
        ring.SetAsFirstSibling();
        ring.Add<PuppyGrandJackpotBackController>()
            .InitBackStripe(PuppyGrandStripeDataList.BuildStripeData(helper.current_rainbowConfig));
        if (PlaySystemThemeSiderBar_V.Instance is { } sideBar)
        {
            // The ribbons' prizes hang higher up.
            sideBar.IsLow = true;
        }
    }

    private void StartNextFreeSpin() => UILogicController.Instance?.SwitchFreeScene();

    private GameObject OpenPanel(string prefab, int spins)
    {
        choosePanel = OpenOverReels(prefab);
        choosePanel.Part("times").Get<Text>()!.Value = spins.ToString(CultureInfo.InvariantCulture);
        return choosePanel;
    }

    /// <summary>The shade covers the screen, and only its content moves to the reels.</summary>
    private GameObject OpenOverReels(string prefab)
    {
        var panel = PuppyGrandAssets.Create(prefab, TopView);
        // The prefab needs at least one child, and the first must hold the content.
        panel.Children[0].WorldPosition = basePanel!.WorldPosition;
        return panel;
    }
}
