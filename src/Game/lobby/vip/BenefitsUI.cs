using VELKAss;
using VELKModel;

namespace VELKFunction.Lobby.VIP;

/// <summary>Marks the player's own row in the table of benefits. Players without a tier have none.</summary>
public sealed class BenefitsUI : Component
{
    protected override void OnStart() => InitUI();

    private void InitUI()
    {
        if (GameObject.Part("content").Children.ElementAtOrDefault(UserData.vipData.vip_level - 1) is { } row)
        {
            row.Part("active").Active = true;
            StartRoutine(ResourcesLoaderPool.Vip!.GetAsset<Sprite>(
                "vipsystem__base__vip_3", plate => row.Get<Image>()!.Sprite = plate));
        }
    }
}
