/*
 * Runs the choice of a free game from the offer to the scene switch. Opening the panel builds the
 * cards with their buttons off, plays the gold upgrade if there is one, and only then accepts
 * clicks. A click locks the cards and sends the request; a good answer updates the session, shows
 * the result and loads the boards. The scene changes once the transition covers the screen, and
 * the end flag is set just before.
 */
using System.Collections;
using System.Numerics;
using VELKNet;

namespace VELKRovav.vadavideza;

/// <summary>
/// Offers many spins on few rows or few spins on many, and leads into the free game that the server grants.
/// </summary>
public class VadavIdezaChooseFree : ChooseFreeSpinPanelManager
{
    private const float FadeSeconds = .5f;

    /// <summary>The random one is the last.</summary>
    private OfferCard[] btnList = [];

    /// <summary>
    /// Set by the click and read when the answer comes, to tell whether the random card has to
    /// reveal its draw.
    /// </summary>
    private OfferCard? chooseBtn;
    /// <summary>
    /// Kept after sending, because the wait on a fixed card goes through it.
    /// </summary>
    private ChoiceRequest? _request;
    private bool isHitGoleFree;

    /// <summary>0 for a count that isn't on offer, which leaves the choice to the server.</summary>
    public static int GetRowForCount(int count, bool isGold) => count switch
    {
        3 => isGold ? 8 : 6,
        5 => isGold ? 6 : 5,
        10 => isGold ? 5 : 4,
        15 => isGold ? 4 : 3,
        _ => 0,
    };

    public override void Init()
    {
        base.Init();
        btnList = [.. OfferCard.Counts.Append(0).Select(spins => new OfferCard(GameObject, spins))];
        // Read once, so that the upgrade shown and the rows sent to the server rest on the same
        // answer.
        isHitGoleFree = VadavIdeza.Instance!.IsHitGoleFree();
        // Off before the upgrade starts, so no card can be chosen while it still changes.
        SetButtons(false);
        StartRoutine(UpgradeFeature());
    }

    /// <summary>The cards have a sound of their own.</summary>
    public override void InitButtonSound() { }

    /// <summary>The cards fill the standard screen's width, so they only ever shrink.</summary>
    public override void InitPopupupEffect()
    {
        base.InitPopupupEffect();
        // A scale of 1.2 is cut to 1, while .9 stays .9.
        popupEffect!.SetAdaptation(new Vector2(Math.Min(1, DynamicAdaptation.GetScalePercentageY())));
    }

    public override void SendUserChoose(int FreeSpinCount)
    {
        // A gold card of 10 spins sends 5 rows and 10 spins; the random card sends 0 for both.
        _request = new ChoiceRequest(this, new()
        {
            ["rows"] = GetRowForCount(FreeSpinCount, isHitGoleFree),
            ["free_spin_id"] = Session._FreeSpinInfo.GetCurFreeSpinId(),
            ["free_spin_count"] = FreeSpinCount,
        });
        _request.Send(OnChooseFreeSpin);
    }

    public override void OnChooseFreeSpin(ReceiveMessage message)
    {
        LumexDebug.Log("The choice of a free game is answered with code " + message.Code);
        int freeCount = JsonUtil.GetInt(message.Data, "free_spin_count");
        // A success code alone isn't enough: the answer must also grant at least one spin.
        if (message.IsSucceed() && freeCount > 0)
        {
            Session.UpdateRetriggerFreeSpin(Session._FreeSpinInfo.GetCurFreeSpinId(), freeCount);
            StartRoutine(ReceiveData(freeCount, JsonUtil.GetInt(message.Data, "rows", VadavIdeza.BaseRows)));
        }
        else
        {
            LumexDebug.LogError(message.ToString());
            TopBarUIController.Instance?.OpenAnew();
        }
    }

    private IEnumerator UpgradeFeature()
    {
        if (isHitGoleFree)
        {
            ShowHeading(isUpgrading: true);
            yield return Wait.Seconds(2);
            // Runs 15, 10, 5, 3 and then 0, so the random card turns last.
            foreach (var card in btnList.OrderByDescending(card => card.Spins))
            {
                yield return card.Upgrade(GetRowForCount(card.Spins, isGold: true));
            }
        }
        ShowHeading(isUpgrading: false);
        InitBtnEvent();
    }

    private void ShowHeading(bool isUpgrading) =>
        (bg!.FindChild("title")!.Active, bg.FindChild("feature")!.Active) = (!isUpgrading, isUpgrading);

    private void InitBtnEvent()
    {
        foreach (var card in btnList)
        {
            card.Button.Clicked += () => ButtonOnClick(card);
        }
        SetButtons(true);
    }

    private void SetButtons(bool areOn) => Array.ForEach(btnList, card => card.Button.IsInteractable = areOn);

    private void ButtonOnClick(OfferCard pressed)
    {
        chooseBtn = pressed;
        // Locked before the request goes out, so that one panel sends one choice.
        SetButtons(false);
        pressed.ShowPressed();
        foreach (var other in btnList.Where(card => card != pressed))
        {
            other.Darken();
        }
        SendUserChoose(pressed.Spins);
        // Not on the button, where the sound of the random offer would cut it off.
        VadavIdezaAssets.PlaySound("click_select", GameObject);
    }

    private IEnumerator ReceiveData(int freeCount, int rows)
    {
        // Stored before the scene switch, so that the free game finds its rows in place.
        VadavIdeza.Instance!.SetFreeRows(rows);
        // The random card takes 3 + .5 + 3 = 6.5 seconds to reveal its draw; a fixed card has
        // nothing to reveal and only lingers.
        yield return chooseBtn is { Spins: 0 } random ? random.Reveal(freeCount, rows) : _request?.Linger(3);
        VadavIdeza.LoadBoards(rows);
        GoldFlood.Play();
        Painter.FadeOut(this, FadeSeconds);
        // The switch has to wait for the cover, or the player would see the boards change.
        yield return Wait.Seconds(GoldFlood.CoveredAfter);
        isEnd = true;
        UILogicController.Instance?.SwitchFreeScene();
        GameObject.Destroy(FadeSeconds);
    }
}
