using System.Collections;

namespace VELKRovav;

/// <summary>
/// The jackpot of a series that has filled thirteen cells or more: all of them flash, and a panel counts it.
/// </summary>
public static class StormJackpotShow
{
    private const int LeastHeld = 13;
    private const float FlashSeconds = .28f;
    private const float FadeSeconds = .5f;
    private const float CountSeconds = 2;
    private const float ShownSeconds = 4;

    /// <summary>Light runs over the held cells, faster and faster.</summary>
    public static IEnumerator Charge(float seconds)
    {
        var cells = ThunderStorm.Instance!.GetBonusPos();
        for (float left = seconds; left > 2 * FlashSeconds && cells.Count > 0;)
        {
            float pause = .06f + .2f * left / seconds;
            Flash(cells[0]);
            cells = [.. cells.Skip(1), cells[0]];
            left -= pause;
            yield return Wait.Seconds(pause);
        }
    }

    /// <param name="last">The last result of the series.</param>
    public static IEnumerator Play(ThunderStormSpinResult? last)
    {
        var cells = ThunderStorm.Instance!.GetBonusPos();
        if (cells.Count < LeastHeld || last?.SeriesJackpots is not [{ coins: var coins }, ..])
        {
            yield break;
        }
        cells.ForEach(Flash);
        yield return Wait.Seconds(1);

        var type = cells.Count switch { 15 => JackpotType.GRAND, 14 => JackpotType.MAJOR, _ => JackpotType.MINOR };
        yield return JackpotMoment.Show(type, coins);
        RovavSoundPlayer.Instance?.Play("hit_jackpot");
        SpinTotalWinLabel.Instance?.AddCoins(coins, FadeSeconds + CountSeconds, 0);
        var panel = RovavResourcesLoader.GetGameObject(ThunderStorm.Path_jackpot)?.Instantiate(
            PlayBarUIController.Instance?.TopView);
        var tier = panel?.Find($"{type}".ToLowerInvariant());
        tier?.Active = true;
        tier?.Find("label_win")?.Add<AddWinCoins>().AddCoins(coins, CountSeconds, FadeSeconds);
        var group = panel?.GetOrAdd<CanvasGroup>();
        group?.Alpha = 0;
        group?.FadeTo(1, FadeSeconds);
        yield return Wait.Seconds(ShownSeconds);

        group?.FadeTo(0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        panel?.Destroy();
        ThunderStormJackpotUIController.Current?.RefreshJackpotBarOnHit(last);
    }

    /// <summary>A tint can only darken a picture, so the light is a copy that is added to it.</summary>
    private static void Flash(Position cell)
    {
        if (RotationController.Instance?.GetItemImage(cell)?.Image is not { } symbol)
        {
            return;
        }
        var light = RovavPrefabs.NewImage(symbol.GameObject);
        (light.Sprite, light.Material, light.Color) =
            (symbol.ShownSprite, new(MaterialEffect.Additive), Color.White with { A = 0 });
        light.SetNativeSize();
        light.FadeTo(1, FlashSeconds).SetLoops(2, backAndForth: true).OnDone(light.GameObject.Destroy);
    }
}
