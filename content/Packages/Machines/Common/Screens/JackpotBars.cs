using Rovav.Engine;

namespace Rovav.Content.Packages.Machines;

internal static class JackpotBars
{
    /// <summary>No amount gets larger digits than one before it.</summary>
    /// <param name="amounts">The greatest first.</param>
    public static void Rank(params IReadOnlyList<GameObject> amounts)
    {
        foreach (var (greater, lesser) in amounts.Zip(amounts.Skip(1)))
        {
            lesser.Get<Text>()!.Greater = greater.Get<Text>();
        }
    }

    /// <summary>Keeps the amounts off what adorns the ends of their plates.</summary>
    /// <param name="room">Taken from each end.</param>
    public static void NarrowAmounts(this GameObject bar, float room, params ReadOnlySpan<string> tiers)
    {
        foreach (string tier in tiers)
        {
            var amount = bar.Part(tier + "_bg").Part(tier);
            amount.Sized(amount.Size.X - 2 * room, amount.Size.Y);
        }
    }
}
