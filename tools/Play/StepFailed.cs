namespace Rovav.Play;

/// <summary>A step that can't be done; the message is the one line that the tool ends with.</summary>
public sealed class StepFailed(string message) : Exception(message);
