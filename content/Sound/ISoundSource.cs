namespace Rovav.Content.Sound;

/// <summary>A named entry of a .snd file.</summary>
public interface ISoundSource
{
    string Name { get; }

    /// <summary>Music is long, so it is shipped compressed; effects must start at once.</summary>
    bool IsMusic { get; }

    StereoSound Render();
}
