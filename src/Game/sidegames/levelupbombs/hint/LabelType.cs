namespace VELKRovav.levelupbombs;

/// <summary>
/// The labels of the level bar's hint. Each timer has one with its name and, next, one with its time.
/// </summary>
public enum LabelType
{
    Null,
    LevelUpBombs,
    BombsTimeLeft,
    DoubleXp,
    XpTimeLeft,
}
