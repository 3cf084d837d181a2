/*
 * Holds the id and name of the linked account and the inbox gift for signing in. The constructor
 * and the setters change ID and Name in memory only; Save writes both to Settings, where the
 * static GetLocal methods read them without an instance. The gift's id and coins are set together
 * and are not saved.
 */
namespace VELKModel;

/// <summary>The linked social account.</summary>
public sealed class FaceBookData(string? id, string? name)
{
    private const string IdKey = "Facebook_Id";
    private const string NameKey = "Facebook_Name";

    private int facebook_inboxId;
    private long facebook_award_coins;

    /// <summary>Where the service keeps its pictures; ends in "/".</summary>
    public static string GraphAddress { get; set; } = "";

    public string? ID { get; set; } = id;

    public string? Name { get; set; } = name;

    /// <summary>
    /// Reads what was last saved, so a newly set ID doesn't show here before Save.
    /// </summary>
    public static string GetLocalFBID() => Settings.GetString(IdKey, "")!;

    public static string GetLocalFBName() => Settings.GetString(NameKey, "")!;

    public string? GetID() => ID;

    public void Save()
    {
        Settings.SetString(IdKey, ID);
        Settings.SetString(NameKey, Name);
    }

    /// <summary>
    /// A stored address wins over the one built from GraphAddress and ID, so a change of ID shows
    /// only while none is stored.
    /// </summary>
    public string GetAvatarURL() => Settings.GetString("FacebookAvatar") is { Length: > 0 } address
        ? address
        : $"{GraphAddress}{ID}/picture?type=large";

    /// <summary>
    /// Goes by how the player logged in, not by whether ID is set.
    /// </summary>
    public bool IsBinded() => GameManager.LoginType == GameManager.Facebook;

    /// <summary>The inbox gift for signing in.</summary>
    public void SetFacebookAward(int id, long coins) => (facebook_inboxId, facebook_award_coins) = (id, coins);

    public int GetFaceInboxId() => facebook_inboxId;

    public long GetFacebookAward() => facebook_award_coins;

    // The game doesn't use what follows; the names are given.

    public void SetFaceBookID(string? id) => ID = id;

    public void SetFaceBookName(string? name) => Name = name;

    public string? GetName() => Name;

    public string GetLocalAvatarPath() => $"facebook/{ID}.jpg";
}
