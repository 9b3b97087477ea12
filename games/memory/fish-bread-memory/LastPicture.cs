namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Twelve full baskets in the grass, and the boy with his empty lunch bag beams. Or the wolf sits on the last basket.</summary>
static class LastPicture
{
    static readonly Picture bread = Pen.Draw(Things.BreadBasket), fish = Pen.Draw(Things.FishBasket),
        tail = Pen.Draw(pen => pen.At(0, 0, 0.5f, () => Animals.OrangeFish.Draw(pen), 70));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Shore.Land),
        new SceneObject("Baskets")
        {
            Enumerable.Range(0, 12).Select(i => Basket(i, at: new(i % 4 * 168 - 120 - i / 4 * 14, 34 - i / 4 * 150), 0.92f + i / 4 * 0.06f)),
        },
        new SceneObject("Gull", at: (392, 154), scale: 0.9f) { new AnimalView(Animals.Seagull) { FacesLeft = true } },
        new Person(Cast.Jesus with { Mood = Mood.Laugh }, at: (-450, -70), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.BoyWithLunch with { InRight = Held.StrawBag, Mood = Mood.Laugh }, at: (-330, -340), scale: 1.75f, Gesture.Cheer));

    /// <summary>For a level that was won: so many baskets are full already.</summary>
    public static SceneWindow Filled(int levels) => EndPanel.Window(
        [
            new Prop(Shore.Land, at: (0, 60), scale: 0.6f),
            .. Enumerable.Range(0, levels * 2).Select(i => Basket(i, at: new(-90 + i * 58, -80), 0.7f)),
            new Person(Cast.BoyWithLunch, at: (-220, -92), scale: 1.1f, Gesture.Cheer),
        ]);

    /// <summary>The baskets are still closed, and the boy hasn't eaten.</summary>
    public static Why StillClosed() => new(Why.Time,
        new Prop(Shore.Land, at: (0, 90), scale: 0.7f),
        new Prop(Pictures.Lid(1), at: (46, -30), scale: 0.72f), new Prop(Pictures.Lid(2), at: (234, -30), scale: 0.72f),
        new Person(Cast.BoyWithLunch with { Mood = Mood.Sad }, at: (146, Why.Ground), scale: 1.2f, Gesture.Sit));

    /// <summary>The wolf licks his lips, and the gull has got a fish too.</summary>
    public static Why Taken() => new(Why.Hearts,
        new Prop(Shore.Land, at: (0, 90), scale: 0.7f),
        new Prop(Pictures.Lid(1), at: (130, -36), scale: 0.74f),
        new SceneObject("Wolf", at: (130, -32), scale: 0.92f) { Animals.Wolf.View(flip: true) },
        new Prop(tail, at: (93, 15), scale: 0.84f),
        new SceneObject("Gull", at: (242, 50), scale: 0.56f) { new Sway(6), Animals.Seagull.View(), new Prop(tail, at: (62, 40)) });

    static Prop Basket(int number, Vector2 at, float size) => new(number % 2 == 0 ? bread : fish, at, size, name: "Basket");
}
