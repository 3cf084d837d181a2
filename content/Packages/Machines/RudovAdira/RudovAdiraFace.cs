/*
 * Passes the face made in RudovAdiraLook on to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RudovAdira;

internal sealed class RudovAdiraFace() : FacePackage(RudovAdiraLook.Face);
