namespace Rovav.Content.Packages.GameBase;

/// <summary>The effect around a reward.</summary>
internal sealed class Effects() : Package("GameBase")
{
    protected override void Build() =>
        ClaimCoins("publicbase__particles__prefabs__meiridenglu_lingqujieguo");
}
