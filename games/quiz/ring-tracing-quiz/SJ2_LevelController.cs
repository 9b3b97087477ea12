namespace Kelmo.Games.SonhosDeJose2;

/// <summary>The rings of an answer. The finger runs from one to the next; a wrong one costs a heart and lets it begin again.</summary>
sealed class SJ2_LevelController : SceneObject
{
    const float Reach = 46, Shown = 1;

    /// <summary>For so many answers all letters are told; then the child finds their order, unless it has lost.</summary>
    const int Taught = 2;

    static readonly string[] scale = ["do", "re", "mi", "fa", "sol", "la", "si"];

    readonly AudioClip[] rigthConection = [.. scale.Select(note => Sounds.Effect($"note-{note}"))];
    readonly AudioClip wrongConection = Sounds.Effect("wrong");
    readonly Line lines = new(16, Milk);
    readonly SJ2_UIController ui;
    readonly Trace trace;
    readonly WantedWord wanted;

    public SJ2_LevelController(StarQuestion question, SJ2_UIController ui) : base("Figure")
    {
        Asked asked = question.Now;
        this.ui = ui;
        wanted = new WantedWord(question.Figure, asked.Answer, isTold: ui.questionsRigth < Taught || Led.HasLost);
        Rings = [.. asked.Places.Select((at, i) => new SJ2_Ring(asked.Answer[i], Pictures.ColourOf(asked.Answer, i), at))];
        trace = new Trace(Rings) { Reach = Reach, Runs = () => ui.Waits, OnTouched = ring => Touch((SJ2_Ring)ring), OnLifted = _ => trace!.Reset() };
        Add(new Image(Pictures.MilkyWay) { Touchable = true });
        Add(wanted);
        Add(new SceneObject("Lines") { lines });
        Add(Rings);
        Add(trace);
    }

    public IReadOnlyList<SJ2_Ring> Rings { get; }

    /// <summary>The next ring to touch.</summary>
    public int index { get; private set; }

    void Touch(SJ2_Ring ring)
    {
        if (ring.pressed) return;
        bool isRight = ring == Rings[index];
        ring.Press(isRight);
        if (!isRight)
        {
            wrongConection.Play();
            trace.Reset();                                            // the finger that goes on there begins no new stroke
            ui.loseLife();
            this.Later(Shown, resetRings);
            return;
        }
        lines.Add(ring.Position);
        rigthConection[index].Play();
        wanted.Show(found: ++index);
        if (index < Rings.Count) return;
        trace.Reset();
        ui.rigthAnswer();
    }

    void resetRings()
    {
        foreach (SJ2_Ring ring in Rings) ring.Reset();
        index = 0;
        lines.Clear();
        wanted.Show(found: 0);
        ui.GoOn();
    }
}
