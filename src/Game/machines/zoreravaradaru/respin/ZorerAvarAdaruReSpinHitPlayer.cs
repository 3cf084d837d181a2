/*
 * Runs when a spin has won the respin series. It plays the coins, sends their values one after
 * another to a sum above the reels, and stores that sum in the machine as each_win_coins. Then it
 * opens the SelectFeature panel and holds the sequence until the panel has gone, so nothing after
 * it starts before the choice is settled.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>The coins add up their values, and the player chooses what to do with them.</summary>
public class ZorerAvarAdaruReSpinHitPlayer : RespinHitPlayer
{
    private const float FlightSeconds = .8f;

    /// <summary>Above the middle of the reels.</summary>
    private const float SumY = 180;

    /// <summary>
    /// Running sum of the coins collected, handed to the machine and to the panel at the end.
    /// </summary>
    private long origin_coin;

    private ZorerAvarAdaruSpinResult Result => (ZorerAvarAdaruSpinResult)spinResult!;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override IEnumerator WaitForSecond()
    {
        yield return Wait.Seconds(.8f);
    }

    public override void PlayAnimation()
    {
        TopBarUIController.Instance?.SetButtonStatus(false);
        SymbolAnimationBuilder.PlayAll(GetAllBonus(), symbolPlayerList);
    }

    /// <summary>
    /// Cells for which no image is found come back as null, and OfType drops them.
    /// </summary>
    public override List<ItemImage> GetAllBonus() =>
        [.. Result.Bonus_Feature.Select(feature => RotationController.Instance?.GetItemImage(feature.position))
            .OfType<ItemImage>()];

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(3);
        PlaySystemThemeSiderBar.Current?.Hide();
        yield return CollectEachWin();
        // Stored before the panel opens, so the value is there whichever side the player takes.
        ZorerAvarAdaru.Instance!.each_win_coins = origin_coin;
        if (Create(Path_Select, PlayBarUIController.Instance?.GameObject) is { } panel)
        {
            panel.Add<SelectFeature>().Init(Result, Format(origin_coin));
            // The variable is not assigned again, so the wait ends when the panel, destroyed by
            // SelectFeature, compares equal to null.
            yield return Wait.Until(() => panel == null);
        }
    }

    private IEnumerator CollectEachWin()
    {
        if (Create(Path_Each_Win_Bottom, PlayBarUIController.Instance?.basePanel) is not { } panel)
        {
            yield break;
        }
        panel.Position = new Vector2(0, SumY);
        var each_win = panel.Part<Text>("win_coins");
        foreach (var (index, feature) in Result.Bonus_Feature.Index())
        {
            var symbol = RotationController.Instance?.GetItemImage(feature.position)?.Image.GameObject;
            var flying = Create(Path_Text_Green, symbol);
            flying?.Get<Text>()!.Value = Format(feature.GetCoins());
            // Moved out of the symbol before the flight, keeping its place on the screen, so that
            // it starts at the coin but belongs to the top view.
            flying?.SetParent(PlayBarUIController.Instance?.TopView, keepWorldPlace: true);
            flying?.MoveWorldTo(each_win.GameObject.WorldPosition - new Vector2(0, 10), FlightSeconds);
            flying?.ScaleTo(.5f, .6f);
            PlaySound($"collect_red_{index + 1}", symbol);
            // The sum goes up at .4 seconds, halfway through the flight, while the text fades. It
            // is destroyed at .7, so each coin takes .7 seconds and five take 3.5.
            yield return Wait.Seconds(.4f);

            if (flying is not null)
            {
                Painter.FadeOut(flying, .2f);
            }
            origin_coin += feature.GetCoins();
            each_win.Value = Format(origin_coin);
            PlayOn(each_win.GameObject, "coin_collect", .5f)?.GameObject.Scale = new Vector2(3);
            yield return Wait.Seconds(.3f);
            flying?.Destroy();
        }
        panel.DestroyNow();
    }
}
