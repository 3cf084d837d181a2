/*
 * Rolls a multiplier in the title before the conjuror's reels spin on. WaitWithTitle changes the
 * text 40 times, .05 seconds apart, so the roll lasts about 2 seconds, and then replaces it with
 * the multiplier of the first feature result. That text is kept in _shown, from which
 * OnTitleChanged fills the second title.
 */
using System.Collections;

namespace VELKRovav.zedazazovar;

/// <summary>The conjuror rolls a multiplier for all wins of his game.</summary>
public sealed class ZedaZazovarFeatureConjuror : ZedaZazovarFeatureBase
{
    private const int Rolls = 40;
    private const float RollSeconds = .05f;

    private static readonly string[] Multipliers = ["x5", "x10", "x15", "x20", "x25", "x30"];

    private string _shown = "";

    public override string GetBGM() => "conjuror_bgm";

    public override string GetStartAnimationName() => "start";

    public override string[] GetAnimationArray() => ["loop_1", "loop_2", "loop_3"];

    protected override IEnumerator WaitWithTitle()
    {
        Show(title_center, "");
        yield return Wait.Seconds(TitleSeconds);
        int index = 0;
        for (int roll = 0; roll < Rolls; roll++)
        {
            // The step is 1 to 5 (the upper bound is exclusive, as in Random.Next), never a full
            // turn of 6, so the text changes on every roll: index 4 plus 3 gives 7 % 6 = 1, "x10".
            index = (index + Chance.Next(1, Multipliers.Length)) % Multipliers.Length;
            Show(title_center, Multipliers[index]);
            yield return Wait.Seconds(RollSeconds);
        }
        if (ZedaZazovarThemeController.Instance?.GetCurrentFeatureResult() is [ZedaZazovarSpinResult first, ..])
        {
            if (first.Multiplier >= 1)
            {
                // Stored as well as shown, because OnTitleChanged reads it later.
                Show(title_center, _shown = $"x{first.Multiplier}");
            }
            else
            {
                LumexDebug.LogError("ZedaZazovarFeatureConjuror SpinResult.Multiplier == 0");
            }
        }
        yield return Wait.Seconds(1);
    }

    /// <summary>Without a multiplier the second title only bears the conjuror's name.</summary>
    protected override void OnTitleChanged() => Show(title_2, _shown);

    private static void Show(GameObject? title, string text) => title?.Find("mult_count")?.Get<Text>()?.Value = text;
}
