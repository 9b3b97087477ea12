namespace Kelmo.Games.SansaoEDalila;

/// <summary>The morning after: two broken pillars, the sky where the roof was, and a dove. Or Samson rests a little.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Morning());

    public static SceneObject Morning() => new("Morning")
    {
        new Prop(Pictures.Ruins),
        new Prop(Pictures.Stump, at: (-400, -300), scale: 1.1f), new Prop(Pictures.Stump, at: (400, -300), scale: 1.1f, flip: true),
        new Prop(Pictures.Stones[0], at: (-190, -250), scale: 0.75f), new Prop(Pictures.Stones[1], at: (215, -265), scale: 0.7f), new Prop(Pictures.Stones[2], at: (20, -275), scale: 0.9f),
        new Prop(Pictures.FlowerCup, at: (250, -345), scale: 1.3f), new Prop(Pictures.Cup, at: (-235, -330), scale: 1.2f) { Angle = 78 },
        new SceneObject("Dove", at: (15, -205), scale: 1.5f) { new AnimalView(Animals.Dove) },
    };

    /// <summary>He leans on a pillar, and a boy brings him water.</summary>
    public static Why Tired() => new(Why.Hearts,
        new Prop(Pictures.Room, at: (0, 70), scale: 0.6f),
        new Prop(Pictures.Pillars[0], at: (80, Why.Ground), scale: 0.5f),
        new Person(Cast.Samson with { Mood = Mood.Sad }, at: (120, Why.Ground), scale: 0.95f, Gesture.Sit),
        new Person(Cast.BoyWithBowl, at: (235, Why.Ground), scale: 0.85f));
}
