/*
 * Builds the playing screen, where spawners on both sides send papers and butterflies across one
 * shared sky object. Build makes the templates and the servant first, then hands him and the still
 * inactive play object to Hud, which wires both to OSI_UIController. The spawners sit in play, but
 * what they send out goes into sky. Help adds a hand in front that follows a wanted paper while
 * the game is playing. OSI_GameManager has to be running before Build, since Hud reads its levels
 * at once.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Papers and butterflies cross the sky above the servant, so that he hides none of them.</summary>
static class GameScene
{
    /// <summary>
    /// Flyers start and end 730 from the middle, while the helping hand only heeds those nearer
    /// than 560, so Seen has to stay below Beside.
    /// </summary>
    const float Beside = 730, ButterflySize = 0.85f, PaperSize = 1.25f, Seen = 560;

    /// <summary>In front of all that flies.</summary>
    const int Hands = 950;

    static readonly AudioClip wings = Sounds.Effect("whoosh"), touch = Sounds.Effect("boing");

    static readonly Template
        caught = Sparkle(Pictures.Caught), missed = Sparkle(Pictures.Missed), startled = Sparkle(Pictures.Startled);

    public static void Build(Scene scene)
    {
        // Papers holds two looks in a row for each colour, so half the index finds the colour:
        // looks 4 and 5 both give 2, Purple. The divisor has to match Pictures.TwoLooks.
        Template[] papers = [.. Pictures.Papers.Select((look, i) => new Template(() => Paper(look, OSI_LevelSettings.Colours[i / 2])))];
        Template[] butterflies = [.. OSI_LevelSettings.Colours.Select(colour => new Template(() => Butterfly(colour)))];
        SceneObject sky = new("Flying"), play = new("Gameplay", active: false);
        var servant = new Servant();
        // Hud takes play in as its own child, which is why play is missing from the scene.Add
        // below. It stays inactive until goToObjective switches it on after the tutorial.
        var hud = new Hud(play, servant);
        play.Add(new SoundWhile(Sounds.Effect("wind"), () => OSI_GameManager.Instance.isPlaying) { Volume = 0.2f });
        play.Add(
        [
            PaperPoint("Left", 150), PaperPoint("Left", 60), PaperPoint("Right", 110), PaperPoint("Right", 50),
            ButterflyPoint("Left", 90), ButterflyPoint("Right", 150),
        ]);
        SceneObject front = new("Servant", at: (0, -346), scale: 1.7f) { servant };
        front.IsFarOff = true;                                        // behind the story
        sky.Add(new WhenShown(() => Scenes.PaintAhead(Flyers())));
        scene.Add([new Balcony { IsFarOff = true }, .. Family(), sky, front, hud]);
        scene.Add(new SceneObject("In front", order: Hands) { Help() });

        SceneObject PaperPoint(string side, float y) => new(side, at: (Side(side), y))
        {
            new OSI_PaperSpawner { papers = papers, destinations = Beyond(side), minTime = 4.5f, maxTime = 7.5f, timeToCross = 10, parent = sky },
        };

        SceneObject ButterflyPoint(string side, float y) => new(side, at: (Side(side), y))
        {
            new OSI_ButterflySpawner
            {
                butterflies = butterflies, typesButterfly = 5, destinations = Beyond(side), minTime = 7, maxTime = 12, timeToCross = 11, parent = sky,
            },
        };
    }

    /// <summary>A hand goes along with a paper that is asked for, until it is caught or leaves.</summary>
    static ComesBack Help()
    {
        OSI_Paper? shown = null;
        // The paper may be gone between two calls of IsThere, so its position is read only while
        // it is alive.
        var hand = new PointingHand(default(Vector2)) { Moving = () => [shown.Alive() ? shown.Object.WorldPosition : default] };
        return new(new("Hand") { new SceneObject("Finger") { hand } }, Flying(), Caught, () => OSI_GameManager.Instance.isPlaying && IsThere()) { ShowsOne = true };

        // The sum over all colours rises by one with each right catch and falls back to 0 when
        // setGame prepares a level.
        static int Caught() => OSI_UIController.Instance.objectiveDisplay.Sum(it => it.Count);

        bool IsThere()
        {
            OSI_Paper[] wanted = [.. Papers().Where(it => it.IsWanted)];
            // The hand stays with its paper as long as that one is still wanted and in view, and
            // otherwise takes the first wanted one. With none left, shown becomes null and no hand
            // is called for.
            shown = wanted.Contains(shown) ? shown : wanted.FirstOrDefault();
            return shown is not null;
        }
    }

    /// <summary>Which of them is asked for, the child sees by itself.</summary>
    static IEnumerable<SceneObject> Flying()
    {
        foreach (OSI_Butterfly butterfly in Scenes.FindAll<OSI_Butterfly>())
            if (MathF.Abs(butterfly.Object.X) < Seen) yield return butterfly.Object;
        foreach (OSI_Paper paper in Papers()) yield return paper.Object;
    }

    /// <summary>All that can be tapped now.</summary>
    static IEnumerable<OSI_Paper> Papers()
    {
        // Only a fully opaque paper counts, so one that is fading is passed over. At x = 559 a
        // paper is included, at 560 no longer.
        foreach (OSI_Paper paper in Scenes.FindAll<OSI_Paper>())
            if (paper.Object.Alpha == 1 && MathF.Abs(paper.Object.X) < Seen) yield return paper;
    }

    /// <summary>They wait for him.</summary>
    static SceneObject[] Family() =>
    [
        new Person(Cast.Martha, at: (-420, -330), scale: 1.25f) { IsFarOff = true },
        new Person(Cast.Samuel with { InRight = null }, at: (-310, -340), scale: 1.1f, Gesture.Wave) { IsFarOff = true },
        new SceneObject("Cat", at: (400, -320), scale: 1.2f) { Animals.Cat.View(flip: true) },
    ];

    /// <summary>The looks of all that will fly.</summary>
    static SceneObject Flyers() => new("Flyers")
    {
        new[] { Pictures.Papers, Pictures.Caught, Pictures.Missed, Pictures.Startled }
            .SelectMany(looks => looks).Distinct().Select(look => new Prop(look, scale: PaperSize)),
        OSI_LevelSettings.Colours.Select(colour => new SceneObject("Butterfly", scale: ButterflySize) { new AnimalView(new Butterfly(colour.Colour)) }),
    };

    static float Side(string side) => side == "Left" ? -Beside : Beside;

    /// <summary>
    /// Targets lie on the opposite side: from "Left", at -730, all three are at x = 730, and their
    /// heights don't depend on the height of the start.
    /// </summary>
    static Vector2[] Beyond(string side) => [new(-Side(side), 160), new(-Side(side), 100), new(-Side(side), 50)];

    static SceneObject Paper(Picture look, SignedColour colour)
    {
        // The paper is made before its object because Press needs its clicked method. The touch
        // area comes from the Image, the only part marked Touchable.
        var paper = new OSI_Paper(colour) { sparkle = caught, wrongSparkle = missed };
        return new SceneObject("Paper", scale: PaperSize) { paper, new Press(paper.clicked), new Image(look) { Touchable = true } };
    }

    static SceneObject Butterfly(SignedColour colour)
    {
        var butterfly = new OSI_Butterfly { sparkle = startled, wings = wings, touch = touch };
        return new SceneObject("Butterfly", scale: ButterflySize)
        {
            butterfly, new Press(butterfly.clicked), new AnimalView(new Butterfly(colour.Colour)) { Touchable = true },
        };
    }

    static Template Sparkle(IReadOnlyList<Picture> sprites) => new(() =>
    {
        // The same Image is both drawn and handed to OSI_Sparkle along with the frames, so a
        // second Image here would leave the visible one out of its reach.
        var look = new Image(sprites[0]);
        return new SceneObject("Sparkle") { look, new OSI_Sparkle(look) { sprites = sprites } };
    });
}
