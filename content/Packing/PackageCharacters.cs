using System.Numerics;
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>Large figures whose limbs hang on each other.</summary>
public abstract partial class Package
{
    /// <summary>Room around a limb for its outline and shadow, in canvas units.</summary>
    private const float LimbMargin = 16;

    /// <summary>
    /// A figure whose limbs move over into each next act, and a template of the same key that shows it and starts with
    /// the first.
    /// </summary>
    /// <param name="acts">Clips as in a .anim file, named as the game asks for them; their tracks name limbs.</param>
    /// <param name="limbs">From back to front.</param>
    protected void Character(string key, string acts, params Limb[] limbs)
    {
        var clips =
            AnimationParser.Parse(ProjectFolder.ReadText("data", "animations", "presets.anim"), acts).Clips.Values;
        var skeleton = new Skeleton(limbs);
        var data = new FigureData(key)
        {
            Parts = [.. limbs.Select(limb => PartOf(key, limb, limbs))],
            Animations = clips.ToDictionary(clip => clip.Name, skeleton.Perform),
        };
        float size = 2 * limbs.Where(limb => !limb.IsHidden)
            .Max(limb => Math.Max(Math.Max(-limb.Box.Left, limb.Box.Right), Math.Max(-limb.Box.Top, limb.Box.Bottom)));
        AddFigure(data, size, clips.First().Name, clips.First().Loops);
    }

    /// <summary>An object for a template in which a character plays one of its acts over and over.</summary>
    protected static GameObject Actor(string name, string key, string act) =>
        Nodes.Node(name, 0, 0).Has<Figure>(figure =>
        {
            figure.Data = FigureData.Reference(key);
            figure.StartingAnimation = act;
            figure.StartsLooping = true;
            figure.IsTouchable = false;
        });

    private FigurePart PartOf(string key, Limb limb, Limb[] limbs)
    {
        var size = new SKSize(MathF.Ceiling(limb.Box.Width) + 2 * LimbMargin,
            MathF.Ceiling(limb.Box.Height) + 2 * LimbMargin);
        var picture = Sprite($"{key}__{limb.Name}", size.Width, size.Height, canvas =>
        {
            canvas.Translate(size.Width / 2 - limb.Box.MidX, size.Height / 2 - limb.Box.MidY);
            limb.Draw(canvas);
        });
        return new FigurePart(
            picture,
            new Vector2(limb.Box.MidX, -limb.Box.MidY),
            limb.AddsLight,
            new FigureJoint(
                Array.FindIndex(limbs, other => other.Name == limb.Parent), new Vector2(limb.Joint.X, -limb.Joint.Y)));
    }
}
