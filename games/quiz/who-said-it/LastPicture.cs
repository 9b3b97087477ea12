namespace Kelmo.Games.QuemDisse;

/// <summary>How the game ends: all lean out of their windows and shout at once. Or the shutters are all but shut, and somebody peeps out.</summary>
static class LastPicture
{
    static readonly (float X, float Y, Icon Sign)[] windows =
    [
        (-480, -2, Icon.Heart), (-160, -2, Icon.Star), (160, -2, Icon.Music), (480, -2, Icon.Bell),
        (-480, -230, Icon.Crown), (-160, -230, Icon.Sound), (160, -230, Icon.Flag), (480, -230, Icon.Eye),
    ];

    public static void Build(Scene scene)
    {
        Speaker[] people = Content.Read().People;
        scene.Add(new Prop(House.Front), new SceneObject("Windows") { windows.Select((window, i) => Window(people[i % people.Length].Look, window, i)) });
    }

    public static Why Closed(Picture reason) => new(reason,
        new Prop(House.Front, at: (0, 20), scale: 1.1f), new Prop(House.Ajar, at: (150, 4), scale: 0.95f));

    static SceneObject Window(Figure who, (float X, float Y, Icon Sign) window, int number) => new("Window", at: (window.X, window.Y), scale: 0.92f)
    {
        new Prop(House.Open),
        new SceneObject("Leans out")
        {
            new Clip(Shape.Box(-150, -200, 300, 200 + House.WindowHeight / 2, 0)),
            new Person(who with { Mood = Mood.Laugh, IsBlind = false }, at: (0, -House.WindowHeight / 2 - 96 + 130 * (1 - who.Size)), scale: 1.3f, Gesture.Cheer)
            {
                new Sway(3, 0.7f + number * 0.05f),
            },
        },
        new Prop(House.Ledge),
        new Prop(Pictures.Shout(window.Sign), at: (92, 84)) { new PopIn(0.4f + number * 0.3f), new Sway(5, 0.8f) },
    };
}
