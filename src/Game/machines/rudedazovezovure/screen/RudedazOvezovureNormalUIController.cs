/*
 * Sets up the base game's screen and has a say in when its music plays. Init starts the music,
 * gives the screen its jars, reel animation and lightning, and has the cat walk in as long as the
 * helper's IsFirstNormal is set, which the free game's Init clears. The start of a respin plays
 * the background music too.
 */
namespace VELKRovav.rudedazovezovure;

/// <summary>The base game, with the jars of the chosen bet.</summary>
public class RudedazOvezovureNormalUIController : NormalUIController
{
    public override void Init()
    {
        RovavMusicPlayer.Instance?.PlayNormalBGM();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        base.Init();
        var helper = RudedazOvezovureHelper.Instance!;
        // Only the first Init fills the jars from the meters here; a later one leaves them as they
        // stand.
        if (Get<CollectFeatureManager>() is null)
        {
            Add<CollectFeatureManager>().RefreshUI(helper.MetersInUse);
        }
        GameObject.GetOrAdd<ExpandFeatureController>();
        GameObject.GetOrAdd<ReelLightning>();
        if (helper.IsFirstNormal)
        {
            RudedazOvezovureCatRoleController.Instance?.SwitchAnimation(CatAnimationState.NORMAL_ENTRANCE);
        }
    }

    public override void CheckUserCoins()
    {
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (Session.HasReSpinLeft())
        {
            RovavMusicPlayer.Instance?.PlayBackgroundMusic();
        }
    }

    /// <summary>The music goes on while potions are collected.</summary>
    public override void SetBackGroundMusic(SpinResult? spinResult)
    {
        if (spinResult is RudedazOvezovureSpinResult { HasBonus: false })
        {
            base.SetBackGroundMusic(spinResult);
        }
    }
}
