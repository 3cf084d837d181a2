namespace Rovav.Content.Sound;

/// <summary>What plays a part of a song: a recording or a synthesised voice.</summary>
public interface IInstrument
{
    void Play(StereoSound sound, SongPart part);
}
