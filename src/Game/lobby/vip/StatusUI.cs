/*
 * Compares the player's tier with VipUI.HighestLevel and shows one of two panels. InitUI is handed
 * to LivePrices and can run again: it rewrites the labels and points, while _isPraised keeps the
 * particles from being created twice.
 */
using VELKAss;
using VELKFunction.Shop;
using VELKModel;
using VELKPS;

namespace VELKFunction.Lobby.VIP;

/// <summary>The player's tier and his way to the next one, or the praise for the highest.</summary>
public sealed class StatusUI : Component
{
    private bool _isPraised;

    protected override void OnStart() => LivePrices.Show(GameObject, InitUI);

    private void InitUI()
    {
        var vip = UserData.vipData;
        var your_status = GameObject.Part("youstatus");
        var max_vip_level_panel = GameObject.Part("max_vip_level_panel");
        bool isHighest = vip.vip_level >= VipUI.HighestLevel;
        (your_status.Active, max_vip_level_panel.Active) = (!isHighest, isHighest);
        if (!isHighest)
        {
            VipPictures.ShowLabel(your_status.Part<Image>("vip_text"), vip.vip_level);
            // Tier 6 shows the label of 7 here; tier 7 takes the other branch, so the next tier
            // never exceeds the highest.
            VipPictures.ShowLabel(your_status.Part<Image>("next_status"), vip.vip_level + 1);
            your_status.SetAmount("maxnum", vip.vip_levelup_points);
            your_status.SetAmount("points_value", vip.vip_points);
        }
        else if (!_isPraised)
        {
            _isPraised = true;
            ResourcesLoaderPool.Vip?.InstantiateGameObjectAsync(
                "vipsystem__particles__prefabs__lizi_vip_you_are", max_vip_level_panel);
        }
    }
}
