namespace VELKRovav.radazuzovu;

/// <summary>An award that was never started is offered as a pick again when the player comes back.</summary>
public class RadazuZovuController : RaraderirUzavController
{
    public static void ResetFreeSpin()
    {
        foreach (var game in Session._FreeSpinInfo.FreeSpinList)
        {
            if (game.FreeSpinCount > 0 && game.FreeSpinLeft == game.FreeSpinCount)
            {
                game.FreeSpinExtraData = RadazuZovuAward.Of(game.FreeSpinCount, game.FreeSpinExtraData).Write();
                (game.FreeSpinCount, game.FreeSpinLeft, game.ChooseFreeSpin) = (0, 0, 1);
            }
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ResetFreeSpin();
    }
}
