/*
 * Creates animated figures under interface objects and starts an animation on them. The operations
 * with a template at hand go through Create, which instantiates and places the figure, removes the
 * parent's mask and hides its picture as asked, and calls Start; they return the figure, or null
 * after an error is logged. The Vip and Inbox ones go through CreateWhenLoaded, which takes the
 * same steps once the loader is done and so returns nothing. A hidden picture can be shown again
 * with recover.
 */
using System.Numerics;
using VELKAss;
using VELKRovav;

// Figures put under an object of the interface. The operations differ in where the template comes from.
public sealed partial class SpineAnimation
{
    /// <param name="removeMask">Let the figure reach over the picture's edges, and hide the picture.</param>
    /// <param name="cur_time">Seconds into the animation to start at.</param>
    public static Figure? CreateSpineItem(
        string ani_name, GameObject transform, bool loop, bool removeMask = false, float cur_time = 0) =>
        Create(RovavResourcesLoader.GetAnimationSpine(ani_name), ani_name, transform, loop, removeMask,
            removeMask, cur_time);

    /// <summary>The same, but the mask always goes.</summary>
    public static Figure? CreateSpineItem2(
        string ani_name, GameObject transform, bool loop, bool removeMask = false, float cur_time = 0)
    {
        // Here removeMask decides only whether the picture is hidden, since the flag for the mask
        // itself is fixed at true.
        var figure = Create(
            RovavResourcesLoader.GetAnimationSpine(ani_name), ani_name, transform, loop, true, removeMask, cur_time);
        if (figure is not null)
        {
            // Set after Create, so it replaces the scale that came with the template.
            figure.GameObject.Scale = Vector2.One;
        }
        return figure;
    }

    /// <summary>
    /// isMask is passed on as the flag for hiding the picture; the mask goes either way. Without a
    /// loader the template is null, so Create logs the error and null comes back.
    /// </summary>
    public static Figure? LobbyCreateSpineItem(string ani_name, GameObject transform, bool loop, bool isMask = true) =>
        Create(ResourcesLoaderPool.LobbyResourcesLoader?.GetSpinAnimation(ani_name), ani_name, transform, loop,
            true, isMask);

    /// <summary>
    /// Leaves both flags at Create's defaults, so the parent loses its mask and its picture turns
    /// transparent.
    /// </summary>
    public static Figure? CheckinBonusCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        Create(ResourcesLoaderPool.DailyLoginBonus?.GetSpinAnimation(ani_name), ani_name, transform, loop);

    public static Figure? PublicBaseCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        Create(ResourcesLoaderPool.GameBase?.GetSpinAnimation(ani_name), ani_name, transform, loop);

    public static Figure? TimingBonusCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        Create(ResourcesLoaderPool.TimingBonus?.GetSpinAnimation(ani_name), ani_name, transform, loop);

    public static Figure? FravoWheelCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        Create(ResourcesLoaderPool.FravoWheel?.GetSpinAnimation(ani_name), ani_name, transform, loop);

    public static Figure? FravoRovavCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        Create(ResourcesLoaderPool.FravoRovav?.GetSpinAnimation(ani_name), ani_name, transform, loop);

    /// <param name="path">Of a template built into the program.</param>
    public static Figure? ResourcesCreateSpineItem(string path, string ani_name, GameObject transform, bool loop) =>
        Create(Assets.Get<Template>(path), ani_name, transform, loop);

    /// <summary>
    /// The fixed key picks the template, ani_name the animation in it. The figure appears when
    /// loading is done, so a caller can't count on it right after this call.
    /// </summary>
    public static void VipCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        CreateWhenLoaded(ResourcesLoaderPool.Vip, "vipsystem__animation__hint__hint", ani_name, transform, loop);

    public static void InboxCreateSpineItem(string ani_name, GameObject transform, bool loop) =>
        CreateWhenLoaded(ResourcesLoaderPool.Inbox, "mailbox__prefabs__collect_panel", ani_name, transform, loop);

    /// <summary>Shows a picture again that a figure has hidden.</summary>
    public static void recover(GameObject transform)
    {
        if (transform.Get<Image>() is { } image)
        {
            // White, whatever the colour was before, since HidePicture keeps no record of it: a
            // tinted picture has to be tinted again. A removed mask doesn't come back either.
            image.Color = Color.White;
        }
    }

    private static Figure? Create(
        Template? template,
        string name,
        GameObject parent,
        bool loop,
        bool removeMask = true,
        bool hidePicture = true,
        float time = 0)
    {
        // Checked before the parent is touched, so a missing template leaves its picture and mask
        // as they were.
        if (template is null)
        {
            LumexDebug.LogError("There is no figure for the animation " + name);
            return null;
        }
        var created = Instantiate(template, parent, name);
        HidePicture(parent, removeMask, hidePicture);
        return Start(created, name, 0, loop, time);
    }

    private static void CreateWhenLoaded(
        Velk.addressable.ResourcesLoader? loader, string key, string name, GameObject parent, bool loop)
    {
        // The loader itself puts the object under the parent, which is why Place is called below
        // and not Instantiate. Without a loader the request is null and nothing happens.
        var request = loader?.InstantiateGameObjectAsync(key, parent);
        request?.OnDone(() =>
        {
            // The parent is changed only now that there is something to show in its place. Until
            // then, and when the result is null, it looks as before.
            if (request.Result is { } created)
            {
                Place(created, name);
                HidePicture(parent, removeMask: true, hide: true);
                Start(created, name, 0, loop);
            }
        });
    }

    private static GameObject Instantiate(Template template, GameObject parent, string name) =>
        Place(template.Instantiate(parent), name);

    /// <summary>Puts the figure into the middle of its parent, behind the other children.</summary>
    private static GameObject Place(GameObject created, string name)
    {
        (created.Name, created.Position, created.Rotation) = (name, Vector2.Zero, 0);
        created.SetAsFirstSibling();
        return created;
    }

    private static void HidePicture(GameObject parent, bool removeMask, bool hide)
    {
        if (removeMask)
        {
            // Destroyed, not switched off, so a later figure under the same parent finds no mask
            // to remove.
            parent.Get<Mask>()?.DestroyNow();
        }
        if (hide && parent.Get<Image>() is { } image)
        {
            // Only the colour changes. The Image stays on the object, so recover can find it.
            image.Color = Color.Clear;
        }
    }

    private static Figure? Start(GameObject created, string name, int track, bool loop, float time = 0)
    {
        var figure = created.Get<Figure>();
        if (figure is null)
        {
            LumexDebug.LogError($"The template of {name} has no figure");
            return null;
        }
        figure.StartingAnimation = name;
        figure.SetToSetupPose();
        // Has to come before SetAnimation, or it would take the new animation off again. Clearing
        // alone would leave the figure as the last animation posed it, hence the setup pose too.
        figure.ClearTracks();
        // SetAnimation returns the new entry on the track, and its Time is where play begins: 1.5
        // starts a second and a half into the animation, the default 0 at its beginning.
        figure.SetAnimation(track, name, loop).Time = time;
        return figure;
    }
}
