using System.Runtime.CompilerServices;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// A machine of the older framework, whose screen the game puts together from the pictures that its configuration
/// names.
/// </summary>
public abstract partial class MachinePackageV1(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackage(label, theme, file)
{
    private const string PartsEnding = "_parts";

    /// <summary>Where the configuration of each game puts its jackpots.</summary>
    private readonly Dictionary<string, float> _jackpotsY = [];

    /// <summary>
    /// For each game "rovav__NAME__texture__GAME_" with "background", "reels" and "frame": what its configuration names
    /// as "background" (with "Background_Adaptation" 0), as the "image" of "spin_background" and as "play_frame". The
    /// title and the game's parts come with the frame, what is behind with the background.
    /// </summary>
    protected void Screens(params IReadOnlyList<MachineGame> games)
    {
        foreach (var game in games)
        {
            Backdrop(game);
            Casing(game);
            ReelGround(Texture(game.Name + "_reels"), game);
        }
    }

    /// <summary>Only the background of <see cref="Screens"/>, for games that share one.</summary>
    protected void Backdrop(MachineGame game) => Template(
        Background(Texture(game.Name + "_background"), game).Name + PartsEnding, Node("scenery").With([.. game.Behind])
            .Untouchable());

    /// <summary>Only the frame of <see cref="Screens"/>, with the title and the game's parts.</summary>
    protected void Casing(MachineGame game)
    {
        Games.Add(game);
        Template(
            ReelFrame(Texture(game.Name + "_frame"), game).Name + PartsEnding,
            LetTouchesThrough(Node("cabinet").With(TitleSign(game)).With([.. game.Parts])));
    }

    /// <summary>
    /// The key of a game's "background", "reels" or "frame", for the preview of a machine whose games share pictures.
    /// </summary>
    protected virtual string PictureOf(MachineGame game, string part) => Texture($"{game.Name}_{part}");

    /// <summary>
    /// The template "rovav__NAME__prefabs__" with the object's name, such as the "jackpotbar" of <c>Jackpots</c> or a
    /// popup. The game moves the object itself, so only its children keep their places.
    /// </summary>
    protected void Prefab(GameObject root) => Template(PrefabKey(root.Name), root);

    /// <summary>A board over a shade. The game lets the children of its "bg" pop up one after another.</summary>
    /// <param name="width">Of the field inside the frame; at most 560 in portrait.</param>
    /// <param name="parts">On the board, measured from its middle.</param>
    protected GameObject Panel(string name, float width, float height, params ReadOnlySpan<GameObject?> parts) =>
        Shade(name).With(Node("bg").With(Node("content").With(CabinetBoard("board", width, height))).With(parts));

    /// <summary>The three panels of a free game, with the names that the client's common classes look for.</summary>
    /// <param name="line">What is special about the free game, in a few words.</param>
    protected void FreeGamePanels(string line)
    {
        FreeGameTrigger(line);
        Prefab(WithBeams(WinPanel("statement_free", Heading("heading", "YOU HAVE WON"), "label_win")));
        Prefab(MoreFreeSpins("extra_trigger_free"));
    }

    /// <summary>Only the first of them: "trigger_free" with "times" and "start".</summary>
    protected void FreeGameTrigger(string line) => Prefab(Panel("trigger_free", 560, 360,
        Heading("heading", "FREE SPINS").At(0, 200),
        Label("times", "10", 400, 140, TextStyle.Gold.At(140)).At(0, 66),
        Line("line", line, 520).At(0, -38),
        CabinetButton("start", "START").At(0, -120)));

    /// <summary>A panel with an amount and the button "collect".</summary>
    /// <param name="label">The name of the amount's text.</param>
    /// <param name="note">Stands between the two, 46 units high.</param>
    protected GameObject WinPanel(string name, GameObject heading, string label, GameObject? note = null)
    {
        float half = note is null ? 150 : 180;
        return Panel(name, 560, 2 * half,
        [
            heading.At(0, half + 20),
            .. Amount("plate", label, half - 112),
            note?.At(0, -32),
            CabinetButton("collect", "COLLECT").At(0, 64 - half),
        ]);
    }

    /// <summary>The template "jackpot" and the names of its tiers, for the client's <c>JackpotPopup</c>.</summary>
    protected void JackpotPanel(params IReadOnlyList<string> tiers)
    {
        Sprite[] names = [.. tiers.Select(tier => JackpotSign($"rovav__{Name}__base__jackpot2__{tier}", tier))];
        Prefab(WithFireworks(WinPanel("jackpot", Picture("type", names[0]), "win_coins")));
    }

    internal override GameObject Show(MachineGame game)
    {
        GameObject? Copy(string key) => Assets.TryGet<Template>(key)?.Instantiate(Node("copy"));
        GameObject Part(string name)
        {
            string key = PictureOf(game, name);
            return Picture(name, Assets.TryGet<Sprite>(key)).With(Copy(key + PartsEnding));
        }

        return Node("screen").With(
            Part("background"),
            Node("plane").At(0, game.Layout.Y).With(
                Part("reels"), MachineScene.Reels(game.Layout, game.IsGrid), Part("frame"),
                Copy(PrefabKey("jackpotbar"))?.At(0, _jackpotsY.GetValueOrDefault(game.Name))));
    }

    private string PrefabKey(string name) => $"rovav__{Name}__prefabs__{name}";
}
