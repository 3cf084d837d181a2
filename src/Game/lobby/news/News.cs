namespace VELKFunction.Lobby;

/// <summary>Something that has happened where the player wasn't looking.</summary>
/// <param name="Text">What that means for him. Not told with coins.</param>
/// <param name="Coins">What has come to his inbox with it.</param>
/// <param name="Game">The side game whose new round tells it as well; null for other news.</param>
public sealed record News(string Title, string Text, long Coins = 0, string? Game = null);
