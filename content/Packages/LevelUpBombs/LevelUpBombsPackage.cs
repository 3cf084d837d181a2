namespace Rovav.Content.Packages.LevelUpBombs;

/// <summary>The parts that the screens of the promotion for levels, High Water Gifts, share.</summary>
internal abstract class LevelUpBombsPackage() : ScreenPackage("GameBase", "publicbase__")
{
    protected void Publish(string folder, GameObject root) =>
        Template($"publicbase__prefabs__{folder}__{root.Name}", root);

    protected GameObject Riveted(string name, float width, float height) =>
        Drawn(name, $"riveted_{width}x{height}", width, height, Waterworks.DrawPlate);
}
