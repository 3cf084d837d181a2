using System.Globalization;
using System.Numerics;

namespace VELKRovav.rarariduv;

/// <summary>Small things that many of the machine's parts do with the objects of its scene.</summary>
internal static class RararIduvProps
{
    /// <summary>Plays a copy of one of the scene's particle effects in the middle of an object.</summary>
    /// <param name="seconds">Until it is destroyed; 0 leaves that to the caller.</param>
    public static GameObject AddEffect(this GameObject place, string name, float seconds = 2)
    {
        var effect = RararIduvHelper.Instance!.GetEffect(name).Instantiate(place);
        (effect.Position, effect.Active) = (Vector2.Zero, true);
        ParticleManager.AddUIParticle(effect).Play();
        if (seconds > 0)
        {
            effect.Destroy(seconds);
        }
        return effect;
    }

    /// <summary>Takes an object to another parent and leaves it where it is on the screen.</summary>
    public static GameObject MovedUnder(this GameObject thing, GameObject? parent)
    {
        thing.SetParent(parent, keepWorldPlace: true);
        return thing;
    }

    public static void SetNumber(this GameObject parent, string label, int number) =>
        parent.Part(label).Get<Text>()!.Value = number.ToString(CultureInfo.InvariantCulture);

    public static void SetCoins(this GameObject parent, string label, long coins) =>
        parent.Part(label).Get<Text>()!.Value = coins.ToString("N0", CultureInfo.InvariantCulture);

    public static Figure? FindFigure(this GameObject holder) =>
        holder.GetInChildren<Figure>(includeHidden: true).FirstOrDefault();

    /// <summary>
    /// Puts a figure in a picture's place that plays one animation once, and then another over and over.
    /// </summary>
    public static Figure? Animate(this GameObject holder, string first, string loop)
    {
        var figure = SpineAnimation.CreateSpineItem(first, holder, loop: false, removeMask: true);
        figure?.AddAnimation(0, loop, true);
        return figure;
    }
}
