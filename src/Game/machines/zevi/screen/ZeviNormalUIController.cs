/*
 * Sets up the base game's panel: clears the free spins, removes the thunder and restages the god.
 */
namespace VELKRovav.zevi;

public class ZeviNormalUIController : NormalUIController
{
    public override void Init()
    {
        base.Init();
        Session.ClearFreeSpin();
        ZeviPlayBarUIController.Instance?.DestoryLightning();
        ZeviPlayBarUIController.Instance?.InitPeople("zevi_base_loop");
    }
}
