/*
 * Hands the face defined in ZividazArezezLook to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

internal sealed class ZividazArezezFace() : FacePackage(ZividazArezezLook.Face);
