namespace Kelmo.Games.EliasEliseu1;

/// <summary>The whirlwind lifts Elijah past the horses of fire, and his cloak sails down into Elisha's hands.</summary>
static class LastPicture
{
    const float SailSeconds = 7;

    static readonly Vector2 hands = new(-397, -286);

    public static void Build(Scene scene)
    {
        var elijah = new Person(Bank.Elijah, at: (90, -250), scale: 1.1f, Gesture.Cheer);
        var elisha = new Person(Cast.Elisha, at: (-400, -310), scale: 1.5f, Gesture.Cheer, also: [Gesture.Carry]);
        var cloak = new Prop(Pictures.Cloak, at: (140, 100), scale: 2.6f, name: "Cloak");
        scene.Add(
        [
            .. Bank.Land(),
            Bank.Whirlwind(at: (90, -260)),
            new Prop(Pictures.Chariot, at: (330, -20), scale: 1.1f),
            new SceneObject("Horse", at: (490, 20), scale: 1.2f) { Animals.HorseOfFire.Moving() },
            elijah,
            elisha,
            cloak,
            Bank.Leaves(),
        ]);
        elijah.MoveTo(new Vector2(90, -115), SailSeconds);
        cloak.Animate(SailSeconds, t =>
        {
            float swing = MathF.Sin(t * 3 * MathF.PI) * (1 - t);
            cloak.Position = Vector2.Lerp(new Vector2(140, 100), hands, t) + new Vector2(330 * swing, 0);
            cloak.Angle = 28 * swing;
            cloak.Scale = new Vector2(float.Lerp(2.6f, 0.8f, t));
        }).Then(() => elisha.View.Do(Gesture.Carry));
    }

    /// <summary>Seen first, before the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84)) { new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")) },
                new PartyAfter(seconds: SailSeconds, byItself: false),
            });
    }
}
