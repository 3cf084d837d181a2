/*
 * Turns the name of an instrument or a drum into the numbers by which Sampler asks for it. Find
 * searches the instruments first and then the drums, and the place of a word in its list decides
 * its number. SongReader also looks for parts of these names, such as 'bass' or 'snare', to choose
 * a default octave or volume, so a new spelling can change how a part sounds.
 */
using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>The names of General MIDI's instruments and drums, in lower case and with hyphens.</summary>
internal static class GeneralMidi
{
    private const int FirstDrumKey = 35;

    /// <summary>
    /// The order is the data: a word's place, counted from 0, is its program, so violin is 40. A
    /// word put in or left out would shift all that follow; line breaks mean nothing.
    /// </summary>
    private static readonly string[] Instruments = Words("""
        acoustic-grand-piano bright-acoustic-piano electric-grand-piano honky-tonk-piano
        electric-piano-1 electric-piano-2 harpsichord clavinet
        celesta glockenspiel music-box vibraphone marimba xylophone tubular-bells dulcimer
        drawbar-organ percussive-organ rock-organ church-organ reed-organ accordion harmonica tango-accordion
        acoustic-guitar-nylon acoustic-guitar-steel electric-guitar-jazz electric-guitar-clean
        electric-guitar-muted overdriven-guitar distortion-guitar guitar-harmonics
        acoustic-bass electric-bass-finger electric-bass-pick fretless-bass
        slap-bass-1 slap-bass-2 synth-bass-1 synth-bass-2
        violin viola cello contrabass tremolo-strings pizzicato-strings orchestral-harp timpani
        string-ensemble-1 string-ensemble-2 synth-strings-1 synth-strings-2
        choir-aahs voice-oohs synth-voice orchestra-hit
        trumpet trombone tuba muted-trumpet french-horn brass-section synth-brass-1 synth-brass-2
        soprano-sax alto-sax tenor-sax baritone-sax oboe english-horn bassoon clarinet
        piccolo flute recorder pan-flute blown-bottle shakuhachi whistle ocarina
        lead-square lead-sawtooth lead-calliope lead-chiff lead-charang lead-voice lead-fifths lead-bass
        pad-new-age pad-warm pad-polysynth pad-choir pad-bowed pad-metallic pad-halo pad-sweep
        fx-rain fx-soundtrack fx-crystal fx-atmosphere fx-brightness fx-goblins fx-echoes fx-sci-fi
        sitar banjo shamisen koto kalimba bagpipe fiddle shanai
        tinkle-bell agogo steel-drums woodblock taiko-drum melodic-tom synth-drum reverse-cymbal
        guitar-fret-noise breath-noise seashore bird-tweet telephone-ring helicopter applause gunshot
        """);

    /// <summary>
    /// Each place counts up from FirstDrumKey: acoustic-snare is the fourth word, so its key is 35
    /// + 3 = 38.
    /// </summary>
    private static readonly string[] Drums = Words("""
        acoustic-bass-drum bass-drum side-stick acoustic-snare hand-clap electric-snare low-floor-tom closed-hi-hat
        high-floor-tom pedal-hi-hat low-tom open-hi-hat low-mid-tom hi-mid-tom crash-cymbal high-tom ride-cymbal
        chinese-cymbal ride-bell tambourine splash-cymbal cowbell crash-cymbal-2 vibraslap ride-cymbal-2 hi-bongo
        low-bongo mute-hi-conga open-hi-conga low-conga high-timbale low-timbale high-agogo low-agogo cabasa maracas
        short-whistle long-whistle short-guiro long-guiro claves hi-wood-block low-wood-block mute-cuica open-cuica
        mute-triangle open-triangle shaker jingle-bell bell-tree castanets mute-surdo open-surdo
        """);

    private static readonly Dictionary<string, int> Kits = new()
    {
        ["standard"] = 0, ["room"] = 8, ["power"] = 16, ["electronic"] = 24, ["jazz"] = 32, ["brush"] = 40,
        ["orchestra"] = 48,
    };

    /// <param name="kit">Counts for drums only.</param>
    public static RecordedInstrument Find(string name, string kit)
    {
        // IndexOf gives -1 for a name that isn't in the list, which sends the search on to the
        // drums. For an instrument the kit isn't even checked.
        if (Array.IndexOf(Instruments, name) is >= 0 and int program)
        {
            return new RecordedInstrument(name, program, null);
        }
        if (Array.IndexOf(Drums, name) is not (>= 0 and int drum))
        {
            throw Names.Unknown("instrument", name, [.. Instruments, .. Drums]);
        }
        // A drum's program is its kit and its key picks the drum: closed-hi-hat in the jazz kit
        // becomes program 32, key 42.
        return Kits.TryGetValue(kit, out int number)
            ? new RecordedInstrument(name, number, FirstDrumKey + drum)
            : throw Names.Unknown("kit", kit, Kits.Keys);
    }

    private static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
