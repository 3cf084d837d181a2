/*
 * Adds the maxi label to the shared jackpot bar and scales the labels by the length of their text,
 * once the base has filled them.
 */
namespace VELKRovav.dederavere;

/// <summary>Long amounts shrink to fit their plates.</summary>
public class DederaVereJackpotUIController : JackpotMeterBar
{
    private Text? maxi_text;

    public override void InitJackpotText()
    {
        base.InitJackpotText();
        maxi_text = GetLabel(JackpotType.MAXI);
    }

    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        foreach (var label in (ReadOnlySpan<Text?>)[mini_text, minor_text, major_text, maxi_text])
        {
            JPTextScale(label, 9, .08f);
        }
        JPTextScale(grand_text, 18, .1f);
    }

    /// <summary>
    /// Each character beyond "longest" takes one step off: with 9 and .08, a text of 11 gets 1 -
    /// .08 * 2 = .84.
    /// </summary>
    private static void JPTextScale(Text? label, int longest, float step)
    {
        if (label is not null)
        {
            LabelScale.SetForAmount(label, 1 - step * Math.Max(0, label.Value.Length - longest));
        }
    }
}
