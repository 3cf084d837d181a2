/*
 * Makes the machine's icon from the description in VozaViruLook.Face.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VozaViru;

internal sealed class VozaViruFace() : FacePackage(VozaViruLook.Face);
