/*
 * Passes the face defined in RedevidUrozudLook on to FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

internal sealed class RedevidUrozudFace() : FacePackage(RedevidUrozudLook.Face);
