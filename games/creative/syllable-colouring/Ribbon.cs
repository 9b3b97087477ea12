namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word on the loom: its picture, which says it and claps its syllables, and a piece of cloth for each of them.</summary>
sealed class Ribbon : SceneObject
{
    public const float High = 104;

    const float Face = 100, Step = 118, Clap = 0.55f;

    readonly AudioClip clap = Sounds.Effect("drum");
    readonly SpokenText voice = new();
    readonly BoardWord word;
    readonly Beat beat = new();
    readonly SD2_WordBehaviour? right;

    public Ribbon(BoardWord word, SD2_GameManager gameManager, SD2_AllColorsSetup colours) : base("Ribbon")
    {
        this.word = word;
        float left = -Wide / 2;
        Add(new Prop(word.IsNonsense ? Pictures.Knotted(word.Syllables.Count) : Pictures.Band(word.Syllables.Count)));
        Add(new SceneObject("Say", at: (left + Face / 2, 0)) { new Image(Pictures.Medallion(word.Picture, word.IsNonsense ? Lilac : Sky)) { Touchable = true }, new Tap(() => { Touched(); SayIt(); }), voice, beat });
        right = word.IsNonsense ? null : new(gameManager) { numberOfSyllables = word.Syllables.Count };
        SD2_WrongWordBehaviour? wrong = word.IsNonsense ? new(gameManager) : null;
        Add((Component?)right ?? wrong!);
        if (word.IsNonsense) Add(new Prop(Pictures.StaysWhite, at: (Wide / 2 + 50, 0), scale: 0.9f));
        foreach (var (i, syllable) in word.Syllables.Index())
        {
            var cloth = new Image(Pictures.PlainCloth) { Touchable = true };
            var letters = new Label(syllable, Pictures.Letters(Cocoa));
            var behaviour = new SD2_SyllableBehaviour(gameManager, colours, cloth, letters) { syllableClassification = word.SyllableClass, myWord = right, myWrongWord = wrong, Erred = () => Erred() };
            wrong?.wrongSyllabs.Add(behaviour);
            var box = new SceneObject("Syllable", at: (left + Face + Step * (i + 0.5f), 0)) { cloth, new Tap(() => { Touched(); behaviour.ClickBox(); }), behaviour, new SceneObject("Letters", at: (0, 2)) { letters } };
            Boxes.Add(box);
            Add(box);
        }
    }

    public List<SceneObject> Boxes { get; } = [];

    public float Wide => Face + Step * word.Syllables.Count;

    public bool IsDone => right?.IsDone == true;

    public bool IsNonsense => word.IsNonsense;

    /// <summary>The child turns to this word.</summary>
    public Action Touched { get; set; } = () => { };

    /// <summary>So many pieces have been clapped by now, and whether that was the last one.</summary>
    public Action<int, bool> Counted { get; set; } = (_, _) => { };

    /// <summary>A piece was given a colour that doesn't suit the word.</summary>
    public Action Erred { get; set; } = () => { };

    /// <summary>Says the word, then claps it: a piece hops with each clap.</summary>
    public void SayIt()
    {
        voice.Text = word.Whole;
        beat.Begin(ClapIt());
    }

    IEnumerator<Wait> ClapIt()
    {
        yield return Wait.Until(() => !voice.IsSpeaking);
        foreach (var (i, box) in Boxes.Index())
        {
            clap.Play();
            box.PunchScale(new Vector2(0.16f), 0.35f, vibrato: 3);
            if (!IsNonsense) Counted(i + 1, i == Boxes.Count - 1);
            yield return Wait.Seconds(Clap);
        }
    }

    /// <summary>Who taps again hears it from its beginning.</summary>
    sealed class Beat : Component
    {
        public void Begin(IEnumerator<Wait> steps)
        {
            StopRoutines();
            Run(steps);
        }
    }
}
