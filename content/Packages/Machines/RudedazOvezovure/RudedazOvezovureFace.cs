/*
 * Hands the Face from the machine's look to the shared icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

internal sealed class RudedazOvezovureFace() : FacePackage(RudedazOvezovureLook.Face);
