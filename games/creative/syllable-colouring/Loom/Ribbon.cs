namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word on the loom: what it names is still pale, and each syllable's piece of cloth brings back its part of the picture.</summary>
sealed class Ribbon : SceneObject
{
    const float Clap = 0.55f;

    static readonly string[] tones = ["note-do", "note-mi", "note-sol", "note-la"];

    readonly AudioClip clap = Sounds.Effect("drum");
    readonly AudioClip[] notes;
    readonly Template stars = Bursts.Stars();
    readonly SpokenText voice = new();
    readonly SceneObject? staysWhite;
    readonly BoardWord word;
    readonly Steps beat = new();
    readonly SD2_WordBehaviour? right;
    readonly Seams seams;

    public Ribbon(BoardWord word, SD2_GameManager gameManager, SD2_AllColorsSetup colours) : base("Ribbon")
    {
        this.word = word;
        int count = word.Syllables.Count;
        notes = [.. word.Syllables.Select((_, i) => Sounds.Effect(tones[Math.Min(i, tones.Length - 1)]))];
        Add(voice);
        Add(beat);
        right = word.IsNonsense ? null : new(gameManager) { numberOfSyllables = count };
        SD2_WrongWordBehaviour? wrong = word.IsNonsense ? new(gameManager) : null;
        Add((Component?)right ?? wrong!);
        foreach (var (i, syllable) in word.Syllables.Index())
        {
            int place = i;
            var cloth = new Image(Pictures.Cloth(count)) { Touchable = true };
            var letters = new Label(syllable, Pictures.Letters(Cocoa, count));
            var part = new Prop(Pictures.Part(word.Picture, i, count), name: "Part") { Alpha = SD2_SyllableBehaviour.Pale };
            var behaviour = new SD2_SyllableBehaviour(gameManager, colours, cloth, part, letters)
            {
                syllableClassification = word.SyllableClass, syllables = count, myWord = right, myWrongWord = wrong,
                Erred = () => Erred!(this), Fitted = () => Praise(Boxes[place]),
            };
            wrong?.wrongSyllabs.Add(behaviour);
            var box = new SceneObject("Syllable", at: (Pictures.PlaceOf(i, count), 0))
            {
                cloth, new Tap(() => Touch(behaviour)), behaviour, part,
                new SceneObject("Letters", at: (0, Pictures.LettersAt)) { letters }, Pictures.ClapMark(count),
            };
            Boxes.Add(box);
            Add(box);
        }
        Add(seams = new Seams(word.Picture, count));
        if (word.IsNonsense) Add(staysWhite = new Prop(Pictures.StaysWhite, at: (Wide / 2 - 14, Pictures.High / 2 - 14)));
    }

    public List<SceneObject> Boxes { get; } = [];

    public float Wide => Pictures.Wide(Boxes.Count) * Boxes.Count;

    public bool IsDone => right?.IsDone == true;

    public bool IsNonsense => word.IsNonsense;

    /// <summary>Each of its pieces has a colour, and none is right.</summary>
    public bool IsWrong => Boxes.All(box => box.Find<SD2_SyllableBehaviour>() is { IsPainted: true });

    /// <summary>It is on the loom, and large enough to be read.</summary>
    public bool IsLarge
    {
        set
        {
            foreach (SceneObject box in Boxes) box.Child("Letters")!.Active = value;
            HideClaps();
            if (value) PutTogether();
            else TakeApart();
        }
    }

    /// <summary>The child taps one of its pieces. False if that only brings it onto the loom.</summary>
    public required Func<Ribbon, bool> Touched { get; init; }

    public bool IsSpeaking => voice.IsSpeaking;

    /// <summary>It is being said and clapped.</summary>
    public bool IsClapping { get; private set; }

    /// <summary>A piece is clapped now.</summary>
    public required Action Clapped { get; init; }

    /// <summary>A piece was given a colour that doesn't suit the word.</summary>
    public required Action<Ribbon> Erred { get; init; }

    /// <summary>Says the word, still in one piece, then claps it: with each clap a piece comes off and hops.</summary>
    public void SayIt()
    {
        voice.Text = word.Whole;
        HideClaps();
        PutTogether();
        IsClapping = true;
        beat.Begin(ClapIt());
    }

    /// <summary>Until it is clapped; not once a piece has a colour.</summary>
    void PutTogether()
    {
        if (Boxes.All(box => box.Find<SD2_SyllableBehaviour>() is { IsPainted: false })) seams.Close();
    }

    /// <summary>The child doesn't wait for the claps.</summary>
    public void TakeApart() => seams.Open();

    void Touch(SD2_SyllableBehaviour piece)
    {
        if (!Touched(this)) return;
        TakeApart();
        piece.ClickBox();
    }

    void HideClaps()
    {
        foreach (SceneObject box in Boxes) box.Child("Clap")!.Active = false;
    }

    /// <summary>The child has turned to something else, which is heard now.</summary>
    public void StopClapping()
    {
        if (!IsClapping) return;
        IsClapping = false;
        TakeApart();
        beat.StopRoutines();
        voice.Hush();
    }

    /// <summary>The word is done, and says its name once more.</summary>
    public void Celebrate()
    {
        IsClapping = false;
        TakeApart();
        HideClaps();
        beat.Begin(RejoiceIt());
        stars.Copy(at: WorldPosition);
    }

    /// <summary>A word that doesn't exist wants no colour.</summary>
    public void Refuse()
    {
        staysWhite?.PunchScale(new Vector2(0.5f), 0.9f, vibrato: 5);
        this.ShakeAngle(6, 0.7f);
    }

    /// <summary>Each piece that is right sounds a little higher than the one before it.</summary>
    void Praise(SceneObject box)
    {
        notes[Math.Min(Boxes.Count(it => it.Child("Right") is not null), notes.Length) - 1].Play();
        stars.Copy(at: box.WorldPosition);
        box.PunchScale(new Vector2(0.1f), 0.4f, vibrato: 3);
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
            seams.OpenAfter(i);
            box.Child("Clap")!.Active = true;
            box.PunchScale(new Vector2(0.12f), 0.35f, vibrato: 3);
            Clapped();
            yield return Wait.Seconds(Clap);
        }
        IsClapping = false;
    }
}
