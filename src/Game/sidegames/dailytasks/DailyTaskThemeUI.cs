using Rovav.Engine;

namespace VELKPS.dailytasks;

/// <summary>The button of the daily tasks in a machine's bottom bar.</summary>
public class DailyTaskThemeUI : Component;
