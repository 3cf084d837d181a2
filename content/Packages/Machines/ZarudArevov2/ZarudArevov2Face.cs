/*
 * Passes the face defined in ZarudArevov2Look on to FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

internal sealed class ZarudArevov2Face() : FacePackage(ZarudArevov2Look.Face);
