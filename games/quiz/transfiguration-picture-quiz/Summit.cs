namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>What the cloud hides: behind each puff is somebody.</summary>
sealed class Summit : SceneObject
{
    const float Steps = 1.6f, Closer = -72;

    /// <summary>Who stands there, behind which puffs. The cloud shows their shapes.</summary>
    public static readonly (Figure Who, Vector2 At, float Size)[] Hidden =
        [(Cast.Moses, new(-320, -24), 1.5f), (Cast.Elijah, new(320, -24), 1.5f), (Cast.JesusShining, new(0, -28), 1.7f)];

    readonly Person[] people = [.. Hidden.Select(it => new Person(it.Who, at: (it.At.X, it.At.Y), it.Size, Gesture.Welcome))];

    readonly SceneObject goat = new("Goat", at: (540, -250), scale: 0.7f) { new AnimalView(Animals.BillyGoat) }, lights = new("Lights");

    public Summit() : base("Summit")
    {
        Add(new Prop(Pictures.Summit));
        Add(lights);
        Add(Whole);
        Add(goat);
        Add(new SceneObject("Eagle", at: (540, 20), scale: 0.9f) { Animals.Eagle.Moving(flip: true) });
        Add(new SceneObject("Dove", at: (-540, 30)) { Animals.Dove.Moving() });
        Add(people);
    }

    /// <summary>The whole picture in full light, which can't be seen at first.</summary>
    public SceneObject Whole { get; } = new("Whole", active: false)
    {
        new Image(Pictures.Glory) { Touchable = true }, new SceneObject("Sparks", at: (0, 110)) { Particles.Sparkle(new(1100, 420), 16, Pictures.Spark) },
    };

    /// <summary>Light breaks out where a puff has gone.</summary>
    public void Brighten(Vector2 place)
    {
        var shines = new Prop(Pictures.Light, at: (place.X, place.Y)) { Alpha = 0 };
        lights.Add(shines);
        shines.FadeTo(1, 0.6f);
    }

    /// <summary>They come closer.</summary>
    public void StepForward()
    {
        foreach (Person who in people)
        {
            who.SlideTo(who.Position + new Vector2(0, Closer), Steps, Ease.InOutQuad);
            who.ScaleTo(who.Scale.X * 1.1f, Steps, Ease.InOutQuad);
        }
    }
}
