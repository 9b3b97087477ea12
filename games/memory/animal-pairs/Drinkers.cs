using SkiaSharp;

namespace Kelmo.Games.ParesDeAnimais;

/// <summary>He and she, face to face at the water; those behind others wait with their heads up.</summary>
sealed class Drinkers : SceneObject
{
    const float Closeness = 0.8f, MirrorStrength = 0.45f, WinksEvery = 5, WinkSeconds = 0.7f;

    /// <summary>One eye is shut.</summary>
    static readonly Picture wink = Pen.Draw(pen =>
    {
        Animals.FrogShe.Blinking.Draw(pen.Canvas);
        pen.Inside(Shape.Box(0, -400, 300, 500, 0), () => Animals.FrogShe.Standing.Draw(pen.Canvas));
    });

    /// <summary>What those say who have a voice.</summary>
    static readonly IReadOnlyDictionary<Animal, string> voices = new Dictionary<Animal, string>
    {
        [Animals.Lion] = "lion", [Animals.Ox] = "cow", [Animals.Frog] = "frog", [Animals.Ram] = "sheep", [Animals.Elephant] = "trumpet",
    };

    readonly AudioClip voice;
    readonly Animal he, she;
    readonly AnimalView him, her;
    readonly float size;

    /// <param name="width">Of the room for both.</param>
    public Drinkers((Animal He, Animal She) couple, float width, float height, bool drinks = true) : base("Couple")
    {
        Drinks = drinks;
        voice = Sounds.Effect(voices.GetValueOrDefault(couple.He, "drip"));
        (he, she) = drinks ? (Thirsty(couple.He), Thirsty(couple.She)) : couple;
        SKRect left = he.Standing.Bounds, right = she.Standing.Bounds;
        size = MathF.Min(width / (left.Width + right.Width) / Closeness, height / MathF.Max(-left.Top, -right.Top));
        Add([Stand(him = new AnimalView(he), he, -1), Stand(her = new AnimalView(she), she, 1)]);
        TurnToEachOther();
    }

    /// <summary>In the front row, with a mirror image.</summary>
    public bool Drinks { get; }

    /// <summary>They look at each other again, and not where they went, and are happy.</summary>
    public void Arrive()
    {
        this.Later(0.05f, TurnToEachOther);                          // after their last step, which turns them once more
        if (Drinks) Mirror();
        voice.Play(0.6f);
        var heart = new Prop(Pictures.Heart, at: (0, 90 * size)) { new PopIn() };
        Add(heart);
        heart.SlideTo(new Vector2(0, 170 * size), 1.4f);
        heart.FadeTo(0, 0.5f).After(0.9f).Then(heart.Destroy);
    }

    /// <summary>The water shows them upside down; and a certain frog winks there.</summary>
    public void Mirror()
    {
        var image = new Image(she.Standing) { Flip = true };
        var water = new SceneObject("Mirror") { Stand(new Image(he.Standing), he, -1), Stand(image, she, 1) };
        if (she == Animals.FrogShe) water.Add(new EachFrame(() => image.Picture = Time.Now % WinksEvery < WinkSeconds ? wink : she.Standing));
        (water.Scale, water.Alpha) = (new Vector2(1, -1), 0);
        Add(water);
        water.FadeTo(MirrorStrength, 0.6f);
    }

    void TurnToEachOther() => (him.FacesLeft, her.FacesLeft) = (false, true);

    /// <summary>Their faces meet in the middle.</summary>
    SceneObject Stand(Visual look, Animal animal, int side) =>
        new(side < 0 ? "He" : "She", at: (side * animal.Standing.Bounds.Right * size * Closeness, 0), scale: size) { look };

    static Animal Thirsty(Animal animal) => animal is Beast beast ? beast with { Does = Doing.Drink } : animal;
}
