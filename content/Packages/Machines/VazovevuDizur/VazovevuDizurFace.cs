/*
 * Hands the icon package the face that VazovevuDizurLook composes, unchanged.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

internal sealed class VazovevuDizurFace() : FacePackage(VazovevuDizurLook.Face);
