using System.Collections;
using VELKFunction.FlyCoins;

namespace VELKPS.bingogame;

/// <summary>Shows what a chest holds. The player has it already; collecting lets it fly.</summary>
public sealed class OpenBoxPanel : PopUpPanel
{
    /// <summary>Seconds after which it collects by itself.</summary>
    private const float Patience = 3.5f;

    /// <summary>A routine that ends when the reward has arrived and the body is gone.</summary>
    public IEnumerator Collect(BingoChest chest)
    {
        bj.Part("coinImg").Active = chest.coins > 0;
        bj.Part("extracoinImg").Active = chest.extra_coins > 0;
        bj.Part("ballleftImg").Active = chest.bingo_balls > 0;
        bj.SetAmount("coinText", chest.coins);
        bj.SetText("extraText", $"{chest.extra_coins}%");
        bj.SetText("count", $"×{chest.bingo_balls}");
        var collectbt = bj.Part<Button>("collectbt");
        collectbt.IsInteractable = true;
        collectbt.OnBingoClick(() => collectbt.IsInteractable = false);
        double latest = Time.Now + Patience;
        yield return Wait.While(() => collectbt.IsInteractable && Time.Now < latest);
        collectbt.IsInteractable = false;
        yield return CollectReward(chest, collectbt.GameObject);
    }

    protected override void OnUpdate() => TurnRays();

    private IEnumerator CollectReward(BingoChest chest, GameObject button)
    {
        if (chest.coins > 0)
        {
            Prize.Fly(Board, button);
            yield return Wait.Seconds(ShownSeconds);
        }
        Panel.Hide();
        yield return Wait.Seconds(DimmedPanel.Seconds);
        if (chest.extra_coins >= 1)
        {
            yield return Board.StarExtraCoin(chest.id, chest.extra_coins);
        }
        if (chest.bingo_balls >= 1)
        {
            yield return Board.StarFlyBallLeft(chest.id);
        }
    }
}
