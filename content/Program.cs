using Rovav.Content.Sheets;
using Rovav.Content.Sound;

const string usage = """
    dotnet run -- sheet symbols FOLDER        symbols of every machine, large and small
    dotnet run -- sheet screens FOLDER        mock screens, landscape and portrait
    dotnet run -- sheet animations FOLDER     film strips
    dotnet run -- sheet numbers FOLDER        number fonts and their glyph tables
    dotnet run -- sheet interface FOLDER      buttons, boards, wheel, coins and gems
    dotnet run -- sheet all FOLDER            all of these
    dotnet run -- sheet icons FOLDER WORD...  icons whose names contain a word
    dotnet run -- sounds FOLDER               effects and music
    """;

switch (args)
{
    case ["sheet", "icons", var folder, _, ..]:
        Write(folder, sheets => sheets.WriteIcons(args[3..]));
        return 0;
    case ["sheet", var name, var folder] when FindSheet(name) is { } write:
        Write(folder, write);
        return 0;
    case ["sounds", var folder]:
        Directory.CreateDirectory(folder);
        SoundExporter.Export(folder);
        return 0;
    default:
        Console.Error.WriteLine(usage);
        return 1;
}

static void Write(string folder, Action<SheetWriter> write)
{
    Directory.CreateDirectory(folder);
    var sheets = new SheetWriter(folder);
    write(sheets);
}

static Action<SheetWriter>? FindSheet(string name) => name switch
{
    "symbols" => sheets => sheets.WriteSymbols(),
    "screens" => sheets => sheets.WriteScreens(),
    "animations" => sheets => sheets.WriteAnimations(),
    "numbers" => sheets => sheets.WriteNumbers(),
    "interface" => sheets => sheets.WriteInterface(),
    "all" => sheets => sheets.WriteAll(),
    _ => null,
};
