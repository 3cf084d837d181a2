using System.Text.Json;
using Rovav.Server.Machines;

namespace Rovav.Play;

/// <summary>What a tour has learnt about the resting machine. It outlives a kill in the player's folder.</summary>
/// <param name="Standing">See <see cref="Player.Standing"/>.</param>
/// <param name="Scenery">How many objects of each path were seen.</param>
/// <param name="Bet">The bet that the outcome is played at.</param>
/// <param name="OtherBet">Another one that the player can afford.</param>
/// <param name="Outcome">As the server has given it.</param>
internal sealed record TourNotes(
    HashSet<string> Standing, Dictionary<string, int> Scenery, long Bet, long OtherBet,
    WishReport? Outcome)
{
    private const string FileName = "tour.json";

    public static TourNotes Read(string folder) =>
        JsonSerializer.Deserialize<TourNotes>(File.ReadAllText(Path.Combine(folder, FileName)))!;

    public void Write(string folder) =>
        File.WriteAllText(Path.Combine(folder, FileName), JsonSerializer.Serialize(this));
}
