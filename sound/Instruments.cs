namespace Sound;

/// <summary>One note to play. Force goes from 0 (soft) to 1 (strong) and changes the tone, not the loudness.</summary>
public readonly record struct Note(double Hertz, double Seconds, double Force, string Seed);

/// <summary>Plays a note on this thread's desk, where it lies until the next one is played.</summary>
public delegate Span<float> VoiceMaker(Note note);

/// <summary>
/// An instrument: its name in the notation, the octave in which a written "c" stands, and the maker of a note.
/// A spread instrument is played twice, slightly unlike, to the left and to the right.
/// </summary>
public sealed record Instrument(string Name, int Octave, VoiceMaker Play, bool Spread = false);

public static class Instruments
{
    public static readonly IReadOnlyDictionary<string, Instrument> All = new Instrument[]
    {
        new("marimba", 4, n => Struck(n, 1.5, (1, 1, 1), (3.93, 0.16 + 0.16 * n.Force, 0.3), (9.2, 0.05 * n.Force, 0.1))),
        new("vibes", 4, n => Tremble(Struck(n, 2.6, (1, 1, 1), (3.98, 0.14, 0.35), (10.1, 0.03 * n.Force, 0.1)), 4.6, 0.22)),
        new("glock", 6, n => Struck(n, 2.2, (1, 1, 1), (2.76, 0.16 + 0.1 * n.Force, 0.4), (5.4, 0.05, 0.15))),
        new("musicbox", 5, n => Struck(n, 1.9, (1, 1, 1), (2.01, 0.10, 0.6), (3.03, 0.12, 0.35), (6.2, 0.05 * n.Force, 0.12))),
        new("kalimba", 4, n => Struck(n, 1.3, (1, 1, 1), (2.0, 0.12, 0.6), (5.5, 0.10 * n.Force, 0.12))),
        new("bell", 5, n => Struck(n, 3.2, (0.5, 0.35, 1.2), (1, 1, 1), (1.19, 0.3, 0.7), (2, 0.45, 0.5), (2.74, 0.2, 0.3), (4.1, 0.08, 0.2))),
        new("timpani", 2, Kettle),
        new("guitar", 4, n => Plucked(n, 1.7, 0.20, 0.85, 0.16)),
        new("ukulele", 4, n => Plucked(n, 0.8, 0.27, 0.95, 0.07)),
        new("harp", 4, n => Plucked(n with { Seconds = Math.Max(n.Seconds, 1.6) }, 2.2, 0.34, 1.15, 0.5)),
        new("oud", 3, n => Plucked(n, 1.1, 0.13, 0.75, 0.10, 5)),
        new("pizzicato", 4, n => Plucked(n, 0.45, 0.28, 1.0, 0.08)),
        new("bass", 3, n => Plucked(n, 1.2, 0.36, 1.2, 0.07)),
        new("flute", 5, n => Blown(n, [1, 0.34, 0.20, 0.08, 0.04], 0.055, 5.0, 0.12)),
        new("whistle", 5, n => Blown(n, [1, 0.14, 0.07, 0.03], 0.045, 5.6, 0.10)),
        new("ney", 4, n => Blown(n, [1, 0.50, 0.36, 0.18, 0.10, 0.05], 0.09, 5.2, 0.26)),
        new("clarinet", 4, n => Blown(n, [1, 0.06, 0.52, 0.06, 0.30, 0.05, 0.16, 0.04, 0.08], 0.035, 0, 0.02)),
        new("trumpet", 4, n => Brass(n, 3.0, 0.035, 8, 1500)),
        new("horn", 3, n => Brass(n, 1.6, 0.07, 5, 700)),
        new("pad", 4, n => Bowed(n, 0.45, 0.7, 1.75, 3600), true),
        new("strings", 4, n => Bowed(n, 0.05, 0.18, 1.3, 5000), true),
        new("strokes", 3, n => Bowed(n with { Seconds = Math.Min(n.Seconds * 0.45, 0.12) }, 0.015, 0.10, 1.2, 4500), true),
        new("choir", 4, n => Bowed(n, 0.22, 0.45, 0, 3600), true),
        new("drums", 0, Drums.Play),
    }.ToDictionary(i => i.Name);

    /// <summary>Bars, bells, skins: tones (ratio to the note, height, share of the ringing time) that die away.</summary>
    public static Span<float> Struck(Note n, double ring, params (double Ratio, double Height, double Ring)[] tones)
    {
        double time = ring * Math.Clamp(Math.Sqrt(330 / n.Hertz), 0.45, 1.5);
        Span<float> voice = Desk.Clear(time);
        foreach (var (ratio, height, part) in tones) Ring(voice, n.Hertz * ratio, height, time * Math.Min(part, 1), 0);
        return Edge(voice, 0.0015, 0.02);
    }

    /// <summary>A string: overtones shaped by the place where it is plucked (0 to 0.5), and by how dull it is.</summary>
    public static Span<float> Plucked(Note n, double ring, double place, double dull, double damp, double pairCents = 0)
    {
        double time = ring * Math.Clamp(Math.Sqrt(262 / n.Hertz), 0.5, 1.6);
        Span<float> voice = Desk.Clear(Math.Min(time, n.Seconds + damp));
        for (int k = 1; k <= 16 && k * n.Hertz < 6000; k++)
        {
            double height = Exact.Sin(Math.PI * k * place) / Exact.Exp((dull + 0.3 * (1 - n.Force)) * Ln(k));
            double hertz = n.Hertz * k * (1 + 0.00006 * k * k), length = time / (1 + 0.22 * (k - 1));
            Ring(voice, hertz, pairCents > 0 ? height / 2 : height, length, 0.25);
            if (pairCents > 0) Ring(voice, hertz * Exact.Semitones(pairCents / 100), height / 2, length, 0.25);
        }
        return Edge(voice, 0.002, Math.Min(damp, voice.Length / (2.0 * Wave.Rate)));
    }

    /// <summary>Flutes and reeds: steady overtones, breath, and a tremor that comes after a while.</summary>
    public static Span<float> Blown(Note n, double[] tones, double rise, double tremor, double breath)
    {
        double fall = Math.Min(0.09, n.Seconds * 0.4);
        Span<float> voice = Desk.Clear(n.Seconds + fall);
        var dice = new Dice(n.Seed);
        var air = new Filter(n.Hertz * 1.5, 1.2);
        var table = Tones(tones.Select((h, i) => (i == 0 ? 1 : 0.7 + 0.6 * n.Force) * h).ToArray());
        double phase = 0, step = n.Hertz / Wave.Rate;
        for (int i = 0; i < voice.Length; i++)
        {
            double t = i / (double)Wave.Rate;
            double swell = Math.Clamp((t - 0.18) / 0.35, 0, 1);
            float wave = tremor > 0 ? Exact.Wave(t * tremor) : 0;
            phase += step * (1 + 0.0045 * swell * wave - 0.012 * Math.Max(0, 1 - t / 0.04));
            air.Push(dice.Next());
            double puff = breath * (0.25 + Math.Max(0, 1 - t / 0.07));
            double level = Rise(t / rise) * Rise((n.Seconds + fall - t) / fall) * (0.86 + 0.14 * swell + 0.07 * swell * wave);
            voice[i] = (float)(level * (Look(table, phase) + puff * air.Peak));
        }
        return voice;
    }

    /// <summary>Brass: the louder the moment, the brighter; two players, not quite the same.</summary>
    public static Span<float> Brass(Note n, double bright, double rise, double tones, double more)
    {
        double fall = Math.Min(0.08, n.Seconds * 0.4);
        Span<float> voice = Desk.Clear(n.Seconds + fall);
        var soft = new Filter(Math.Min(6500, n.Hertz * tones + more), 0.6);
        double a = 0, b = 0.3, step = n.Hertz / Wave.Rate;
        for (int i = 0; i < voice.Length; i++)
        {
            double t = i / (double)Wave.Rate, late = Math.Clamp((t - 0.25) / 0.4, 0, 1);
            double level = Rise(t / rise) * Rise((n.Seconds + fall - t) / fall) * (0.82 + 0.18 * Math.Max(0, 1 - t / 0.16));
            double now = step * (1 + 0.004 * late * Exact.Wave(t * 5.1) - 0.018 * Math.Max(0, 1 - t / 0.05));
            a += now; b += now * 1.0025;
            double index = level * (0.55 + 0.45 * n.Force) * bright / Exact.Turn;
            soft.Push((float)(level * (0.82 * Exact.Wave(a + 2 + index * Exact.Wave(a)) + 0.18 * Exact.Wave(b + 2 + index * Exact.Wave(b)))));
            voice[i] = soft.Low;
        }
        return voice;
    }

    /// <summary>Pads, strings and (dull 0) a choir that sings "ah": three soft voices in slow beating.</summary>
    public static Span<float> Bowed(Note n, double rise, double fall, double dull, double highest)
    {
        Span<float> voice = Desk.Clear(n.Seconds + fall);
        var heights = new double[Math.Clamp((int)(highest / n.Hertz), 2, 24)];
        for (int k = 1; k <= heights.Length; k++) heights[k - 1] = dull > 0 ? Exact.Exp(-dull * Ln(k)) : Throat(k * n.Hertz) / k;
        double size = Math.Sqrt(heights.Sum(h => h * h));
        var table = Tones(heights.Select(h => h / size).ToArray());
        var dice = new Dice(n.Seed);
        Span<double> phase = stackalloc double[3], step = stackalloc double[3], slow = stackalloc double[3];
        for (int v = 0; v < 3; v++)
        {
            phase[v] = dice.Between(0, 1);
            step[v] = n.Hertz / Wave.Rate * Exact.Semitones((v - 1) * 0.05 + dice.Between(-0.01, 0.01));
            slow[v] = dice.Between(4.2, 5.6);
        }
        for (int i = 0; i < voice.Length; i++)
        {
            double t = i / (double)Wave.Rate, sum = 0;
            for (int v = 0; v < 3; v++)
            {
                phase[v] += step[v] * (1 + (dull > 0 ? 0.0012 : 0.004) * Exact.Wave(t * slow[v] + v * 0.31));
                sum += Look(table, phase[v]);
            }
            voice[i] = (float)(sum * 0.45 * Rise(t / rise) * Rise((n.Seconds + fall - t) / fall));
        }
        return voice;
    }

    /// <summary>How strongly an open throat lets a frequency through.</summary>
    static double Throat(double hertz)
    {
        double sum = 0.04;
        foreach (var (centre, width, height) in new[] { (620.0, 190.0, 1.0), (1080.0, 220.0, 0.55), (2700.0, 420.0, 0.16) })
        {
            double away = (hertz - centre) / width;
            sum += height / (1 + away * away);
        }
        return sum;
    }

    static Span<float> Kettle(Note n)
    {
        Span<float> voice = Struck(n, 0.9, (1, 1, 1), (1.5, 0.55, 0.7), (1.99, 0.3, 0.5), (2.44, 0.18, 0.35));
        Drums.Brush(voice, n.Seed, 0, 0.03, 420, 0.8, 0.5 * n.Force);
        return voice;
    }

    static Span<float> Tremble(Span<float> voice, double speed, double depth)
    {
        for (int i = 0; i < voice.Length; i++) voice[i] *= (float)(1 - depth / 2 + depth / 2 * Exact.Wave(i * speed / Wave.Rate + 0.25));
        return voice;
    }

    /// <summary>Adds a tone that falls by 60 dB within the given time.</summary>
    public static void Ring(Span<float> voice, double hertz, double height, double seconds, double phase)
    {
        if (hertz > 8500 || seconds <= 0) return;
        double turn = Exact.Turn * hertz / Wave.Rate, fall = Exact.Exp(-6.9078 / (seconds * Wave.Rate));
        double twice = 2 * fall * Exact.Cos(turn), square = fall * fall;
        double now = height * Exact.Sin(Exact.Turn * phase), before = height * Exact.Sin(Exact.Turn * phase - turn) / fall;
        int end = Math.Min(voice.Length, Wave.Samples(seconds * 1.2));
        for (int i = 0; i < end; i++)
        {
            voice[i] += (float)now;
            (before, now) = (now, twice * now - square * before);
        }
    }

    /// <summary>Rounds off the first and last moments.</summary>
    public static Span<float> Edge(Span<float> voice, double rise, double fall)
    {
        int first = Math.Min(voice.Length, Wave.Samples(rise)), last = Math.Min(voice.Length, Wave.Samples(fall));
        for (int i = 0; i < first; i++) voice[i] *= (float)Rise(i / (double)first);
        for (int i = 0; i < last; i++) voice[^(i + 1)] *= (float)Rise(i / (double)last);
        return voice;
    }

    /// <summary>A soft step from 0 to 1.</summary>
    public static double Rise(double x) => x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x);

    static float[] Tones(double[] heights)
    {
        var table = new float[1025];
        for (int i = 0; i < 1025; i++)
            for (int k = 0; k < heights.Length; k++) table[i] += (float)heights[k] * Exact.Wave((k + 1) * (i & 1023) / 1024.0);
        return table;
    }

    static float Look(float[] table, double turns)
    {
        double at = (turns - Math.Floor(turns)) * 1024;
        int i = (int)at;
        return table[i] + (float)(at - i) * (table[i + 1] - table[i]);
    }

    /// <summary>The natural logarithm of 1 to 24.</summary>
    static double Ln(int k) => Logs[k];
    static readonly double[] Logs = MakeLogs();
    static double[] MakeLogs()
    {
        var logs = new double[25];
        for (int k = 2; k < 25; k++)
        {
            double y = (2 * k - 1), z = 1 / y, power = z, sum = 0;      // ln(k / (k - 1))
            for (int j = 1; j < 40; j += 2) { sum += power / j; power *= z * z; }
            logs[k] = logs[k - 1] + 2 * sum;
        }
        return logs;
    }
}

/// <summary>Drums and small percussion, one letter each in the notation.</summary>
public static class Drums
{
    public const string Letters = "D o t b s h x j w v f c k u";

    /// <summary>How loud each is beside a full note of another instrument.</summary>
    public static double Height(char drum) => drum switch
    {
        'D' or 'b' or 'k' or ' ' => 1,
        'o' or 's' or 'c' => 0.8,
        'j' or 'u' or 'f' => 0.7,
        'w' or 'v' or 't' => 0.6,
        'x' => 0.5,
        _ => 0.4,
    };

    public static Span<float> Play(Note n) => n.Seed[0] switch
    {
        'D' => Skin(n, 92, 0.42, 0.25, 300, 0.5),                     // hand drum, deep, with the palm
        'o' => Skin(n, 196, 0.20, 0.12, 700, 0.35),                   // hand drum, open tone
        't' => Skin(n, 350, 0.09, 0.05, 1500, 0.7),                   // hand drum, edge
        'b' => Skin(n, 78, 0.50, 0.5, 260, 0.6),                      // big drum
        'k' => Skin(n, 74, 0.20, 0.7, 900, 0.25),                     // soft kick
        's' => Noise(n, 0.16, (0, 0.13, 1900, 0.7, 0.8), (0, 0.05, 420, 1.5, 0.8)),          // brushed snare
        'h' => Noise(n, 0.05, (0, 0.04, 5600, 1.2, 0.5)),                                    // closed hi-hat, brushed
        'x' => Noise(n, 0.10, (0, 0.035, 4600, 1.3, 0.35), (0.028, 0.06, 5000, 1.3, 0.7)),   // shaker
        'j' => Jingles(n),                                            // tambourine
        'w' => Wood(n, 820),                                          // wood block, high
        'v' => Wood(n, 560),                                          // wood block, low
        'f' => Instruments.Struck(n with { Hertz = 2350 }, 2.0, (1, 0.6, 1), (1.506, 0.3, 0.7), (2.61, 0.12, 0.4)),   // finger cymbal
        'c' => Noise(n, 1.5, (0, 1.4, 3600, 0.6, 0.5), (0, 0.9, 5600, 0.9, 0.35), (0, 0.5, 900, 0.8, 0.2)),          // soft cymbal
        'u' => Bubble(n),                                             // a bubble
        _ => throw new FormatException($"There is no drum \"{n.Seed[0]}\"; there are {Letters}."),
    };

    /// <summary>Adds a short burst of noise around a frequency.</summary>
    public static void Brush(Span<float> voice, string seed, double at, double seconds, double hertz, double q, double height)
    {
        var dice = new Dice(seed);
        var band = new Filter(hertz, q);
        double fall = Exact.Exp(-6.9078 / (seconds * Wave.Rate)), level = height * 1.6;
        int first = Wave.Samples(at), rise = Wave.Samples(Math.Min(0.002, seconds / 6));
        for (int i = first; i < voice.Length; i++)
        {
            band.Push(dice.Next());
            voice[i] += (float)(level * Math.Min(1, (i - first + 1.0) / rise)) * band.Peak;
            level *= fall;
        }
    }

    static Span<float> Skin(Note n, double hertz, double seconds, double drop, double slapHertz, double slap)
    {
        Span<float> voice = Desk.Clear(seconds);
        double a = 0, b = 0.1, fall = Exact.Exp(-6.2 / voice.Length), level = 1, bend = drop;
        double bendFall = Exact.Exp(-1 / (0.022 * Wave.Rate));
        for (int i = 0; i < voice.Length; i++)
        {
            a += hertz * (1 + bend) / Wave.Rate; b += hertz * 1.59 * (1 + bend) / Wave.Rate;
            voice[i] = (float)(level * (Exact.Wave(a) + 0.30 * level * Exact.Wave(b)));
            level *= fall; bend *= bendFall;
        }
        Brush(voice, n.Seed, 0, 0.035, slapHertz, 0.7, slap * (0.5 + 0.5 * n.Force));
        return Instruments.Edge(voice, 0.001, seconds / 4);
    }

    static Span<float> Noise(Note n, double seconds, params (double At, double Seconds, double Hertz, double Q, double Height)[] parts)
    {
        Span<float> voice = Desk.Clear(seconds);
        foreach (var p in parts) Brush(voice, n.Seed + p.Hertz, p.At, p.Seconds, p.Hertz, p.Q, p.Height);
        return Instruments.Edge(voice, 0.001, seconds / 4);
    }

    static Span<float> Jingles(Note n)
    {
        Span<float> voice = Desk.Clear(0.26);
        var dice = new Dice(n.Seed);
        for (int k = 0; k < 9; k++) Instruments.Ring(voice, dice.Between(3300, 6900), 0.10, dice.Between(0.10, 0.24), 0);
        Brush(voice, n.Seed, 0, 0.07, 4800, 1.2, 0.35);
        Brush(voice, n.Seed + "2", 0.03, 0.10, 5400, 1.4, 0.22);
        return Instruments.Edge(voice, 0.001, 0.08);
    }

    static Span<float> Wood(Note n, double hertz) =>
        Instruments.Struck(n with { Hertz = hertz }, 0.13, (1, 1, 1), (1.47, 0.35, 0.6), (2.71, 0.18, 0.4));

    static Span<float> Bubble(Note n)
    {
        Span<float> voice = Desk.Clear(0.11);
        var dice = new Dice(n.Seed);
        double phase = 0, hertz = dice.Between(380, 620);
        for (int i = 0; i < voice.Length; i++)
        {
            double t = i / (double)voice.Length;
            phase += hertz * (1 + 1.1 * t * t) / Wave.Rate;
            voice[i] = (float)(Exact.Wave(phase) * Exact.Exp(-3.5 * t));
        }
        return Instruments.Edge(voice, 0.004, 0.03);
    }
}
