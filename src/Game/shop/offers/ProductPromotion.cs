/*
 * Loads the popups of named offers and shows each over a dark backdrop until it is closed. Open
 * gets or creates the one instance and runs ShowAll, which waits in ShowPromotion for one popup
 * after another and stops once BuyScussed has set buyed. BuyScussed also asks the server for new
 * offers and a new profile, and the lobby reloads when both have arrived. OnCreate sets the
 * machine's popup state, so a sequence has to finish in End, which destroys the component.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;
using VELKPopup;

namespace VELKRovav.Lobby.Promotions;

/// <summary>Shows offers, one after another; a purchase ends the sequence. It goes when the sequence is over.</summary>
public sealed class ProductPromotion : Component
{
    private const int BackdropOrder = 2000;
    private const float BackdropAlpha = .8627451f;
    private const float LoadSeconds = 20;

    /// <summary>
    /// Maps an offer's name to the code that fills its popup. A popup whose name has no entry is
    /// shown as its template stands.
    /// </summary>
    private static readonly Dictionary<string, Action<GameObject>> Offers = new()
    {
        ["3MermaidOffer"] = MermaidOffer3Script.Build,
        ["MermaidOffer"] = MermaidOfferScript.Build,
        ["FirstSpecialOffer"] = FirstOneScript.Build,
        ["SpecialOffer"] = SpecialOfferScript.Build,
    };

    private static ProductPromotion? _instance;

    // False while what a purchase has changed is on its way.
    private bool isUserReceive = true;
    private bool isPromotionReceive = true;

    private GameObject? promotion_parent;
    /// <summary>
    /// Stops ShowAll after the present offer, and tells OnDestroy to leave the ThemeController
    /// alone.
    /// </summary>
    private bool buyed;

    public Promotion? currentPromotion { get; private set; }

    public bool IsChecking { get; private set; }

    /// <summary>The offer for players who haven't bought anything, or the one for all others.</summary>
    public static string FirstOffer => UserData.user.Payment_count <= 0 ? "FirstSpecialOffer" : "SpecialOffer";

    /// <summary>
    /// May create the component, which sets the popup state at once. A caller that gets a new one
    /// has to start a sequence, or nothing takes that state back.
    /// </summary>
    public static ProductPromotion GetInstance() =>
        _instance.OrNull() ?? GameManager.Instance!.GameObject.Add<ProductPromotion>();

    protected override void OnCreate()
    {
        _instance = this;
        OpenMachine.SetPopupState(true);
    }

    protected override void OnDestroy()
    {
        promotion_parent.OrNull()?.Destroy();
        // After a purchase this is left out here; NormalPurchaseConfirm calls
        // OpenMachine.SetPopupState(false) when its closing popups are done.
        if (!buyed)
        {
            ThemeController.Instance?.SetPopupState(false);
        }
        ThemeControllerV2.Instance?.SetPopupState(false);
        _instance = null;
    }

    /// <summary>Starts a sequence unless one is running, and ends with it.</summary>
    public static IEnumerator Open(params string[] names)
    {
        var manager = GetInstance();
        // While a sequence runs, the names given here are dropped and the caller just waits for
        // that sequence to end.
        if (!manager.IsChecking)
        {
            manager.StartRoutine(manager.OpenPromotions(names));
        }
        // The manager destroys itself at the end, so the wait has to stop on that as well.
        yield return Wait.While(() => manager != null && manager.IsChecking);
    }

    /// <summary>Those that there are, in the given order.</summary>
    public IEnumerator OpenPromotions(IReadOnlyList<string> names) =>
        ShowAll(names.Select(PromotionData.GetInstance().FindPromotionWithName).OfType<Promotion>());

    /// <returns>Whether it is being shown.</returns>
    public bool ShowPromotionWithName(string name, string scene)
    {
        // Refused while either reply is outstanding, and for an offer without a package, from
        // which ShowPromotion could load nothing.
        if (!isUserReceive || !isPromotionReceive
            || PromotionData.GetInstance().FindPromotionWithName(name) is not { Package: not null } promotion)
        {
            return false;
        }
        StartRoutine(ShowOne());
        return true;

        IEnumerator ShowOne()
        {
            yield return ShowPromotion(promotion);
            End();
        }
    }

    /// <summary>An offer was bought: the list, the player and the lobby may look different now.</summary>
    public void BuyScussed()
    {
        buyed = true;
        ReloadPromotionList();
    }

    public void ReloadPromotionList()
    {
        // Both flags fall before either request leaves. Otherwise the first reply could find the
        // other flag still true and reload the lobby too early.
        isUserReceive = isPromotionReceive = false;
        MessageSender.Instance.Promotion(reply => Take(reply, data =>
        {
            PromotionData.GetInstance().UpdatePromotionData(data);
            isPromotionReceive = true;
        }));
        MessageSender.Instance.Profile(reply => Take(reply, data =>
        {
            UserData.UpdateData(data);
            isUserReceive = true;
        }));
    }

    private void Take(ReceiveMessage reply, Action<JsonNode> update)
    {
        // The flag of a failed reply stays false, so the lobby is not reloaded and
        // ShowPromotionWithName refuses on this instance until a later reload succeeds.
        if (!reply.IsSucceed() || reply.Data is not { } data)
        {
            LumexDebug.LogErrorFormat("Receive Error: {0}, Cmd: {1}, Msg:{2}", reply.Code, reply.Cmd, reply.Msg);
            return;
        }
        update(data);
        // The update has just raised its own flag, so whichever reply comes second finds both
        // true.
        if (isUserReceive && isPromotionReceive)
        {
            Scenes.FindComponent<VELKFunction.Lobby.NormalLobbyScene>()?.ReloadLobby();
        }
    }

    private IEnumerator ShowAll(IEnumerable<Promotion> promotions)
    {
        (IsChecking, buyed) = (true, false);
        // Copied first, because a purchase can update the promotion list while a popup is open,
        // and the query over the names would otherwise run only step by step.
        foreach (var promotion in promotions.ToArray())
        {
            yield return ShowPromotion(promotion);
            if (buyed)
            {
                break;
            }
        }
        IsChecking = false;
        End();
    }

    private void End()
    {
        LoadingImage.Close();
        Destroy();
    }

    private IEnumerator ShowPromotion(Promotion promotion)
    {
        currentPromotion = promotion;
        if (promotion.Package is not { } package)
        {
            LumexDebug.LogWarning($"Promotion Resource Is Not Exist, Promotion = {promotion.name}");
            yield break;
        }
        // One backdrop serves the whole sequence, so the screen stays dark between two offers.
        // OnDestroy removes it.
        promotion_parent = promotion_parent.OrNull() ?? CreateBackdrop();
        LoadingImage.Open(removeMask: true, LoadSeconds);
        var loader = new ResourcesLoader(package);
        yield return loader.LoadAll();
        LoadingImage.Close();
        // Without the template the offer is passed over and the sequence goes on.
        if (loader.GetGameObject(promotion.TemplatePath)?.Instantiate(promotion_parent) is { } popup)
        {
            popup.Position = System.Numerics.Vector2.Zero;
            // Building may destroy the popup when there is nothing to sell; the wait below then
            // ends without the player.
            Offers.GetValueOrDefault(promotion.name!)?.Invoke(popup);
            popup.GetInChildren<PopUp>().FirstOrDefault()?.InitPop(false);
            yield return Wait.While(() => popup != null);
        }
        // Only after the popup has gone, since it shows art that this loader holds.
        loader.Clear();
    }

    private static GameObject CreateBackdrop()
    {
        var backdrop =
            new GameObject("promotion_parent", Scenes.Find("TopView")) { Size = new System.Numerics.Vector2(5000) };
        backdrop.Add<Image>().Color = new Color(0, 0, 0, BackdropAlpha);
        UGUIOrder.AddUGUIOrder(backdrop).SetOrder(BackdropOrder);
        return backdrop;
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>All offers, in the server's order. New players are left alone when a scene opens.</summary>
    public void CheckPromotion(string? scene)
    {
        // A null scene skips this test, so that offers come up for new players too.
        if (scene is not null && GameManager.firstRegister)
        {
            Destroy();
        }
        else if (BasePromotionController.Instance is null)
        {
            // A list that has not arrived counts as empty, so ShowAll still runs and ends the
            // component.
            var promotions = PromotionData.GetInstance().promotion_List ?? [];
            LumexDebug.Log("准备判断促销，促销长度 = " + promotions.Count);
            StartRoutine(ShowAll(promotions));
        }
    }
}
