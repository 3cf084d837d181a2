namespace Rovav.Server.Accounts;

/// <summary>The file of the accounts can't be used. The message is for the player, and says what helps.</summary>
public sealed class AccountFileException(string message, Exception? cause = null) : IOException(message, cause);
