/*
 * Sends a light from a feature's jar to each cell in turn, and runs a landing action there when
 * the flight time is over. Both public routines hand their jar, sound and landing action to the
 * one iterator that does the flying, so nothing happens until a coroutine runs it.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.rudedazovezovure;

/// <summary>Lights that fly from a jar to cells, one after another, and leave wilds there.</summary>
internal static class WildFlights
{
    private const float FlightSeconds = .5f;
    private const float LightSeconds = 1;
    private const float AppearSeconds = .5f;

    /// <summary>The reels still turn, so a picture of a wild covers each cell until they stand.</summary>
    public static IEnumerator RandomWilds(List<Position> cells) => Fly(JarKind.RandomWilds, "addwild", cells, cell =>
    {
        var image = RovavPrefabs.NewImage(PlayBarUIControllerV2.Instance!.view_2!.Parent);
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSymbolSprite(Constants.ITEM_WILD_ID);
        image.SetNativeSize();
        image.GameObject.WorldPosition = RudedazOvezovureHelper.GetCellCenter(cell);
        RudedazOvezovureHelper.Instance!.AddWildImage(image);
    });

    public static IEnumerator MultiplierWilds(List<Position> cells) =>
        Fly(JarKind.MultiplierWilds, "wildbei", cells, cell =>
    {
        // The cell's own symbol is replaced here, so the animation has to be built on the image
        // that the replacement returns.
        var wild = RudedazOvezovureHelper.Reels.RePlaceItemImage(cell.Column, cell.Row,
            RudedazOvezovureThemeConfigData.MultiplierWild);
        SymbolAnimationBuilder.BuildSymbolAnimation(wild.Image, "wild_x2_appear", true)?.Play(AppearSeconds, 0, 1);
    });

    private static IEnumerator Fly(JarKind kind, string sound, List<Position> cells, Action<Position> arrive)
    {
        var helper = RudedazOvezovureHelper.Instance!;
        foreach (var cell in cells)
        {
            // A missing effect costs only the light and its sound: the wait and the landing below
            // still happen, so the wild comes either way.
            if (helper.ShowEffect($"{RudedazOvezovureHelper.Particles}bar_to_{kind.Color}", helper.TopView,
                LightSeconds) is { } light)
            {
                RovavSoundPlayer.Instance?.Play(sound, light);
                light.WorldPosition = CollectFeatureManager.Instance![kind].GameObject.WorldPosition;
                light.MoveWorldTo(RudedazOvezovureHelper.GetCellCenter(cell), FlightSeconds);
            }
            // This is the length of the move too, so the wild appears as its light lands, and
            // three cells take 3 × .5 = 1.5 seconds.
            yield return Wait.Seconds(FlightSeconds);
            arrive(cell);
        }
    }
}
