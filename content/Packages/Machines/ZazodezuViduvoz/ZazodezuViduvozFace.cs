/*
 * Hands the machine's Face from ZazodezuViduvozLook to FacePackage to be packaged.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed class ZazodezuViduvozFace() : FacePackage(ZazodezuViduvozLook.Face);
