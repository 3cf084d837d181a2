using System.Text.Json.Nodes;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKNet;

namespace VELKMod;

public sealed class MirrelVip
{
    /// <summary>The names of the VIP levels, in their order.</summary>
    private static readonly string[] vipName =
        ["", "Bronze", "Silver", "Gold", "Platinum", "Velk", "Diamond", "BlackDiamond"];

    public int vip_points { get; private set; }

    public int vip_levelup_points { get; private set; }

    /// <summary>Kept on the device, so that a tier that came while the player was away is noticed.</summary>
    public int vip_level
    {
        get;
        private set
        {
            field = value;
            Settings.SetInt(StoredLevel, value);
        }
    }

    public string? email { get; private set; }

    private static string StoredLevel => $"vip_level_{UserData.user.Id}";

    public void UpdateData(JsonNode? data)
    {
        if (JsonUtil.GetJsonData(data, "personal_info") is { } info)
        {
            vip_points = JsonUtil.GetInt(info, "vip_points");
            vip_levelup_points = JsonUtil.GetInt(info, "viplevelup_points");
            int level = JsonUtil.GetInt(info, "vip_level");
            // Some come without a reply of their own, as with a gift that goes to the inbox. A purchase's comes with its own.
            if (!MessageManager.HasOvertaken)
            {
                VIPLevelUpPlayer.RecordLevelData(Settings.GetInt(StoredLevel, level), level);
            }
            vip_level = level;
            email = JsonUtil.GetString(info, "email");
        }
    }

    public void SetVipData(int vip_level, int vip_points) =>
        (this.vip_level, this.vip_points) = (vip_level, vip_points);

    public string GetVipName(int level) => level < vipName.Length ? vipName[level] : "";

    public int GetVipLevel() => vip_level;

    public int GetVipLevelup_points() => vip_levelup_points;

    public int GetVipPoints() => vip_points;

    // The game doesn't use what follows; the names are given.

    public string? GetEmail() => email;
}
