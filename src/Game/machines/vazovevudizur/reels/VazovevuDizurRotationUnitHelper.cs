namespace VELKRovav.vazovevudizur;

/// <summary>The last column never builds tension.</summary>
public class VazovevuDizurRotationUnitHelper : RotationUnitHelper02
{
    public override bool IsColumnNeverSpeedUp(int column) => column == 4;
}
