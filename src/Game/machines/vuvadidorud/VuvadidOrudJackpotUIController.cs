using Rovav.Engine;

namespace VELKRovav.vuvadidorud;

/// <summary>A bar whose long amounts are written smaller.</summary>
public class VuvadidOrudJackpotUIController : JackpotMeterBar
{
    private const float SmallerByCharacter = .05f;

    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        ChangeBet();
    }

    private void ChangeBet()
    {
        foreach (var (label, longest) in ((Text?, int)[])[(grand_text, 17), (major_text, 15), (minor_text, 14),
            (mini_text, 13)])
        {
            if (label is not null)
            {
                int excess = Math.Max(0, label.Value.Length - longest);
                label.GameObject.Scale = new System.Numerics.Vector2(1 - SmallerByCharacter * excess);
            }
        }
    }
}
