using System.Text.Json.Nodes;

namespace VELKCom;

/// <summary>
/// The desktop's sign-in: an account kept on this computer, named after its user. The id is random, so nobody can guess
/// another's.
/// </summary>
public sealed class LocalAccount : ISocialNetwork
{
    private const string IdKey = "local_account_id";
    private const string SignedInKey = "local_account_signed_in";

    public bool IsInitialized { get; private set; }

    public string? UserId => Settings.GetInt(SignedInKey) == 1 ? Settings.GetString(IdKey) : null;

    public void Initialize(Action done)
    {
        IsInitialized = true;
        done();
    }

    /// <summary>Whoever changes his mind stays as he is: that is no failure to report.</summary>
    public void LogIn(IReadOnlyList<string> permissions, Action<SocialResult> done) => AccountDialog.Show(isAccepted =>
    {
        if (!isAccepted)
        {
            return;
        }
        Settings.GetOrMake(IdKey, () => Guid.NewGuid().ToString("N"));
        Settings.SetInt(SignedInKey, 1);
        done(new SocialResult(false, Id: UserId));
    });

    public void LogOut() => Settings.Delete(SignedInKey);

    public void Get(string path, Action<string> done)
    {
        var answer = path.StartsWith("me?", StringComparison.Ordinal)
            ? new JsonObject { ["id"] = UserId, ["name"] = Environment.UserName }
            : new JsonObject { ["data"] = new JsonArray() };
        done(answer.ToJsonString());
    }

    public void Share(Uri link, string title, string description, Uri? picture, Action<SocialResult> done)
    {
        WebPage.Open(link.AbsoluteUri);
        done(new SocialResult(false));
    }

    public void LogEvent(string name, double? value, IReadOnlyDictionary<string, object> parameters) => LumexDebug.Log(
        $"social event {name}: {value} {string.Join(", ", parameters.Select(entry => $"{entry.Key}={entry.Value}"))}");
}
