/*
 * Passes sign-in, profile requests, sharing and event logging on to a replaceable ISocialNetwork.
 * Calls to the service run inside Try, so what it throws is logged and doesn't reach the game. Get
 * serves the requests that need a signed-in user, and Send the events with their parameters.
 * Whether someone is signed in is read from Service.UserId throughout.
 */
using System.Globalization;

namespace VELKCom;

/// <summary>
/// The sign-in with an account, and what else its service offers. Errors of the service are logged; then no callback
/// comes.
/// </summary>
public static class FaceBook
{
    public delegate void OnLoginSucced(string userId);

    public delegate void OnLoginFaild(bool isCancel, string? errorInfo);

    public delegate void OnGetUserInfo(string userInfo);

    private const string Fields = "fields=id,name,picture";

    private static readonly string[] ReadPermissions = ["public_profile", "email"];

    /// <summary>
    /// Init prepares whichever service is set at that moment, so a replacement belongs here before
    /// Init is called.
    /// </summary>
    public static ISocialNetwork Service { get; set; } = new LocalAccount();

    /// <summary>
    /// Logs the activation at once if the service is ready, otherwise when its initialization
    /// reports back.
    /// </summary>
    public static void Init() => Try(() =>
    {
        if (Service.IsInitialized)
        {
            LogEvent("activate_app");
        }
        else
        {
            Service.Initialize(() => LogEvent("activate_app"));
        }
    });

    public static void FBLogin(OnLoginSucced? LoginSucced, OnLoginFaild? LoginFaild) => Try(() =>
        Service.LogIn(ReadPermissions, result =>
        {
            // The user id decides, not the result: a cancelled attempt still counts as a success
            // if a user is signed in.
            if (Service.UserId is { } userId)
            {
                LoginSucced?.Invoke(userId);
                return;
            }
            LumexDebug.LogError("Facebook.FBLogin Failed, " + result);
            LoginFaild?.Invoke(result.IsCancelled, result.Error);
            // Initializes the service if it wasn't ready; if it was, this logs another activation.
            Init();
        }));

    public static void FBlogout() => Try(() =>
    {
        if (Service.UserId is not null)
        {
            Service.LogOut();
        }
    });

    public static void GetUserInfo(OnGetUserInfo? GetUserInfo) =>
        Get("me?" + Fields,
            new Action<string>(GetUserInfo ?? (_ => LumexDebug.LogError("Facebook.GetUserInfo Failed"))));

    public static void LogEvent(string eventName) => Send(eventName, null);

    public static void LogEvent(string eventName, double valueToSum) =>
        Send(eventName, valueToSum, ("fb_num_items", 1), ("fb_currency", "USD"));

    public static void LogPurchasedEvent(double price) =>
        Send("fb_mobile_purchase", price, ("fb_num_items", 1), ("fb_currency", "USD"));

    public static void LogAchievedLevelEvent(string level) =>
        Send("fb_mobile_level_achieved", null, ("fb_level", level));

    public static void LogCompletedRegistrationEvent(string registrationMethod) =>
        Send("fb_mobile_complete_registration", null, ("fb_registration_method", registrationMethod));

    private static void Get(string path, Action<string> done) => Try(() =>
    {
        // With nobody signed in, no request is made and done is never called.
        if (Service.UserId is not null)
        {
            Service.Get(path, done);
        }
    });

    /// <summary>
    /// A null value means an event without a sum. Parameter names must differ, since ToDictionary
    /// throws on a duplicate; Try would log that and the event would be lost.
    /// </summary>
    private static void Send(string name, double? value, params (string Name, object Value)[] parameters) =>
        Try(() => Service.LogEvent(name, value, parameters.ToDictionary(entry => entry.Name, entry => entry.Value)));

    /// <summary>
    /// Covers only what is thrown while call runs. A callback that the service invokes later, after
    /// call has returned, is outside this catch.
    /// </summary>
    private static void Try(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            LumexDebug.LogError(error.ToString());
        }
    }

    // The game doesn't use what follows; the names are given.

    public delegate void OnGetFriendsInfo(string friendsInfo);

    public delegate void OnGetInvitedFriend(string resultJsonStr);

    public delegate void OnShareSucced(string postId);

    public delegate void OnShareFaild(bool isCancel, string? errorInfo);

    /// <summary>Where a link led into the game.</summary>
    public static string? AppLinkUrl { get; set; }

    public static void GetFriendsInfo(OnGetFriendsInfo? GetFriendsInfo) =>
        Get("me/friends?" + Fields,
            new Action<string>(GetFriendsInfo ?? (_ => LumexDebug.LogError("Facebook.GetFriendsInfo Failed"))));

    public static void GetFBFriendInvitable(OnGetInvitedFriend? GetInvitedFriend) =>
        Get("/me/invitable_friends?" + Fields, text => GetInvitedFriend?.Invoke(text));

    public static void FBShareLink(
        string uri,
        string contentTitle,
        string contentDesc,
        string picUri,
        OnShareSucced? ShareSucced,
        OnShareFaild? ShareFaild) =>
        Try(() => Service.Share(new Uri(uri), contentTitle, contentDesc, new Uri(picUri), result =>
        {
            // An error text counts as a failure even when the player didn't cancel; a success
            // without an id passes on an empty string.
            if (result.IsCancelled || !string.IsNullOrEmpty(result.Error))
            {
                ShareFaild?.Invoke(result.IsCancelled, result.Error);
            }
            else
            {
                ShareSucced?.Invoke(result.Id ?? "");
            }
        }));

    public static void LogUnlockedAchievementEvent(string description) =>
        Send("fb_mobile_achievement_unlocked", null, ("fb_description", description));

    public static void LogInitiatedCheckoutEvent(
        string purchaseType, string skuId, string price, bool paymentInfoAvailable) =>
        Send("fb_mobile_initiated_checkout", double.Parse(price, CultureInfo.InvariantCulture),
            ("fb_content_id", skuId), ("fb_content_type", purchaseType), ("fb_num_items", 1),
            ("fb_payment_info_available", paymentInfoAvailable ? 1 : 0),
            ("fb_currency", "USD"));
}
