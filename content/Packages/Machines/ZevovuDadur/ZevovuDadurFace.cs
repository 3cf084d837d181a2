/*
 * Hands the Face defined in ZevovuDadurLook to the base FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

internal sealed class ZevovuDadurFace() : FacePackage(ZevovuDadurLook.Face);
