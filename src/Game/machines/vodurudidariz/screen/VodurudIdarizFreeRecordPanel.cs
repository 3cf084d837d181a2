namespace VELKRovav.vodurudidariz;

/// <summary>
/// The row of lamps, of which each free game lights one. The houses among them bring the super games.
/// </summary>
public class VodurudIdarizFreeRecordPanel : Component
{
    private GameObject[] collect_list = [];

    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    private static int Lit => Math.Min(Helper.spinRecord.GetFeatureCollectedCount(), VodurudIdarizSpinRecord.Lamps);

    protected override void OnCreate()
    {
        collect_list =
            [.. Enumerable.Range(0, VodurudIdarizSpinRecord.Lamps).Select(lamp => GameObject.Part($"collect_{lamp}"))];
        InitCollectBar();
    }

    /// <summary>The record has counted the new free game already.</summary>
    public void UpdateCollectBar()
    {
        InitCollectBar();
        if (Lit > 0)
        {
            string effect = Lit == collect_list.Length ? "fangzi_2"
                : SuperGame.At(Lit) is null ? "yumi_dianliang"
                : "fangzi_1";
            Helper.AddParticle(effect, collect_list[Lit - 1], seconds: 1);
        }
    }

    private void InitCollectBar()
    {
        foreach (var (index, lamp) in collect_list.Index())
        {
            lamp.Part("light").Active = index < Lit;
        }
    }
}
