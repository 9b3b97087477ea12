/*
 * Plays one story page whose picture is a moving one: the shepherd pushes a crate into a hole,
 * walks over it, and the plank beyond slides to the brook and mends the bridge. Push builds the
 * objects once and hands those that change to Pushes, which moves them step by step and begins
 * again without end. StoryPages holds the page, and its end loads "Game".
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>How one comes to a plank, and what it is for, in a moving picture that fills the screen.</summary>
static class TutorialScene
{
    const float Size = 1.6f, Row = -110;

    static readonly Vector2 brook = new(546, 96), lies = new(400, Row);

    static readonly Picture yard = Above.Ground(10, 6, (x, y) => x < 5 ? Soil.Rock : Soil.Grass);
    static readonly Picture wall = Above.Wall(Fabric.Stone, Sides.Up | Sides.Down, Pictures.Stone);

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new Canvas { new StoryPages(Texts.Story("how"), [Push()], atEnd: () => Scenes.Load("Game"), Icon.Play) });

    static SceneObject Push()
    {
        // The bridge has no picture yet, and the plank no place; Pushes gives both at the start of
        // each round.
        Image hole = new(Above.Hole), bridge = new();
        SceneObject shepherd = Shepherd();
        SceneObject box = new Prop(Above.Crate, at: (-170, Row), scale: Size), plank = new Prop(Pictures.ShiningPlank, scale: Size);
        return new SceneObject("Push")
        {
            new Prop(yard, scale: Size),
            new SceneObject("Walls") { new[] { 256, 128, -128, -256 }.Select(up => new Prop(wall, at: (90, Row + up), scale: Size)) },
            new Prop(Pictures.Brook, at: brook, scale: 1.5f), new SceneObject("Bridge", at: brook, scale: 1.72f) { bridge },
            new SceneObject("Hole", at: (90, Row), scale: Size) { hole }, box, shepherd, plank,
            new Retold(() => Pushes(shepherd, box, hole, plank, bridge)),
        };
    }

    /// <summary>
    /// Besides Idle, these are the gestures that Pushes asks the view for.
    /// </summary>
    static SceneObject Shepherd() => new("Shepherd", scale: 1.15f) { new FigureView(Cast.Shepherd) { Also = [Gesture.Walk, Gesture.Push, Gesture.Cheer] } };

    static IEnumerator<Wait> Pushes(SceneObject shepherd, SceneObject box, Image hole, SceneObject plank, Image bridge)
    {
        var view = shepherd.Find<FigureView>()!;
        // Each round first sets back whatever the last one moved, hid or swapped. A step that
        // changes something more needs its reset here too, or the second round starts with it
        // changed.
        while (true)
        {
            (shepherd.Position, box.X, box.Alpha, hole.Picture, plank.Alpha) = (new Vector2(-300, Row - 50), -170, 1, Above.Hole, 1);
            (plank.Position, bridge.Picture) = (lies, Above.Bridge(1));
            view.Do(Gesture.Idle);
            yield return Wait.Seconds(0.6f);
            view.Do(Gesture.Push);
            // Not waited for, so that it runs beside the crate's slide. Both go 260 to the right
            // in 1.8 seconds, evenly, and so the shepherd stays 130 behind the crate.
            shepherd.SlideTo(new Vector2(-40, Row - 50), 1.8f, Ease.Linear);
            // Waited for, because the crate must lie on the hole at (90, Row) before it vanishes
            // and the hole is drawn filled.
            yield return box.SlideTo(new Vector2(90, Row), 1.8f, Ease.Linear);
            (box.Alpha, hole.Picture) = (0, Above.FilledHole);
            view.Do(Gesture.Walk);
            yield return shepherd.SlideTo(new Vector2(350, Row - 50), 2, Ease.Linear);
            view.Do(Gesture.Cheer);
            yield return plank.SlideTo(brook, 0.6f);
            (plank.Alpha, bridge.Picture) = (0, Above.Bridge(2));
            yield return Wait.Seconds(1.6f);
        }
    }
}
