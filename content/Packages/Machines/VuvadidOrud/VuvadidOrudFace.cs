/*
 * Passes the face defined in VuvadidOrudLook on to its base class.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

internal sealed class VuvadidOrudFace() : FacePackage(VuvadidOrudLook.Face);
