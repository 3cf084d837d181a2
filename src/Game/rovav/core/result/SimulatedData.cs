namespace VELKRovav;

public static class SimulatedData
{
    /// <summary>A result of the machine's own class with nothing won, to stop on when the server gave none.</summary>
    public static SpinResult GetCurrentThemeSimulatedResult()
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        return (SpinResult)RovavClasses.CreateInstance(
            RovavClasses.GetDefault()!.GetSpinResult(), SpinResultBuilder.SimulatedResult(config.Columns, config.Rows));
    }
}
