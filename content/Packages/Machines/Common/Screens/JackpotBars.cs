using Rovav.Engine;

namespace Rovav.Content.Packages.Machines;

internal static class JackpotBars
{
    /// <summary>No amount on the bar gets higher digits than the greatest.</summary>
    public static void KeepBelow(this GameObject bar, GameObject greatest)
    {
        var most = greatest.Get<Text>();
        foreach (var amount in bar.GetInChildren<Text>(includeHidden: true).Where(amount => amount != most))
        {
            amount.Greater = most;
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
