using System.Collections;
using VELKNet;

namespace VELKRovav;

/// <summary>
/// The older way to offer several kinds of free game: its content gives way to the count of spins that the server has
/// granted. Machines bring the buttons.
/// </summary>
public class TriggerFreeSpin : Component
{
    /// <summary>A machine's own popup may stay.</summary>
    public virtual bool DonotDestroyObj => false;

    protected override void OnStart()
    {
        BaseSoundPlayer.Instance?.Stop();
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        if (GameObject.Children.FirstOrDefault() is { } content)
        {
            content.Scale = DynamicAdaptation.GetScaleVector3(GameObject);
        }
        InitButtonSound();
    }

    public virtual void Init() => throw new NotImplementedException("ChooseFreeSpin is not inited!");

    public virtual void InitButtonSound() => TriggerFreeSpinManager.AddButtonSound(GameObject);

    public virtual void SwitchFreeScene()
    {
        UILogicController.Instance?.SwitchFreeScene();
        Leave();
    }

    private void Leave()
    {
        if (!DonotDestroyObj)
        {
            GameObject.Destroy();
        }
    }

    // The game doesn't use what follows; the names are given.

    private readonly FreeSpinChoice _choice = new();

    public void SendUserChoose(int FreeSpinCount) => _choice.Send(FreeSpinCount, OnReply);

    private void OnReply(ReceiveMessage message)
    {
        if (this != null)
        {
            OnChooseFreeSpin(message);
        }
    }

    public virtual void OnChooseFreeSpin(ReceiveMessage message)
    {
        LumexDebug.Log("收到choosefreespin消息");
        _choice.Take(message, OnDestroyTrigger, Leave);
    }

    public virtual void OnDestroyTrigger()
    {
        if (!DonotDestroyObj)
        {
            GameObject.DestroyChildrenNow();
        }
        StartRoutine(DestroyTrigger());
    }

    private IEnumerator DestroyTrigger()
    {
        RovavMusicPlayer.Instance?.PlayFreeBGM();
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        var count = PlayBarUIController.Instance?.ShowTriggerFreeSpinCount(ThemeSession.Instance.FreeSpinCount());
        while (count != null)
        {
            yield return null;
        }
        SwitchFreeScene();
    }
}
