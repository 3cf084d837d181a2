/*
 * Builds one star component for each mini game and passes it that game's jackpot amount and lock
 * state. A star's place in the array is the number of its game, and
 * ZaraDeVavivereMiniGameController uses the same number to pick the star that shows a game's
 * progress. Amounts are rewritten through the jackpot bar when the bet changes; locks have a call
 * of their own.
 */
using System.Numerics;

namespace VELKRovav.zaradevavivere;

/// <summary>A star over each reel, with the jackpot of that reel's mini game.</summary>
public class ZaraDeVavivereMiniGameBar : Component
{
    private const float AboveReels = 254;

    private static ZaraDeVavivereMiniGameBar? _instance;

    public static ZaraDeVavivereMiniGameBar? Instance => _instance.OrNull();

    public ZaraDeVavivereStar[] stars { get; private set; } = [];

    private static ZaraDeVavivereJackpotInfo jackpotInfo => ZaraDeVavivereJackpotInfo.Current;

    protected override void OnCreate()
    {
        _instance = this;
        GameObject.WorldPosition = Vector2.Zero;
        // Filled before the two refreshes below, which loop over this array and would do nothing
        // while it is empty.
        stars = [.. Enumerable.Range(0, ZaraDeVavivereSpinResult.Games)
            .Select(game => GameObject.Part("star_" + game).Add<ZaraDeVavivereStar>())];
        RefreshClassicBarOnBetChange();
        UpdataLockState();
    }

    protected override void OnStart()
    {
        var playBar = PlayBarUIController.Instance!;
        var body = GameObject.Children[0];
        (body.Scale, body.WorldPosition) = (playBar.basePanel!.Scale, playBar.view_1!.WorldPosition);
        // The offset follows the scale: at 0.5 the stars stand 127 away from the view, not 254.
        body.Position += new Vector2(0, AboveReels * body.Scale.Y);
    }

    public void RefreshClassicBarOnBetChange()
    {
        foreach (var (game, star) in stars.Index())
        {
            star.RefreshStarCoins(jackpotInfo.Describe(ZaraDeVavivereJackpotInfo.Classic(game)));
        }
    }

    /// <summary>Locks the jackpots that the player's bet is too low for.</summary>
    public void UpdataLockState()
    {
        foreach (var (game, star) in stars.Index())
        {
            star.UpdataLockState(jackpotInfo.IsLocked(ZaraDeVavivereJackpotInfo.Classic(game)));
        }
    }

    public void StopStarAnimation() => Array.ForEach(stars, star => star.StopAnimation());
}
