namespace VELKRovav.zedazazovar;

/// <summary>What a held symbol pays or opens.</summary>
public enum FeatureType
{
    money = 0,
    mini = 1,
    minor = 2,
    major = 3,
    angel = 4,

    /// <summary>The air hostess.</summary>
    cc = 5,
    teacher = 6,
    conjuror = 7,
}
