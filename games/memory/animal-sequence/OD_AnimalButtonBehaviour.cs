namespace Kelmo.Games.VIdazera3;

/// <summary>An animal that can be called. In the child's turn only its paw marks are left; whoever is called shows up for a moment.</summary>
sealed class OD_AnimalButtonBehaviour : SceneObject
{
    const float Height = 172, PeepSeconds = 0.9f, ShineSeconds = 1.8f, FadesInASecond = 4, WalkSeconds = 1.3f;

    /// <summary>The threshold of the ark.</summary>
    static readonly Vector2 door = new(0, 14);

    readonly SceneObject animalShine, myImage;
    readonly AnimalView view;
    readonly AudioClip voice;
    readonly bool standsRight;
    readonly float size;
    float shines, peeps;

    public OD_AnimalButtonBehaviour(Guest guest, Action tap) : base("Animal " + guest.Name, guest.At)
    {
        animalName = guest.Name;
        Head = guest.Animal.Head;
        voice = Sounds.Effect(guest.Name);
        standsRight = guest.StandsRight;
        size = Height / guest.Animal.Standing.Bounds.Height;
        Add(new SceneObject("Reach", at: (0, 60)) { new TapArea(200, 220), new Tap(tap) });
        Add(animalShine = new SceneObject("Shine", at: (0, 78)) { new Image(Pictures.Shine) });
        var marks = new Prop(Pictures.PawMarks);
        Add(marks);
        Add(myImage = new SceneObject("Body", scale: size) { (view = new AnimalView(guest.Animal) { FacesLeft = standsRight }) });
        animalShine.Alpha = 0;
        Add(new EachFrame(() =>
        {
            shines -= Time.Delta;
            peeps -= Time.Delta;
            animalShine.Alpha = Smooth.Towards(animalShine.Alpha, shines > 0 ? 1 : 0, Time.Delta * FadesInASecond);
            myImage.Alpha = Smooth.Towards(myImage.Alpha, IsHidden && peeps <= 0 ? 0 : 1, Time.Delta * FadesInASecond);
            marks.Alpha = 1 - myImage.Alpha;
        }));
    }

    public string animalName { get; }

    /// <summary>For Noah's list.</summary>
    public Picture Head { get; }

    public bool IsHidden { get; private set; }

    /// <summary>It shines, grows for a moment and answers in its own voice.</summary>
    public void Answer()
    {
        Shine();
        peeps = PeepSeconds;
        myImage.FinishTweens();
        myImage.PunchScale(new Vector2(0.22f * size), 0.6f);
        voice.Play();
    }

    public void Shine() => shines = ShineSeconds;

    public void Hide() => IsHidden = true;

    /// <summary>Back at its place.</summary>
    public void Appear()
    {
        myImage.StopTweens();
        myImage.Position = default;
        myImage.Scale = new Vector2(size);
        view.FacesLeft = standsRight;
        IsHidden = false;
    }

    /// <summary>Up the ramp and in. Its light goes out: no sun is left over an empty place.</summary>
    public void Board()
    {
        shines = 0;
        myImage.ScaleTo(size * 0.5f, WalkSeconds);
        myImage.MoveTo(door, WalkSeconds).Then(Hide);
    }
}
