using System.Numerics;

/// <summary>Keeps spare images, which the reels take and give back many times a second.</summary>
public sealed class ObjectPool : Component
{
    private const int Capacity = 101;

    private readonly Queue<Image> image_pool = new();

    public static ObjectPool? Instance { get; private set; }

    public int Count => image_pool.Count;

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this))
        {
            Instance = null;
        }
    }

    public void PutIn(Image image)
    {
        var target = image.GameObject;
        if (image_pool.Count >= Capacity)
        {
            target.DestroyNow();
            return;
        }
        image.Enabled = false;
        target.SetParent(GameObject);
        (target.Position, target.Rotation, target.Scale) = (Vector2.Zero, 0, Vector2.Zero);
        (image.Sprite, image.OverrideSprite) = (null, null);
        target.Name = "pool_obj";
        ClearImage(image);
        image_pool.Enqueue(image);
    }

    /// <summary>
    /// The oldest spare image, or none. It comes out as it was parked: switched off, of scale 0 and under the pool.
    /// </summary>
    public Image? GetOutImage()
    {
        while (image_pool.TryDequeue(out var image))
        {
            if (image != null)
            {
                return image;
            }
        }
        return null;
    }

    /// <summary>Leaves nothing on the object but the image.</summary>
    public void ClearImage(Image image)
    {
        var components = image.GameObject.Components;
        for (int index = components.Count - 1; index >= 0; index--)
        {
            // One may take others along.
            if (index < components.Count && !ReferenceEquals(components[index], image))
            {
                components[index].DestroyNow();
            }
        }
    }
}
