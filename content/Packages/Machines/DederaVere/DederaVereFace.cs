/*
 * Offers the face from DederaVereLook as a package of its own.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.DederaVere;

internal sealed class DederaVereFace() : FacePackage(DederaVereLook.Face);
