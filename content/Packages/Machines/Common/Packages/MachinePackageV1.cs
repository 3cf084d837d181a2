using System.Runtime.CompilerServices;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// A machine of the older framework, whose screen the game puts together from the pictures that its configuration names.
/// </summary>
public abstract class MachinePackageV1(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackage(label, theme, file)
{
    private const string PartsEnding = "_parts";

    /// <summary>
    /// For each game "rovav__NAME__texture__GAME_" with "background", "reels" and "frame": what its configuration names as
    /// "background" (with "Background_Adaptation" 0), as the "image" of "spin_background" and as "play_frame". The title and
    /// the game's parts come with the frame, what is behind with the background.
    /// </summary>
    protected void Screens(params IReadOnlyList<MachineGame> games)
    {
        foreach (var game in games)
        {
            Games.Add(game);
            string background = Background(Texture(game.Name + "_background"), game).Name;
            string frame = ReelFrame(Texture(game.Name + "_frame"), game).Name;
            ReelGround(Texture(game.Name + "_reels"), game);
            Template(background + PartsEnding, Node("scenery").With([.. game.Behind]).Untouchable());
            Template(frame + PartsEnding, LetTouchesThrough(Node("cabinet").With(TitleSign(game)).With([.. game.Parts])));
        }
    }

    /// <summary>
    /// The template "rovav__NAME__prefabs__" with the object's name, such as the "jackpotbar" of <c>Jackpots</c> or a popup.
    /// The game moves the object itself, so only its children keep their places.
    /// </summary>
    protected void Prefab(GameObject root) => Template(PrefabKey(root.Name), root);

    /// <summary>
    /// "trigger_free" with "count" and "start", "statement_free" with "label_win" and "collect", and "extra_trigger_free"
    /// with "count". A machine whose code wants other names or more parts makes its own with <c>FeaturePopup</c>.
    /// </summary>
    /// <param name="line">What is special about the free game, in a few words.</param>
    protected void FreeGamePanels(string line)
    {
        Prefab(FeaturePopup("trigger_free", "bg", "board", 560, 360,
            Heading("heading", "FREE SPINS").At(0, 200),
            Label("count", "10", 400, 140, TextStyle.Gold.At(140)).At(0, 66),
            Line("line", line, 520).At(0, -38),
            CabinetButton("start", "START").At(0, -120)));
        Prefab(WithBeams(FeaturePopup("statement_free", "bg", "board", 560, 300,
        [
            Heading("heading", "YOU HAVE WON").At(0, 170),
            .. Amount("plate", "label_win", 38),
            CabinetButton("collect", "COLLECT").At(0, -84),
        ])));
        Prefab(MoreFreeSpins("extra_trigger_free", "count"));
    }

    internal override GameObject Show(MachineGame game)
    {
        GameObject? Copy(string key) => Assets.TryGet<Template>(key)?.Instantiate(Node("copy"));
        GameObject Part(string name)
        {
            string key = Texture($"{game.Name}_{name}");
            return Picture(name, Assets.TryGet<Sprite>(key)).With(Copy(key + PartsEnding));
        }

        return Node("screen").With(
            Part("background"),
            Node("plane").At(0, game.Layout.Y).With(
                Part("reels"), MachineScene.Reels(game.Layout, game.IsGrid), Part("frame"), Copy(PrefabKey("jackpotbar"))));
    }

    private string PrefabKey(string name) => $"rovav__{Name}__prefabs__{name}";
}
