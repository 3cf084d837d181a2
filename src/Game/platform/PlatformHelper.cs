using VELKSDK;

/// <summary>Everything that the game asks of the computer it runs on.</summary>
public abstract class PlatformHelper
{
    private static PlatformHelper _current = new DesktopHelper();

    public static PlatformHelper GetPlatformHelper() => _current;

    /// <summary>The program chooses; players get the desktop's.</summary>
    public static void Use(PlatformHelper helper) => _current = helper;

    /// <summary>0 for players, 1 for developers, who see hidden switches.</summary>
    public abstract int Platform();

    /// <summary>Shows a short message that goes by itself.</summary>
    public abstract void Toast(string title);

    public abstract string? GetCountryName();

    /// <summary>Opens the page where players rate the game.</summary>
    public abstract void CommentApp();

    public abstract void UpdateApp(string url);

    /// <summary>Opens a new mail to the support; null takes the usual value.</summary>
    public abstract void SendEmails(string? bodyhead, string? emailPath, string? subject);

    public abstract void ToTerms0fService();

    /// <summary>An id that stays the same on this computer.</summary>
    public abstract string GetDeviceID();

    public abstract void Exit();

    /// <summary>For push messages; empty where there are none.</summary>
    public virtual string GetFCMToken() => "";

    public virtual string GetComeFrom() => "";

    public virtual void SetSpinEvent(string id, string name) => FireBase.SetSpinEvent(id, name);

    public virtual void SetPurchaseEvent(string id, string price) => FireBase.SetPurchaseEvent(id, price);

    public virtual void SetUserEvent(string id, string type, string place = "") =>
        FireBase.SetUserEvent(id, type, place);

    public virtual bool IsAdReady() => MopubAdPlayer.Instance?.IsLoadedAd() ?? false;

    public virtual void PlayAd(Action<string> callback) => MopubAdPlayer.Instance?.PlayAd(callback);

    // The game doesn't use what follows; the names are given.

    public virtual void RestartApp()
    {
    }

    public virtual void InitSDK() => LumexDebug.Log("InitSDK");

    public virtual void InstallApk(string path)
    {
    }

    public virtual void SetLevelupEvent(string id) => FireBase.SetLevelUpEvent(id);

    public virtual void SetPurchaseEvent2(string id, string price, string transactionID) => SetPurchaseEvent(id, price);

    public virtual void InitAdPlayer(IReadOnlyList<string> placementIds)
    {
    }

    public virtual void RequestAd()
    {
    }
}
