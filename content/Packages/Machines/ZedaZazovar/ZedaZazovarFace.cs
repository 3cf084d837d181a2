/*
 * Hands the face defined in ZedaZazovarLook to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

internal sealed class ZedaZazovarFace() : FacePackage(ZedaZazovarLook.Face);
