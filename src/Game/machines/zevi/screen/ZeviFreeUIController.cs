/*
 * Names the parts of the free game's counter and brings the god and the thunder onto its panel
 * whenever that is enabled.
 */
namespace VELKRovav.zevi;

public class ZeviFreeUIController : LinkFreeUIController
{
    protected override (string Bar, string Played, string All) Counter => ("times_left_bar", "free_left", "free_count");

    protected override void OnEnable()
    {
        base.OnEnable();
        ZeviPlayBarUIController.Instance?.InitPeople("zevi_respin_loop");
        ZeviPlayBarUIController.Instance?.InitLightning();
    }
}
