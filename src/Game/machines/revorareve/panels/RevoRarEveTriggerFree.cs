using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.revorareve;

/// <summary>
/// The choice between the fire and the ice wheel. The server answers it with all that the wheel will show.
/// </summary>
public class RevoRarEveTriggerFree : Component
{
    /// <summary>The seconds from the answer to the wheel.</summary>
    private const float WheelDelay = 3;

    /// <summary>One of the buttons has been clicked.</summary>
    public event Action? OnClickAction;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnStart()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        RovavSoundPlayer.Instance?.Play("TriggerFreeStar");
        Props.PopUp(GameObject);
        foreach (string name in (string[])["fire_btn", "ice_btn"])
        {
            var button = GameObject.Part(name).Add<SelectBtn>();
            OnClickAction += button.NotSelectAni;
            button.Chosen += () => StartRoutine(Choose(Elements.NameOf(Elements.IsFire(name))));
        }
    }

    private static JsonObject BuildRequest(string type) => new()
    {
        ["choose_type"] = type,
        ["jackpot_info"] = Session.GetJackpotInfo()?.GetInfo(Session.TotalBets),
        ["free_spin_id"] = Session._FreeSpinInfo.GetCurFreeSpinId(),
    };

    private IEnumerator Choose(string type)
    {
        OnClickAction?.Invoke();
        ReceiveMessage reply = null!;
        yield return this.SendAction("choose_free", BuildRequest(type), answer => reply = answer);
        if (reply.IsSucceed())
        {
            yield return Wait.Seconds(WheelDelay);
            RevoRarEveWheelController.Open(new RevoRarEveResultList(reply.Data, type));
        }
        else
        {
            LumexDebug.LogError(reply.ToString());
            TopBarUIController.Instance?.OpenAnew();
        }
        GameObject.Destroy();
    }
}
