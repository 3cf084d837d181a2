using System.Numerics;

namespace VELKRovav;

public static class ImageHelper
{
    /// <param name="name">Of the new object.</param>
    /// <param name="tf">Its parent.</param>
    /// <param name="pos">Its place.</param>
    /// <param name="spritePath">None for the template's own picture.</param>
    /// <param name="anchoredPosition3D">The place is measured from the anchors.</param>
    public static Image CreateImage(
        string name, GameObject tf, Vector2 pos, string? spritePath = null, bool anchoredPosition3D = false)
    {
        var image = BasePrefabs.NewImage(tf);
        image.GameObject.Name = name;
        if (anchoredPosition3D)
        {
            image.GameObject.AnchoredPosition = pos;
        }
        else
        {
            image.GameObject.Position = pos;
        }
        if (!string.IsNullOrEmpty(spritePath))
        {
            image.OverrideSprite = RovavResourcesLoader.GetSprite(spritePath);
        }
        image.SetNativeSize();
        return image;
    }

    public static void ReplaceSprite(Image image, Sprite? sprite) => image.Sprite = image.OverrideSprite = sprite;

    // The game doesn't use what follows; the names are given.

    /// <summary>An image with a picture of the open machine.</summary>
    public static Image CreateSlostImage(string name, GameObject tf, Vector2 pos, string spritePath, Vector2 scale)
    {
        var image = CreateImage(name, tf, pos, spritePath);
        image.GameObject.Scale = scale;
        return image;
    }

    /// <summary>The pivot stays where it is.</summary>
    public static void SetRectTransformSize(GameObject trans, Vector2 newSize) => trans.Size = newSize;
}
