namespace Kelmo.Games.EliasEliseu1;

/// <summary>The whirlwind lifts Elijah past the horses of fire, and his cloak sails down into Elisha's hands.</summary>
static class LastPicture
{
    const float SailSeconds = 7;

    static readonly Vector2 hands = new(-397, -286), wind = new(222, -300), falls = new(150, 80);

    public static void Build(Scene scene)
    {
        var elijah = new Person(Bank.Elijah, at: wind + new Vector2(0, 30), scale: 1.4f, Gesture.Cheer);
        var elisha = new Person(Cast.Elisha, at: (-400, -310), scale: 1.7f, Gesture.Cheer, also: [Gesture.Carry]);
        var cloak = new Prop(Pictures.Cloak, at: falls, name: "Cloak");
        scene.Add(
        [
            .. Bank.Land(Pictures.Lawn),
            Bank.Whirlwind(at: wind),
            elijah,
            Bank.Whirlwind(at: wind, rings: 4),
            Bank.Team(at: (490, 20), scale: 0.66f),
            elisha,
            cloak,
        ]);
        elijah.MoveTo(wind + new Vector2(0, 112), SailSeconds);
        cloak.Animate(SailSeconds, t =>
        {
            float swing = MathF.Sin(t * 3 * MathF.PI) * (1 - t);
            cloak.Position = Vector2.Lerp(falls, hands, t) + new Vector2(330 * swing, 0);
            cloak.Angle = 28 * swing;
            cloak.Scale = new Vector2(float.Lerp(1.5f, 0.9f, t));
        }).Then(() => elisha.View.Do(Gesture.Carry));
    }

    /// <summary>The last picture with a title and music: the child looks at it first, and then leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("praise")) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84))
                {
                    new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")),
                },
                new PartyAfter(seconds: SailSeconds, byItself: false),
            });
    }
}
