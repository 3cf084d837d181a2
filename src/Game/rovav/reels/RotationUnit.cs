using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// One reel: a column, or a single cell. Three panels stacked upward move down past the window; the lowest one is
/// refilled and put on top once it is out of sight. To stop, the topmost panel gets the result, runs a little past its
/// place and bounces back.
/// </summary>
public abstract partial class RotationUnit : Component
{
    public const int ROTATION_CELL_COUNT = 3;

    /// <summary>The furthest that a reel moves down in one frame, so that a slow frame doesn't skip a panel.</summary>
    private const float MaximumStep = 75;

    /// <summary>Whose reel this is.</summary>
    public virtual MachineVisit Visit => MachineVisit.Current;

    /// <summary>The one that held when the reel was made.</summary>
    protected ThemeConfig themeConfig { get => field ??= Visit.Configuration!; set; }

    protected RovavClasses Classes { get; } = RovavClasses.GetDefault()!;

    /// <summary>A reel that runs faster from its very start must be able to take its result meanwhile.</summary>
    protected virtual bool CanStopAtDoubleSpeed => false;

    private bool IsBoundToDoubleSpeed =>
        rotationRules.rotationState == RotationState.X2_CONSTANT_SPEED && !CanStopAtDoubleSpeed;

    /// <summary>The first item of a list stands at the bottom.</summary>
    protected virtual bool IsBottomUp => Classes.IsBottomUp();

    /// <summary>Visible rows.</summary>
    public int rows { get; set; }

    public RotationGroup? current_group { get; set; }

    public float viewPortHeight { get; protected set; }

    public float row_Height { get; protected set; }

    public float PanelContainer_BottomPosY { get; protected set; }

    public GameObject[] RotationCells { get; protected set; } = [];

    public RotationRules rotationRules { get; protected set; } = null!;

    /// <summary>The symbols of each panel.</summary>
    public List<ItemImage>?[] ItemImageListArray { get; set; } = [];

    /// <summary>Badges over the result's symbols.</summary>
    public List<ItemImage> MultiplierItemImageList { get; set; } = [];

    /// <summary>Where to stop; none while the server hasn't answered.</summary>
    public SpinResult? _SpinResult { get; set; }

    protected IRotationUnitHelper helper { get; set; } = null!;

    /// <summary>Shown if the reel must stop without a result.</summary>
    public List<Item> _RandomItemList { get; set; } = [];

    /// <summary>How much wider a panel is than its symbols.</summary>
    public int ReservedSize { get; set; } = 10;

    public Vector2 x2SpeedFrameScale { get; protected set; }

    /// <summary>The panel with the result; none from the start of a spin until the reel begins to stop.</summary>
    public GameObject? ResultGameObject { get; protected set; }

    public bool isPause { get; private set; }

    /// <summary>Told to start, but its turn hasn't come yet.</summary>
    public bool IsWaitingToStart => rotationRules.rotationState == RotationState.IDLE
        && rotationRules._rotationStartTime < RotationRules.Now + RotationRules.NEVER / 2;

    public abstract int GetUnitId();

    public abstract int GetColumn();

    /// <summary>How far the middle of the items lies from the middle of the window, in rows.</summary>
    public virtual float GetOffsetRows(List<Item> itemList)
    {
        int hanging = 0;
        foreach (var item in itemList)
        {
            hanging += item.OffsetRows;
        }
        return GetTotalRows(itemList) / 2f - rows / 2f - hanging;
    }

    protected override void OnCreate() =>
        rotationRules = new RotationRules(GetRotationMode(), themeConfig);

    public abstract RotationMode GetRotationMode();

    /// <summary>Called once the reel knows its place, which its strips depend on.</summary>
    public virtual void Init()
    {
        ReadRotationConfig();
        RotationCells = new GameObject[ROTATION_CELL_COUNT];
        ItemImageListArray = new List<ItemImage>?[ROTATION_CELL_COUNT];
        CalculateX2SpeedFrameScale();
    }

    /// <summary>The frame's picture is 255 by 705.</summary>
    public virtual void CalculateX2SpeedFrameScale() =>
        x2SpeedFrameScale = new Vector2(themeConfig.rotation.Item_width / 255, themeConfig.UI.view_ports.Height / 705);

    public virtual void RemoveInvisibleSymbols()
    {
    }

    public abstract GameObject CreateResultGameObject();

    public abstract Vector2 GetResultStopPosition();

    /// <summary>Reaches the overshoot point in the time left.</summary>
    public virtual float GetResultStopSpeed() =>
        (ResultGameObject!.Position.Y - GetResultStopPosition().Y + GetBackDistance()) / rotationRules._stoppingTime;

    public virtual void OnRotationBack()
    {
        if (ResultGameObject!.Position.Y >= GetResultStopPosition().Y)
        {
            rotationRules.rotationState = RotationState.STOPED;
            rotationRules._currentSpeed = 0;
        }
    }

    public virtual void OnAlmostStoped()
    {
        rotationRules.rotationState = RotationState.BACK;
        rotationRules._currentSpeed = rotationRules.stopMode == StopMode.FastStop
            ? rotationRules.FAST_STOP_BACK_SPEED
            : rotationRules.BACK_SPEED;
        PlayAppearAnimation();
        PlayStopSound();
    }

    public abstract bool IsSpeedUp(int column, SpinResult? result);

    public virtual void OnX2Speed()
    {
        rotationRules.rotationState = RotationState.X2_CONSTANT_SPEED;
        rotationRules._currentSpeed = rotationRules.X2_CONSTANT_SPEED;
        rotationRules._x2SpeedTime = RotationRules.Now;
        Play2XSpeedSound();
        StartRoutine(PlaySpeedUpAnimation());
    }

    public virtual void Play2XSpeedSound() => RovavSoundPlayer.Instance?.Play2XSpeed(GameObject);

    /// <summary>A frame around the reel for as long as it runs faster.</summary>
    public virtual IEnumerator PlaySpeedUpAnimation()
    {
        if (GameObject.Parent?.Parent is not { } area)
        {
            yield break;
        }
        var image = BasePrefabs.NewImage(area);
        image.GameObject.Scale = x2SpeedFrameScale;
        image.GameObject.Position = GameObject.Position - new Vector2(0, themeConfig.UI.view_ports.Height);
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, "baseSpeedUp") is { } animation)
        {
            yield return animation.Play2(rotationRules.X2_CONSTANT_TIME * 0.5f, 0, 2);
        }
        image.OrNull()?.GameObject.Destroy();
    }

    /// <summary>Puts every panel exactly in its place and reports.</summary>
    public virtual void OnStoped(SpinResult? result)
    {
        rotationRules._currentSpeed = 0;
        rotationRules.rotationState = RotationState.IDLE;
        rotationRules._rotationStartTime = RotationRules.Now + RotationRules.NEVER;
        // Each panel rests on the one before it, so the result's own place comes first.
        int first = Math.Max(GetPanelIndex(ResultGameObject), 0);
        for (int i = 0; i < RotationCells.Length; i++)
        {
            var panel = RotationCells[(first + i) % RotationCells.Length];
            panel.Position = GetTargetPositionYWhenStoped(panel);
        }
        current_group?.OnUnitStoped(GetUnitId());
    }

    public virtual void PlayAppearAnimation()
    {
        foreach (var itemImage in GetItemImageList())
        {
            bool isIdleScatter = itemImage.Item.symbol.ItemID == 0
                && string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
            if (!isIdleScatter)
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(itemImage)?.Play(0.5f, 0, 1);
            }
        }
    }

    /// <summary>Gets ready to move after some seconds.</summary>
    public abstract void StartRotation(float startTime);

    /// <summary>What every layout does when a spin starts.</summary>
    protected void Arm(float startTime)
    {
        rotationRules.rotationState = RotationState.IDLE;
        rotationRules._rotationStartTime = RotationRules.Now + startTime;
        rotationRules.stopMode = StopMode.NormalStop;
        rotationRules._stoppingTime = rotationRules.STOPING_TIME;
        rotationRules._stoppingSpeed = 0;
        rotationRules._rotationStopTime = RotationRules.Now + Constants.MESSAGE_TIMEOUT;
        // Here and not when it moves: the stop order may come before a late group's start.
        _SpinResult = null;
        ResultGameObject = null;
    }

    public virtual void OnStarted()
    {
    }

    /// <summary>Goes on turning for some seconds and then stops on the result.</summary>
    public virtual void NormalStopWithResult(SpinResult result, double timeLeft)
    {
        if (rotationRules.rotationState is RotationState.STOPPING or RotationState.STOPED || IsBoundToDoubleSpeed)
        {
            LumexDebug.LogError($"{GetUnitId()}, Illegal spin state: {rotationRules.rotationState}");
            return;
        }
        _SpinResult = result;
        rotationRules.stopMode = StopMode.NormalStop;
        rotationRules._rotationStopTime = RotationRules.Now + timeLeft;
    }

    /// <summary>Stops as soon as it can. A reel that runs faster for a feature finishes that first.</summary>
    public virtual void FastStopWithResult(SpinResult result, float dropTime)
    {
        if (IsUnitFixed()
            || IsBoundToDoubleSpeed
            || rotationRules.rotationState == RotationState.STOPED
            || rotationRules.stopMode == StopMode.FastStop)
        {
            return;
        }
        _SpinResult = result;
        rotationRules._stoppingTime = dropTime;
        rotationRules.stopMode = StopMode.FastStop;
        if (ResultGameObject == null)
        {
            rotationRules.rotationState = RotationState.CONSTANT_SPEED;
            rotationRules._currentSpeed = rotationRules.CONSTANT_SPEED;
            rotationRules._rotationStopTime = RotationRules.Now + dropTime - rotationRules.FAST_STOP_BASE_TIME;
        }
        else if (rotationRules.rotationState != RotationState.BACK)
        {
            rotationRules.rotationState = RotationState.STOPPING;
            float speed = GetResultStopSpeed();
            if (speed > rotationRules._stoppingSpeed)
            {
                rotationRules._stoppingSpeed = rotationRules._currentSpeed = speed;
            }
        }
    }

    /// <summary>It is held and must not move.</summary>
    public virtual bool IsUnitFixed() => false;

    public virtual float GetViewPortTopY() => viewPortHeight * -0.5f;

    public virtual float GetViewPortBottomY() => GetViewPortTopY() - viewPortHeight;

    public virtual Vector2 GetTargetPositionYWhenStoped(GameObject panel)
    {
        var resultPosition = GetResultPositionYWhenStoped();
        if (panel == ResultGameObject)
        {
            return resultPosition;
        }
        var below = GetPrevPanel(panel);
        float belowY = below == ResultGameObject ? resultPosition.Y : below.Position.Y;
        return new Vector2(0, belowY + (below.Size.Y + panel.Size.Y) / 2);
    }

    public virtual bool IsLastColumn() => GetColumn() + 1 == themeConfig.Columns;

    public virtual void PlayStopSound()
    {
        if (_SpinResult is null)
        {
            return;
        }
        bool isFast = rotationRules.stopMode == StopMode.FastStop;
        if (isFast && !IsLastColumn())
        {
            return;
        }
        string? name = isFast ? GetFastStopLandSound(_SpinResult) : GetLandSound(_SpinResult);
        PlayLanding(name);
    }

    /// <param name="landSound">None for the plain sound of a stopping column.</param>
    protected virtual void PlayLanding(string? landSound)
    {
        if (string.IsNullOrEmpty(landSound))
        {
            RovavSoundPlayer.Instance?.PlayColumnStopSound(GetColumn(), GameObject);
        }
        else
        {
            RovavSoundPlayer.Instance?.PlayLandSound(landSound, GameObject);
        }
    }

    public virtual List<Item> GetColumnItems() => _SpinResult?.GetItemList(GetUnitId()) ?? _RandomItemList;

    public virtual void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is not null)
        {
            InitMultiplierItemImage(spinResult);
        }
    }

    public abstract ItemImage? GetItemImage(int row);

    public abstract List<ItemImage> FindItemImageList(int itemID);

    public abstract List<ItemImage> GetItemImageList();

    /// <summary>Takes a lifted symbol back.</summary>
    public abstract void AttachSymbol(ItemImage itemImage);

    /// <summary>Shows a result without moving.</summary>
    public abstract void ResetResult(SpinResult result);

    public abstract void ResetResult(List<Item> items);

    public abstract ItemImage RePlaceItemImage(int row, int targetID);

    /// <summary>The base game comes back with the result that won the free spins.</summary>
    public virtual void ReSetColOnSwitchNormalSpin()
    {
        if (ThemeSession.Instance.HitFreeSpinResult is { } result)
        {
            ResetResult(result);
        }
    }

    public virtual string? GetLandSound(SpinResult spinResult) => helper.GetScatterSound(spinResult, GetColumn());

    public virtual string? GetFastStopLandSound(SpinResult spinResult) => helper.GetFastStopScatterSound(spinResult);

    public virtual Symbol GetSymbol(int itemID) => RovavResourcesLoader.GetSymbol(itemID);

    public virtual Sprite? GetSymbolSprite(int itemID) => RovavResourcesLoader.GetSymbolSprite(itemID);

    public float GetBackDistance() => rotationRules.stopMode == StopMode.FastStop
        ? rotationRules.FAST_STOP_BACK_DISTANCE
        : rotationRules.BACK_DISTANCE;

    public void SetPause(bool pause) => isPause = pause;

    public RotationState GetRotationState() => rotationRules.rotationState;

    public GameObject? GetResultGameObject() => ResultGameObject;

    public Vector2 GetResultPositionYWhenStoped() =>
        new(0, GetOffsetRows(GetColumnItems()) * row_Height - viewPortHeight);

    protected override void OnUpdate()
    {
        if (isPause)
        {
            rotationRules._rotationStopTime += Time.RealDelta;
            return;
        }
        ChangeState();
        Move(Time.Delta);
    }

    private void ChangeState()
    {
        double now = RotationRules.Now;
        switch (rotationRules.rotationState)
        {
            case RotationState.IDLE when now > rotationRules._rotationStartTime:
                rotationRules.rotationState = RotationState.STARTED;
                rotationRules._startedTime = now;
                rotationRules._currentSpeed = -rotationRules.INIT_SPEED;
                OnStarted();
                break;
            case RotationState.STARTED when now - rotationRules._startedTime > rotationRules.STRAT_STEP_TIME:
                rotationRules.rotationState = RotationState.CONSTANT_SPEED;
                rotationRules._currentSpeed = rotationRules.CONSTANT_SPEED;
                break;
            case RotationState.CONSTANT_SPEED when _SpinResult is not null && now > rotationRules._rotationStopTime:
                if (rotationRules.stopMode != StopMode.FastStop && IsSpeedUp(GetUnitId(), _SpinResult))
                {
                    OnX2Speed();
                }
                else
                {
                    OnStopping();
                }
                break;
            case RotationState.X2_CONSTANT_SPEED when now - rotationRules._x2SpeedTime > rotationRules.X2_CONSTANT_TIME:
                OnStopping();
                break;
            case RotationState.STOPPING
                when ResultGameObject!.Position.Y <= GetResultStopPosition().Y - GetBackDistance():
                OnAlmostStoped();
                break;
            case RotationState.BACK:
                OnRotationBack();
                break;
            case RotationState.STOPED:
                OnStoped(_SpinResult);
                break;
        }
    }

    private void OnStopping()
    {
        rotationRules.rotationState = RotationState.STOPPING;
        ResultGameObject = CreateResultGameObject();
        RemoveInvisibleSymbols();
        rotationRules._stoppingSpeed = GetResultStopSpeed();
        rotationRules._currentSpeed = Math.Max(rotationRules._stoppingSpeed, rotationRules.MIN_SPEED);
    }

    private void Move(float time)
    {
        float speed = rotationRules._currentSpeed;
        if (Math.Abs(speed) <= 0.0001f || rotationRules.rotationState is RotationState.IDLE or RotationState.STOPED)
        {
            return;
        }
        float step = Math.Min(time * speed, MaximumStep);
        if (rotationRules.rotationState == RotationState.STOPPING)
        {
            // One unit beyond the overshoot point, where the next frame's test finds it.
            float toOvershoot = ResultGameObject!.Position.Y - GetResultStopPosition().Y + GetBackDistance();
            step = step > toOvershoot ? toOvershoot + 1 : step;
        }
        MoveDistance(step);
    }

    protected void MoveDistance(float distance)
    {
        foreach (var panel in RotationCells)
        {
            panel.Position = new Vector2(0, panel.Position.Y - distance);
        }
        TryToMoveTop(FindBottomPanel());
    }

    // The game doesn't use what follows; the names are given.

    public virtual void Ani_SpecialItemsWhenVisible(List<Item> itemList)
    {
    }

    public virtual bool IsSpecialItem(int itemId) => itemId == 0;

    public virtual string? GetStopLandSound(SpinResult spinResult) => helper.GetScatterSound(spinResult, GetColumn());

    public void OnSpinExit() => rotationRules.rotationState = RotationState.EXIT;

    public void SetSpinMode(SpinMode mode) => rotationRules.spinMode = mode;
}
