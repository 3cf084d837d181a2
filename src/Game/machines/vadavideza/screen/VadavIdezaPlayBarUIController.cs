/*
 * Places the bowl and its coin picture according to the height of the reels, flies a coin into the
 * bowl for a wild, and decides whether the button of the bet panel shows. Entering either game
 * fits the spin area and then draws the bowl. DrawAgate leaves an existing bowl alone, so
 * DestroyAgate has to run before one for another number of rows can appear; the controllers of
 * both games call it when they are destroyed.
 */
using System.Collections;
using System.Numerics;
using VELKPS;
using static VELKRovav.vadavideza.VadavIdezaAssets;

namespace VELKRovav.vadavideza;

/// <summary>Puts the bowl on top of the reels, however high they are, and lets the wilds' coins fly into it.</summary>
public class VadavIdezaPlayBarUIController : BowlPlayBarUIController
{
    private const int BaseHeight = 205;
    private const float FlightSeconds = .8f;

    /// <summary>The share of its flight after which a coin takes on the bowl's scale.</summary>
    private const float ScalingFrom = .4f;

    private GameObject? coin_Image;

    public static new VadavIdezaPlayBarUIController? Instance =>
        PlayBarUIController.Instance as VadavIdezaPlayBarUIController;

    protected override string StateKey => "vadavideza_state_agate";

    /// <summary>None in a free game.</summary>
    private GameObject? BetPanelButton => basePanel?.Find("explain_btn");

    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    public override void EnterNormalGame()
    {
        base.EnterNormalGame();
        FitSpinArea();
        DrawAgate();
        BetPanelButton?.Get<Button>()?.OnClick(BetExplainPlayer.Open);
        OfferBetPanel();
    }

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        FitSpinArea();
        DrawAgate();
    }

    public override void OnTotalBetChanged(int index)
    {
        base.OnTotalBetChanged(index);
        OfferBetPanel();
    }

    public void DrawAgate()
    {
        if (Agate is not null)
        {
            return;
        }
        var config = ThemeConfigPool.GetCurrentConfig()!;
        int moreRows = config.Rows - VadavIdeza.BaseRows;
        // The bowl rises by half the height of the added rows. With two more rows of height 100 it
        // stands at 205 + 2 * 100 / 2 = 305. The height loses its fraction before it is
        // multiplied.
        int y = BaseHeight + moreRows * (int)config.rotation.Item_height / 2;
        DrawAgate(moreRows > 0 ? $"{Path_Agate}_{config.Rows}" : Path_Agate, y, place: 2,
            ThemeSession.Instance.IsFreeSpin() ? "_fg" : "");
        coin_Image = AddPicture("coin_Image", Pictures + "coins2", basePanel).GameObject;
        coin_Image.Position = new Vector2(6, y - 3);
        coin_Image.SetAsFirstSibling();
    }

    public override void DestroyAgate()
    {
        base.DestroyAgate();
        coin_Image.OrNull()?.DestroyNow();
    }

    /// <param name="trans">The wild that throws the coin.</param>
    public void PlayAgateCollectAni(GameObject trans)
    {
        if (Agate is not { } bowl)
        {
            return;
        }
        var target = bowl.Part("target").WorldPosition;
        var coin = new GameObject("coin_fly", trans);
        SpineAnimation.CreateSpineItem("coin_fly", coin, loop: false, removeMask: true);
        // The coin is born on the wild to take its place and then moves to this object, so that it
        // no longer depends on the symbol in the reel.
        coin.SetParent(GameObject, keepWorldPlace: true);

        // It leans towards the bowl, so that its tail points back along its way.
        var way = target - coin.WorldPosition;
        // A way straight up, (0, 1), gives 0 degrees, and one up and to the right, (1, 1), gives
        // -45.
        coin.Rotation = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
        StartRoutine(MoveTo(coin, target, bowl.Find("pen")?.Scale ?? Vector2.One));
        PlaySound("fly", coin);
        // The flight and the wait after it take .8 + .2 seconds, so the coin outlives the routine
        // that moves it. A longer flight needs a longer life here.
        coin.Destroy(2);
        // The coin counts from the moment it is thrown; only the bowl's feedback waits for its
        // arrival.
        CountCoin();
    }

    /// <summary>
    /// Without a button the right side isn't evaluated at all, so this can be called in a free
    /// game.
    /// </summary>
    private void OfferBetPanel() => BetPanelButton?.Active =
        BetExplainPlayer.IsOffered(ThemeSession.Instance.TotalBetsList, ThemeSession.Instance.TotalBets);

    private IEnumerator MoveTo(GameObject coin, Vector2 target, Vector2 targetScale)
    {
        var (start, startScale, startTime) = (coin.WorldPosition, coin.Scale, Time.RealNow);
        while ((float)(Time.RealNow - startTime) / FlightSeconds is < 1 and var share)
        {
            coin.WorldPosition = Vector2.Lerp(start, target, share);
            // The share is that of the whole flight, so just past .4 the coin already has 40
            // percent of the change in scale.
            coin.Scale = share > ScalingFrom ? Vector2.Lerp(startScale, targetScale, share) : startScale;
            yield return null;
        }
        yield return Wait.Seconds(.2f);
        PlayCollectFeedback();
    }
}
