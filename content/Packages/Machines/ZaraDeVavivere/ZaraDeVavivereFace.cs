/*
 * Hands the face declared in ZaraDeVavivereLook to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

internal sealed class ZaraDeVavivereFace() : FacePackage(ZaraDeVavivereLook.Face);
