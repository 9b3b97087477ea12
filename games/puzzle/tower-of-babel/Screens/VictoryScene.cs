/*
 * Puts the closing scene together from a table of people. Build hands one EndGame to both the
 * story balloons and the home button, so either way leads to the same congratulations. Greets
 * turns each row into a figure with a bubble, a question mark and a tap area, and the row's index
 * staggers their entrances.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// The tower stays as it is: everybody greets in another language and wonders about the others, aloud for who taps them, and a
/// balloon tells why.
/// </summary>
static class VictoryScene
{
    /// <summary>
    /// The bubble is scaled by 1 / Size to cancel this: 1.25 * 0.8 = 1, so its text keeps its own
    /// size.
    /// </summary>
    const float Size = 1.25f;

    static readonly (Figure Person, string Greeting, Tongue Tongue, float X, float Y)[] people =
    [
        (Cast.MasterBuilder, "Shalom!", Tongue.Spanish, -265, -370), (Cast.RopePuller, "Olá!", Tongue.Portuguese, 265, -370),
        (Cast.BrickCarrier, "¡Hola!", Tongue.Spanish, -112, -600), (Cast.BrickMaker, "Hello!", Tongue.English, 112, -600),
    ];

    public static void Build(Scene scene)
    {
        var victory = new TB_VictoryManager();
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (0, 390), victory.EndGame);
        balloons[0].Active = true;
        scene.Add(
            new SceneObject("Victory") { victory, new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            new Prop(Site.Evening),
            new Prop(Pictures.HalfBuilt, at: (0, -340), scale: 1.75f),
            new SceneObject("People") { people.Select(Greets) },
            new Canvas
            {
                balloons,
                TopRow.Home(victory.EndGame),
            });
    }

    static SceneObject Greets((Figure Person, string Greeting, Tongue Tongue, float X, float Y) it, int number)
    {
        AudioClip greeting = Sounds.Speech(it.Greeting, it.Tongue);
        // Null until the first tap. TalksWhile reads the variable itself, so it follows the latest
        // greeting, and null counts as silent.
        Voice? voice = null;
        // The copy empties hand and head for the wave; the figure in Cast stays as it is.
        var person = new FigureView(it.Person with { InRight = null, OnHead = null, Stance = Pose.Stand }, Gesture.Wave)
        {
            FacesLeft = it.X > 0, Also = [Gesture.Hop], TalksWhile = () => voice?.IsPlaying == true,
        };
        void Greet()
        {
            person.Do(Gesture.Hop);
            voice = World.Current.Mixer.Play(greeting);
        }
        return new SceneObject("Greets", at: (it.X, it.Y), scale: Size)
        {
            person,
            new SceneObject("Greeting", at: (0, 262), scale: 1 / Size)
            {
                new PopIn(0.6f + number * 0.5f), new SpeechBubble(it.Greeting, tail: Tail.Down, width: 180),
            },
            new SceneObject("Puzzled", at: (it.X is < -200 or (> 0 and < 200) ? 84 : -84, 186))
            {
                // Question marks start at 3.2, after the last greeting at 0.6 + 3 * 0.5 = 2.1.
                // Those at -265 and 112 have theirs on the right, the other two on the left.
                new PopIn(3.2f + number * 0.3f), new Sway(9, 1.6f), new Label("?", Ui.Title(56)),
            },
            new SceneObject(it.Greeting, at: (0, 150)) { new TapArea(140, 320), new Tap(Greet) },
        };
    }
}
