namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A child in the clothes of its people. It says words in their language: the same clothes, the same words.</summary>
sealed class Speaker : SceneObject
{
    readonly Dictionary<string, SceneObject> looks = [];
    readonly SceneObject waves;
    readonly Image sound = new();
    readonly bool facesLeft;
    Voice? voice;
    string language = "";

    public Speaker(Vector2 at, float size, bool facesLeft = false) : base("Speaker", at)
    {
        this.facesLeft = facesLeft;
        Scale = new(size);
        sound.Flip = facesLeft;
        Add(waves = new SceneObject("Waves", at: (facesLeft ? -42 : 42, 84), scale: 0.74f, active: false, order: 5) { new PopIn(seconds: 0.2f), sound });
        Add(new EachFrame(() => waves.Active = IsSpeaking));
    }

    public required Action OnTapped { get; init; }

    public string Language
    {
        get => language;
        set
        {
            language = value;
            sound.Picture = Pictures.Waves[value];
            if (!looks.ContainsKey(value)) Add(looks[value] = new SceneObject(value) { new FigureView(Words.Speaker(value)) { FacesLeft = facesLeft, Touchable = true, Also = [Gesture.Wave, Gesture.Cheer, Gesture.Oops], TalksWhile = () => IsSpeaking }, new Tap(OnTapped) });
            foreach (var (each, look) in looks) look.Active = each == value;
        }
    }

    bool IsSpeaking => voice?.IsPlaying == true && !World.Current.Mixer.HasSaidAll;

    public void Say(AudioClip word) => voice = World.Current.Mixer.Play(word);

    public void Do(Gesture gesture) => looks[language].Get<FigureView>().Do(gesture);
}
