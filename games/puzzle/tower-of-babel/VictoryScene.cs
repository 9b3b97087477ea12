/*
 * Builds the closing scene from a table of people, each turned by Greets into a waving figure with
 * a speech bubble. The balloons and the home button share one EndGame, so both lead to the same
 * congratulations.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The tower stays as it is: everybody greets in another language, and a balloon tells why.</summary>
static class VictoryScene
{
    /// <summary>
    /// Enlarges the figures only: the bubble's 1 / Size undoes it, as 1.25 * 0.8 = 1.
    /// </summary>
    const float Size = 1.25f;

    static readonly (Figure Person, string Greeting, float X, float Y)[] people =
    [
        (Cast.MasterBuilder, "Shalom!", -265, -370), (Cast.RopePuller, "Olá!", 265, -370),
        (Cast.BrickCarrier, "¡Hola!", -112, -600), (Cast.BrickMaker, "Hello!", 112, -600),
    ];

    public static void Build(Scene scene)
    {
        var victory = new TB_VictoryManager();
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (0, 390), victory.EndGame);
        balloons[0].Active = true;
        scene.Add(
            new SceneObject("Victory") { victory, new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            new Prop(Pictures.Plain),
            new Prop(Pictures.HalfBuilt, at: (0, -340), scale: 1.75f),
            new SceneObject("People") { people.Select(Greets) },
            new Canvas
            {
                balloons,
                TopRow.Home(victory.EndGame),
            });
    }

    /// <summary>
    /// The sign of X turns people on the right to face the middle. The index delays the bubbles one
    /// after another: 0.6, 1.1, 1.6, 2.1.
    /// </summary>
    static SceneObject Greets((Figure Person, string Greeting, float X, float Y) it, int number) => new("Greets", at: (it.X, it.Y), scale: Size)
    {
        new FigureView(it.Person with { InRight = null, OnHead = null, Stance = Pose.Stand }, Gesture.Wave) { FacesLeft = it.X > 0 },
        new SceneObject("Greeting", at: (0, 262), scale: 1 / Size) { new PopIn(0.6f + number * 0.5f), new SpeechBubble(it.Greeting, tail: Tail.Down, width: 180) },
    };
}
