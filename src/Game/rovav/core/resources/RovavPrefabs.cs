/*
 * Keeps the templates of the machine screens in static properties, filled together by Init from
 * one loader and dropped together by Clear. NewImage and SpareImage build on them: the first
 * copies a template, the second takes a used image from the pool and turns to the first when there
 * is none. Until Init has run with a loader the properties are null, and NewImage then relies on
 * BasePrefabs.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>Templates of the machines' screens, from the package that is loaded with each machine.</summary>
public static class RovavPrefabs
{
    public static Template? Background { get; private set; }

    public static Template? Background_New { get; private set; }

    public static Template? BackgroundVertical { get; private set; }

    public static Template? BackgroundVertical_New { get; private set; }

    public static Template? FastSpin { get; private set; }

    public static Template? Viewport { get; private set; }

    public static Template? Viewport2 { get; private set; }

    public static Template? ColumnContainer { get; private set; }

    public static Template? ColumnPanel { get; private set; }

    public static Template? PaytablePanel { get; private set; }

    public static Template? PaytablePanel_V2 { get; private set; }

    public static Template? VerticalPaytablePanel { get; private set; }

    public static Template? VerticalPaytablePanel_V2 { get; private set; }

    public static Template? LabelText { get; private set; }

    public static Template? RawImage { get; private set; }

    public static Template? RawButton { get; private set; }

    /// <summary>
    /// Follows RawImage, so Init and Clear needn't set it.
    /// </summary>
    public static Template? image => RawImage;

    public static Template? label => LabelText;

    public static void Init(IResourcesLoader? loader)
    {
        Background = GetRovavCommonPrefab(loader, "Background");
        Background_New = GetRovavCommonPrefab(loader, "Background_New");
        BackgroundVertical = GetRovavCommonPrefab(loader, "Vertical_Background");
        BackgroundVertical_New = GetRovavCommonPrefab(loader, "Vertical_Background_New");
        FastSpin = GetRovavCommonPrefab(loader, "FastSpin");
        Viewport = GetRovavCommonPrefab(loader, "Viewport");
        Viewport2 = GetRovavCommonPrefab(loader, "Viewport_2");
        ColumnContainer = GetRovavCommonPrefab(loader, "ColumnContainer");
        ColumnPanel = GetRovavCommonPrefab(loader, "ColumnPanel");
        PaytablePanel = GetRovavCommonPrefab(loader, "PaytablePanel");
        PaytablePanel_V2 = GetRovavCommonPrefab(loader, "PaytablePanel_V2");
        VerticalPaytablePanel = GetRovavCommonPrefab(loader, "Vertical_PaytablePanel");
        VerticalPaytablePanel_V2 = GetRovavCommonPrefab(loader, "Vertical_PaytablePanel_v2");
        LabelText = GetRovavCommonPrefab(loader, "text");
        RawImage = GetRovavCommonPrefab(loader, "image");
        RawButton = GetRovavCommonPrefab(loader, "button");
    }

    /// <summary>
    /// Builds the key in lower case: "Background_New" becomes
    /// "rovav__themebase__prefabs__background_new". Without a loader the result is null.
    /// </summary>
    public static Template? GetRovavCommonPrefab(IResourcesLoader? loader, string name) =>
        loader?.GetGameObject("rovav__themebase__prefabs__" + name.ToLowerInvariant());

    /// <summary>
    /// With a null loader each lookup gives null, so Init overwrites every stored template and no
    /// reference to the package's templates stays here.
    /// </summary>
    public static void Clear() => Init(null);

    /// <summary>
    /// Tries this package's template, then the shared one. If both are null, BasePrefabs.New makes
    /// an empty object and GetOrAdd supplies the Image.
    /// </summary>
    public static Image NewImage(GameObject? parent) =>
        BasePrefabs.New(image ?? BasePrefabs.image, parent, "image").GetOrAdd<Image>();

    /// <summary>For what turning reels make many times a second: it comes from the pool if that has one.</summary>
    public static Image SpareImage(GameObject parent)
    {
        // Covers both a missing pool and a pool that has no image to give.
        if (ObjectPool.Instance.OrNull()?.GetOutImage() is not { } spare)
        {
            return NewImage(parent);
        }
        (spare.Enabled, spare.Color) = (true, Color.White);
        // The parent is set before place and scale, so that these are given under the new parent.
        // Picture, size and name stay as the pool hands them over; the caller sets what it needs.
        spare.GameObject.SetParent(parent);
        (spare.GameObject.Position, spare.GameObject.Scale) = (Vector2.Zero, Vector2.One);
        return spare;
    }

    // The game doesn't use what follows; the names are given.

    public static Template? button => RawButton;
}
