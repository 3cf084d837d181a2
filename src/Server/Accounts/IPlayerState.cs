namespace Rovav.Server.Accounts;

/// <summary>What a side game or a gift keeps about a player; he has it in <see cref="Player.StateOf{T}"/>.</summary>
public interface IPlayerState
{
    /// <summary>The word under which accounts hold it. It never changes, whatever becomes of the class's name.</summary>
    static abstract string Key { get; }
}
