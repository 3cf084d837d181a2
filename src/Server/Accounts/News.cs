namespace Rovav.Server.Accounts;

/// <summary>Something that happened where the player may not have been looking.</summary>
/// <param name="Title">What has happened, in capitals.</param>
/// <param name="Text">What that means for him. Not shown with coins.</param>
/// <param name="Coins">What has come to his inbox with it.</param>
/// <param name="Game">The side game whose new round tells it as well, so that the client may leave it out.</param>
public sealed record News(string Title, string Text = "", long Coins = 0, string? Game = null);
