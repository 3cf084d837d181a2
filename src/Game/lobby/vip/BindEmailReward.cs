/*
 * Shows the coins won by binding an address and sends them flying when the button is pressed.
 * OnCreate registers the panel, sorts it and starts its sound; the opener then calls Init, which
 * writes the amount and wires the button. Two seconds after the press the panel destroys itself.
 */
using VELKAss;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Lobby.VIP;

/// <summary>The coins for the first e-mail address. They wait here to fly.</summary>
public sealed class BindEmailReward : Component
{
    private const int Order = 3600;

    /// <summary>The popup of a new tier stays open when the club is entered from it.</summary>
    private const int OrderOverLevelUp = 6000;

    private static BindEmailReward? _instance;

    public static BindEmailReward? Instance => _instance.OrNull();

    public void Init(long rewardcoins)
    {
        GameObject.SetText("coins", FormattableString.Invariant($"${rewardcoins:N0}"));
        var collect = GameObject.Part<Button>("B_collect");
        collect.Clicked += () =>
        {
            // The panel stays for two more seconds, in which a second press would start another
            // flight.
            collect.IsInteractable = false;
            Prize.Fly(this, collect.GameObject);
            CallLater(nameof(Destroy), () => GameObject.Destroy(), 2);
        };
    }

    protected override void OnCreate()
    {
        _instance = this;
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(VIPLevelUpPlayer.Instance is null ? Order : OrderOverLevelUp);
        Get<Canvas>()!.StillsBackdrop = true;
        StartRoutine(ResourcesLoaderPool.Vip!.GetAsset<SoundClip>(
            "vipsystem__sounds__reward", sound => BaseSoundPlayer.Instance?.Play(sound, GameObject)));
    }

    protected override void OnDestroy()
    {
        // ReleaseArt keeps the package as long as Instance finds a panel, so the field is emptied
        // first.
        _instance = null;
        VipUI.ReleaseArt();
    }
}
