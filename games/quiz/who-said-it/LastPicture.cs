namespace Kelmo.Games.QuemDisse;

/// <summary>How the game ends: all lean out of their windows and shout at once. Or the shutters are shut, and one nose looks out.</summary>
static class LastPicture
{
    static readonly (float X, float Y, Icon Sign)[] windows =
    [
        (-480, -12, Icon.Heart), (-160, -12, Icon.Star), (160, -12, Icon.Music), (480, -12, Icon.Bell),
        (-480, -250, Icon.Crown), (-160, -250, Icon.Sound), (160, -250, Icon.Flag),
    ];

    static readonly Picture Nose = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 24, 18), Honey, 5);
        pen.Mark(Shape.Oval(-7, -6, 6, 4), Clear(Milk, 0.7f));
    });

    public static void Build(Scene scene)
    {
        Speaker[] people = Content.Read().People;
        scene.Add(new Prop(House.Front), new SceneObject("Windows") { windows.Select((window, i) => Window(people[i % people.Length].Look, window, i)) });
    }

    public static Why Closed(Picture reason) => new(reason,
        new Prop(House.Front, at: (0, 20), scale: 1.1f), new Prop(House.Shut, at: (150, 4), scale: 0.95f), new Prop(Nose, at: (150, 6)) { new Sway(10, 0.9f) });

    static SceneObject Window(Figure who, (float X, float Y, Icon Sign) window, int number) => new("Window", at: (window.X, window.Y))
    {
        new Prop(House.Open),
        new SceneObject("Leans out")
        {
            new Clip(Shape.Box(-150, -200, 300, 200 + House.WindowHeight / 2, 0)),
            new Person(who with { Mood = Mood.Laugh }, at: (0, -House.WindowHeight / 2 - 96 + 130 * (1 - who.Size)), scale: 1.3f, Gesture.Cheer) { new Sway(3, 0.7f + number * 0.05f) },
        },
        new Prop(House.Ledge),
        new Prop(Pictures.Shout(window.Sign), at: (92, 84)) { new PopIn(0.4f + number * 0.3f), new Sway(5, 0.8f) },
    };
}
