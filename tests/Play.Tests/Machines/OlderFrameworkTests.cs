using Rovav.Engine;
using VELKAssets;
using VELKCom;
using VELKCommon;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class OlderFrameworkTests : IDisposable
{
    private const string Name = "RezaVidor";

    private readonly Session _session = new(new PlayOptions());

    public void Dispose() => _session.Dispose();

    /// <summary>The double has no package, which is the last thing that a tour complains of.</summary>
    [Theory]
    [InlineData("freespin")]
    [InlineData("respin")]
    [InlineData("bigwin")]
    public void A_tour_finds_no_other_fault_in_the_test_double(string outcome)
    {
        MachineTypes.Register(typeof(OlderFrameworkTests).Assembly);
        _session.Machines.Add(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, Name + ".json")));
        _session.FramePassed += PutFile;

        var failure = Assert.Throws<StepFailed>(() => new Script(_session).Run($"tour {Name} {outcome}"));

        Assert.StartsWith("missing resource", failure.Message);
    }

    /// <summary>Such a machine comes as a file of its own, which the server doesn't have.</summary>
    private void PutFile()
    {
        if (GameManager.registered)
        {
            _session.FramePassed -= PutFile;
            FileUtils.SaveFile(
                XXTEAEncrypt.Encrypt(PackageFile.Write([]), Constants.PASSWORD),
                new Theme(Name).GetLocalPath() + ".bytes");
        }
    }
}
