namespace VELKRovav;

/// <summary>
/// A machine's reels: starts their groups one after another, stops them on the result no sooner than a second later,
/// and tells when all stand. Both frameworks build on it.
/// </summary>
public abstract partial class ReelController : ReelArea, IRotationController
{
    private bool _isStopOrdered;

    /// <summary>The time of the start on the reels' clock.</summary>
    protected double _spinStartedTime { get; set; }

    public SpinState Status { get; set; }

    /// <summary>What the reels stop on; none while waiting, and after a failed spin.</summary>
    protected SpinResult? _SpinResult { get; set; }

    /// <summary>The groups that turn in this spin, in the order of their start.</summary>
    protected List<int> CurRotationGroups { get; set; } = [];

    /// <summary>The groups by their ids.</summary>
    protected List<RotationGroup> rotationGroupList { get; set; } = [];

    protected HashSet<int> stopedColumns { get; } = [];

    protected RotationRules rotationRules { get; set; } = null!;

    /// <summary>Makes the reels and their groups.</summary>
    public abstract void Initialize();

    public virtual void Grouping() => rotationGroupList = BuildGroups(
        Visit.Configuration!.rotation.Panel_groups ?? [],
        columns => (columns ?? []).Select(column => GetRotationUnit(column, 0)!));

    protected List<RotationGroup> BuildGroups<T>(IEnumerable<T> groups, Func<T, IEnumerable<RotationUnit>> unitsOf)
    {
        var built = new List<RotationGroup>();
        foreach (var entry in groups)
        {
            var group = new RotationGroup { group_id = built.Count, current_controller = this };
            foreach (var unit in unitsOf(entry))
            {
                unit.current_group = group;
                group.RotationUnits.Add(unit);
            }
            built.Add(group);
        }
        return built;
    }

    public abstract RotationMode GetRotationMode();

    public virtual RotationUnit? GetRotationUnit(int column, int row) =>
        GameObject.Find("col_" + column)?.Get<RotationUnit>();

    public virtual void StartRotation()
    {
        if (Status != SpinState.STATUS_IDLE)
        {
            return;
        }
        CancelCalls(nameof(DoStop));
        CancelCalls(nameof(DoErrorStop));
        Status = SpinState.STATUS_SPINING;
        _SpinResult = null;
        _isStopOrdered = false;
        CurRotationGroups = GetRotationGroups();
        StartRotation(CurRotationGroups);
    }

    /// <summary>All but those held for this spin.</summary>
    public virtual List<int> GetRotationGroups()
    {
        var held = Visit.Session.FixedRotationGroups;
        return [.. Enumerable.Range(0, rotationGroupList.Count).Where(group => !held.Contains(group))];
    }

    /// <summary>Gives every lifted symbol back to its reel.</summary>
    public virtual void PushAllResultIntoBackend()
    {
        // A copy, since each one leaves the list.
        foreach (var itemImage in GetTopViewPort()?.resultItemImage.ToArray() ?? [])
        {
            PushIntoBackend(itemImage);
        }
    }

    public virtual void StartRotation(List<int> rotationGroups)
    {
        OnStartRotation();
        PushAllResultIntoBackend();
        stopedColumns.Clear();
        for (int i = 0; i < rotationGroups.Count; i++)
        {
            GetRotationGroup(rotationGroups[i]).StartRotation(rotationRules.START_TIME_INTERVAL * i, null);
        }
        _spinStartedTime = RotationRules.Now;
    }

    /// <param name="result">None after a failed request: the reels then stop on symbols that nobody won.</param>
    public virtual void StopRotation(SpinResult? result)
    {
        _SpinResult = result;
        _isStopOrdered = true;
        float delay = CanStopMiniTime(result) - GetCurrentRotationTime();
        if (result is not null)
        {
            CallLater(DoStop, delay);
        }
        else
        {
            CallLater(DoErrorStop, delay);
        }
    }

    /// <summary>Seconds that a spin lasts at least.</summary>
    public virtual float CanStopMiniTime(SpinResult? result) => 1;

    public virtual float GetCurrentRotationTime() => (float)(RotationRules.Now - _spinStartedTime);

    /// <summary>Seconds after the start when the player may stop the reels.</summary>
    public virtual float GetFastStopMiniTime() => 0;

    public virtual void DoStop()
    {
        if (Status != SpinState.STATUS_SPINING)
        {
            return;
        }
        Status = SpinState.STATUS_STOPING;
        double extra = 0;
        for (int i = 0; i < CurRotationGroups.Count; i++)
        {
            int group = CurRotationGroups[i];
            GetRotationGroup(group).NormalStopWithResult(_SpinResult!, extra + rotationRules.STOP_INTERVAL * i);
            if (IsSpeedUp(group, _SpinResult))
            {
                extra += rotationRules.X2_CONSTANT_TIME;
            }
        }
        ReportIfAllStand();
    }

    public virtual void DoErrorStop()
    {
        if (Status != SpinState.STATUS_SPINING)
        {
            return;
        }
        Status = SpinState.STATUS_STOPING;
        var result = SimulatedData.GetCurrentThemeSimulatedResult();
        foreach (int group in CurRotationGroups)
        {
            GetRotationGroup(group).NormalStopWithResult(result, 0);
        }
        ReportIfAllStand();
    }

    public virtual void OnStartRotation()
    {
    }

    /// <summary>All reels stand.</summary>
    public abstract void OnStopedRotation(SpinResult? result);

    public virtual void OnColumnStoped(int groupID)
    {
        stopedColumns.Add(groupID);
        ReportIfAllStand();
    }

    // While the spin has no stop order, only held groups report; the spin then ends with that order.
    private void ReportIfAllStand()
    {
        if (Status is SpinState.STATUS_STOPING or SpinState.STATUS_FAST_STOPING
            && stopedColumns.Count == CurRotationGroups.Count)
        {
            OnStopedRotation(_SpinResult);
        }
    }

    public virtual RotationGroup GetRotationGroup(int groupId) => rotationGroupList[groupId];

    public virtual RotationUnit GetRotationUnit(int group_id) =>
        rotationGroupList.Select(group => group.GetRotationUnit(group_id)).FirstOrDefault(unit => unit is not null)
        ?? throw new ArgumentException("Rotation Unit Not Found, column: " + group_id, nameof(group_id));

    /// <summary>The column builds tension before it stops.</summary>
    public virtual bool IsSpeedUp(int column, SpinResult? result) =>
        result is not null && GetRotationUnit(column).IsSpeedUp(column, result);

    /// <summary>The symbol that stands at a cell; none outside the grid.</summary>
    public virtual ItemImage? GetItemImage(int column, int row)
    {
        if (column < 0 || column >= GetColumns() || row < 0 || row >= GetRows())
        {
            return null;
        }
        foreach (var group in rotationGroupList)
        {
            if (group.GetItemImage(column, row) is { } itemImage)
            {
                return itemImage;
            }
        }
        return null;
    }

    /// <summary>New random symbols wherever no result shows.</summary>
    public virtual void ReSetContainer() => rotationGroupList.ForEach(group => group.ReCreateSymbol());

    /// <summary>Shows a result without moving.</summary>
    public virtual void ResetResult(SpinResult result) => rotationGroupList.ForEach(group => group.ResetResult(result));

    public virtual void ResetResult(List<List<Item>> itemList) =>
        rotationGroupList.ForEach(group => group.ResetResult(itemList));

    public virtual void ReDrawColOnSwitchNormalSpin() =>
        rotationGroupList.ForEach(group => group.ReDrawColOnSwitchNormalSpin());

    public virtual void DestroyContainers()
    {
        PushAllResultIntoBackend();
        GameObject.DestroyChildrenNow();
    }

    public TopViewPort? GetTopViewPort() => Scenes.FindComponent<TopViewPort>();

    public void FastStop(SpinResult? result) => FastStopNormal(result);

    /// <summary>Stops all groups at once, unless one of them builds tension.</summary>
    public virtual void FastStopNormal(SpinResult? result)
    {
        if (Status is SpinState.STATUS_IDLE or SpinState.STATUS_FAST_STOPING
            || IsInX2SpeedMode()
            || (result is null && !_isStopOrdered))
        {
            return;
        }
        Status = SpinState.STATUS_FAST_STOPING;
        _SpinResult = result;
        var shown = result ?? SimulatedData.GetCurrentThemeSimulatedResult();
        for (int i = 0; i < CurRotationGroups.Count; i++)
        {
            var group = GetRotationGroup(CurRotationGroups[i]);
            if (group.GetRotationState() != RotationState.STOPED)
            {
                group.FastStopWithResult(
                    shown, rotationRules.FAST_STOP_BASE_TIME + rotationRules.FAST_STOP_INTERVAL * i);
            }
        }
        ReportIfAllStand();
    }

    public bool IsInX2SpeedMode() =>
        rotationGroupList.Exists(group => group.GetRotationState() == RotationState.X2_CONSTANT_SPEED);

    public ItemImage? GetMultiplierItemImage(int column, int row)
    {
        foreach (var group in rotationGroupList)
        {
            if (group.GetMultiplierItemImage(column, row) is { } itemImage)
            {
                return itemImage;
            }
        }
        return null;
    }

    public List<ItemImage> FindItemImageList(int itemID) =>
        [.. rotationGroupList.SelectMany(group => group.FindItemImageList(itemID))];

    public List<ItemImage> GetItemImageList(int column) =>
        [.. rotationGroupList.SelectMany(group => group.GetItemImageList(column))];

    public List<ItemImage> GetItemImageList() => [.. rotationGroupList.SelectMany(group => group.GetItemImageList())];

    public ItemImage? GetItemImage(Position position) => GetItemImage(position.Column, position.Row);

    public ItemImage RePlaceItemImage(int col, int row, int targetId) =>
        GetRotationUnit(col, row)!.RePlaceItemImage(row, targetId);

    public void PushIntoBackend(ItemImage itemImage) =>
        GetRotationUnit(itemImage.Column, itemImage.Row)?.AttachSymbol(itemImage);

    /// <summary>Freezes the reels.</summary>
    public void SetPause(bool pause) => rotationGroupList.ForEach(group => group.SetPause(pause));

    protected void DestroyUnits()
    {
        foreach (var unit in rotationGroupList.SelectMany(group => group.RotationUnits))
        {
            unit.OrNull()?.Destroy();
        }
    }

    /// <summary>Lifts the scatters that won the free game and lets them play on when the base game is back.</summary>
    protected static void PlayFreeSpinScatters(List<ItemImage> scatters)
    {
        if (RovavClasses.GetDefault()?.IsNewMode() != true || ThemeSession.Instance.HitFreeSpinResult is null)
        {
            return;
        }
        var layer = Scenes.FindComponent<TopViewPort>();
        foreach (var scatter in scatters)
        {
            layer?.PopIntoFrontEnd(scatter);
            SymbolAnimationBuilder.BuildSymbolAnimation(scatter)?.Play(2, 0, int.MaxValue);
        }
    }

    // The game doesn't use what follows; the names are given.

    public virtual void OnSpinExit() => rotationGroupList.ForEach(group => group.OnSpinExit());

    public virtual void ReSetContainer(List<int> colList) =>
        colList.ForEach(column => GetRotationUnit(column, 0)?.ReCreateSymbol());

    /// <summary>Changes every symbol of one kind into another.</summary>
    public void ReplaceItemImageOnChangeScene(int originId, int currentId)
    {
        try
        {
            foreach (var itemImage in FindItemImageList(originId))
            {
                itemImage.Image.Sprite = itemImage.Image.OverrideSprite =
                    RovavResourcesLoader.GetSymbolSprite(currentId);
                itemImage.Image.SetNativeSize();
                itemImage.ReplaceItem(new Item(RovavResourcesLoader.GetSymbol(currentId)));
            }
        }
        catch (Exception error)
        {
            LumexDebug.LogFormat("originId :{0},currentId:{1}", originId, currentId);
            LumexDebug.LogException(error);
        }
    }

    public void SetZindex(List<ItemImage> itemImageList) => RotationUnit.SetZindex(itemImageList);
}
