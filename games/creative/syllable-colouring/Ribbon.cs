namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word on the loom: its picture, which says it and claps its syllables, and a piece of cloth for each of them.</summary>
sealed class Ribbon : SceneObject
{
    public const float High = 104;

    const float Face = 100, Step = 118, Clap = 0.42f;

    readonly AudioClip clap = Sounds.Effect("drum");
    readonly SpokenText voice = new();
    readonly BoardWord word;
    readonly Action<int> showRule;
    readonly Beat beat = new();

    /// <param name="showRule">Points at the colours for so many syllables.</param>
    public Ribbon(BoardWord word, SD2_GameManager gameManager, SD2_AllColorsSetup colours, Action<int> showRule) : base("Ribbon")
    {
        (this.word, this.showRule) = (word, showRule);
        float left = -WidthOf(word) / 2;
        Add(new Prop(word.IsNonsense ? Pictures.Knotted(word.Syllables.Count) : Pictures.Band(word.Syllables.Count)));
        Add(new SceneObject("Say", at: (left + Face / 2, 0)) { new Image(Pictures.Medallion(word.Picture, word.IsNonsense ? Lilac : Sky)) { Touchable = true }, new Tap(SayIt), voice, beat });
        SD2_WordBehaviour? right = word.IsNonsense ? null : new(gameManager) { numberOfSyllables = word.Syllables.Count };
        SD2_WrongWordBehaviour? wrong = word.IsNonsense ? new(gameManager) : null;
        Add((Component?)right ?? wrong!);
        if (word.IsNonsense) Add(new Prop(Pictures.StaysWhite, at: (left + 12, -34), scale: 0.72f));
        foreach (var (i, syllable) in word.Syllables.Index())
        {
            var cloth = new Image(Pictures.PlainCloth) { Touchable = true };
            var letters = new Label(syllable, Pictures.Letters(Cocoa));
            var behaviour = new SD2_SyllableBehaviour(gameManager, colours, cloth, letters) { syllableClassification = word.SyllableClass, myWord = right, myWrongWord = wrong };
            wrong?.wrongSyllabs.Add(behaviour);
            var box = new SceneObject("Syllable", at: (left + Face + Step * (i + 0.5f), 0)) { cloth, new Tap(behaviour.ClickBox), behaviour, new SceneObject("Letters", at: (0, 2)) { letters } };
            Boxes.Add(box);
            Add(box);
        }
    }

    public List<SceneObject> Boxes { get; } = [];

    public static float WidthOf(BoardWord word) => Face + Step * word.Syllables.Count;

    /// <summary>Says the word, then claps it: a piece hops with each clap.</summary>
    public void SayIt()
    {
        voice.Text = word.Whole;
        beat.Begin(ClapIt());
    }

    IEnumerator<Wait> ClapIt()
    {
        yield return Wait.Until(() => !voice.IsSpeaking);
        foreach (SceneObject box in Boxes)
        {
            clap.Play();
            box.PunchScale(new Vector2(0.16f), 0.35f, vibrato: 3);
            yield return Wait.Seconds(Clap);
        }
        if (!word.IsNonsense) showRule(Boxes.Count);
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
