/*
 * Passes the face from the look class, with bomb, miner and geode, to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.DizeDerur;

internal sealed class DizeDerurFace() : FacePackage(DizeDerurLook.Face);
