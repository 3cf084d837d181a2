using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A figure of several parts moved by named animations, on one or more tracks; later tracks win.</summary>
public class Figure : Graphic
{
    public FigureData? Data { get; set; }

    /// <summary>Played, looping if <see cref="StartsLooping"/>, when the figure first shows.</summary>
    public string StartingAnimation { get; set; } = "";

    public bool StartsLooping { get; set; }

    public bool IsFrozen { get; set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Replaces what the track plays.</summary>
    public FigureTrack SetAnimation(int track, string name, bool loop) => throw new NotImplementedException();

    /// <summary>Plays after what the track plays now; a delay of 0 means when that ends.</summary>
    public FigureTrack AddAnimation(int track, string name, bool loop, float delay = 0) =>
        throw new NotImplementedException();

    public FigureTrack? GetTrack(int track) => throw new NotImplementedException();

    public void ClearTracks() => throw new NotImplementedException();

    public void SetToSetupPose() => throw new NotImplementedException();

    /// <summary>Seconds of a named animation; 0 when there is none.</summary>
    public float GetDuration(string name) => throw new NotImplementedException();

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
    }
}
