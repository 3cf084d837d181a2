/*
 * Turns an animation name into a component on a symbol's image. The public builders check their
 * input, stop what the image plays, and then attach the new component, mostly through Build,
 * AddFrames or AddFigure. The type that the resource loader gives for a name decides between
 * frames and a spine figure. The class keeps no state: the running animation is found again
 * through the image itself, so one builder can replace what another has put there. PlayAll goes
 * one step further and also calls Play on what it gets.
 */
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Puts onto a symbol's picture the animation that the machine's symbol table names for it. A new one ends the one that
/// plays there.
/// </summary>
public static class SymbolAnimationBuilder
{
    /// <summary>When the symbol wins. One without an animation blinks.</summary>
    public static ISymbolAnimation? BuildSymbolAnimation(ItemImage itemImage)
    {
        var symbol = itemImage.Item.symbol;
        return BuildSymbolAnimation(itemImage.Image, symbol.AnimationName, symbol.RemoveMask, symbol.Animation_order);
    }

    /// <summary>
    /// Null comes back only when there is no image. A name that leads to no animation still gives a
    /// BlinkAnimation, so a winning symbol shows something.
    /// </summary>
    public static ISymbolAnimation? BuildSymbolAnimation(
        Image? image, string? name, bool removeMask = false, bool animationOrder = true)
    {
        if (image == null)
        {
            return null;
        }
        // Has to come before the new component is added, because the lookup by interface could
        // otherwise find that one and stop it.
        StopSymbolAnimation(image!);
        // An empty name, for example, has the type NONE, so Build returns null without a log entry
        // and the blink is added.
        return Build(image!, name, removeMask, animationOrder) ?? image!.Add<BlinkAnimation>();
    }

    /// <summary>When the symbol lands.</summary>
    public static ISymbolAnimation? BuildSymbolApperAnimation(ItemImage itemImage)
    {
        var symbol = itemImage.Item.symbol;
        return BuildSymbolApperAnimation(
            itemImage.Image, symbol.Appear_Animation, symbol.RemoveMask, symbol.Animation_order);
    }

    /// <summary>
    /// There is no blink here. An empty name returns before the stop, so what plays on the image
    /// goes on; a name that can't be resolved stops it first and then gives null.
    /// </summary>
    public static ISymbolAnimation? BuildSymbolApperAnimation(
        Image? image, string? name, bool removeMask = false, bool animationOrder = true)
    {
        if (string.IsNullOrEmpty(name) || image == null)
        {
            return null;
        }
        StopSymbolAnimation(image!);
        return Build(image!, name, removeMask, animationOrder);
    }

    public static FrameAnimation? BuildFrameAnimation(ItemImage itemImage) =>
        BuildFrameAnimation(itemImage.Image, itemImage.Item.symbol.AnimationName);

    /// <summary>
    /// Asks for the frame list itself, not for the type of the name. The name is checked before the
    /// image, so a missing animation is logged even when there is no image.
    /// </summary>
    public static FrameAnimation? BuildFrameAnimation(Image? image, string? name)
    {
        if (!Exists(RovavResourcesLoader.GetAnimation(name) is not null, name) || image == null)
        {
            return null;
        }
        StopSymbolAnimation(image!);
        return AddFrames(image!, name!);
    }

    public static SpineAnimation? BuildSpineAnimation(ItemImage itemImage)
    {
        var symbol = itemImage.Item.symbol;
        LumexDebug.Log("BuildSpineAnimation " + symbol.ItemID);
        return BuildSpineAnimation(itemImage.Image, symbol.AnimationName, symbol.RemoveMask, symbol.Animation_order);
    }

    /// <summary>
    /// A name without a type is logged as an error and gives null, with no blink in its place. The
    /// image's running animation is then left alone.
    /// </summary>
    public static SpineAnimation? BuildSpineAnimation(
        Image? image, string? name, bool removeMask = false, bool animationOrder = true)
    {
        if (!Exists(GetAnimationType(name) != AnimationType.NONE, name) || image == null)
        {
            return null;
        }
        StopSymbolAnimation(image!);
        return AddFigure(image!, name!, removeMask, animationOrder);
    }

    /// <summary>
    /// Does nothing on an image without an animation.
    /// </summary>
    public static void StopSymbolAnimation(Image image) => image.Get<ISymbolAnimation>()?.Stop();

    /// <summary>Lets symbols play their win together.</summary>
    /// <param name="playing">Gets what was started.</param>
    internal static void PlayAll(
        IEnumerable<ItemImage> symbols, List<ISymbolAnimation> playing, float? seconds = null, int loops = 1)
    {
        foreach (var symbol in symbols)
        {
            // Null here means that the symbol has no image; it is skipped and the others still
            // play.
            if (BuildSymbolAnimation(symbol) is { } animation)
            {
                // Without a given time the symbols play as long as a hit line is shown.
                animation.Play(seconds ?? Constants.HIT_LINE_PLAYING_TIME, 0, loops);
                // Only adds to the list. Its owner has to stop and clear it, as RespinHitStep does
                // in Stop.
                playing.Add(animation);
            }
        }
    }

    /// <summary>
    /// An empty name is settled here, so the loader is asked only for real ones.
    /// </summary>
    private static AnimationType GetAnimationType(string? name) => string.IsNullOrEmpty(name)
        ? AnimationType.NONE
        : (AnimationType)RovavResourcesLoader.GetAnimationType(name);

    /// <summary>
    /// Hands its first argument back, so that a failed check can be logged in the middle of a
    /// condition.
    /// </summary>
    private static bool Exists(bool isThere, string? name)
    {
        if (!isThere)
        {
            LumexDebug.LogError("Animation Name Not Found: " + name);
        }
        return isThere;
    }

    /// <summary>
    /// Doesn't stop an earlier animation; callers must have done so. Null tells them to choose
    /// their own substitute.
    /// </summary>
    private static ISymbolAnimation? Build(Image image, string? name, bool removeMask, bool animationOrder)
    {
        switch (GetAnimationType(name))
        {
            case AnimationType.FRAME:
                return AddFrames(image, name!);
            // A name of the spine type whose spine data isn't there fails this guard and ends in
            // the default case, as an unknown name does.
            case AnimationType.SPINE when RovavResourcesLoader.GetAnimationSpine(name) is not null:
                return AddFigure(image, name!, removeMask, animationOrder);
            default:
                // The symbol blinks instead, which nobody would notice in a frame without a picture.
                if (!string.IsNullOrEmpty(name))
                {
                    // Only a name that was given is reported; a symbol without one is a normal
                    // case.
                    Log.Missing($"animation {name}");
                }
                return null;
        }
    }

    private static FrameAnimation AddFrames(Image image, string name)
    {
        var animation = image.Add<FrameAnimation>();
        animation.InitAnimationList(name);
        return animation;
    }

    /// <summary>
    /// Both flags are set before the figure is created from its name.
    /// </summary>
    private static SpineAnimation AddFigure(Image image, string name, bool removeMask, bool animationOrder)
    {
        var animation = image.Add<SpineAnimation>();
        animation.AnimationOrder(animationOrder);
        animation.RemoveMask(removeMask);
        animation.InitAnimationObj(name);
        return animation;
    }

    // The game doesn't use what follows; the names are given.

    public static SpineAnimation? BuildSpineAnimation(ItemImage itemImage, bool removeMask) =>
        BuildSpineAnimation(itemImage.Image, itemImage.Item.symbol.AnimationName, removeMask);

    /// <summary>
    /// Unlike BuildSymbolApperAnimation, this logs an error when the symbol has no landing
    /// animation.
    /// </summary>
    public static SpineAnimation? BuildSpineAnimation_Appear(ItemImage itemImage, bool removeMask) =>
        BuildSpineAnimation(itemImage.Image, itemImage.Item.symbol.Appear_Animation, removeMask);

    /// <param name="path">Key of the figure's template.</param>
    /// <param name="name">Of the animation in it.</param>
    public static SpineAnimation? BuildSpineAnimationWithPath(
        Image? image, string path, string name, bool removeMask = false, bool animationOrder = true)
    {
        var template = RovavResourcesLoader.GetGameObject(path);
        // Only the template is checked and, if missing, logged by its path. The animation's name
        // goes on unchecked.
        if (!Exists(template is not null, path) || image == null)
        {
            return null;
        }
        StopSymbolAnimation(image!);
        var animation = image!.Add<SpineAnimation>();
        animation.InitAnimationObj(template!);
        animation.InitAnimationName(name);
        animation.AnimationOrder(animationOrder);
        animation.RemoveMask(removeMask);
        return animation;
    }

    /// <summary>With the figure that the object holds already.</summary>
    public static SpineAnimation? BuildSpineAnimationWithObj(GameObject obj, string name)
    {
        // An object without an image gives null silently, since the name is then not looked at.
        if (obj.Get<Image>() is not { } image || !Exists(GetAnimationType(name) != AnimationType.NONE, name))
        {
            return null;
        }
        StopSymbolAnimation(image);
        var animation = obj.Add<SpineAnimation>();
        // Takes the first figure below the object as the template. Without one the animation gets
        // just its name.
        if (obj.GetInChildren<Figure>().FirstOrDefault() is { } figure)
        {
            animation.InitAnimationObj(Template.Capture(figure.GameObject));
        }
        animation.InitAnimationName(name);
        return animation;
    }

    /// <summary>
    /// Builds nothing, whatever the arguments; callers have to cope with null.
    /// </summary>
    public static ISymbolAnimation? BuildFireworksAnimation(string name, float x, float y) => null;
}
