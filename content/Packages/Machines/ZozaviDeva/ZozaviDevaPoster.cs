/*
 * Gives the shared moving poster this machine's face from ZozaviDevaLook.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZozaviDeva;

internal sealed class ZozaviDevaPoster() : MovingPoster(ZozaviDevaLook.Face);
