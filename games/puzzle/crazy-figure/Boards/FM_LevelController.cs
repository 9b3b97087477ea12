namespace Kelmo.Games.FiguraMaluca;

/// <summary>
/// The board of drums. Every second all drums that run turn on; a tap stops one. Three blocks of one toy are worth points,
/// and that toy leaves the drums; three of Grumo cost some.
/// </summary>
sealed class FM_LevelController : Board
{
    const float Rest = 3, EverySeconds = 1;
    const int Worth = 1000;

    readonly AudioClip yeyAudio = Sounds.Effect("applause"), squeakySound = Sounds.Effect("saw"), picSelectedSound = Sounds.Effect("knock"),
        rightSound = Sounds.Effect("right"), wrongSound = Sounds.Effect("wrong"), switchPicSound = Sounds.Effect("tick");

    Strip[] strips = [];
    bool canclick;

    /// <summary>Whose blocks the child collects: those of the first drum that was stopped. -1 before that.</summary>
    int firstIndexClicked = -1;

    public required Prize Prize { get; init; }

    public required Label ScoreText { get; init; }

    public int score { get; private set; }

    public override bool TakesTaps => canclick;

    public void FinishGame()
    {
        rightSound.Play();
        CongratulationsController.Show("GameSelection");
    }

    protected override void OnFirstFrame()
    {
        strips = [new(Rows[0], helpsAfter: 3), new(Rows[1], helpsAfter: 4), new(Rows[2], helpsAfter: 5)];
        foreach (Row row in Rows) row.OnTap = () => ClickedPiece(row);
        Run(Introduce());
    }

    IEnumerator<Wait> Introduce()
    {
        squeakySound.Play();
        foreach (Row row in Rows) row.IsEmpty = true;                 // all eyes on those who stand before it
        Wait last = Wait.Frame;
        foreach (WaitingToy toy in Waiting) last = Run(toy.Introduce());
        yield return last;
        AudioController.Instance.StopSound(squeakySound, exclusive: true);
        BeginTurn();
    }

    void BeginTurn()
    {
        Light(Pictures.Lamp);
        Want(-1);
        foreach (Row row in Rows) row.IsStopped = false;
        canclick = true;
        Change();
    }

    /// <summary>No drum shows again what it has just shown, nor what the one above it shows now. So a whole toy never comes by itself.</summary>
    void Change()
    {
        Object.CancelCalls(Change);
        Object.Later(EverySeconds, Change);
        if (AllStopped) return;
        switchPicSound.Play();
        var (top, middle, bottom) = (strips[0], strips[1], strips[2]);
        int drawn = 0;
        if (!top.IsStopped) top.Turn(drawn = top.Draw(), Stopped(middle, bottom), top.Last);
        if (!middle.IsStopped) middle.Turn(middle.Draw(), Stopped(top, bottom), middle.Last, drawn);
        if (!bottom.IsStopped) bottom.Turn(bottom.Draw(), Stopped(top, middle), bottom.Last, middle.IsStopped ? drawn : middle.Last);

        static Strip? Stopped(params Strip[] neighbours) => neighbours.FirstOrDefault(strip => strip.IsStopped);
    }

    void ClickedPiece(Row row)
    {
        if (!canclick) return;
        picSelectedSound.Play();
        bool isFirst = !Rows.Any(it => it.IsStopped);
        if (!row.IsStopped)
        {
            Stop(row);
            if (isFirst && row.Shown != Grumo) firstIndexClicked = row.Shown;
            row.Light = row.Shown != Grumo && row.Shown == firstIndexClicked ? Pictures.GreenLight : Pictures.RedLight;
            Want(Rows.Any(it => it.IsStopped && it.Shown == firstIndexClicked) ? firstIndexClicked : -1);
            if (AllStopped) Judge();
            return;
        }
        row.IsStopped = false;
        row.Light = Pictures.Lamp;
        if (Rows.FirstOrDefault(it => it.IsStopped && it.Shown != Grumo) is Row next)
        {
            next.Light = Pictures.GreenLight;
            firstIndexClicked = next.Shown;
        }
        else if (!Rows.Any(it => it.IsStopped)) firstIndexClicked = -1;
        Want(Rows.Any(it => it.IsStopped && it.Shown == firstIndexClicked) ? firstIndexClicked : -1);
    }

    void Judge()
    {
        canclick = false;
        int shown = Rows[0].Shown;
        bool isOne = Rows.All(row => row.Shown == shown);
        Run(isOne && shown != Grumo ? Reward(shown) : Miss(isOne));
    }

    IEnumerator<Wait> Reward(int toy)
    {
        Found.Add(toy);
        rightSound.Play();
        Light(Pictures.ShinyGreenLight);
        AddPoints(Worth);
        Voice.Text = Waiting[toy].Toy.Thing!.Sentence.Now;
        yield return Waiting[toy].Dance(Voice.Seconds);
        bool isLast = Found.Count == Week.Toys;
        yeyAudio.Play(isLast ? 0.5f : 0.3f);
        Voice.Text = Prize.Show(score, isLast);
        if (isLast) yield break;
        yield return Wait.Seconds(Rest);
        Prize.Active = false;
        foreach (Strip strip in strips) strip.Remove(toy);
        BeginTurn();
    }

    IEnumerator<Wait> Miss(bool isGrumo)
    {
        HasErred = true;
        wrongSound.Play();
        Light(Pictures.ShinyRedLight);
        if (isGrumo)
        {
            AddPoints(-Worth);
            Voice.Text = Texts.Get("it’s grumo");
        }
        Run(Walker.Walk(Rows));
        yield return Wait.Seconds(Rest);
        BeginTurn();
    }

    void AddPoints(int points)
    {
        score = Math.Max(0, score + points);
        ScoreText.Text = $"{score}";
    }
}
