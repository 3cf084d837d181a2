namespace VELKCom;

/// <summary>The service behind the sign-in with an account. It may answer on any thread.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    /// <summary>The signed-in account's id; null for nobody.</summary>
    string? UserId { get; }

    void Initialize(Action done);

    void LogIn(IReadOnlyList<string> permissions, Action<SocialResult> done);

    void LogOut();

    /// <summary>Asks for a record, such as "me?fields=id,name,picture", as JSON text.</summary>
    void Get(string path, Action<string> done);

    void Share(Uri link, string title, string description, Uri? picture, Action<SocialResult> done);

    void LogEvent(string name, double? value, IReadOnlyDictionary<string, object> parameters);
}
