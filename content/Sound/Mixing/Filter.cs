namespace Rovav.Content.Sound;

/// <summary>A filter of the second order, with what it remembers of the samples before.</summary>
internal struct Filter(double b0, double b1, double b2, double a1, double a2)
{
    private double _first;
    private double _second;

    /// <summary>Removes what is below a frequency in hertz.</summary>
    public static Filter HighPass(double frequency)
    {
        var (cosine, a0, a1, a2) = Poles(frequency);
        return new((1 + cosine) / 2 / a0, -(1 + cosine) / a0, (1 + cosine) / 2 / a0, a1, a2);
    }

    /// <summary>Removes what is above a frequency in hertz.</summary>
    public static Filter LowPass(double frequency)
    {
        var (cosine, a0, a1, a2) = Poles(frequency);
        return new((1 - cosine) / 2 / a0, (1 - cosine) / a0, (1 - cosine) / 2 / a0, a1, a2);
    }

    public double Next(double sample)
    {
        // The tiny offset keeps silence from decaying into denormal numbers, which are very slow.
        double input = sample + 1e-15;
        double output = b0 * input + _first;
        _first = b1 * input - a1 * output + _second;
        _second = b2 * input - a2 * output;
        return output;
    }

    /// <summary>The flattest course up to the frequency, after which an octave takes away twelve decibels.</summary>
    private static (double Cosine, double A0, double A1, double A2) Poles(double frequency)
    {
        var (sine, cosine) = Math.SinCos(Math.Tau * frequency / StereoSound.SampleRate);
        double width = sine / Math.Sqrt(2);
        return (cosine, 1 + width, -2 * cosine / (1 + width), (1 - width) / (1 + width));
    }
}
