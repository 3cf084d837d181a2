using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <param name="Answer">Answers the request and changes the player, who is saved afterwards.</param>
/// <param name="Changes">
/// Whether it changes anything. If so, a resent request is given the first answer again, and nothing happens twice.
/// </param>
public sealed record Command(Func<Call, Reply> Answer, bool Changes);
