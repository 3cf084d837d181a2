namespace Rovav.Engine.Tests.Core;

/// <summary>Writes down its life in a list that several may share.</summary>
public class Recorder : Component
{
    /// <summary>For those created before anybody can give them a list.</summary>
    public static List<string> Story { get; set; } = [];

    protected override void OnCreate() => Tell("create");

    protected override void OnEnable() => Tell("enable");

    protected override void OnStart() => Tell("start");

    protected override void OnUpdate() => Tell("update");

    protected override void OnLateUpdate() => Tell("late");

    protected override void OnDisable() => Tell("disable");

    protected override void OnDestroy() => Tell("destroy");

    private void Tell(string what) => Story.Add($"{GameObject.Name} {what}");
}
