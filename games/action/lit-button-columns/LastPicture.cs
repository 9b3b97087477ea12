namespace Kelmo.Games.SansaoEDalila;

/// <summary>The morning after: his people have come, and painted him on a stone. Or Samson rests a little.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Morning());

    public static SceneObject Morning() => new("Morning")
    {
        new Prop(Pictures.Ruins),
        new Prop(Pictures.Stump, at: (-450, -270), scale: 1.05f), new Prop(Pictures.Stump, at: (450, -270), scale: 1.05f, flip: true),
        new Prop(Pictures.Memorial, at: (0, -262)),
        new Person(Cast.ManoahsWife with { Mood = Mood.Happy }, at: (-300, -300), scale: 1.35f, Gesture.Pray), new Person(Cast.Crowd[3], at: (310, -300), scale: 1.35f, Gesture.Welcome),
        new Person(Cast.BoyWithBowl with { InRight = pen => pen.At(0, 0, 0.55f, () => Things.Bouquet(pen)) }, at: (-190, -340), scale: 1.3f),
        new SceneObject("Dove", at: (128, -330), scale: 1.1f) { new AnimalView(Animals.Dove) },
        new Prop(Pictures.FlowerCup, at: (222, -345), scale: 1.2f),
    };

    /// <summary>The pillars after a level that was won, which have a crack more; after the last one they lean.</summary>
    public static SceneWindow Cracked(int level) => EndPanel.Window(
        new Prop(Pictures.Room, at: (0, 70), scale: 0.6f),
        Leaning(-130, level), Leaning(130, level),
        new Person(Cast.Samson, at: (0, -92), scale: 0.92f, Pushing.Hold));

    static Prop Leaning(float x, int level) =>
        new(Pictures.Pillars[Math.Min(level + 1, Pictures.Pillars.Length - 1)], at: (x, -98), scale: 0.5f, flip: x > 0) { Angle = level < Pictures.Pillars.Length - 1 ? 0 : -MathF.Sign(x) * 9 };

    /// <summary>He leans on a pillar, and a boy brings him water.</summary>
    public static Why Tired() => new(Why.Hearts,
        new Prop(Pictures.Room, at: (0, 70), scale: 0.6f),
        new Prop(Pictures.Pillars[0], at: (80, Why.Ground), scale: 0.5f),
        new Person(Cast.Samson with { Mood = Mood.Sad }, at: (120, Why.Ground), scale: 0.95f, Gesture.Sit),
        new Person(Cast.BoyWithBowl, at: (235, Why.Ground), scale: 0.85f));
}
