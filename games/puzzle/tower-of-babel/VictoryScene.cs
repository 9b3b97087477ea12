namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The tower stays as it is: everybody greets in another language, and a balloon tells why.</summary>
static class VictoryScene
{
    static readonly (Figure Person, string Greeting, float X, float Y)[] people =
    [
        (Cast.MasterBuilder, "Shalom!", -240, -330), (Cast.RopePuller, "Olá!", 240, -330),
        (Cast.BrickCarrier, "¡Hola!", -150, -560), (Cast.BrickMaker, "Hello!", 150, -560),
    ];

    public static void Build(Scene scene)
    {
        var victory = new TB_VictoryManager();
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (0, 390), victory.EndGame);
        balloons[0].Active = true;
        scene.Add(
            new SceneObject("Victory") { victory, new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            new Prop(Pictures.Plain),
            new Prop(Pictures.HalfBuilt, at: (0, -390), scale: 1.75f),
            new SceneObject("People") { people.Select(Greets) },
            new Canvas
            {
                balloons,
                TopRow.Home(victory.EndGame),
            });
    }

    static SceneObject Greets((Figure Person, string Greeting, float X, float Y) it, int number) => new("Greets", at: (it.X, it.Y))
    {
        new FigureView(it.Person with { InRight = null, OnHead = null, Stance = Pose.Stand }, Gesture.Wave) { FacesLeft = it.X > 0 },
        new SceneObject("Greeting", at: (it.X > 0 ? 20 : -20, 236)) { new PopIn(0.6f + number * 0.5f), new SpeechBubble(it.Greeting, tail: Tail.Down, width: 180) },
    };
}
