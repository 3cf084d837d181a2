using System.Numerics;

namespace VELKRovav.vazovevudizur;

/// <summary>The common screen with a tag that tells the number of ways.</summary>
public class VazovevuDizurPlayingScene : PlayingScene
{
    private const string LineImage = "item_line_243";

    /// <summary>Above the jackpots.</summary>
    private static readonly Vector2 TagPlace = new(-556, 216);

    /// <summary>Jackpots hang beside the reels, and a padlock.</summary>
    protected override float PlaneWidth => DynamicAdaptation.BASE_1280;

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        if (GameObject.Find("Base_Plane") is { } plane && plane.Find(LineImage) is null)
        {
            var tag = RovavPrefabs.NewImage(plane);
            ImageHelper.ReplaceSprite(tag, RovavResourcesLoader.GetSprite(VazovevuDizur.Prefix + "base__" + LineImage));
            tag.SetNativeSize();
            (tag.GameObject.Name, tag.GameObject.Position) = (LineImage, TagPlace);
            tag.GameObject.SetAsFirstSibling();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<VazovevuDizur>();
    }
}
