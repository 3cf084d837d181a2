using System.Numerics;
using Rovav.Content.Art;
using Rovav.Engine;

namespace Rovav.Content.Animation;

/// <summary>
/// Puts clips of data/animations, each with its own pictures, together into one figure of the engine.
/// </summary>
/// <param name="findPicture">Gives the pictures that a clip names and its user doesn't give, such as rays.</param>
public sealed class FigureBuilder(string key, Func<string, Sprite> findPicture)
{
    private readonly List<FigurePart> _parts = [];
    private readonly Dictionary<string, FigureAnimation> _animations = [];

    public FigureData Data => new(key) { Parts = _parts, Animations = _animations };

    /// <param name="name">As the game asks for the animation.</param>
    /// <param name="clip">File and clip, such as "symbol/win".</param>
    /// <param name="pictures">By the names that the file gives to its pictures.</param>
    /// <param name="text">Read in place of the file.</param>
    /// <returns>Whether the clip loops.</returns>
    public bool Add(string name, string clip, IReadOnlyDictionary<string, Sprite> pictures, string? text = null)
    {
        string[] path = clip.Split('/');
        var sprite = AnimationParser.Parse(
            ProjectFolder.ReadText("data", "animations", "presets.anim"),
            text ?? ProjectFolder.ReadText("data", "animations", path[0] + ".anim"));
        if (!sprite.Clips.TryGetValue(path[1], out var source))
        {
            throw new KeyNotFoundException($"data/animations/{path[0]}.anim has no 'anim {path[1]}'.");
        }
        var motions = new List<FigureMotion>();
        foreach (var part in sprite.Parts)
        {
            var tracks = source.Tracks.Where(track => track.Part == part.Name).ToArray();
            if (tracks.Length > 0 || !part.AddsLight)
            {
                var picture = pictures.GetValueOrDefault(part.Sprite) ?? findPicture(part.Sprite);
                motions.Add(new FigureMotion(IndexOf(part, picture), ReadCurves(tracks)));
            }
        }
        _animations[name] = new FigureAnimation(name, source.Seconds, motions);
        return source.Loops;
    }

    private int IndexOf(SpritePart part, Sprite picture)
    {
        // The text format counts downwards, the engine upwards.
        var position = new Vector2(part.Place.X, -part.Place.Y);
        int known = _parts.FindIndex(other =>
            other.Sprite!.Name == picture.Name && other.Position == position && other.AddsLight == part.AddsLight);
        if (known < 0)
        {
            _parts.Add(new FigurePart(picture, position, part.AddsLight));
            known = _parts.Count - 1;
        }
        return known;
    }

    internal static FigureCurve?[] ReadCurves(IReadOnlyList<Track> tracks)
    {
        var curves = new FigureCurve?[FigureMotion.Properties];
        foreach (var track in tracks)
        {
            switch (track.Property)
            {
                case TrackProperty.Move:
                    curves[FigureMotion.MoveX] = ReadCurve(track, 0, 1);
                    curves[FigureMotion.MoveY] = ReadCurve(track, 1, -1);
                    break;
                case TrackProperty.Scale:
                    curves[FigureMotion.ScaleX] = ReadCurve(track, 0, 1);
                    curves[FigureMotion.ScaleY] = ReadCurve(track, 1, 1);
                    break;
                case TrackProperty.Rotate:
                    curves[FigureMotion.Rotation] = ReadCurve(track, 0, -1);
                    break;
                case TrackProperty.Alpha:
                    curves[FigureMotion.Alpha] = ReadCurve(track, 0, 1);
                    break;
                case TrackProperty.Tint:
                    curves[FigureMotion.Red] = ReadCurve(track, 0, 1 / 255f);
                    curves[FigureMotion.Green] = ReadCurve(track, 1, 1 / 255f);
                    curves[FigureMotion.Blue] = ReadCurve(track, 2, 1 / 255f);
                    break;
            }
        }
        return curves;
    }

    /// <param name="index">Which of the key's numbers; a single one serves for all.</param>
    private static FigureCurve ReadCurve(Track track, int index, float factor) =>
        new([.. track.Keys.SelectMany(key => new[]
        {
            key.Time,
            (float)key.Easing,
            key.Values[Math.Min(index, key.Values.Count - 1)] * factor,
        })]);
}
