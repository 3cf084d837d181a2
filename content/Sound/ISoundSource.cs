namespace Rovav.Content.Sound;

/// <summary>An effect or a song of a .snd file.</summary>
public interface ISoundSource
{
    /// <summary>Music is long, so it is compressed more.</summary>
    bool IsMusic { get; }

    StereoSound Render();
}
