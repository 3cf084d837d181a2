namespace Rovav.Desktop;

/// <summary>Why the game can't run, and what helps, in a sentence for the player.</summary>
internal sealed class StartException(string message) : Exception(message);
