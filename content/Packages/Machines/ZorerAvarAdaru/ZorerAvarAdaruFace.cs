/*
 * Publishes the face defined in ZorerAvarAdaruLook as its own package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

internal sealed class ZorerAvarAdaruFace() : FacePackage(ZorerAvarAdaruLook.Face);
