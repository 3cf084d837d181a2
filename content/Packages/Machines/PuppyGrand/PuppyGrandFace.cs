/*
 * Wraps PuppyGrandLook.Face in a FacePackage and adds nothing of its own.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

internal sealed class PuppyGrandFace() : FacePackage(PuppyGrandLook.Face);
