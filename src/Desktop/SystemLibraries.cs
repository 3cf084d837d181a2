using System.Runtime.InteropServices;

namespace Rovav.Desktop;

/// <summary>What the game needs from Linux itself. Other systems always have it.</summary>
internal static class SystemLibraries
{
    private static readonly Library Ssl = new("libssl", "openssl",
        "libssl.so.3", "libssl.so.1.1", "libssl.so.1.0.2", "libssl.so.1.0.0", "libssl.so.10",
        "libssl.so." + Environment.GetEnvironmentVariable("DOTNET_OPENSSL_VERSION_OVERRIDE"));

    private static readonly Library OpenGL = new("libGL", "libgl1", "libGL.so.1");

    /// <summary>Where libGL is missing, these two together do as well.</summary>
    private static readonly Library[] InsteadOfOpenGL =
        [new("libEGL", "libegl1", "libEGL.so.1"), new("libOpenGL", "libopengl0", "libOpenGL.so.0")];

    private static readonly Library[] Display =
        [new("libX11", "libx11-6", "libX11.so.6"), new("libXext", "libxext6", "libXext.so.6")];

    /// <summary>SDL's own message box crashes without it. Everything else does without.</summary>
    private static readonly Library Screens = new("libXrandr", "libxrandr2", "libXrandr.so.2");

    /// <param name="Package">What Debian and Ubuntu call it.</param>
    /// <param name="Files">Any of them will do.</param>
    private sealed record Library(string Name, string Package, params string[] Files)
    {
        public bool IsMissing => !Files.Any(file => NativeLibrary.TryLoad(file, out _));
    }

    public static bool CanShowBox => !OperatingSystem.IsLinux() || !Screens.IsMissing;

    public static bool NeedsEgl => OperatingSystem.IsLinux() && OpenGL.IsMissing;

    /// <summary>Everything that is missing, in a sentence for the player; null if there is all.</summary>
    public static string? Problem
    {
        get
        {
            if (!OperatingSystem.IsLinux())
            {
                return null;
            }
            bool hasDisplay = !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
            bool canUseEgl = !InsteadOfOpenGL.Any(library => library.IsMissing);
            Library[] needed = !hasDisplay ? [Ssl] : canUseEgl ? [Ssl, .. Display] : [Ssl, .. Display, OpenGL];
            var missing = needed.Where(library => library.IsMissing).ToArray();
            return missing.Length == 0
                ? null
                : $"The game can't run without {List(", ", library => library.Name)}: please install what is missing "
                    + $"(on Debian and Ubuntu: apt install {List(" ", library => library.Package)}).";

            string List(string separator, Func<Library, string> name) => string.Join(separator, missing.Select(name));
        }
    }

    /// <summary>.NET ends the program without help when it first needs libssl, so that one is looked for at the start.</summary>
    /// <exception cref="StartException">It is missing.</exception>
    public static void Check()
    {
        if (OperatingSystem.IsLinux() && Ssl.IsMissing)
        {
            throw new StartException(Problem!);
        }
    }
}
