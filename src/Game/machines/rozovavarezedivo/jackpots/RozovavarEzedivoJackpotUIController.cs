using System.Numerics;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// The five jackpots of the flames, the highest first. It also keeps those on the star bar up to date.
/// </summary>
public class RozovavarEzedivoJackpotUIController : JackPotUIController
{
    private const int MostSymbols = 9;
    private const float HitSeconds = 1;

    /// <summary>Where each row's plate lies in it.</summary>
    private static readonly Vector2[] HitPlaces = [new(68, 0), new(46, 8), new(68, 0), new(37, 13), new(30, 9)];

    private AddWinCoins[] _amounts = [];

    public static RozovavarEzedivoJackpotUIController? Instance => instance as RozovavarEzedivoJackpotUIController;

    private static RozovavarEzedivoJackpotInfo jackpotInfo => RozovavarEzedivoJackpotInfo.Current;

    private static long Bet => ThemeSession.Instance.TotalBets;

    protected override void OnCreate()
    {
        base.OnCreate();
        InitJackpotBar();
    }

    public override void InitJackpotText() =>
        _amounts = [.. GameObject.Children.Select(row => row.Children[1].Add<AddWinCoins>())];

    public override void InitJackpotBarValue()
    {
        foreach (var (row, amount) in _amounts.Index())
        {
            amount.SetLabelCoins(jackpotInfo.GetValue(RozovavarEzedivoJackpotInfo.Super(MostSymbols - row), Bet));
        }
    }

    public override void RefreshJackpotBarOnBetChange()
    {
        InitJackpotBarValue();
        ChristamsJackpotsMiniGameBar.Instance?.RefreshClassicBarOnBetChange();
    }

    /// <summary>A spin starts. Only a paid one lets the jackpots grow.</summary>
    public void UpdateJackpotValue()
    {
        if (UIController.Instance is RozovavarEzedivoNormalUIController { finshAnimaton: true }
            && !ThemeSession.Instance.IsFreeSpin())
        {
            jackpotInfo.UpdataValue(Bet);
            RefreshJackpotBarOnBetChange();
        }
    }

    public void ResetJackpot(RozovavarEzedivosJackpotType type)
    {
        jackpotInfo.ResetValue(type, Bet);
        RefreshJackpotBarOnBetChange();
    }

    /// <param name="count">Of the flames; five or more.</param>
    public void PlayHitJackpotAnimator(int count)
    {
        int row = Math.Max(0, MostSymbols - count);
        if (SpineAnimation.CreateSpineItem("yingqiankuang_1", GameObject.Children[row], loop: true) is { } light)
        {
            light.GameObject.Position = HitPlaces[row];
            light.GameObject.Destroy(HitSeconds);
        }
    }
}
