/*
 * Lays out one level's card in its constructor: a dimmed ground, a sheet with heading, picture and
 * text, and the play button. The index counts levels from zero, and News picks the picture by it.
 * The card starts inactive, so it has to be activated before the child sees it. The button or the
 * Enter key goes through LoadGame to the action handed in, for which Hud gives rounds.Play.
 */
namespace Kelmo.Games.GraoMostarda2;

/// <summary>The card before a level: what is new in it, as a picture.</summary>
sealed class GM2_LevPrevController : SceneObject
{
    readonly Action play;

    public GM2_LevPrevController(int index, Action play) : base("GM2_LevelPreview", active: false)
    {
        this.play = play;
        // Made before the sheet, since the helping hand needs the finished object to point at;
        // only then do both go into the sheet.
        var go = new SceneObject("Go", at: (0, -222)) { new Beckon(), new RoundButton(Icon.Play, Olive, LoadGame, radius: 62) { Key = Key.Enter, Once = true } };
        go.Add(WayOn.HandFor(go));
        // Text keys and headings count from one: index 0 reads "new.1" and stands under level 1.
        string text = Texts.Get($"new.{index + 1}");
        Add(Ui.Dimmed(0.45f));
        Add(new SceneObject("Sheet")
        {
            new PopIn(), new Panel(760, 570, $"{Texts.Get("level")} {index + 1}"),
            new SceneObject("Picture", at: (0, 74)) { new SceneWindow(660, 290, [new Prop(Pictures.Mist, scale: 0.6f), .. News(index)]) },
            new SceneObject("Text", at: (0, -126)) { new Label(text, Ui.Reading(680, 36)), new SpokenText(text) { Delay = 0.6f } },
            go,
        });
        Add(TopRow.Home());
    }

    public void LoadGame() => play();

    /// <summary>
    /// Any index but 0 and 1 gets the snake's picture, so a further level would show it too until
    /// it has a case of its own. In the first picture the birds sit at x 160, 222 and 284, the
    /// middle one 34 lower.
    /// </summary>
    static SceneObject[] News(int index) => index switch
    {
        0 =>                                                            // they sleep, and shall sing in the tree
        [
            .. Enumerable.Range(0, 3).Select(i => new SceneObject("Nest", at: (i * 112 - 256, -84), scale: 1.25f)
            {
                new Prop(Pictures.Nest, scale: 0.9f), new SceneObject("Asleep", at: (0, 20), scale: 0.9f) { new AnimalView(Pictures.Asleep(i)), Pictures.Snoring(at: (-6, 84)) },
            }),
            TutorialPage.LeadsTo((70, -10), 0.85f),
            new Prop(Pictures.Tree, at: (222, -138), scale: 0.95f),
            .. Enumerable.Range(0, 3).Select(i => new SceneObject("Bird", at: (i * 62 + 160, i % 2 * -34 + 22), scale: 0.62f) { Pictures.Birds[i].View() }),
            new Prop(Pictures.Note, at: (120, 92), scale: 0.8f),
        ],
        1 =>
        [
            new SceneObject("Log", at: (20, -8), scale: 1.3f)
            {
                // The swing is in the same object as log and Kiro, so they sway together, while
                // the two arrows beside that object stay where they are.
                new Swing { Horizontal = 80 }, new Prop(Pictures.Log), new Person(Cast.Kiro, at: (-30, 0), scale: 0.6f, facesLeft: false),
            },
            new SceneObject("There", at: (-130, -104)) { new PointingArrow(90) }, new SceneObject("And back", at: (130, -104)) { new PointingArrow(-90) },
        ],
        _ =>                                                            // it pushes him into the water
        [
            new Prop(Pictures.Log, at: (200, 10)),
            new Prop(Pictures.Hole, at: (270, 10), scale: 1.4f, flip: true), new Prop(Pictures.Snake, at: (270, 10), scale: 1.4f, flip: true),
            new SceneObject("Falls", at: (-70, -70))
            {
                new Person(Cast.Kiro with { Mood = Mood.Surprised }, scale: 1.05f, gesture: Gesture.Fall, facesLeft: false) { Angle = 16 },
            },
            new Prop(Ui.Wrong, at: (-200, 20), scale: 1.5f), new Prop(Pictures.Pool, at: (0, -88), scale: 0.8f),
        ],
    };
}
