/*
 * Hands the face defined in VodurudIdarizLook to the shared FacePackage.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

internal sealed class VodurudIdarizFace() : FacePackage(VodurudIdarizLook.Face);
