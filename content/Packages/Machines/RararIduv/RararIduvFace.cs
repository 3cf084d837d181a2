/*
 * Passes the face that RararIduvLook assembles to FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RararIduv;

internal sealed class RararIduvFace() : FacePackage(RararIduvLook.Face);
