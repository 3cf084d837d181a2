/*
 * Passes the face composed in ZirorIvuzaLook on to the shared icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

internal sealed class ZirorIvuzaFace() : FacePackage(ZirorIvuzaLook.Face);
