namespace VELKRovav.zividazarezez;

/// <summary>Three scatters win, or two in a free game with that award. The last reel has none.</summary>
public class ZividazArezezRotationHelper : RotationUnitHelper02
{
    public override int GetLeastCount() =>
        ThemeSession.Instance.IsFreeSpin() && StoredPicks.Awards.Contains(ChilliAwards.Retrigger) ? 2 : 3;

    public override bool IsColumnNeverSpeedUp(int column) => column == 4;
}
