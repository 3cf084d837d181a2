namespace VELKRovav.vuvadidorud;

/// <summary>What the free game has won: the number of spins grows while the coins appear.</summary>
public class VuvadidOrudFreeStatement : LinkFreeSpinEnd
{
    public override void Init()
    {
        base.Init();
        VuvadidOrudPanel.Raise(Body!);
        VuvadidOrudPanel.Grow(Body!, "text_4");
        VuvadidOrudPanel.FadeIn(Body!, "text_3");
    }
}
