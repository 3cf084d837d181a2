using System.Globalization;
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packing;

/// <summary>
/// Figures and frame sequences, which the game finds by name through the label's table of animations.
/// </summary>
public abstract partial class Package
{
    /// <summary>Whether the package brings the table of its animations. Machines have theirs in code.</summary>
    protected virtual bool HasAnimationTable => true;

    /// <summary>One animation of a figure: its name in the game, a clip as "file/clip", and what to show.</summary>
    protected sealed record Act(string Name, string Clip, Sprite? Picture = null)
    {
        /// <summary>For clips with several pictures: by the names in the file.</summary>
        public Dictionary<string, Sprite> Pictures { get; init; } = [];

        /// <summary>The clips' text where code writes it, such as for the letters of a word.</summary>
        public string? Text { get; init; }
    }

    /// <summary>A figure, and a template of the same key that shows it and starts with the first act.</summary>
    protected void Figure(string key, params ReadOnlySpan<Act> acts)
    {
        var builder = new FigureBuilder(key, FindEffect);
        bool isLooping = false;
        foreach (var act in acts)
        {
            if (act.Picture is not null)
            {
                act.Pictures["symbol"] = act.Picture;
            }
            bool loops = builder.Add(act.Name, act.Clip, act.Pictures, act.Text);
            isLooping |= loops && act == acts[0];
        }
        AddFigure(builder.Data, builder.Data.Parts.Max(part => part.Sprite!.Size.X), acts[0].Name, isLooping);
    }

    private void AddFigure(FigureData data, float size, string start, bool isLooping)
    {
        string key = data.Name;
        foreach (string name in data.Animations.Keys)
        {
            _entries.NameAnimation(name, [key]);
        }
        byte[] json = System.Text.Encoding.UTF8.GetBytes(data.Write().ToJsonString(JsonFormat));
        _entries.Add(key, AssetKind.Figure, () => json);
        Template(key, Node(key.Split('/')[^1].Split("__")[^1], size, size).Has<Figure>(figure =>
        {
            figure.Data = FigureData.Reference(key);
            figure.StartingAnimation = start;
            figure.StartsLooping = isLooping;
            figure.IsTouchable = false;
        }));
    }

    /// <summary>Pictures shown one after another.</summary>
    /// <param name="key">Its keys, with {0} for the frame's number in two digits.</param>
    /// <param name="first">The number of the first frame.</param>
    /// <param name="draw">Gets the share of the sequence that has passed, from 0 to below 1.</param>
    protected void Frames(
        string name, string key, int count, float width, float height, Action<SKCanvas, float> draw, int first = 0)
    {
        string[] keys = [.. Enumerable.Range(first, count)
            .Select(number => string.Format(CultureInfo.InvariantCulture, key.Replace("{0}", "{0:00}"), number))];
        for (int i = 0; i < count; i++)
        {
            float share = i / (float)count;
            Sprite(keys[i], width, height, canvas => draw(canvas, share));
        }
        NameFrames(name, keys);
    }

    /// <summary>Lists pictures of the package as a sequence in its table of animations.</summary>
    protected void NameFrames(string name, string[] keys) => _entries.NameAnimation(name, keys);

    /// <summary>Light that many animations use.</summary>
    private Sprite FindEffect(string name) => name switch
    {
        "rays" => Ui("effect_rays", 320, 320, canvas => InterfaceArt.DrawRays(canvas, 320, Kit.Material.Pearl)),
        "sparkle" => Ui("effect_sparkle", 70, 70, canvas => Rays.DrawSparkle(canvas, new SKPoint(35, 35), 32)),
        "glow" => Ui("effect_glow", 240, 240,
            canvas => Rays.DrawGlow(canvas, new SKPoint(120, 120), 118, SKColors.White)),
        "sun" => Ui("effect_sun", 156, 156, canvas => Rays.DrawSun(canvas, new SKPoint(78, 78), 77)),
        _ => throw new KeyNotFoundException($"The clip needs a picture '{name}'."),
    };
}
