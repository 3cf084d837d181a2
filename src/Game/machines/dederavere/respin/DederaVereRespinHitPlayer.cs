/*
 * Announces a respin series: it turns the music down, flares up the bonus symbols and prepares the
 * meters.
 */
namespace VELKRovav.dederavere;

/// <summary>The bonus symbols that start a series flare up, each in its colour.</summary>
public class DederaVereRespinHitPlayer : RespinHitPlayerV2
{
    public override bool IsReady() => Session.IsHitRespin();

    public override List<ItemImage> GetAllBonus() =>
        [.. DederaVereSymbols.Bonuses.SelectMany(ThemeControllerV2.Instance!.rotationController!.FindItemImageList)];

    public override void PlayAnimation()
    {
        RovavSoundPlayer.Instance?.Play("respin_hit");
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
        OpenMachine.BottomBar?.CloseChooseAutoPanel();
        foreach (var symbol in GetAllBonus())
        {
            symbol.GetFigure()?.SetAnimation(
                0, "bonus_win" + DederaVereSymbols.ColorOf(symbol.Item.symbol.ItemID), false);
        }
        // The meters are kept in the settings, so values of an earlier series would otherwise
        // carry over. Boost goes back to 1 and Rows to 3.
        DederaVereMeter.ResetBoth();
    }
}
