/// <summary>What to do with a component of the same class that is already there.</summary>
public enum AddComponentType
{
    OnlyOne = 0,
    Replace = 1,
    Add = 2,
}
