namespace Rovav.Content.Kit;

/// <summary>
/// The form of a plate, a tile or a sign, at any size; see <see cref="Cuts"/>. The caller disposes it.
/// </summary>
public delegate SKPath Cut(SKRect box);
