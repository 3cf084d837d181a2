/*
 * Makes the machine's icon from the face that GoldFishLook describes.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.GoldFish;

internal sealed class GoldFishFace() : FacePackage(GoldFishLook.Face);
