/*
 * Sets up the account button in OnCreate, by login type. Any type but Facebook gets FBLoginScript
 * on the button. For Facebook the button stops reacting, and the picture comes from GameManager's
 * Avatar or, if there is none, from a download. A picture that is found goes through SetAvatar,
 * which hides the default one; a bad address or a failed request shows the default.
 */
using System.Collections;
using VELKCom;
using VELKModel;

/// <summary>The lobby's account button: signs a guest in, shows everybody else's picture.</summary>
public sealed class FaceBookBtn : Component
{
    private GameObject Frame => GameObject.Parent!;

    public void SetAvatar(Sprite? avatar)
    {
        SetDefaultAvatar(avatar is null);
        if (avatar is not null)
        {
            Frame.Part("avatar").Get<Image>()!.Sprite = avatar;
            Frame.Part("avatar_mask").Active = true;
        }
    }

    public void SetDefaultAvatar(bool state)
    {
        if (Frame.Find("avatar_mask")?.Find("default_avatar") is { } standard)
        {
            standard.Active = state;
        }
    }

    protected override void OnCreate()
    {
        var button = Get<Button>()!;
        if (GameManager.LoginType != GameManager.Facebook)
        {
            button.GameObject.Add<FBLoginScript>();
            return;
        }
        button.IsInteractable = false;
        if (GameManager.Instance?.Avatar is { } avatar)
        {
            SetAvatar(avatar);
        }
        else
        {
            StartRoutine(DownloadAvatarAndShow());
        }
    }

    private IEnumerator DownloadAvatarAndShow()
    {
        string address = UserData.faceBook.GetAvatarURL();
        if (!Uri.IsWellFormedUriString(address, UriKind.Absolute))
        {
            // An account of this computer has no picture.
            SetDefaultAvatar(true);
            yield break;
        }
        // The routine goes on when the request is done, and the request is disposed of on either
        // way out.
        using var www = WebRequest.Get(address);
        yield return www;
        if (www.Error is not null)
        {
            SetDefaultAvatar(true);
            LumexDebug.LogError("Download avatar: www.error" + www.Error);
            yield break;
        }
        var avatar = PackedSprite.FromFile("avatar", www.Bytes);
        // Kept in GameManager, so that the next button created shows it without a download.
        GameManager.Instance!.Avatar = avatar;
        SetAvatar(avatar);
    }
}
