using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A figure of several parts moved by named animations, on one or more tracks; later tracks win.</summary>
public class Figure : Graphic
{
    private readonly List<List<FigureTrack>?> _tracks = [];
    private FigureData? _data;
    private readonly List<(int Part, FigurePose Pose)> _poses = [];
    private readonly FigureBlend _blend = new();
    private FigureTrack? _shown;
    private bool _hasBegun;

    public FigureData? Data
    {
        get => _data;
        set
        {
            if (_data != value)
            {
                _data = value;
                _tracks.Clear();
                _blend.End();
                _shown = null;
                _hasBegun = false;
                SetToSetupPose();
            }
        }
    }

    /// <summary>Played, looping if <see cref="StartsLooping"/>, when the figure first shows.</summary>
    public string StartingAnimation { get; set; } = "";

    public bool StartsLooping { get; set; }

    public bool IsFrozen { get; set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Replaces what the track plays.</summary>
    public FigureTrack SetAnimation(int track, string name, bool loop)
    {
        var added = Create(name, loop);
        var queue = GetQueue(track);
        queue.Clear();
        queue.Add(added);
        return added;
    }

    /// <summary>
    /// Plays after what the track plays now. A delay counts from the beginning of the one before; 0 means when that
    /// ends, or ends its loop.
    /// </summary>
    public FigureTrack AddAnimation(int track, string name, bool loop, float delay = 0)
    {
        var queue = GetQueue(track);
        if (queue.Count == 0)
        {
            return SetAnimation(track, name, loop);
        }
        var last = queue[^1];
        double loops = last.Loops && last.Duration > 0 ? Math.Floor(last.Age / last.Duration) + 1 : 1;
        last.NextAt = delay > 0 ? delay : last.Duration * loops + delay;
        var added = Create(name, loop);
        queue.Add(added);
        return added;
    }

    /// <summary>What the track plays now; null when it is empty.</summary>
    public FigureTrack? GetTrack(int track)
    {
        Begin();
        return track < _tracks.Count && _tracks[track] is { Count: > 0 } queue ? queue[0] : null;
    }

    /// <summary>Stops all; the figure stays as it stands.</summary>
    public void ClearTracks()
    {
        Begin();
        CollectPoses();
        _tracks.Clear();
    }

    /// <summary>Puts the parts where they belong; a playing animation moves them again.</summary>
    public void SetToSetupPose()
    {
        _poses.Clear();
        if (_data is null)
        {
            return;
        }
        // Animations may have pictures of their own; together they would cover each other.
        var first = _data.Animations.Values.FirstOrDefault();
        for (int part = 0; part < _data.Parts.Count; part++)
        {
            if (!_data.Parts[part].AddsLight && first?.Motions.Any(motion => motion.Part == part) != false)
            {
                _poses.Add((part, FigurePose.AtRest));
            }
        }
    }

    /// <summary>Seconds of a named animation; 0 when there is none.</summary>
    public float GetDuration(string name) => _data?.Animations.GetValueOrDefault(name)?.Seconds ?? 0;

    protected internal override void OnUpdate()
    {
        Begin();
        if (IsFrozen)
        {
            return;
        }
        float seconds = Time.Delta * TimeScale;
        for (int index = 0; index < _tracks.Count; index++)
        {
            if (_tracks[index] is { Count: > 0 } queue)
            {
                Advance(queue, seconds);
            }
        }
    }

    /// <summary>When it shows again, nobody remembers how it stood.</summary>
    protected internal override void OnDisable()
    {
        _blend.End();
        _shown = null;
    }

    /// <summary>Parts may reach far over the rectangle.</summary>
    protected internal override SKRect? GetBounds(Vector2 size)
    {
        float reach = 0;
        for (int index = 0; index < _data?.Parts.Count; index++)
        {
            if (_data.Parts[index] is { Sprite: { } sprite } part)
            {
                reach = Math.Max(reach, part.Position.Length() + sprite.Size.Length());
            }
        }
        return new SKRect(size.X / 2 - reach, size.Y / 2 - reach, size.X / 2 + reach, size.Y / 2 + reach);
    }

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        if (_data is null)
        {
            return;
        }
        Begin();
        CollectPoses();
        canvas.Translate(size.Width / 2, size.Height / 2);
        var middle = canvas.TotalMatrix;
        foreach (var (part, pose) in _poses)
        {
            DrawPart(canvas, middle, _data.Parts[part], pose, opacity);
        }
    }

    internal override void ForgetAssets() => Data = null;

    internal override void ListMissing(List<Sprite> missing)
    {
        for (int part = 0; part < _data?.Parts.Count; part++)
        {
            _data.Parts[part].Sprite?.ListIfMissing(missing);
        }
    }

    private void DrawPart(SKCanvas canvas, in SKMatrix middle, FigurePart part, in FigurePose pose, float opacity)
    {
        if (part.Sprite is not { } sprite)
        {
            return;
        }
        if (pose.Color.A <= 0 || pose.Scale.X == 0 || pose.Scale.Y == 0)
        {
            sprite.Hurry();
            return;
        }
        var place = part.Position + pose.Move;
        var matrix = Matrix3x2.CreateScale(pose.Scale) * Matrix3x2.CreateRotation(-pose.Rotation * MathF.PI / 180);
        canvas.SetMatrix(middle.PreConcat(
            new SKMatrix(matrix.M11, matrix.M21, place.X, matrix.M12, matrix.M22, -place.Y, 0, 0, 1)));
        var area = SKRect.Create(-sprite.Size.X / 2, -sprite.Size.Y / 2, sprite.Size.X, sprite.Size.Y);
        if (canvas.QuickReject(area))
        {
            // It may come into sight soon, and a large picture takes longer than a frame to fetch.
            sprite.Hurry();
            return;
        }
        if (sprite.GetImage() is not { } image)
        {
            return;
        }
        var paint = Paints.ForPicture(pose.Color * Color, Material, opacity);
        if (part.AddsLight)
        {
            paint.BlendMode = SKBlendMode.Plus;
        }
        Image.DrawSimple(canvas, area, sprite, image, paint);
    }

    /// <summary>Brings the poses up to date with what plays; without that they stay.</summary>
    private void CollectPoses()
    {
        bool isPlaying = false;
        for (int track = 0; track < _tracks.Count; track++)
        {
            if (_tracks[track] is not { Count: > 0 } queue || queue[0].Source is not { } animation)
            {
                continue;
            }
            if (!isPlaying)
            {
                isPlaying = true;
                LeavePoses(queue[0]);
                _poses.Clear();
            }
            float share = queue[0].Share;
            for (int index = 0; index < animation.Motions.Count; index++)
            {
                var motion = animation.Motions[index];
                if (!IsMovedBy(track + 1, motion.Part))
                {
                    _poses.Add((motion.Part, motion.At(share)));
                }
            }
        }
        if (isPlaying)
        {
            _blend.Apply(_data!.Parts, _poses, (float)_shown!.Age);
        }
    }

    /// <summary>Remembers how the parts stood when another animation takes over.</summary>
    private void LeavePoses(FigureTrack next)
    {
        if (_shown == next)
        {
            return;
        }
        if (_shown is not null)
        {
            _blend.Begin(_poses);
        }
        _shown = next;
    }

    private bool IsMovedBy(int firstTrack, int part)
    {
        for (int track = firstTrack; track < _tracks.Count; track++)
        {
            if (_tracks[track] is { Count: > 0 } queue && queue[0].Source is { } animation)
            {
                for (int index = 0; index < animation.Motions.Count; index++)
                {
                    if (animation.Motions[index].Part == part)
                    {
                        return true;
                    }
                }
            }
        }
        return false;
    }

    /// <summary>The settings of a figure come after its creation, so it begins when it is first needed.</summary>
    private void Begin()
    {
        if (_hasBegun || _data is null)
        {
            return;
        }
        _hasBegun = true;
        if (StartingAnimation.Length > 0 && _tracks.Count == 0)
        {
            SetAnimation(0, StartingAnimation, StartsLooping);
        }
    }

    private FigureTrack Create(string name, bool loops)
    {
        _hasBegun = true;
        var animation = _data?.Animations.GetValueOrDefault(name);
        if (animation is null)
        {
            Log.Warning($"{GameObject}: the figure {_data?.Name} has no animation {name}");
        }
        return new FigureTrack(animation, name, loops);
    }

    private List<FigureTrack> GetQueue(int track)
    {
        while (_tracks.Count <= track)
        {
            _tracks.Add(null);
        }
        return _tracks[track] ??= [];
    }

    private static void Advance(List<FigureTrack> queue, float seconds)
    {
        var current = queue[0];
        current.Advance(seconds);
        // Whoever hears of the end may have changed the queue.
        while (queue.Count > 1 && queue[0] == current && current.NextAt is { } end && current.Age >= end - 1e-4)
        {
            queue.RemoveAt(0);
            float rest = (float)(current.Age - end);
            current = queue[0];
            current.Advance(rest);
        }
    }
}
