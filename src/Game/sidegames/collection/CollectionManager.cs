using System.Collections;
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using VELKAss;
using VELKNet;
using VELKPS;
using VELKRovav;

namespace VELKCollection;

/// <summary>Takes in every card that the player gets, shows it, and opens the collection's screen.</summary>
public sealed class CollectionManager : PlaySystem<CollectionManager>
{
    internal const string Label = "Collection";

    private const int AskAgain = 100020;

    /// <summary>The card objects that the model has got already.</summary>
    private readonly ConditionalWeakTable<JsonNode, CardsData> _received = [];

    private AssetDownload? downLoader;
    private CollectionMainUI? _screen;
    private Routine? _opening;
    private SpinResult? _lastSpin;

    public static event Action? Event_OnCollectedCard;

    public CollectionMainUI? collectionMainUI => _screen.OrNull();

    /// <summary>
    /// Gives the player the cards and the albums' coins of a card object, once, and shows nothing. Whoever shows it
    /// later calls this when its reply comes, since a check of the coins or a new scene may come first.
    /// </summary>
    /// <param name="cards">None is fine.</param>
    public static void Receive(JsonNode? cards) => Instance?.UpdateUserCardsData(cards);

    /// <summary>Takes cards in and starts to show them, both at once.</summary>
    /// <param name="cards">None is fine.</param>
    /// <returns>A routine that waits for the last popup. The popups don't depend on it.</returns>
    public static IEnumerator CollectCard(JsonNode? cards) => CollectMoreCard([cards]);

    /// <summary>The same for several card objects, which show one after another.</summary>
    public static IEnumerator CollectMoreCard(IEnumerable<JsonNode?> list)
    {
        CardsData[] taken = [.. list.Select(cards => Instance?.TakeIn(cards)).OfType<CardsData>()];
        var showing = taken.Length == 0 ? Enumerable.Empty<Routine>() : [Instance!.StartRoutine(Present(taken))];
        return showing.GetEnumerator();
    }

    /// <summary>A routine that ends when the screen is there, or can't be opened.</summary>
    /// <param name="action">Gets the new screen.</param>
    public static IEnumerator Open(Action<CollectionMainUI>? action = null)
    {
        if (Instance is { collectionMainUI: null, _opening: not { IsDone: false } } manager)
        {
            yield return manager._opening = manager.StartRoutine(manager.Build(action));
        }
    }

    /// <summary>Shows the wild card's page, and the screen first if that is closed.</summary>
    public static void OpenWildCard()
    {
        if (Instance?.collectionMainUI is { } screen)
        {
            screen.OpenWildCards();
        }
        else
        {
            Instance?.StartRoutine(Open(opened => opened.OpenWildCards()));
        }
    }

    public override void DownLoadRes() => downLoader = Assets.Download(Label);

    public override void InitData() => MessageSender.Instance.LuckyCard(reply =>
    {
        if (reply.IsSucceed())
        {
            CollectionData.CreateInstance(reply.Data);
            return;
        }
        LumexDebug.LogError("LackyCard Msg Error");
        if (reply.Code == AskAgain)
        {
            InitData();
        }
    });

    public override IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult)
    {
        if (spinResult?.CardInfo is not JsonObject cards || !cards.ContainsKey("cards") || spinResult == _lastSpin)
        {
            return null;
        }
        _lastSpin = spinResult;
        return [Present([TakeIn(cards)!])];
    }

    /// <summary>
    /// The server's collection differs from the model, so the next showing of a page should go by the server's.
    /// </summary>
    internal static void OnRefused()
    {
        PlatformHelper.GetPlatformHelper().Toast("That didn't work. Please try again.");
        Instance?.InitData();
    }

    /// <summary>Another account's cards must not stay while the server is asked.</summary>
    protected override void OnCreate() => CollectionData.CreateInstance(null);

    private static IEnumerator Present(CardsData[] list)
    {
        var hold = list.Any(cards => cards.Cards.Count > 0) ? CollectionAssets.Hold() : null;
        yield return hold?.Loading;
        foreach (var cards in list)
        {
            var popup = CanShow() ? LuckyCardPopup.OpenCardPopup(cards) : null;
            bool wasShown = popup is not null;
            yield return Wait.While(() => popup != null);
            foreach (var (entry, prize) in cards.Finished_collections.Zip(cards.AlbumPrizes))
            {
                var full = wasShown && CanShow() ? LuckyCardAlbumFullPopup.Open(entry) : null;
                prize.Screen = full;
                yield return Wait.While(() => full != null);
            }
        }
        hold?.Release();

        bool CanShow() => hold != null && CollectionAssets.IsLoaded;
    }

    private CardsData? TakeIn(JsonNode? cards)
    {
        var data = UpdateUserCardsData(cards);
        if (data is not null)
        {
            Event_OnCollectedCard?.Invoke();
        }
        return data;
    }

    private CardsData? UpdateUserCardsData(JsonNode? cards) =>
        cards is not JsonObject ? null : _received.GetValue(cards, _ =>
    {
        var data = new CardsData(cards);
        CollectionData.Instance.CollectCard(data.Cards);
        data.GivePrizes();
        if (data.Finished_collections.Any(CardsData.IsLastAlbum))
        {
            CollectionData.Instance.ClearWildCards();
        }
        if (data.Collection_type == CardsData.TopPack)
        {
            CollectionData.Instance.SyncMachineCount(data.Top_Machines);
        }
        return data;
    });

    private IEnumerator Build(Action<CollectionMainUI>? action)
    {
        LoadingImage.Open(false, 20);
        var hold = CollectionAssets.Hold();
        yield return hold.Loading;
        bool isReady = CollectionAssets.IsLoaded && CollectionData.Instance.Albums.Count > 0;
        if (isReady && hold != null)
        {
            yield return ScreenTurn.To(portrait: false);
        }
        LoadingImage.Close();
        if (!isReady || hold == null)
        {
            hold?.Release();
            OnRefused();
            yield break;
        }
        _screen = CollectionMainUI.Create(hold);
        // A wild card has no button of its own, so one that was put aside is offered again.
        if (CollectionData.Instance.Wild_Card_Count > 0)
        {
            _screen.OpenWildCards();
        }
        action?.Invoke(_screen);
    }

    // The game doesn't use what follows; the names are given.

    public static bool IsResReady() => ResourcesLoaderPool.Collection?.IsFinished() == true;

    public override float GetDownLoadProcess() => downLoader?.Progress ?? 0;
}
