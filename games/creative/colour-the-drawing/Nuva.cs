namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Nuva with her bowl: glad about a right colour; a wrong one falls on her head and stays in her hair for a moment.</summary>
sealed class Nuva : SceneObject
{
    const float Wet = 1.5f;

    static readonly Figure dry = Cast.Nuva with { InRight = Bowl, Stance = Pose.Hold };

    readonly FigureView view;
    readonly SceneObject plain;
    readonly Dictionary<SignedColour, SceneObject> wet;
    Tween? drying;

    public Nuva(Place at, float scale) : base("Nuva", at, scale)
    {
        plain = new SceneObject("Dry") { (view = new FigureView(dry) { Also = [Gesture.Cheer], FacesLeft = true }) };
        wet = SignedColour.All.ToDictionary(colour => colour, colour => new SceneObject(colour.Name, active: false)
        {
            new FigureView(Soaked(colour.Colour), Gesture.Afraid) { FacesLeft = true },
        });
        foreach (SceneObject look in wet.Values) look.IsFarOff = true;
        Add([plain, .. wet.Values]);
    }

    public Vector2 Head => ToWorld(new Vector2(0, 150));

    public void Cheer(bool cheers) => view.Do(cheers ? Gesture.Cheer : Gesture.Idle);

    public void Drench(SignedColour colour)
    {
        drying?.Stop();                                               // from the drop before
        Show(wet[colour]);
        drying = this.Later(Wet, () => Show(plain));
    }

    void Show(SceneObject look)
    {
        foreach (SceneObject it in wet.Values.Append(plain)) it.Active = it == look;
    }

    static Figure Soaked(SKColor colour) => dry with
    {
        HairColour = colour,
        HeadCloth = Shade(colour),
        Mood = Mood.Surprised,
        OnHead = pen =>
        {
            pen.Mark(Shape.Fluff(0, -30, 32, 13, 7), colour);
            foreach (var (x, length) in new[] { (-24f, 18f), (-8f, 9f), (9f, 14f), (25f, 22f) }) pen.Mark(Shape.Box(x - 4, -30, 8, length + 8, 4), colour);
        },
    };

    static void Bowl(Pen pen)
    {
        pen.Fill(Shape.Svg($"M-24 -8H24Q20 16 0 16T-24 -8Z"), Lake, 4);
        pen.Mark(Shape.Oval(0, -8, 20, 4), Mix(Sky, Milk, 0.5f));
    }
}
