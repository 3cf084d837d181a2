/*
 * Dresses the bar of jackpot meters for this machine. OnCreate starts the lights, writes the
 * unlocking bet on the grand's lock and places the bar in front of the stage. ShowLock then swaps
 * the lock and the grand's amount.
 */
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>The jackpots above the stage. A lock covers the grand while the bet can't win it.</summary>
public sealed class ZedaZazovarJackpotUIController : JackpotMeterBar
{
    private GameObject? grand_lock;

    public static ZedaZazovarJackpotUIController? Instance => instance as ZedaZazovarJackpotUIController;

    public override AddWinCoins AddWinCoinsComponent(GameObject obj) => obj.Add<AddWinCoinsWithDollar>();

    protected override void OnCreate()
    {
        Decorate("ZedaZazovarJackpotUIController Create JackpotBar Animation Failed", PlayLights);
        // Looked up before base.OnCreate, so that ShowLock has the lock from then on.
        grand_lock = GameObject.Find("grand_lock");
        grand_lock?.Find("unlock_coins")?.Get<Text>()?.Value =
            TextFormat.Format(ZedaZazovarJackpotInfo.grandUnlock, true, 2, 6);
        base.OnCreate();
        GameObject.SetAsFirstSibling();

        // The theatre's front: no stage covers it, and in a narrow window it shrinks with them.
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(ZedaZazovarPlayBarUIController.PlaneOrder + 1);
        GameObject.Scale = Scenes.Find("Base_Plane")?.Scale ?? GameObject.Scale;
    }

    protected override void ShowLock(JackpotTier tier, Text label, bool isLocked)
    {
        // Only the grand has a lock. Lock and amount are opposites, so exactly one of the two is
        // set to show.
        if (tier.Type == JackpotType.GRAND)
        {
            grand_lock?.Active = isLocked;
            label.GameObject.Active = !isLocked;
        }
    }

    private void PlayLights()
    {
        // Part and animation names come from the tier: "mini" gives mini_bg with mini_frame, and
        // the light of label_mini with mini_font_light. The grand's frame lies one level deeper.
        foreach (string tier in (string[])["mini", "minor", "major"])
        {
            PlayFrames(GameObject.Find(tier + "_bg")?.Get<Image>(), tier + "_frame", 2);
            PlayFrames(GameObject.Find("label_" + tier)?.Find("light")?.Get<Image>(), tier + "_font_light", 4);
        }
        PlayFrames(GameObject.Find("grand_bg")?.Find("frame_animation")?.Get<Image>(), "grand_frame", 5);
    }
}
