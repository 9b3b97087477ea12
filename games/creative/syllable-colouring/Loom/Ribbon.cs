namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word on the loom: its picture, which says it and claps its syllables, and a piece of cloth for each of them.</summary>
sealed class Ribbon : SceneObject
{
    public const float High = 104;

    /// <summary>From one piece to the next.</summary>
    public const float Step = 118;

    const float Face = 100, Clap = 0.55f;

    static readonly string[] tones = ["note-do", "note-mi", "note-sol", "note-la"];

    readonly AudioClip clap = Sounds.Effect("drum");
    readonly AudioClip[] notes;
    readonly Template stars = Bursts.Stars();
    readonly SpokenText voice = new();
    readonly SceneObject face, shine;
    readonly SceneObject? staysWhite;
    readonly BoardWord word;
    readonly Beat beat = new();
    readonly SD2_WordBehaviour? right;

    public Ribbon(BoardWord word, SD2_GameManager gameManager, SD2_AllColorsSetup colours) : base("Ribbon")
    {
        this.word = word;
        notes = [.. word.Syllables.Select((_, i) => Sounds.Effect(tones[Math.Min(i, tones.Length - 1)]))];
        float left = -Wide / 2;
        Add(shine = new Prop(Pictures.Shine(word.Syllables.Count), name: "Shine", active: false));
        Add(new Prop(word.IsNonsense ? Pictures.Knotted(word.Syllables.Count) : Pictures.Band(word.Syllables.Count)));
        Add(face = new SceneObject("Say", at: (left + Face / 2, 0)) { new Image(Pictures.Medallion(word.Picture, word.IsNonsense ? Lilac : Sky)) { Touchable = true }, new Tap(() => { if (Touched()) SayIt(); }), voice, beat });
        right = word.IsNonsense ? null : new(gameManager) { numberOfSyllables = word.Syllables.Count };
        SD2_WrongWordBehaviour? wrong = word.IsNonsense ? new(gameManager) : null;
        Add((Component?)right ?? wrong!);
        if (word.IsNonsense) Add(staysWhite = new Prop(Pictures.StaysWhite, at: (Wide / 2 + 8, 0), scale: 0.7f));
        foreach (var (i, syllable) in word.Syllables.Index())
        {
            int place = i;
            var cloth = new Image(Pictures.PlainCloth) { Touchable = true };
            var letters = new Label(syllable, Pictures.Letters(Cocoa));
            var behaviour = new SD2_SyllableBehaviour(gameManager, colours, cloth, letters) { syllableClassification = word.SyllableClass, myWord = right, myWrongWord = wrong, Erred = () => Erred(), Fitted = () => Praise(Boxes[place]) };
            wrong?.wrongSyllabs.Add(behaviour);
            var box = new SceneObject("Syllable", at: (left + Face + Step * (i + 0.5f), 0)) { cloth, new Tap(() => { if (Touched()) behaviour.ClickBox(); }), behaviour, new SceneObject("Letters", at: (0, 2)) { letters } };
            Boxes.Add(box);
            Add(box);
        }
    }

    public List<SceneObject> Boxes { get; } = [];

    public float Wide => Face + Step * word.Syllables.Count;

    /// <summary>With Grumo's knots.</summary>
    public float Room => Wide + (IsNonsense ? 96 : 12);

    public bool IsDone => right?.IsDone == true;

    public bool IsNonsense => word.IsNonsense;

    /// <summary>The child turns to this word. False if it can't have meant it.</summary>
    public Func<bool> Touched { get; set; } = () => true;

    /// <summary>It is this word's turn.</summary>
    public bool Shines
    {
        set => shine.Active = value;
    }

    public bool IsSpeaking => voice.IsSpeaking;

    /// <summary>It is being said and clapped.</summary>
    public bool IsClapping { get; private set; }

    /// <summary>A piece is clapped now.</summary>
    public Action Clapped { get; set; } = () => { };

    /// <summary>The last one has been.</summary>
    public Action Counted { get; set; } = () => { };

    /// <summary>A piece was given a colour that doesn't suit the word.</summary>
    public Action Erred { get; set; } = () => { };

    /// <summary>Says the word, then claps it: a piece hops with each clap.</summary>
    public void SayIt()
    {
        voice.Text = word.Whole;
        IsClapping = true;
        beat.Begin(ClapIt());
    }

    /// <summary>The child has turned to something else, which is heard now.</summary>
    public void StopClapping()
    {
        if (!IsClapping) return;
        IsClapping = false;
        beat.StopRoutines();
        voice.Hush();
    }

    /// <summary>The word is done: what it names hops for joy, and says its name once more.</summary>
    public void Celebrate()
    {
        IsClapping = false;
        beat.Begin(RejoiceIt());
        stars.Copy(at: face.WorldPosition);
        face.PunchScale(new Vector2(0.35f), 1.1f, vibrato: 6);
        face.PunchAngle(14, 1.1f, vibrato: 5);
    }

    /// <summary>A word that doesn't exist wants no colour.</summary>
    public void Refuse()
    {
        staysWhite?.PunchScale(new Vector2(0.5f), 0.9f, vibrato: 5);
        face.ShakeAngle(14, 0.7f);
    }

    /// <summary>Each piece that is right sounds a little higher than the one before it.</summary>
    void Praise(SceneObject box)
    {
        notes[Math.Min(Boxes.Count(it => it.Child("Right") is not null), notes.Length) - 1].Play();
        stars.Copy(at: box.WorldPosition);
        box.PunchScale(new Vector2(0.14f), 0.4f, vibrato: 3);
    }

    IEnumerator<Wait> RejoiceIt()
    {
        yield return Wait.Seconds(0.4f);
        voice.Text = word.Whole;
    }

    IEnumerator<Wait> ClapIt()
    {
        yield return Wait.Until(() => !voice.IsSpeaking);
        foreach (var (i, box) in Boxes.Index())
        {
            clap.Play();
            box.PunchScale(new Vector2(0.16f), 0.35f, vibrato: 3);
            Clapped();
            yield return Wait.Seconds(Clap);
        }
        IsClapping = false;
        Counted();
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
