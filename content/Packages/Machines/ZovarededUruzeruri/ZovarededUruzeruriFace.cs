/*
 * Passes the face defined in the machine's look to the base package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

internal sealed class ZovarededUruzeruriFace() : FacePackage(ZovarededUruzeruriLook.Face);
