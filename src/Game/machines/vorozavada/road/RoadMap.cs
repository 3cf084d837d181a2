using System.Collections;
using System.Numerics;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>
/// The map of the road. It is made anew each time, so that it never shows the lights of an earlier pass.
/// </summary>
public sealed class RoadMap : Component
{
    private const float DropHeight = 1500;
    private const float DropSeconds = .5f;

    /// <summary>The places of the super games, with the colours of their fireworks.</summary>
    private static readonly (string Place, string Color)[] SuperPoints =
        [("2Xto5X1", "green"), ("2Xto10X1", "blue"), ("3Xto25X1", "pink"), ("5Xto100X1", "red")];

    private static VoroZavadaMiniGame Progress => VoroZavadaMiniGame.Instance!;

    private IReadOnlyList<GameObject> Lights => GameObject.Part("lightgroup").Children;

    private IReadOnlyList<GameObject> Lines => GameObject.Part("linegroup").Children;

    public static RoadMap? Open() => Create("map", PlayBarUIController.Instance?.TopView, "mapCollect")?.Add<RoadMap>();

    /// <summary>The map of a full bar comes down from above, and the player can't close it.</summary>
    public void Drop()
    {
        GameObject.Find("close")?.Active = false;
        var board = GameObject.Part("bg");
        board.Position = new Vector2(0, DropHeight);
        board.MoveTo(Vector2.Zero, DropSeconds);
    }

    /// <summary>Lights the step that has just been taken.</summary>
    public IEnumerator FilledShowMapPath()
    {
        int index = Progress.GameFinished - 1;
        Lines[index].Active = true;
        PlaySound("map_enter_next_grid");
        yield return Wait.Seconds(.15f);
        Lights[index].Active = true;
        if (Progress.IsReady_SuperGame())
        {
            var (name, color) = SuperPoints[Progress.GetSuperGamePoint() - 1];
            var place = GameObject.Find("supergamepoint")?.Find(name);
            AddParticle($"map_{color}_firework", place);
            AddParticle($"map_{color}", place);
        }
        else
        {
            SymbolAnimationBuilder.BuildSpineAnimation(Lights[index].Get<Image>(), "animation", removeMask: true)?.Play(
                .5f, 0, 1);
            AddParticle("map_yuanbao", Lights[index]);
        }
    }

    protected override void OnCreate()
    {
        PlaySound("map_open", GameObject);
        foreach (var (index, (light, line)) in Lights.Zip(Lines).Index())
        {
            light.Active = line.Active = index < Progress.GameFinished;
        }
    }
}
