namespace Rovav.Engine;

/// <summary>What an entry of a package file is. The numbers are part of the file format.</summary>
public enum AssetKind : byte
{
    Sprite = 1,
    Typeface = 2,
    PictureFont = 3,
    Template = 4,
    Figure = 5,
    Particles = 6,
    Sound = 7,
    Text = 8,
    Animator = 9,
}
