/*
 * Builds a DeviceInfo from what the platform reports, with DeviceInfo.Current filling each gap.
 * Read is the entry: it takes language and country from SDL's preferred locales and the model from
 * the registry, the kernel or a system file, depending on the platform. The helpers answer null
 * for what they can't find, and Read alone chooses the replacement.
 */
using System.Runtime.InteropServices;
using Microsoft.Win32;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>Asks the system for its language, its region and the computer's model.</summary>
internal static unsafe partial class SystemInfo
{
    /// <summary>The languages that systems are most often set to; the runtime is built without their names.</summary>
    private static readonly Dictionary<string, string> Languages = new()
    {
        ["af"] = "Afrikaans", ["ar"] = "Arabic", ["be"] = "Belarusian", ["bg"] = "Bulgarian", ["ca"] = "Catalan",
        ["cs"] = "Czech", ["da"] = "Danish", ["de"] = "German", ["el"] = "Greek", ["en"] = "English",
        ["es"] = "Spanish", ["et"] = "Estonian", ["eu"] = "Basque", ["fi"] = "Finnish", ["fr"] = "French",
        ["he"] = "Hebrew", ["hi"] = "Hindi", ["hr"] = "Croatian", ["hu"] = "Hungarian", ["id"] = "Indonesian",
        ["is"] = "Icelandic", ["it"] = "Italian", ["ja"] = "Japanese", ["ko"] = "Korean", ["lt"] = "Lithuanian",
        ["lv"] = "Latvian", ["nb"] = "Norwegian", ["nl"] = "Dutch", ["nn"] = "Norwegian", ["no"] = "Norwegian",
        ["pl"] = "Polish", ["pt"] = "Portuguese", ["ro"] = "Romanian", ["ru"] = "Russian", ["sk"] = "Slovak",
        ["sl"] = "Slovenian", ["sr"] = "Serbian", ["sv"] = "Swedish", ["th"] = "Thai", ["tr"] = "Turkish",
        ["uk"] = "Ukrainian", ["vi"] = "Vietnamese", ["zh"] = "Chinese",
    };

    public static DeviceInfo Read()
    {
        var standard = DeviceInfo.Current;
        var (language, country) = ReadLocale();
        // An empty model counts as unknown. A language code outside the table is passed on as it
        // is: "de" becomes "German", but "cy" stays "cy".
        return new DeviceInfo(
            ReadModel() is { Length: > 0 } model ? model : standard.Model,
            language is null ? standard.Language : Languages.GetValueOrDefault(language, language),
            country ?? standard.Country);
    }

    private static (string? Language, string? Country) ReadLocale()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null)
        {
            return default;
        }
        // Only the first locale counts, as the list is in order of preference. Its country may be
        // null, and an empty list leaves both null.
        var preferred = count > 0
            ? (Marshal.PtrToStringUTF8((nint)locales[0]->language), Marshal.PtrToStringUTF8((nint)locales[0]->country))
            : default;
        // Frees the list together with its strings, so both must have been copied to managed
        // strings before.
        SDL_free(locales);
        return preferred;
    }

    private static string? ReadModel()
    {
        try
        {
            if (OperatingSystem.IsWindows())
            {
                const string bios = @"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\BIOS";
                return Registry.GetValue(bios, "SystemProductName", null) as string;
            }
            if (OperatingSystem.IsMacOS())
            {
                byte* text = stackalloc byte[256];
                nint length = 256;
                // Any result but 0 is a failure, such as a name longer than the 256 bytes, and
                // gives null.
                return ReadKernelValue("hw.model", text, &length, null, 0) == 0
                    ? Marshal.PtrToStringUTF8((nint)text)
                    : null;
            }
            string[] files = ["/sys/devices/virtual/dmi/id/product_name", "/proc/device-tree/model"];
            // The query is lazy, so only the first file that exists is read. Device tree text ends
            // with a zero byte and the other with a line break, hence the trimming.
            return files.Where(File.Exists).Select(File.ReadAllText).FirstOrDefault()?.Trim('\0', '\n', ' ');
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException
            or System.Security.SecurityException)
        {
            return null;
        }
    }

    [LibraryImport("libc", EntryPoint = "sysctlbyname", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ReadKernelValue(string name, void* value, nint* length, void* change, nint changeLength);
}
