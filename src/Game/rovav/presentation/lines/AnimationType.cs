namespace VELKRovav;

/// <summary>What a package has under an animation's name.</summary>
public enum AnimationType
{
    NONE = 0,

    /// <summary>A figure.</summary>
    SPINE = 1,

    /// <summary>Pictures one after another.</summary>
    FRAME = 2,
}
