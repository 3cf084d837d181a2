/*
 * Takes the player from a button click to a restart under the account. The click calls
 * FaceBook.FBLogin; LoginSucceed then asks for the user's details, and GetUserInfo stores them and
 * restarts the game. Each callback moves to the main thread before it touches game state, and is
 * dropped if there is no ThreadCrossHelper.
 */
using System.Text.Json.Nodes;
using Common;
using VELKModel;
using VELKNet;

namespace VELKCom;

/// <summary>Makes its button sign the player in with an account; then the client starts anew.</summary>
public sealed class FBLoginScript : Component
{
    public void OnLoginClick() => FaceBook.FBLogin(LoginSucceed, LoginFaild);

    protected override void OnCreate()
    {
        // Without a button nothing is wired, but OnLoginClick can still be called directly.
        if (Get<Button>() is { } button)
        {
            button.Clicked += () =>
            {
                OnLoginClick();
                BaseSoundPlayer.Instance?.PlayButtonClick();
            };
        }
    }

    private void LoginSucceed(string userId) => OnMainThread(() =>
    {
        LoadingImage.Open(false, 20);
        FaceBook.LogCompletedRegistrationEvent("FaceBook Binding Success" + userId);
        FaceBook.GetUserInfo(GetUserInfo);
    });

    private void LoginFaild(bool isCancel, string? errorInfo) =>
        OnMainThread(() => LumexDebug.Log($"FaceBook login faild {isCancel}/{errorInfo}"));

    private void GetUserInfo(string info) => OnMainThread(() =>
    {
        LumexDebug.Log(info);
        // The text is the JSON answer to the fields that FaceBook asks for; only the id and name
        // are used.
        var record = JsonNode.Parse(info);
        UserData.faceBook.ID = JsonUtil.GetString(record, "id");
        UserData.faceBook.Name = JsonUtil.GetString(record, "name");
        UserData.faceBook.Save();
        GameManager.SetLoginType(GameManager.Facebook);
        GameManager.SetCurrentUserId(UserData.user.GetUserID());
        // Has to come last: the account, login type and user id are set for the new start.
        GameManager.Restart();
    });

    // The service may answer on any thread.
    private static void OnMainThread(Action action) => ThreadCrossHelper.Instance?.ExecuteOnMainThread(action);

    // The game doesn't use what follows; the names are given.

    public void Logout() => FaceBook.FBlogout();

    /// <summary>The reply to "facebook_bind".</summary>
    public void FaceBookResponse(ReceiveMessage message)
    {
        // A timeout sends the request again with this method as its receiver, and the loading
        // image stays open meanwhile.
        if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
        {
            MessageSender.Instance.FaceBook(FaceBookData.GetLocalFBID(), FaceBookData.GetLocalFBName(),
                FaceBookResponse);
            return;
        }
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("FaceBook消息出错！");
            return;
        }
        int rewards = JsonUtil.GetInt(message.Data, "rewards");
        LumexDebug.Log($"{new string('_', 40)}facebook_reward:{rewards}");
        // Zero leaves a reward stored earlier as it is.
        if (rewards != 0)
        {
            Settings.SetInt(GameConf.FACEBOOK_REWARD_KEY, rewards);
        }
        UserData.faceBook.ID = FaceBookData.GetLocalFBID();
        UserData.faceBook.Name = FaceBookData.GetLocalFBName();
        Scenes.Load(SceneNames.LoadingGame);
    }
}
