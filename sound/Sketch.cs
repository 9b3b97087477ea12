namespace Sound;

/// <summary>
/// The table on which a sound effect is put together from tones, hisses, hits, notes and voices. Times are
/// seconds; a list of frequencies is a glide through them in even steps. In a round sketch (a loop) what
/// passes the end goes on at the beginning.
/// </summary>
/// <param name="wave">Where all of it is mixed. It stays with whoever made it.</param>
public sealed class Sketch(string name, double seconds, Wave wave, bool round)
{
    int count;

    /// <summary>How things ring: tones as ratio, height and share of the ringing time.</summary>
    public static readonly (double, double, double)[]
        Wood = [(1, 1, 1), (1.47, 0.4, 0.7), (2.71, 0.22, 0.4)],
        Stone = [(1, 1, 1), (1.37, 0.7, 0.8), (2.13, 0.5, 0.6), (3.3, 0.25, 0.3)],
        Metal = [(1, 1, 1), (1.51, 0.5, 0.8), (2.33, 0.35, 0.6), (3.11, 0.2, 0.4)];

    public Dice Dice = new(name);

    void Put(Span<float> voice, double at, double gain, double pan) => wave.Add(voice, Wave.Samples(at), gain, pan, round);
    string Seed() => name + count++;

    static double Along(double[] points, double part)
    {
        double at = Math.Clamp(part, 0, 1) * (points.Length - 1);
        int i = Math.Min((int)at, points.Length - 2);
        return points.Length == 1 ? points[0] : points[i] + (points[i + 1] - points[i]) * Instruments.Rise(at - i);
    }

    /// <summary>A gliding tone that dies away; hollow adds odd overtones.</summary>
    public Sketch Tone(double at, double seconds, double[] hertz, double gain = 1, double rise = 0.004, double hollow = 0.1, double pan = 0, double dying = 4)
    {
        Span<float> voice = Desk.Clear(seconds);
        double phase = 0;
        for (int i = 0; i < voice.Length; i++)
        {
            double part = i / (double)voice.Length;
            phase += Along(hertz, part) / Wave.Rate;
            voice[i] = (float)((Exact.Wave(phase) + hollow * Exact.Wave(3 * phase)) * Exact.Exp(-dying * part));
        }
        Put(Instruments.Edge(voice, rise, Math.Min(0.02, seconds / 3)), at, gain, pan);
        return this;
    }

    /// <summary>A puff of noise around a gliding frequency; loudest at the given part of its time.</summary>
    public Sketch Hiss(double at, double seconds, double[] hertz, double q = 1, double gain = 1, double loudest = 0.05, double pan = 0)
    {
        Span<float> voice = Desk.Clear(seconds);
        var dice = new Dice(Seed());
        var band = new Filter(hertz[0], q);
        for (int i = 0; i < voice.Length; i++)
        {
            double part = i / (double)voice.Length;
            if (i % 32 == 0) band.Tune(Along(hertz, part), q);
            band.Push(dice.Next());
            double fall = (1 - part) / (1 - loudest), level = part < loudest ? Instruments.Rise(part / loudest) : fall * fall;
            voice[i] = (float)(level * 2 * band.Peak);
        }
        Put(voice, at, gain, pan);
        return this;
    }

    /// <summary>Something struck: Wood, Stone or Metal at a pitch, ringing for so long.</summary>
    public Sketch Hit(double at, double hertz, (double Ratio, double Height, double Ring)[] of, double ring, double gain = 1, double pan = 0)
    {
        Span<float> voice = Desk.Clear(ring);
        foreach (var (ratio, height, part) in of) Instruments.Ring(voice, hertz * ratio, height, ring * part, 0);
        Put(Instruments.Edge(voice, 0.001, ring / 4), at, gain, pan);
        return this;
    }

    /// <summary>Notes of an instrument or letters of the drums, one after the other; "c5+e5" sound together.</summary>
    public Sketch Notes(double at, string instrument, string notes, double each, double gain = 1, double force = 0.7, double last = 0, double pan = 0)
    {
        string[] row = notes.Split(' ');
        for (int i = 0; i < row.Length; i++)
            foreach (string tone in row[i].Split('+'))
            {
                if (tone == ".") continue;
                bool drum = instrument == "drums";
                double hertz = drum ? 100 : Exact.Hertz(Midi(tone));
                Span<float> voice = Instruments.All[instrument].Play(new(hertz, i == row.Length - 1 && last > 0 ? last : each, force, (drum ? tone : " ") + Seed()));
                Put(Master.Even(voice, (drum ? Drums.Height(tone[0]) : 1) * 6), at + i * each, gain, pan);
            }
        return this;
    }

    static int Midi(string tone) =>
        12 * (tone[^1] - '0' + 1) + "c d ef g a b".IndexOf(tone[0]) + (tone.Contains('#') ? 1 : 0);

    /// <summary>Frequencies of a child's mouth for the vowels; a grown-up's lie lower (size 0.83).</summary>
    static (double, double, double) Mouth(char vowel) => vowel switch
    {
        'a' => (1000, 1620, 3300),
        'e' => (640, 2400, 3500),
        'i' => (380, 3000, 3700),
        'o' => (620, 1080, 3200),
        _ => (440, 950, 3100),
    };

    /// <summary>A voice that glides through pitches and vowels; tremor shakes its loudness, as a sheep's.</summary>
    public Sketch Sing(double at, double seconds, double[] hertz, string vowels, double gain = 1, double size = 1,
        double tremor = 0, double tremorHertz = 9, double breath = 0.08, double pan = 0, double rise = 0.04)
    {
        Span<float> voice = Desk.Clear(seconds);
        var dice = new Dice(Seed());
        Filter one = new(500), two = new(1500), three = new(3000), soft = new(4200, 0.6);
        double[] a = vowels.Select(v => Mouth(v).Item1 * size).ToArray(), b = vowels.Select(v => Mouth(v).Item2 * size).ToArray(), c = vowels.Select(v => Mouth(v).Item3 * size).ToArray();
        double phase = dice.Between(0, 1), shake = dice.Between(5, 6.5), drift = 0;
        float last = -0.34f;
        for (int i = 0; i < voice.Length; i++)
        {
            double part = i / (double)voice.Length, t = i / (double)Wave.Rate;
            if (i % 32 == 0)
            {
                one.Tune(Along(a, part), 5); two.Tune(Along(b, part), 8); three.Tune(Along(c, part), 9);
                drift = 0.98 * drift + 0.0012 * dice.Next();
            }
            double now = Along(hertz, part) * (1 + drift + 0.006 * Exact.Wave(t * shake));
            phase += now / Wave.Rate;
            // The cords: a soft pulse, open for six tenths of the time.
            double turn = phase - Math.Floor(phase);
            float cord = turn < 0.6 ? (float)(turn / 0.6 * turn / 0.6 * (1 - turn / 0.6) * 6.75 - 0.34) : -0.34f;
            // Lips pass the highs better: what is heard is how fast the stream of air changes.
            float x = (cord - last) * (float)(Wave.Rate / (9 * now)) + (float)breath * dice.Next();
            last = cord;
            one.Push(x); two.Push(x); three.Push(x);
            soft.Push(one.Peak + 0.75f * two.Peak + 0.32f * three.Peak);
            double level = Instruments.Rise(t / rise) * Instruments.Rise((seconds - t) / Math.Min(0.18, seconds / 3));
            voice[i] = (float)(level * (1 - tremor * (0.5 + 0.5 * Exact.Wave(t * tremorHertz)))) * soft.Low * 2;
        }
        Put(voice, at, gain, pan);
        return this;
    }

    /// <summary>For loops: a bed of noise without beginning or end, around a gliding frequency at gliding heights.</summary>
    public Sketch Bed(double[] hertz, double q, double[] heights, double gain = 1)
    {
        AddBed(wave.Left, hertz, q, heights, gain);
        AddBed(wave.Right, hertz, q, heights, gain);
        return this;
    }

    void AddBed(Span<float> side, double[] hertz, double q, double[] heights, double gain)
    {
        var dice = new Dice(Seed());
        Span<float> noise = Desk.Clear(wave.Seconds);
        foreach (ref float x in noise) x = dice.Next();
        double[] pitch = [.. hertz, hertz[0]], height = [.. heights, heights[0]];
        var band = new Filter(hertz[0], q);
        for (int i = -Wave.Rate / 4; i < side.Length; i++)
        {
            int j = (i + side.Length) % side.Length;
            double part = j / (double)side.Length;
            if (j % 32 == 0) band.Tune(Along(pitch, part), q);
            band.Push(noise[j]);
            if (i >= 0) side[i] += (float)(gain * Along(height, part)) * 2 * band.Peak;
        }
    }

    /// <summary>Repeats a gesture at uneven moments all over the sketch.</summary>
    public Sketch Scatter(int times, Action<Sketch, double, double> gesture, double from = 0, double to = 1)
    {
        for (int i = 0; i < times; i++)
            gesture(this, seconds * (from + (to - from) * (i + Dice.Between(0, 1)) / times), Dice.Between(-0.7, 0.7));
        return this;
    }

    /// <summary>A room around everything so far.</summary>
    public Sketch Hall(double amount, double ring = 1.1)
    {
        using var send = new Wave(wave.Length);
        for (int i = 0; i < wave.Length; i++) { send.Left[i] = wave.Left[i] * (float)amount; send.Right[i] = wave.Right[i] * (float)amount; }
        new Hall(ring).Play(send, wave, round);
        return this;
    }

    public void Finish(double loudness, double highest) => Master.Finish(wave, loudness, round, highest);
}
