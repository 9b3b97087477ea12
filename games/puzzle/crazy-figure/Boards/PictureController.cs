namespace Kelmo.Games.FiguraMaluca;

/// <summary>
/// The board of televisions. Those that run switch together when the time bar is full, each toy that has been found a little
/// sooner. A toy that has been found isn't shown any more.
/// </summary>
sealed class PictureController : Board
{
    const float Searching = 1.6f, LeastDance = 2, BeforeParty = 5;

    /// <summary>So many others a television shows at most before the toy comes that is looked for.</summary>
    const int MostOthers = 4;

    /// <summary>The time bar grows in so many steps.</summary>
    const int Frames = 11;

    /// <summary>Seconds between two switches, with no toy found, with one, and so on.</summary>
    static readonly float[] setTime = [3.2f, 3, 2.8f, 2.6f, 2.4f];

    readonly AudioClip noise = Sounds.Effect("whoosh"), switches = Sounds.Effect("pop"), leAudio = Sounds.Effect("knock"),
        green = Sounds.Effect("right"), red = Sounds.Effect("wrong");

    /// <summary>How many others each one has shown since then.</summary>
    readonly Dictionary<Row, int> others = [];

    float curTime;

    /// <summary>The televisions run. They don't while a toy dances or steps out.</summary>
    bool jogoLigado;

    /// <summary>The very first switch leaves the upper one as it is.</summary>
    bool ok;

    public required ProgressBar TimeBar { get; init; }

    public override bool TakesTaps => jogoLigado;

    /// <summary>The toy that the first stopped television shows; -1 if there is none.</summary>
    int Sought => Rows.FirstOrDefault(it => it.IsStopped && it.Shown != Grumo)?.Shown ?? -1;

    float SetTime => setTime[Math.Min(Found.Count, setTime.Length - 1)];

    protected override void OnFirstFrame()
    {
        foreach (Row row in Rows) row.OnTap = () => Toggle(row);
        Run(Begin());
    }

    protected override void OnFrame()
    {
        if (jogoLigado) curTime += Time.Delta;
        TimeBar.Value = jogoLigado ? MathF.Floor(curTime / SetTime * Frames) / (Frames - 1) : 0;
        if (!jogoLigado || curTime < SetTime) return;
        curTime = 0;
        foreach (Row row in Rows.Where(row => !row.IsStopped)) ChangePic(row);
    }

    /// <summary>Snow on all screens until the first programme is found; meanwhile the five toys go to their shelves.</summary>
    IEnumerator<Wait> Begin()
    {
        Snow(true);
        noise.Play();
        Wait last = Wait.Frame;
        foreach (WaitingToy toy in Waiting) last = Run(toy.Introduce());
        yield return Wait.Seconds(Searching);
        Snow(false);
        yield return last;
        Want(-1);
        jogoLigado = true;
    }

    void Toggle(Row row)
    {
        if (!jogoLigado) return;
        leAudio.Play();
        if (row.IsStopped) row.IsStopped = false;
        else Stop(row);
        row.Light = row.IsStopped ? Pictures.YellowLight : Pictures.Lamp;
        Want(Sought);
        if (!AllStopped) return;
        jogoLigado = false;
        int shown = Rows[0].Shown;
        bool isOne = shown != Grumo && Rows.All(it => it.Shown == shown);
        if (isOne && IsFound(shown))                                  // still seen, but it counts only once
        {
            Release();
            jogoLigado = true;
        }
        else Run(isOne ? Hit(shown) : Miss());
    }

    void ChangePic(Row row)
    {
        if (!ok)
        {
            ok = true;
            return;
        }
        int next, sought = Sought, passed = others.GetValueOrDefault(row) + 1;
        do next = Chance.Whole(0, Grumo + 1);
        while (next == Grumo ? row.Shown == Grumo : IsFound(next));
        if (sought < 0 || IsFound(sought)) passed = 0;
        else if (next == sought || passed > MostOthers) (next, passed) = (sought, 0);
        others[row] = passed;
        row.Show(next);
        switches.Play(0.4f);
    }

    IEnumerator<Wait> Hit(int toy)
    {
        Found.Add(toy);
        green.Play();
        Light(Pictures.ShinyGreenLight);
        Voice.Text = Waiting[toy].Toy.Thing!.Sentence.Now;
        float dance = MathF.Max(LeastDance, Voice.Seconds);
        yield return Waiting[toy].Dance(dance);
        Release();
        if (Found.Count < Week.Toys)
        {
            curTime = SetTime;                                        // others at once
            jogoLigado = true;
            yield break;
        }
        Snow(true);
        yield return Wait.Seconds(MathF.Max(1, BeforeParty - dance));
        Scenes.Load(PartyScene.Name);
    }

    IEnumerator<Wait> Miss()
    {
        HasErred = true;
        red.Play();
        Light(Pictures.ShinyRedLight);
        yield return Run(Walker.Walk(Rows));
        Release();
        foreach (Row row in Rows) ChangePic(row);
        curTime = 0;
        jogoLigado = true;
    }

    void Release()
    {
        Light(Pictures.Lamp);
        Want(-1);
        foreach (Row row in Rows) row.IsStopped = false;
    }

    void Snow(bool falls)
    {
        foreach (Row row in Rows) row.IsNoisy = falls;
    }
}
