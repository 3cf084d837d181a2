/*
 * Builds a vertical strip of 71 prizes whose outcome is fixed before it moves, then scrolls it
 * once and removes itself. SetData lays out the strip, pops the panel up and arms the button; a
 * press starts MoveAni, which moves result_obj to the pointer, waits and sets IsFinished for
 * whoever polls it. SetData has to come first, because MoveAni moves the item that CreatePathList
 * stored.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>A strip of prizes that the player sends rolling. It stops on the one that the server has chosen.</summary>
public sealed class ZevovuDadurWheelController : Component
{
    private const int ItemCount = 71;
    private const int PrizePlace = 68;
    private const int PlacesBelowPointer = 2;
    private const float ItemHeight = 126;
    private const float ScrollSeconds = 8;

    /// <summary>
    /// Reversed from storage order, so the fillers climb from MINI to GRAND.
    /// </summary>
    private static readonly JackpotType[] Tiers = [.. BingoRecoverData.Tiers.Reverse()];
    private static readonly int[] reward_mulit_list = [5, 10, 15, 20, 25, 30];

    private GameObject result_obj = null!;

    public bool IsFinished { get; private set; }

    /// <param name="jPType">None for a prize of coins.</param>
    public void SetData(JackpotType jPType, long reward)
    {
        // The prize is placed before the button can be pressed, so the press only plays the
        // outcome and decides nothing.
        CreatePathList(jPType, reward);
        PanelPopup();
        var arrow = SpineAnimation.CreateSpineItem("wushi_zhuanpan_loop", GameObject.Child("pointer_ani"), loop: true,
            removeMask: true);
        var glitter = GameObject.Child("press_area").AddEffect("lunpan_anniu", seconds: null);
        glitter?.Position = new Vector2(0, -105);
        var press = GameObject.Child("press_btn").Get<Button>()!;
        press.Clicked += () =>
        {
            // Disabled first, so that a second press can't start a second roll.
            press.IsInteractable = false;
            glitter?.Destroy();
            StartRoutine(MoveAni(arrow));
        };
    }

    private static GameObject CreateItem(JackpotType tier, long coins, GameObject parent)
    {
        var item = ZevovuDadurAssets.Create("wheel_"
            + (tier == JackpotType.NONE ? "coins" : ZevovuDadurAssets.NameOf(tier)), parent);
        item.Find("coins")?.Get<Text>()!.Value = TextFormat.FormatCoins(coins);
        return item;
    }

    /// <summary>Coins and jackpots take turns. All others hang on the prize, so moving that moves the strip.</summary>
    private void CreatePathList(JackpotType prize, long reward)
    {
        // The prize starts 66 places up, at 66 * 126 = 8316, which puts place 2 at the pointer and
        // leaves places 0 and 1 below it.
        result_obj = CreateItem(prize, reward, GameObject.Child("rotation"));
        result_obj.Position = new Vector2(0, (PrizePlace - PlacesBelowPointer) * ItemHeight);
        foreach (int place in Enumerable.Range(0, ItemCount).Where(place => place != PrizePlace))
        {
            // PrizePlace is even, so even places get the prize's kind and the alternation holds
            // around it: with a jackpot prize, 67 and 69 are coins.
            bool isCoins = place % 2 == 0 == (prize == JackpotType.NONE);
            long coins = Chance.Pick(reward_mulit_list) * ThemeSession.Instance.TotalBets;
            CreateItem(isCoins ? JackpotType.NONE : Tiers[place / 2 % Tiers.Length], coins, result_obj).Position =
                new Vector2(0, (place - PrizePlace) * ItemHeight);
        }
    }

    private void PanelPopup()
    {
        var bg = GameObject.Child("bg");
        // Read before the scale is zeroed, as both steps of the pop are measured from it.
        var scale = bg.Scale;
        ZevovuDadurAssets.PlaySound("wheel_popup");
        bg.Scale = Vector2.Zero;
        bg.ScaleTo(scale * 1.1f, .364f, Ease.OutQuad).OnDone(() => bg.ScaleTo(scale, .1f, Ease.OutQuad));
    }

    private IEnumerator MoveAni(Figure? arrow)
    {
        ZevovuDadurAssets.PlaySound("wheel_rotation");
        arrow.SwitchTo("wushi_zhuanpan_zhuan", "wushi_zhuanpan_loop");
        GameObject.Child("row_effect").AddEffect("maxituan_lunpanhuoxing", ScrollSeconds + 1.5f);
        ZevovuDadurAssets.PlaySound("wheel_rotation_2", GameObject);
        // At 0 the prize is at the pointer, with places 69 and 70 still above it. The move isn't
        // awaited, so the wait below must last as long.
        result_obj.MoveYTo(0, ScrollSeconds, Ease.InOutCubic);
        yield return Wait.Seconds(ScrollSeconds);
        ZevovuDadurAssets.PlaySound("wheel_stop");
        yield return Wait.Seconds(2);
        // Set before the object is destroyed, so that a waiting caller can still see it.
        IsFinished = true;
        Renderer.Dissolve();
        GameObject.Destroy();
    }
}
