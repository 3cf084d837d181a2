/*
 * Hands the look's Face to FacePackage, which does the work.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

internal sealed class VadavIdezaFace() : FacePackage(VadavIdezaLook.Face);
