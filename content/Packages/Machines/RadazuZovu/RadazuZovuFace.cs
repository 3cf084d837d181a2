/*
 * Hands RadazuZovuLook.Face to the shared FacePackage and adds nothing of its own.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

internal sealed class RadazuZovuFace() : FacePackage(RadazuZovuLook.Face);
