/*
 * Makes a moving poster from the face that VederErudLook supplies.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VederErud;

internal sealed class VederErudPoster() : MovingPoster(VederErudLook.Face);
