/*
 * Dresses the play area once the base has set it up. Init adds a shadow, the light frame and
 * background particles, then sorts the layers: basePanel gets order 12, the top and bottom bars
 * 100. SetOrder passes over a missing target.
 */
using System.Numerics;
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>Adds the shadow and the lights around the reels, and gives the reels a layer of their own.</summary>
public class ZedaZazovarPlayBarUIController : PlayBarUIController
{
    public const int PlaneOrder = 12;
    private const int BarOrder = 100;

    private static readonly Vector2 ShadowPlace = new(0, 5);

    public override void Init()
    {
        base.Init();
        Decorate("ZedaZazovarPlayBarUIController Create Shadow Failed", CreateShadow);
        ZedaZazovarLightFrame.CreateLightFrame(basePanel);
        Decorate("ZedaZazovarPlayBarUIController Create BackGround Ptc Failed", () =>
            ParticleManager.AddParticle(Create("ptc_background", GameObject)!, 0).Play());
        SetOrder(basePanel, PlaneOrder);

        // The performers' stages fill the screen between the bars.
        SetOrder(TopBarUIController.Instance?.GameObject, BarOrder);
        SetOrder(BottomBarUIController.Instance?.GameObject, BarOrder);
        // Moved under basePanel so that the button belongs to its layer; its place on the screen
        // is kept.
        if (view_spin_btn is not null)
        {
            view_spin_btn.GameObject.SetParent(basePanel, keepWorldPlace: true);
        }
    }

    private static void SetOrder(GameObject? target, int order)
    {
        if (target is not null)
        {
            UGUIOrder.AddUGUIOrder(target).SetOrder(order);
        }
    }

    private void CreateShadow()
    {
        var image = BasePrefabs.NewImage(basePanel);
        image.GameObject.Name = "Item_Shadow";
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(PathOf("base/item_shadow")));
        image.SetNativeSize();
        image.GameObject.Position = ShadowPlace;
        // Takes the play plane's sibling index, or the first where there is no plane, since later
        // siblings are drawn over earlier ones.
        image.GameObject.SiblingIndex = PlayPlane?.SiblingIndex ?? 0;
    }
}
