/*
 * Makes the machine's icon from the face composed in RorevUdodidLook.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

internal sealed class RorevUdodidFace() : FacePackage(RorevUdodidLook.Face);
