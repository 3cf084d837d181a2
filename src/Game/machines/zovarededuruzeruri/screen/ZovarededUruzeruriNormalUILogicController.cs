using System.Collections;
using VELKModel;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The base game, which keeps the counter of a series in step with its spins.</summary>
public class ZovarededUruzeruriNormalUILogicController : TransitionNormalUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        ZovarededUruzeruriClassicRotationController.Instance?.FitToGame();
        ShowWinningSpin();
    }

    public override void OnRotationStart()
    {
        ZovarededUruzeruriHelper.Instance?.OnRotationStart();
        base.OnRotationStart();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        ZovarededUruzeruriHelper.Instance?.ResetRespinCount(result);
        base.OnResultAnimationFinished(result);
    }

    public override void AddCoinsToUserUI()
    {
        if (ZovarededUruzeruriThemeController.Instance?.HasPaidWhatItShows == false
            && Session.SpinResultList is not null)
        {
            UserCoinsLabel.Instance?.SyncBackedCoins(UserData.user.Coins);
        }
        else
        {
            base.AddCoinsToUserUI();
        }
    }

    protected override IEnumerator PlayTransition() => ZovarededUruzeruriHelper.PlayFreeSwitchScene();
}
