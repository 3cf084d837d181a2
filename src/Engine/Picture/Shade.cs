namespace Rovav.Engine;

/// <summary>
/// Darkens what lies behind a popup. It is drawn softly: the darkness comes and goes within some 0.3 seconds, also when the
/// popup opens or vanishes at once.
/// </summary>
public sealed class Shade : Image
{
}
