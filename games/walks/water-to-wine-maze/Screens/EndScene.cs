/*
 * Plays the closing scene, in which a table of water cups turns to wine. EndScene builds the
 * table, the sparkle, both messages and the way out, and hands them to EndController. That one
 * waits for the blue cover to open, turns the cups in a coroutine and then steps through its
 * states, one press at a time. Each frame shows whatever belongs to the current state, and closing
 * leads to the congratulations.
 */
namespace Labirinto;

/// <summary>Cup after cup the water becomes wine, down to the far end of the table. Two messages follow, then the party.</summary>
sealed class EndController : Component
{
    public enum EndStates { None, Animating, BringSomeWine, MiracleOfJesus, Finish }

    const float EachPair = 0.55f;

    readonly AudioClip[] notes = [.. new[] { "do", "re", "mi", "fa", "sol", "la" }.Select(note => Sounds.Effect($"note-{note}"))];
    readonly AudioClip m_jesusMusic = Sounds.Music("praise");
    readonly FirstOnly closed = new();

    public required SceneObject m_bringSomeWine, m_miracleOfJesu, WayOut;
    public required SceneObject[] Cups, m_particles;

    EndStates m_endState;

    public static void Show() => Scenes.Load("EndScene");

    public void OnFinishWaterAnimation()
    {
        foreach (SceneObject sparkle in m_particles) sparkle.Active = true;
        m_endState = EndStates.BringSomeWine;
    }

    public void Close_button()
    {
        // The home button, the second message and the last button all lead here, so only the first
        // press may open the congratulations.
        if (closed.Take()) CongratulationsController.Show("LabirintoMenu");
    }

    /// <summary>
    /// In the states before the first message a press changes nothing, so the turning of the cups
    /// can't be skipped.
    /// </summary>
    public void GoOn() => m_endState = m_endState switch
    {
        EndStates.BringSomeWine => EndStates.MiracleOfJesus,
        EndStates.MiracleOfJesus => EndStates.Finish,
        _ => m_endState,
    };

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Play(m_jesusMusic, AudioController.SoundType.Music);
        // The cups wait until the cover is open. The screen may have been left by then, hence the
        // check before the coroutine starts.
        BlueCover.Open(() =>
        {
            m_endState = EndStates.Animating;
            if (Object.Alive()) Run(Turn());
        });
    }

    protected override void OnFrame()
    {
        if (AnyPress.On(Object.Scene)) GoOn();
        // Visibility is derived from the state in every frame, so a change of state needs no
        // showing or hiding of its own.
        m_bringSomeWine.Active = m_endState == EndStates.BringSomeWine;
        m_miracleOfJesu.Active = m_endState == EndStates.MiracleOfJesus;
        WayOut.Active = m_endState == EndStates.Finish;
    }

    IEnumerator<Wait> Turn()
    {
        // Both cups of a pair change in the same step, as only the odd index sounds a note and
        // waits. Twelve cups play the six notes once and take 6 * 0.55 = 3.3 seconds; with more
        // pairs the notes would start again.
        for (int i = 0; i < Cups.Length; i++)
        {
            Cups[i].Find<Image>()!.Picture = Pictures.WineCup;
            Cups[i].PunchScale(new Vector2(0.3f), 0.4f);
            if (i % 2 == 0) continue;
            notes[i / 2 % notes.Length].Play();
            yield return Wait.Seconds(EachPair);
        }
        OnFinishWaterAnimation();
    }
}

sealed class EndScene
{
    readonly SceneObject[] table = [.. Banquet.Table(Enumerable.Repeat(Pictures.WaterCup, Banquet.Cups))];
    readonly SceneObject sparkle = new("Sparkle", at: (0, -200), active: false) { Particles.Sparkle(new Vector2(700, 300), 9, Bursts.Star) };
    readonly EndController end;

    /// <summary>
    /// The buttons get methods of this class, which read end only when pressed, because end isn't
    /// assigned yet while its own initializer runs. The cups keep the order in which Table yields
    /// them, and Turn needs that to find the pairs.
    /// </summary>
    EndScene() => end = new()
    {
        Cups = [.. table.Where(it => it.Name == "Cup")], m_particles = [sparkle],
        m_bringSomeWine = Message("wine", GoOn), m_miracleOfJesu = Message("miracle", Close),
        WayOut = new SceneObject("Way out", active: false) { new WayOn(Close, WayOn.Corner) },
    };

    public static void Build(Scene scene) => scene.Add(new EndScene().All());

    SceneObject[] All() =>
    [
        .. table, sparkle,
        new Canvas { new SceneObject("End") { end }, end.m_bringSomeWine, end.m_miracleOfJesu, end.WayOut, TopRow.Home(Close) },
    ];

    void GoOn() => end.GoOn();

    void Close() => end.Close_button();

    static SceneObject Message(string term, Action next) => new(term, active: false)
    {
        new PaperRoll(Place.Top(128))
        {
            new SceneObject("Text") { new Label(Texts.Get(term), Ui.Reading(PaperRoll.Width - 80, 36)), new SpokenText(Texts.Get(term)) },
        },
        new WayOn(next, WayOn.Corner),
    };
}
