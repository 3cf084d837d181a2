namespace Rovav.Content.Sound;

/// <summary>A header of a .snd file, such as <c>song base tempo 120</c>, and the lines below it, in words.</summary>
internal sealed record Block(string Kind, string Name, string[] Header, List<string[]> Lines)
{
    /// <summary>All that it says, without comments and spacing.</summary>
    public string Text => string.Join('\n', Lines.Prepend([Kind, .. Header]).Select(words => string.Join(' ', words)));

    public static List<Block> Parse(string text)
    {
        var blocks = new List<Block>();
        foreach (string line in text.Split('\n'))
        {
            string[] words = line.Split("//")[0].Replace("|", " | ")
                .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            switch (words)
            {
                case []:
                    break;
                case ["voice", .. var header]:
                    blocks.Add(new Block("voice", "", header, []));
                    break;
                case ["sound" or "song" or "cue" or "groove", var name, .. var header] when name != "|":
                    blocks.Add(new Block(words[0], name, header, []));
                    break;
                default:
                    var block = blocks.LastOrDefault() ?? throw new FormatException($"'{line}' belongs to no sound.");
                    block.Lines.Add(words);
                    break;
            }
        }
        return blocks;
    }
}
