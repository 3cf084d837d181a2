/*
 * Hands the finished face from DuvidazOdorLook to the base class.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

internal sealed class DuvidazOdorFace() : FacePackage(DuvidazOdorLook.Face);
