/*
 * Hands the finished face from ZerorIzideLook to FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

internal sealed class ZerorIzideFace() : FacePackage(ZerorIzideLook.Face);
