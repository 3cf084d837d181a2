/*
 * Hands the face that RevoRarEveLook builds to the FacePackage base class.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

internal sealed class RevoRarEveFace() : FacePackage(RevoRarEveLook.Face);
