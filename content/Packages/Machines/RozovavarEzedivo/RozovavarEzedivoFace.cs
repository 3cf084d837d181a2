/*
 * Registers the machine's face, drawn from RozovavarEzedivoLook.Face, as a package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

internal sealed class RozovavarEzedivoFace() : FacePackage(RozovavarEzedivoLook.Face);
