/*
 * Moves one cat figure through its entrances, exits and gestures. SwitchAnimation creates the cat
 * on first use and starts one routine for the requested state. All the routines but the walk out
 * of the base game end in the idle loop of the current game. The cat changes parents between the
 * two panels and the top view, so its marked places are taken in world coordinates.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rudedazovezovure;

/// <summary>What the cat can be asked to do.</summary>
public enum CatAnimationState
{
    NORMAL_ENTRANCE = 0,
    FREE_ENTRANCE = 1,
    NORMAL_EXIT = 2,
    FREE_EXIT = 3,
    NORMAL_CLOSE_COLLECT_START_POP = 4,
    FREE_CLOSE_COLLECT_START_POP = 5,
}

/// <summary>The laboratory's cat. There is only one, which moves between the two screens and the top view.</summary>
public sealed class RudedazOvezovureCatRoleController : Component
{
    private const float EntranceSeconds = 1.333f;
    private const float GestureDelay = .5f;
    private const float GestureSeconds = 2.7f;
    private const float DoorSeconds = 1.5f;
    private const float ExitSeconds = 1.5f;

    private GameObject? cat_attach_trans;
    private Figure? cat_sg;

    public static RudedazOvezovureCatRoleController? Instance =>
        PlayBarUIControllerV2.Instance?.Get<RudedazOvezovureCatRoleController>();

    private static bool IsFree => ThemeSession.Instance.IsFreeSpin();

    private GameObject Cat => cat_attach_trans!;

    /// <summary>Starts a move. One that still runs goes on beside it.</summary>
    /// <param name="action">Runs when the cat has shut the door on the base game.</param>
    public void SwitchAnimation(CatAnimationState state, Action? action = null)
    {
        CreateCat();
        // Only NORMAL_EXIT uses the action; the other states drop it. Both gesture states fall to
        // the last arm, whose routine itself asks which game is on.
        StartRoutine(state switch
        {
            CatAnimationState.NORMAL_ENTRANCE => PlayAppear("mao_base_jinchang"),
            CatAnimationState.FREE_ENTRANCE => PlayAppear("mao_free_jinchang"),
            CatAnimationState.NORMAL_EXIT => PlayNormalToFree(action),
            CatAnimationState.FREE_EXIT => PlayFreeToNomal(),
            _ => CloseCollectStartPop(),
        });
    }

    /// <summary>A feature's panel has opened, and the cat will present it.</summary>
    public void PlayCatPassBtn() => CallLater(Present, GestureDelay);

    private void Present() =>
        SwitchAnimation(
            IsFree ? CatAnimationState.FREE_CLOSE_COLLECT_START_POP : CatAnimationState.NORMAL_CLOSE_COLLECT_START_POP);

    private void CreateCat()
    {
        // A later move finds the cat where the last one left it, with its parent and figure kept.
        if (cat_attach_trans is null)
        {
            cat_attach_trans = new GameObject("cat", GetHome(IsFree)) { WorldPosition = GetPlace("cat_left_pos") };
            cat_sg = SpineAnimation.CreateSpineItem(IsFree ? "mao_free_loop" : "mao_base_loop", Cat, true, true);
            cat_sg?.GameObject.Name = "mao";
        }
    }

    private IEnumerator PlayAppear(string walk)
    {
        Play(walk, loop: true);
        Cat.MoveTo(Vector2.Zero, EntranceSeconds);
        yield return Wait.Seconds(EntranceSeconds);
        PlayLoop();
    }

    private IEnumerator PlayNormalToFree(Action? action)
    {
        Cat.SetParent(ThemeHelper.Instance!.TopView, keepWorldPlace: true);
        Play("mao_base_jump");
        yield return Wait.Seconds(1);
        RovavSoundPlayer.Instance?.Play("catjump", GameObject);
        // The leap takes .3 of the .7 seconds waited, so the cat has landed before it shuts the
        // door.
        Cat.MoveWorldTo(GetPlace("cat_jump_pos"), .3f);
        yield return Wait.Seconds(.7f);

        Play("mao_base_guanmen");
        RovavSoundPlayer.Instance?.Play("catclosedoor", GameObject);
        yield return Wait.Seconds(DoorSeconds);
        // Comes 1 + .7 + 1.5 = 3.2 seconds after the start, while the cat is still on the top
        // view.
        action?.Invoke();
        yield return Wait.Seconds(1);

        Play("mao_base_walk", loop: true);
        // Only X changes, so the cat walks out on a level line. When it arrives, it is put under
        // the free screen's home at the left place, from where an entrance can walk it in.
        Cat.MoveWorldTo(Cat.WorldPosition with { X = GetPlace("cat_right_pos").X }, ExitSeconds).OnDone(() =>
        {
            Cat.SetParent(GetHome(isFree: true), keepWorldPlace: true);
            Cat.WorldPosition = GetPlace("cat_left_pos");
        });
    }

    private IEnumerator PlayFreeToNomal()
    {
        Play("mao_free_base");
        Cat.SetParent(GetHome(isFree: false), keepWorldPlace: true);
        yield return Wait.Seconds(1);
        PlayLoop();
    }

    private IEnumerator CloseCollectStartPop()
    {
        Play(IsFree ? "mao_free_zhang" : "mao_base_zhang");
        yield return Wait.Seconds(GestureSeconds);
        PlayLoop();
    }

    /// <summary>
    /// Asks for the game at the moment of the call, so a routine that has waited gets the loop of
    /// the game that is on by then.
    /// </summary>
    private void PlayLoop() => Play(IsFree ? "mao_free_loop" : "mao_base_loop", loop: true);

    private void Play(string animation, bool loop = false) => cat_sg?.SetAnimation(0, animation, loop);

    private GameObject GetHome(bool isFree) =>
        GameObject.Part(isFree ? "free_panel" : "normal_panel").Part("cat_parent");

    private Vector2 GetPlace(string name) => GameObject.Part(name).WorldPosition;
}
