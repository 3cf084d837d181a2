using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>Writes what an item of a stack is worth, on the item or on the cell that has won it.</summary>
internal static class LanternRewards
{
    public const string Name = "lantern_reward";

    public static string Format(long coins) => Painter.FormatDigit((ulong)coins, false);

    public static GameObject DrawCoinsText(GameObject parent, long coins, float scale)
    {
        var label = Draw("lantern_Text", parent, scale);
        label.Position = new Vector2(0, -2);
        label.Get<Text>()!.Value = Format(coins);
        return label;
    }

    public static GameObject DrawJackPotImg(GameObject parent, string jp, float scale) =>
        Draw("lantern_" + jp.ToLowerInvariant(), parent, scale);

    private static GameObject Draw(string template, GameObject parent, float scale)
    {
        var reward = VazevurEzoviriHelper.Instance!.Show(template, parent);
        (reward.Name, reward.Scale) = (Name, new Vector2(scale));
        return reward;
    }
}
