/*
 * Hands the face defined in RirEvivLook to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RirEviv;

internal sealed class RirEvivFace() : FacePackage(RirEvivLook.Face);
