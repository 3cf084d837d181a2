/*
 * Carries out on a desktop what the game asks of its platform: messages go to ToastView, pages and
 * mails to WebPage, and quitting to Loop. Addresses come from Deployment and may be empty, in
 * which case the player gets a message instead. EditorHelper builds on this class and replaces
 * some of the operations.
 */
using System.Globalization;
using VELKModel;

/// <summary>Windows, macOS and Linux.</summary>
public class DesktopHelper : PlatformHelper
{
    private const string DeviceKey = "device_id";

    public override int Platform() => 0;

    public override void Toast(string title) => ToastView.Show(title);

    public override string? GetCountryName() => DeviceInfo.Current.Country;

    public override void CommentApp() =>
        Open(Deployment.StoreAddress, "Thank you! There is no store page for this game yet.");

    public override void UpdateApp(string url) => WebPage.Open(url);

    public override void SendEmails(string? bodyhead, string? emailPath, string? subject)
    {
        // Only null falls back to the support address. An empty emailPath stays empty and ends in
        // the message below.
        string address = emailPath ?? Deployment.SupportMail;
        if (address.Length == 0)
        {
            Toast("There is no support address for this game yet.");
            return;
        }
        string user = UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture);
        // For user 42 and no subject this gives the default "[Rovav] 42".
        string title = $"{subject ?? Deployment.MailSubject} {user}";
        string body = $"{bodyhead}\n\n\n\n-----------------\r\nuser_id={user}\n"
            + $"Current Scene Is {GameConfig.scene_name}\nApp Version = {GameManager.Version}";
        // Escaped, because a space, line break or "&" in the text would otherwise break the link
        // or cut the body short.
        WebPage.Open($"mailto:{address}?subject={Uri.EscapeDataString(title)}"
            + $"&body={Uri.EscapeDataString(body)}");
    }

    public override void ToTerms0fService() => Open(Deployment.TermsAddress, "There are no terms for this game yet.");

    /// <summary>Made once and kept: without one of its own every guest would be the same.</summary>
    public override string GetDeviceID() => Settings.GetOrMake(DeviceKey, () => Guid.NewGuid().ToString("N"));

    public override void Exit() => Loop.Quit();

    /// <summary>Says so when there is nothing to open: a button that does nothing looks broken.</summary>
    private void Open(string address, string whenMissing)
    {
        if (address.Length == 0)
        {
            Toast(whenMissing);
        }
        else
        {
            WebPage.Open(address);
        }
    }
}
