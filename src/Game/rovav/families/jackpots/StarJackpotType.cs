namespace VELKRovav;

/// <summary>The names are a part of the stored keys.</summary>
public enum StarJackpotType
{
    NONE = 0,
    super_9 = 1,
    super_8 = 2,
    super_7 = 3,
    super_6 = 4,
    super_5 = 5,
    classic_5 = 6,
    classic_4 = 7,
    classic_3 = 8,
    classic_2 = 9,
    classic_1 = 10,
}
