using System.Runtime.CompilerServices;
using Rovav.Content.Packages.Machines.Bowl;
using Rovav.Engine;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>What the parts of the machine's package share.</summary>
internal abstract class ZorerAvarAdaruPackage([CallerFilePath] string file = "") : BowlPackage("ZorerAvarAdaru", ZorerAvarAdaruLook.Base, file)
{
    protected const string Pictures = "rovav__zoreravaradaru__base__";

    /// <summary>Coins with a paw that are thrown up and fall again.</summary>
    protected ParticleData PawCoins(int count, float speed = 800, bool loops = false) =>
        Fountain(Sprite(Texture("small_coin"), 64, 64, Coins.Paw), count, speed, loops);
}
