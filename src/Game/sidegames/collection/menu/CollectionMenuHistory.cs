namespace VELKCollection;

/// <summary>The story of the shelf. Its template says all of it.</summary>
public sealed class CollectionMenuHistory : Component
{
    protected override void OnCreate() => GameObject.BindClose();
}
