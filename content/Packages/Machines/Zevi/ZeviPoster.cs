/*
 * Builds the moving poster from ZeviLook.Face and adds nothing.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.Zevi;

internal sealed class ZeviPoster() : MovingPoster(ZeviLook.Face);
