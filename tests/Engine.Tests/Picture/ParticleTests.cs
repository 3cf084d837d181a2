/*
 * Checks the life of particles: how they fly, and how sending out new ones differs from having
 * some left alive. Each test sets the data, lets the engine run, and asks IsEmitting and IsAlive
 * or looks at the screen.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine.Tests.Picture;

public sealed class ParticleTests : EngineTest
{
    private readonly Particles _particles;

    public ParticleTests() => _particles = new GameObject("particles").Add<Particles>();

    [Fact]
    public void A_burst_flies_falls_and_dies()
    {
        _particles.Data = new ParticleData("burst")
        {
            Sprite = Pictures.Plain("white", Color.White, 40, 40),
            Bursts = [new Vector2(0, 5)],
            Duration = .1f,
            Direction = Vector2.Zero,
            Speed = new Vector2(200, 200),
            Gravity = new Vector2(0, -400),
            ColorOverLife = [new Color(1, 0, 0)],
        };
        // After .5 s a particle is at x = 200 * .5 = 100 and y = -400 * .5 * .5 / 2 = -50, and the
        // picture, 40 wide, covers the point checked below. The emitter's .1 s are over, but its
        // particles still live.
        RunSeconds(.5f);
        Assert.False(_particles.IsEmitting);
        Assert.True(_particles.IsAlive);
        using (var screen = Renderer.Capture())
        {
            Assert.Equal((SKColors.Black, SKColors.Red), (screen.ColorAt(0, 0), screen.ColorAt(98, -48)));
        }
        RunSeconds(.6f);
        Assert.False(_particles.IsAlive);
    }

    [Fact]
    public void What_has_stopped_lives_out_unless_cleared()
    {
        _particles.Data = new ParticleData("steady") { Rate = 60, Loops = true, Duration = .5f };
        // Six times the duration, so only looping can keep it emitting.
        RunSeconds(3);
        Assert.True(_particles.IsEmitting);
        _particles.Stop();
        RunSeconds(.5f);
        Assert.True(_particles.IsAlive);
        // By now 1.1 s have passed since the stop, longer than the last particle lives.
        RunSeconds(.6f);
        Assert.False(_particles.IsAlive);

        _particles.Play();
        RunSeconds(.2f);
        // Clearing takes effect at once, with no frame run before the check.
        _particles.Stop(clear: true);
        Assert.False(_particles.IsAlive);
    }
}
