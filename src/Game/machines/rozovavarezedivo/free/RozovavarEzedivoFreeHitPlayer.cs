namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// The trees that won free spins light up above everything, and so does a mark on the way to the super game.
/// </summary>
public class RozovavarEzedivoFreeHitPlayer : FreeSpinHitPlayerV2
{
    public override void PlayAnimation()
    {
        var helper = RozovavarEzedivoHelper.Instance!;
        var playBar = ChridtmasJackpotPlaybarUIController.Instance!;
        if (!Session.IsFreeSpin())
        {
            var record = helper.spinRecord;
            playBar.InitfreeSpinCount(record.Marks == 0 ? record.Cycle : record.Marks, isfirst: false);
        }
        Hush();

        helper.scatters.Clear();
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            playBar.SetItemImageOrder(scatter);
            var symbol = scatter.Image.GameObject;
            if (symbol.GetInChildren<Figure>().FirstOrDefault() is { } figure)
            {
                figure.SetAnimation(0, scatter.Item.symbol.AnimationName!, false);
                helper.scatters[figure.GameObject] = symbol;
                figure.GameObject.SetParent(playBar.topobject, keepWorldPlace: true);
            }
        }
        RovavSoundPlayer.Instance?.Play("free_spin_hit", playBar.GameObject);
    }
}
