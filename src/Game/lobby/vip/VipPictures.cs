using VELKAss;
using VELKModel;

namespace VELKFunction.Lobby.VIP;

/// <summary>
/// The badge and the lettered name of a VIP tier. A tier without a name gets those of a plain member.
/// </summary>
public static class VipPictures
{
    public static void ShowIcon(Image image, int level) => image.Sprite = Find("icon", level);

    public static void ShowLabel(Image image, int level)
    {
        image.Sprite = Find("label", level);
        image.SetNativeSize();
    }

    private static Sprite? Find(string kind, int level) => ResourcesLoaderPool.GameBase?.GetSprite(
        $"publicbase__texture__vip_{kind}__{UserData.vipData.GetVipName(level).ToLowerInvariant()}");
}
