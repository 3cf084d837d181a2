namespace Rovav.Content.Packages.GameBase;

/// <summary>Effects around rewards and new levels.</summary>
internal sealed class Effects() : Package("GameBase")
{
    protected override void Build()
    {
        Effect("publicbase__particles__prefabs__meiridenglu_lingqujieguo", Burst("#ffb040"), CoinFountain());
        Effect("publicbase__particles__prefabs__guangxian_levelup", Burst("#ffe080", 60), Glitter(420, 160));
        Effect("publicbase__particles__prefabs__paopao", Glitter(300, 80));
    }
}
