/*
 * Hands the machine's face from ZarudArevovLook to the shared FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

internal sealed class ZarudArevovFace() : FacePackage(ZarudArevovLook.Face);
