/*
 * Creates particle effects from templates and makes pictures blink. The static AddParticle
 * overloads come together in the one that takes an object: it lifts the drawing orders, then has
 * AddUIParticle get or add the ParticleEffect on the root, which callers can play and stop. They
 * need no instance. Blinking does: PlayBlinkEffects gives the picture a new material and starts
 * Blink as a routine on this component, which Instance makes on demand and keeps across scenes.
 */
using System.Collections;
using System.Numerics;
using VELKRovav;

/// <summary>Puts particle effects under objects and lets pictures blink.</summary>
public sealed class ParticleManager : Component
{
    public const string ptc_addtive = "Legacy Shaders/Particles/Additive";
    /// <summary>
    /// SetMaterial compares a shader name with ptc_addtive alone, so this name leads to the Tint
    /// effect, as would any other text.
    /// </summary>
    public const string alph_blend = "Legacy Shaders/Particles/Alpha Blended";

    private static ParticleManager? _instance;

    /// <summary>Made on first use; it outlives scenes.</summary>
    public static ParticleManager Instance
    {
        get
        {
            if (_instance == null)
            {
                var holder = new GameObject(nameof(ParticleManager));
                holder.KeepAcrossScenes();
                _instance = holder.Add<ParticleManager>();
            }
            return _instance;
        }
    }

    /// <summary>A light that sweeps over a picture.</summary>
    public Material Flash { get; } = new(MaterialEffect.Flash);

    /// <param name="particlePath">Name of a template of the open machine.</param>
    public static ParticleEffect? AddParticle(string particlePath, GameObject targetParent) =>
        RovavResourcesLoader.GetGameObject(particlePath) is { } template ? AddParticle(template, targetParent) : null;

    /// <summary>
    /// With isLocal the position counts from targetParent, else it is a place in the world. When
    /// the loader has no template the result is null and nothing is created.
    /// </summary>
    public static ParticleEffect? AddParticle(
        string particlePath, GameObject targetParent, Vector2 Position, bool isLocal) =>
        RovavResourcesLoader.GetGameObject(particlePath) is { } template
            ? AddParticle(template, targetParent, Position, isLocal)
            : null;

    public static ParticleEffect AddParticle(Template template, GameObject targetParent)
    {
        var instance = template.Instantiate(targetParent);
        instance.Active = true;
        return AddParticle(instance, 0);
    }

    public static ParticleEffect AddParticle(Template template, GameObject targetParent, Vector2 vector3) =>
        AddParticle(template, targetParent, vector3, isLocal: true);

    /// <param name="addRenderOrder">Lifts the effect's drawing orders.</param>
    public static ParticleEffect AddParticle(
        Template template, GameObject targetParent, Vector2 Position, bool isLocal, int addRenderOrder = 0)
    {
        var instance = template.Instantiate(targetParent);
        instance.Active = true;
        if (isLocal)
        {
            instance.Position = Position;
        }
        else
        {
            instance.WorldPosition = Position;
        }
        return AddParticle(instance, addRenderOrder);
    }

    /// <summary>
    /// Also takes an object that is already in the tree. Repeated calls add up: a second one with
    /// 10 raises the orders by another 10, while the ParticleEffect is found again, not added
    /// twice.
    /// </summary>
    public static ParticleEffect AddParticle(GameObject obj, int addRenderOrder)
    {
        SetParticle(obj, addRenderOrder);
        return AddUIParticle(obj);
    }

    /// <summary>Lifts every particle system below an object, hidden ones too.</summary>
    public static void SetParticle(GameObject? game, int addRenderOrder)
    {
        // For 0 it leaves before GetOrAdd, so an effect that needs no lift gets no canvases.
        if (game == null || addRenderOrder == 0)
        {
            return;
        }
        foreach (var particles in game.GetInChildren<Particles>(includeHidden: true))
        {
            var canvas = particles.GameObject.GetOrAdd<Canvas>();
            canvas.OwnOrder = true;
            // Adding instead of setting keeps the emitters' order among themselves: 1 and 3 lifted
            // by 10 become 11 and 13.
            canvas.SortingOrder += addRenderOrder;
        }
    }

    /// <summary>The effect that an object is, with all emitters below it.</summary>
    public static ParticleEffect AddUIParticle(GameObject obj) => obj.GetOrAdd<ParticleEffect>();

    /// <summary>Lets a picture's tint swing between two colours, there and back in twice the time.</summary>
    public void PlayBlinkEffects(
        Image image, string shaderName, string start_color, string end_color, float time = 2, bool loop = true)
    {
        // HexToColor puts the # in front itself, so the text must come without one. It reads eight
        // digits if there are as many, else six; fewer than six throw.
        var (start, end) = (HexToColor(start_color), HexToColor(end_color));
        // The routine holds on to this material and changes its tint, so once the picture gets
        // another material the swing no longer shows, though Blink runs on.
        var material = SetMaterial(image, shaderName, start);
        StartRoutine(Blink(image, time, loop, share => material.Tint = Color.Lerp(start, end, share)));
    }

    /// <summary>Lets a picture's opacity swing between two values.</summary>
    public void PlayBlinkEffects(
        Image image,
        string shaderName,
        string colorProperty,
        float maxValue,
        float time = 2,
        bool loop = true,
        float minValue = 0)
    {
        // Here colorProperty is a colour in hex digits. It becomes the fixed tint, while the swing
        // happens in the picture's own colour.
        SetMaterial(image, shaderName, HexToColor(colorProperty));
        // Read once, before the routine starts. Each frame writes this colour back with another
        // opacity, so a colour set on the picture meanwhile is overwritten.
        var color = image.Color;
        StartRoutine(Blink(
            image, time, loop, share => image.Color = color with { A = float.Lerp(minValue, maxValue, share) }));
    }

    /// <summary>From six or, with opacity, eight digits.</summary>
    public static Color HexToColor(string hex) => Color.Parse("#" + hex[..(hex.Length >= 8 ? 8 : 6)]);

    private static Material SetMaterial(Image image, string shaderName, Color tint)
    {
        var effect = shaderName == ptc_addtive ? MaterialEffect.Additive : MaterialEffect.Tint;
        image.Material = new Material(effect) { Tint = tint };
        return image.Material;
    }

    private static IEnumerator Blink(Image image, float time, bool loop, Action<float> apply)
    {
        // Checked before each frame's work, since the picture may go while the routine, which
        // belongs to this manager, lives on.
        while (loop && image != null)
        {
            // The phase comes from the clock, not from the start of the routine, so pictures with
            // the same time swing in step. With time 2 a round takes 4 seconds: at 5 way is 1 and
            // the share .5 on the way up; at 7 way is 3, which is turned into 4 - 3 = 1, again .5
            // but on the way down.
            float way = (float)(Time.Now % (2 * time));
            apply((way < time ? way : 2 * time - way) / time);
            yield return null;
        }
    }

    // The game doesn't use what follows; the names are given.

    public const string lobby_Bg = "particle/prefab/hall/lobby_bg";
    public const string someStar = "particle/prefab/hall/somestar";
    public const string levelStar = "particle/prefab/Bar/levstar";
    public const string level = "particle/prefab/Bar/level";

    /// <summary>
    /// Unlike AddParticle it sets neither place nor Active; both stay as Instantiate leaves them.
    /// </summary>
    public static ParticleEffect? AddUIParticle(string particlePath, GameObject targetParent) =>
        RovavResourcesLoader.GetGameObject(particlePath) is { } template
            ? AddUIParticle(template.Instantiate(targetParent))
            : null;

    public static ParticleEffect AddUIParticle(Template obj, GameObject targetParent, Vector2 localPosition = default)
    {
        var instance = obj.Instantiate(targetParent);
        (instance.Position, instance.Active) = (localPosition, true);
        return AddUIParticle(instance);
    }
}
