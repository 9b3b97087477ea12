/*
 * Explains the game without play, as a looping scene inside a story page. Build puts the page on a
 * canvas with the menu's music, and its end loads Stage_0. FollowTheBell lays out the figures, and
 * Retold is given Follow, the routine that moves them. Follow shows and hides the figures by Alpha
 * alone and sets them back at the head of each round, so nothing is created anew while it loops.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>A moving picture over the whole screen: follow the bell, and bring the sheep to the fire.</summary>
sealed class TutorialScene
{
    /// <summary>
    /// Row is the height on which the whole walk takes place; figures, bell and notes are placed
    /// relative to it, so they move together if it changes.
    /// </summary>
    const float Size = 1.6f, Row = -150;

    /// <summary>
    /// The upper hedge row is joined on all four sides; the lower one, 128 below it, has no Down
    /// and so shows its edge towards the path.
    /// </summary>
    static readonly Picture
        ground = Above.Ground(10, 6, (_, _) => Soil.Sand),
        cliff = Pictures.HedgeAt(Sides.Left | Sides.Right | Sides.Up | Sides.Down), edge = Pictures.HedgeAt(Sides.Left | Sides.Right | Sides.Up);

    readonly SceneObject shepherd = Shepherd(), bearer = new("With the sheep", scale: 1.25f) { Pictures.Bearer.View() };
    readonly SceneObject sheep = new("Sheep", at: (300, Row - 30), scale: 1.6f) { new AnimalView(Animals.LostLamb) { FacesLeft = true } };
    readonly SceneObject bell = new Prop(Pictures.Bell, at: (232, Row + 16), scale: 0.62f), bed = new Prop(Pictures.Bed, at: (-410, Row - 40), scale: 1.25f);
    readonly SceneObject light = new Prop(Pictures.Lamplight);
    readonly SceneObject[] notes = [.. Pictures.Notes.Select(note => new Prop(note, scale: 1.3f, name: "Note"))];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new Canvas { new StoryPages(Texts.Story("how"), [new TutorialScene().FollowTheBell()], atEnd: () => Scenes.Load("Stage_0"), Icon.Play) });

    SceneObject FollowTheBell() => new("Follow the bell")
    {
        Ravine(),
        new Prop(Pictures.FireSign, at: (-540, Row + 40), scale: 1.5f), bed, light, sheep, bell, notes, shepherd, bearer,
        new Retold(Follow),
    };

    /// <summary>At night, beside a hedge.</summary>
    static SceneObject Ravine() => new("Ravine")
    {
        new Prop(ground, scale: Size),
        Hedge(cliff, 292), Hedge(edge, 164),
        new Prop(Above.OliveTree, at: (-600, 70), scale: 1.9f), new Prop(Above.Rock, at: (590, 60), scale: 1.6f),
        new Prop(Above.Bush, at: (-130, -350), scale: 2.1f), new Prop(Above.Rock, at: (20, -350), scale: 1.5f),
        new SceneObject("Night") { new Curtain(Clear(Mix(Night, Denim, 0.25f), 0.2f)) { Touchable = false } },
    };

    /// <summary>
    /// Eleven pieces, 128 apart, run from -640 to 640 and so reach across the whole width.
    /// </summary>
    static IEnumerable<SceneObject> Hedge(Picture part, float y) => Enumerable.Range(0, 11).Select(i => new Prop(part, at: (i * 128 - 640, y), scale: Size));

    static SceneObject Shepherd()
    {
        var view = new FigureView(Pictures.Shepherd) { Also = Strides.All };
        return new SceneObject("Shepherd", scale: 1.25f) { view, new Strides(view) };
    }

    IEnumerator<Wait> Follow()
    {
        // Added once before the loop, since each round would otherwise add another. The light
        // follows whichever figure is visible, 80 above its position.
        light.Add(new EachFrame(() => light.Position = (shepherd.Alpha > 0 ? shepherd : bearer).Position + new Vector2(0, 80)));
        while (true)
        {
            (shepherd.Position, shepherd.Alpha, bearer.Alpha, sheep.Alpha, bell.Alpha, bed.Alpha) = (new Vector2(-300, Row - 40), 1, 0, 1, 1, 1);
            // Twice the bell rings and he follows a stretch: first from -300 to -60, then on to
            // 150, short of the sheep at 300.
            for (int ring = 0; ring < 2; ring++)
            {
                bell.PunchScale(new Vector2(0.25f), 0.7f, vibrato: 4);
                for (int i = 0; i < notes.Length; i++)
                {
                    (notes[i].Position, notes[i].Alpha) = (new Vector2(250, Row + 130), 1);
                    // The notes fly from the bell towards him and stop in a rising row: in the
                    // first ring he stands at -300, so they end at -190, -130, -70 and so on.
                    notes[i].SlideTo(new Vector2(shepherd.X + 110 + 60 * i, Row + 90 + 34 * i), 1.1f, Ease.OutQuad).After(0.2f * i);
                    // Starts 0.1 seconds after the same note has landed, because both delays grow
                    // by 0.2 for each note.
                    notes[i].FadeTo(0, 0.3f).After(1.2f + 0.2f * i);
                }
                yield return Wait.Seconds(0.5f);
                yield return shepherd.SlideTo(new Vector2(ring == 0 ? -60 : 150, Row - 40), 1.4f, Ease.Linear);
            }
            (shepherd.Alpha, sheep.Alpha, bell.Alpha, bearer.Alpha) = (0, 0, 0, 1);
            // Takes over the spot where the shepherd stopped, so the change of figures doesn't
            // look like a jump.
            bearer.Position = shepherd.Position;
            yield return Wait.Seconds(0.5f);
            yield return bearer.SlideTo(new Vector2(-410, Row - 40), 2.6f, Ease.Linear);
            // The bearer now stands exactly on the bed's place, so the bed gives way to him until
            // the next round shows it again.
            bed.Alpha = 0;
            yield return Wait.Seconds(1.6f);
        }
    }
}
