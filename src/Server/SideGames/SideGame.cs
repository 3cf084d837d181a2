using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames;

/// <summary>
/// A game, a promotion or a gift beside the machines. Every class derived from this one is found by itself. It has no
/// fields that change: what it knows of a player is in <see cref="Player.StateOf{T}"/>, and is saved with him.
/// </summary>
public abstract class SideGame
{
    /// <summary>
    /// The word that everything of the game is called by, also for <see cref="SideGameSet.Only"/>. A gift has none: it
    /// is there at every level, whichever games are switched on.
    /// </summary>
    public virtual string? Name => null;

    /// <summary>Its key in "unlock_levels".</summary>
    public virtual string? UnlockKey => Name;

    public virtual int UnlockLevel => 1;

    /// <summary>
    /// They are answered even while the game is locked or switched off, since the client asks for its state at every
    /// start. Wrap the others in <see cref="WhenOpen"/>.
    /// </summary>
    public virtual IEnumerable<(string Name, Command Command)> Commands => [];

    /// <summary>What the store sells for it. Its confirming command calls <see cref="ShopCommands.Credit"/>.</summary>
    public virtual IEnumerable<Shop.Product> Goods => [];

    /// <summary>
    /// What the play tool's "set" may change, by name. A senseless value throws an <see cref="ArgumentException"/> or a
    /// <see cref="FormatException"/>.
    /// </summary>
    public virtual IEnumerable<(string Name, Action<Call, string> Set)> Settings => [];

    /// <summary>Whether it is switched on and the player has its level.</summary>
    public bool IsOpen(Call call) => call.Options.SideGames.Contains(this) && call.Player.Level >= UnlockLevel;

    /// <summary>
    /// Adds to the start-up configuration, at every level. A gift's part grows with the player, so each profile repeats
    /// it. Nothing is saved afterwards.
    /// </summary>
    public virtual void Configure(Call call, JsonObject configuration)
    {
    }

    /// <summary>Adds to the profile, at every level. Nothing is saved afterwards.</summary>
    public virtual void Describe(Call call, JsonObject profile)
    {
    }

    /// <summary>A message that stands in his inbox as long as it holds good; null for none.</summary>
    public virtual InboxMessage? Invite(Call call) => null;

    /// <summary>Adds to the shop's list, and the game is open to the player. Nothing is saved afterwards.</summary>
    public virtual void Stock(Call call, JsonObject shelves)
    {
    }

    /// <summary>The player has signed in, and the game is open to him.</summary>
    public virtual void SignIn(Call call)
    {
    }

    /// <summary>
    /// The player looks into his inbox, and the game is open to him: what it owes him after its end must lie there. A
    /// gift is also asked with each request.
    /// </summary>
    public virtual void Deliver(Call call)
    {
    }

    /// <summary>The player has entered a machine, and the game is open to him.</summary>
    public virtual void Enter(Call call, string machine, JsonObject reply)
    {
    }

    /// <summary>A spin was played and booked, and the game is open to the player.</summary>
    public virtual void Hear(Call call, HeardSpin spin)
    {
    }

    /// <summary>A choice or a pick on a machine has won coins, and the game is open to the player.</summary>
    public virtual void HearPrize(Call call, HeardPrize prize)
    {
    }

    /// <summary>The coins of a purchase were credited, and the game is open to the player.</summary>
    public virtual void HearPurchase(Call call, Shop.Product product, Order order, JsonObject reply)
    {
    }

    /// <summary>A command that changes the player, and is refused while the game isn't open to him.</summary>
    protected Command WhenOpen(Func<Call, Reply> answer) => new(
        call => IsOpen(call) ? answer(call) : Reply.Refusal(ReplyCode.Unavailable, "This is not open yet."),
        Changes: true);
}
