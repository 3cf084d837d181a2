/*
 * Adds the mermaid once the base Init has run.
 */
namespace VELKRovav.redevidurozud;

/// <summary>Announces a free game.</summary>
public class RedevidUrozudFreeSpinStart : FreeStartPopup
{
    public override void Init()
    {
        base.Init();
        MermaidOnPopup.Show(Body);
    }
}
