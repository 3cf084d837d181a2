using System.Collections;
using VELKAss;
using VELKModel;
using VELKPopup.checkcoins;
using VELKRovav;

namespace VELKPS.bingogame;

// This part opens and closes the board.
public sealed partial class BingoGameManager
{
    private const string label = "Bingo";
    private const int BoardOrder = 3500;

    /// <summary>Seconds that the opening waits for the server's state before it gives up.</summary>
    private const float StatePatience = 20;

    /// <summary>Seconds that the window may take to turn back before the spinner shows.</summary>
    private const float TurnPatience = .3f;

    private AssetDownload? downloader;
    private BingoUIManager? _board;
    private Routine? _opening;
    private Routine? _closing;

    public BingoUIManager? bingoUiManager => _board.OrNull();

    /// <summary>The board is open, or on its way in or out.</summary>
    public bool IsOpen => bingoUiManager is not null || _opening is { IsDone: false } || _closing is { IsDone: false };

    private static bool IsInLobby => Scenes.CurrentName == SceneNames.Lobby;

    private static bool IsOverPortrait => !IsInLobby && ThemeManager.current_theme?.IsVertical() == true;

    /// <summary>A routine that opens the board over the scene and ends when it is gone again.</summary>
    public static IEnumerator Visit()
    {
        if (Instance is { } manager && Scenes.Find("TopView") is { } topView)
        {
            manager.EnterGame(topView);
            yield return Wait.While(() => manager != null && manager.IsOpen);
        }
    }

    public override void DownLoadRes() => downloader = ResourcesLoaderPool.BingoGame?.DownloadDependenciesAsync(label);

    public void EnterGame(GameObject parent)
    {
        if (!IsOpen)
        {
            _opening = StartRoutine(SwithRotation(parent));
        }
    }

    public void DestoryUIManager()
    {
        if (bingoUiManager is { } board && _closing is not { IsDone: false })
        {
            _closing = StartRoutine(ExitGame(board));
        }
    }

    protected override void OnDestroy() => ReleaseRes();

    private static void ReleaseRes()
    {
        ResourcesLoaderPool.BingoGame?.ReleaseAll();
        ResourcesLoaderPool.BingoGame = null;
    }

    private void OpenLoadingImage() => LoadingImage.Open(false, 100);

    private IEnumerator SwithRotation(GameObject parent)
    {
        OpenMachine.SetPopupState(true);
        LoadingImage.Open(false, 20);
        double latest = Time.RealNow + StatePatience;
        bool IsWaiting() => _isAsking && Time.RealNow < latest;
        // A late reply from the visit before would be applied on top of a state that already includes it.
        while (IsWaiting())
        {
            yield return null;
        }
        // The season, the ranking and the prizes may have moved on since the start, and a draw may have been left open.
        FetchState();
        var loader = ResourcesLoaderPool.BingoGame ??= new(["bingo", "ranking", "buy_panel"]);
        var size = loader.GetDownloadSizeAsync(label);
        yield return size;
        if (size.Result > 0)
        {
            DownLoadRes();
            yield return downloader;
        }
        var template = loader.LoadAssetAsync<Template>(BingoGame.bingoGame);
        yield return template;
        yield return Wait.While(IsWaiting);
        LoadingImage.Close();
        if (template.Result is null || _isAsking || bingoData is null || parent == null)
        {
            PlatformHelper.GetPlatformHelper().Toast("Bingo can't be opened now. Please try again.");
            OpenMachine.SetPopupState(false);
            ReleaseRes();
            yield break;
        }
        yield return ScreenTurn.To(portrait: false);
        Build(template.Result.Instantiate(parent));
    }

    private void Build(GameObject bingoObject)
    {
        UGUIOrder.AddUGUIOrder(bingoObject).SetOrder(BoardOrder);
        bingoObject.Add<MachineHold>();
        _board = bingoObject.Add<BingoUIManager>();
        _board.event_Spinclick += ReduceBallLeft;
        _board.event_PlayBallAnimationFinished += _ => FinishDraw();
        _board.event_OpenBox += FinishDraw;
        _board.event_BingoAnimationFinished += FinshAnimation;
        _board.ShiPei();
        _board.Init();
        if (IsAnythingDue())
        {
            _board.BeginDraw();
        }
    }

    private IEnumerator ExitGame(BingoUIManager board)
    {
        if (IsOverPortrait)
        {
            // The board stays until the window has turned, so that the machine is never seen in the wrong shape.
            CallLater(OpenLoadingImage, TurnPatience);
            yield return ScreenTurn.To(portrait: true);
            Scenes.FindComponent<DragUI>()?.ResetPos();
            CancelCalls(nameof(OpenLoadingImage));
            LoadingImage.Close();
        }
        board.OrNull()?.GameObject.DestroyNow();
        OpenMachine.SetPopupState(false);
        // A machine may hold a win that it hasn't shown yet; it checks the coins with its next spin.
        if (IsInLobby)
        {
            CheckCoinsPop.CheckFrontCoins();
        }
        yield return null;
        yield return null;
        ReleaseRes();
    }

    // The game doesn't use what follows; the names are given.

    public override float GetDownLoadProcess() => downloader?.Progress ?? 0;
}
