namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>What the cloud hides: behind each puff is somebody.</summary>
sealed class Summit : SceneObject
{
    const float Steps = 1.6f;

    readonly Person moses = new(Cast.Moses, at: (-265, 16), scale: 1.45f, Gesture.Welcome), elijah = new(Cast.Elijah, at: (265, 16), scale: 1.45f, Gesture.Welcome),
        jesus = new(Cast.JesusShining, at: (0, 20), scale: 1.55f, Gesture.Welcome);

    readonly SceneObject goat = new("Goat", at: (-530, -30), scale: 1.25f) { new AnimalView(Animals.BillyGoat) };

    public Summit() : base("Summit")
    {
        Add(new Prop(Pictures.Summit));
        Add(Whole);
        Add(goat);
        Add(new SceneObject("Eagle", at: (500, 190), scale: 1.1f) { Animals.Eagle.Moving(flip: true) });
        Add([moses, elijah, jesus]);
    }

    /// <summary>The whole picture in full light, which can't be seen at first.</summary>
    public SceneObject Whole { get; } = new("Whole", active: false)
    {
        new Image(Pictures.Glory) { Touchable = true }, new SceneObject("Sparks", at: (0, 110)) { Particles.Sparkle(new(1100, 420), 16, Pictures.Spark) },
    };

    /// <summary>They come closer.</summary>
    public void StepForward()
    {
        foreach (var (who, at, size) in new[] { (moses, new Vector2(-330, -160), 1.95f), (elijah, new(330, -160), 1.95f), (jesus, new(0, -130), 2.1f) })
        {
            who.SlideTo(at, Steps, Ease.InOutQuad);
            who.ScaleTo(size, Steps, Ease.InOutQuad);
        }
        goat.SlideTo(new Vector2(-560, -170), Steps, Ease.InOutQuad);
    }
}
