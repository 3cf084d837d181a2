/*
 * Runs the top machine as a state machine: SetMachineState records each step and sets the buttons
 * to match. A spin goes from StartSpin through Await to OnSpinResponse, which stops the reels;
 * their events lead to OnStopRotation and SettlementChain, and StopStatement returns to rest.
 * Taking all spins at once skips the reels and ends with an event that closes the page. _request
 * ties a reply to the request that is waiting, and _wins gathers a showing's winnings until
 * QueueWins hands them to a popup.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS;
using VELKRovav;

namespace VELKCollection.TopMachine;

/// <summary>Carries each spin of the top machine from its button to the end of its celebration.</summary>
public sealed class TopMachineUIController : Component
{
    /// <summary>Seconds after which a request that has no reply counts as refused.</summary>
    private const float Patience = 20;

    private const string TitleSparks = "title_ptc";
    private const string BackSparks = "texiao";
    private const string CoinShower = "jb";

    private Button spin_btn = null!;
    private Button stop_btn = null!;
    private Button one_off_spin_btn = null!;
    private RovavClassicRotationController rotationController = null!;
    private AddWinCoinsWithDollar addWinCoins = null!;
    private TopMachineWins _wins = new();
    private int top_Machine_Count;
    private long cur_spin_coins;
    private float cur_dollars;
    private Routine? _celebration;

    /// <summary>None while the reply is awaited, and for a refused spin.</summary>
    private SpinResult? _SpinResult;

    /// <summary>Stands for the request whose reply is awaited.</summary>
    private object? _request;

    public event Action? Event_OnCollectAllSpins;

    public MachineState state { get; private set; }

    /// <summary>A request is on its way.</summary>
    public bool IsSpining => state is MachineState.SPINING or MachineState.ONE_OFF_SPIN;

    public void Show()
    {
        // The count comes first and the last win is cleared, because StopStatement at the end
        // derives the state, the label and the hint from them.
        ShowCount(CollectionData.Instance.TopMachine_Count);
        rotationController.Initialize();
        (_SpinResult, cur_spin_coins) = (null, 0);
        StopStatement();
    }

    /// <summary>Lets the popup with this showing's sums wait for its turn.</summary>
    public void QueueWins()
    {
        TopMachineCollect.Queue(_wins);
        // A fresh object, so the next showing doesn't add to sums that the queued popup still
        // holds.
        _wins = new TopMachineWins();
    }

    protected override void OnCreate()
    {
        spin_btn = GameObject.Bind("spin", StartSpin);
        stop_btn = GameObject.Bind("stop", () => rotationController.FastStop(_SpinResult));
        one_off_spin_btn = GameObject.Bind("btn_one_off", CollectAllSpins);
        addWinCoins = GameObject.Part("title").Part("reward_coins").Add<AddWinCoinsWithDollar>();
        addWinCoins.SetLimitDigit(6, .07f);
        rotationController = GameObject.Part("rovav_view").Add<RovavClassicRotationController>();
        rotationController.Event_OnRotateStop += _ => OnStopRotation();
        rotationController.Event_OnRotateStoping += () => SetMachineState(MachineState.STOPING);
    }

    /// <summary>
    /// The page can be closed during a celebration; Show then resets what the stopped routine left.
    /// </summary>
    protected override void OnDisable() => StopRoutine(_celebration);

    private void ShowCount(int count) => GameObject.SetText("left_count", $"{top_Machine_Count = count}");

    private void SetMachineState(MachineState machineState)
    {
        state = machineState;
        // A press during STATEMENT is allowed: both handlers call StopStatement first, which cuts
        // the celebration short.
        spin_btn.IsInteractable = one_off_spin_btn.IsInteractable =
            state is MachineState.WAITFORSPIN or MachineState.STATEMENT;
        stop_btn.IsInteractable = state == MachineState.CANSTOP;
        stop_btn.GameObject.Active = state is MachineState.CANSTOP or MachineState.STOPING;
        spin_btn.GameObject.Active = !stop_btn.GameObject.Active;
    }

    private void StopStatement()
    {
        StopRoutine(_celebration);
        addWinCoins.StopAddCoins();
        // An interrupted count jumps to the full win.
        addWinCoins.SetLabelCoins(cur_spin_coins);
        ShowEffects([]);
        GameObject.Part("title").Part("hint").Active = top_Machine_Count == 0 && cur_spin_coins == 0;
        SetMachineState(top_Machine_Count > 0 ? MachineState.WAITFORSPIN : MachineState.WITHOUT_TIMES);
    }

    private void ShowEffects(string[] shown)
    {
        foreach (string name in (string[])[TitleSparks, BackSparks, CoinShower])
        {
            GameObject.Part(name).Active = shown.Contains(name);
        }
    }

    private void StartSpin()
    {
        StopStatement();
        // StopStatement has just worked the state out from the count, so with no spins left it is
        // WITHOUT_TIMES and the press ends here.
        if (state != MachineState.WAITFORSPIN)
        {
            return;
        }
        SetMachineState(MachineState.SPINING);
        (_SpinResult, cur_spin_coins, cur_dollars) = (null, 0, 0);
        addWinCoins.SetLabelCoins(0);
        rotationController.StartRotation();
        CollectionAssets.PlaySound("reels", GameObject);
        MessageSender.Instance.TopMachine(Await(OnSpinResponse));
        // Lowered ahead of the reply; OnStopRotation puts the count from CollectionData in its
        // place, also after a refusal.
        ShowCount(top_Machine_Count - 1);
    }

    /// <summary>
    /// It ends a running celebration, whose last step would unlock the buttons while the request is on its way.
    /// </summary>
    private void CollectAllSpins()
    {
        StopStatement();
        if (state == MachineState.WAITFORSPIN)
        {
            SetMachineState(MachineState.ONE_OFF_SPIN);
            MessageSender.Instance.Machine_ALL(CollectionData.Instance.TopMachine_Count,
                Await(CollectAllSpinsResponse));
        }
    }

    /// <summary>The callback of a request. A win that comes too late for the reels gets a popup of its own.</summary>
    private MessageCallback Await(Action<JsonNode?> show)
    {
        // Each request gets its own object, so its reply is told apart from one to an earlier
        // request. After Patience seconds OnRefused clears the field, and a reply that takes 25
        // seconds no longer matches.
        object request = _request = new object();
        CallLater(OnRefused, Patience);
        return reply =>
        {
            if (this != null && _request == request)
            {
                _request = null;
                // Otherwise the old timer could refuse a later spin: a reply after 2 seconds would
                // leave 18 still running.
                CancelCalls(nameof(OnRefused));
                if (!reply.IsSucceed())
                {
                    OnRefused();
                    return;
                }
                // Taken before show, since CollectAllSpinsResponse closes the page, and closing
                // queues _wins.
                _wins.Take(reply.Data);
                show(reply.Data);
            }
            else if (reply.IsSucceed())
            {
                var late = new TopMachineWins();
                late.Take(reply.Data);
                TopMachineCollect.Queue(late);
            }
        };
    }

    private void OnRefused()
    {
        _request = null;
        CollectionManager.OnRefused();
        if (state == MachineState.SPINING)
        {
            // Turning reels have to come to rest first: OnStopRotation then finds no result and
            // calls StopStatement. Without reels in motion it is called directly.
            rotationController.StopRotation(null);
        }
        else
        {
            StopStatement();
        }
    }

    private void OnSpinResponse(JsonNode? data)
    {
        ZevurOvodaData.Instance.ParseSpinQuestData2List(data, 0);
        (cur_spin_coins, cur_dollars) = (JsonUtil.GetLong(data, "coins"), JsonUtil.GetFloat(data, "dollars"));
        _SpinResult = rotationController.GetSpinResult(JsonUtil.GetIntList(JsonUtil.GetJsonData(data, "spin")) ?? []);
        // The result is stored by now, as the stop button passes it on. The state is set before
        // StopRotation, so that a STOPING raised during that call isn't overwritten.
        SetMachineState(MachineState.CANSTOP);
        rotationController.StopRotation(_SpinResult);
    }

    private void CollectAllSpinsResponse(JsonNode? data)
    {
        // Leaving ONE_OFF_SPIN first means IsSpining is false when the page closes.
        SetMachineState(MachineState.WITHOUT_TIMES);
        Event_OnCollectAllSpins?.Invoke();
    }

    private void OnStopRotation()
    {
        SetMachineState(MachineState.STOPED);
        ShowCount(CollectionData.Instance.TopMachine_Count);
        if (_SpinResult is null)
        {
            StopStatement();
        }
        else
        {
            _celebration = StartRoutine(SettlementChain());
        }
    }

    private IEnumerator SettlementChain()
    {
        // A win of 1.2 dollars is tier 2: counting, the sound win_2, two effects and 4 seconds.
        // The bounds .5 and 2 belong to the case above them, so .5 is tier 2 and 2 is tier 3; zero
        // dollars skip the counting.
        SetMachineState(MachineState.STATEMENT);
        (int Tier, float Counting, float Seconds, string[] Effects) show = cur_dollars switch
        {
            <= 0 => (3, 0, 6, [BackSparks, CoinShower]),
            < .5f => (1, 1, 2, [TitleSparks]),
            < 2 => (2, 2, 4, [TitleSparks, BackSparks]),
            _ => (3, 3, 6, [TitleSparks, BackSparks, CoinShower]),
        };
        if (show.Counting > 0)
        {
            addWinCoins.AddCoins2(cur_spin_coins, show.Counting, 0);
        }
        ShowEffects(show.Effects);
        CollectionAssets.PlaySound($"win_{show.Tier}", GameObject);
        yield return Wait.Seconds(show.Seconds);
        StopStatement();
    }
}
