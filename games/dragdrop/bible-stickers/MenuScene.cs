using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The week's story as a pencil drawing, over which a patch of colour wanders.</summary>
static class MenuScene
{
    static readonly SKColor paper = Mix(Silver, Milk, 0.6f);

    public static void Build(Scene scene)
    {
        Picture story = ThemeBook.Now.StillAt(0);
        var drawing = new SceneObject("Drawing", scale: 720 / Still.Size.Y)
        {
            new Prop(Pictures.Pencilled(story)),
            new SceneObject("Colours") { new Wandering(), new Prop(story) },
        };
        scene.Add(
            new SceneObject("Paper", order: -10) { new Curtain(paper) { Touchable = false }, new Beginning(drawing) },
            new Person(Cast.Kiro, at: (-470, -340), scale: 1.6f, Gesture.Wave),
            new StartMenu(new MenuController { m_nextScene = "Intro", m_soundTrack = Levels.Music }));
    }

    /// <summary>The page is empty for a moment, so that the menu opens at once. While the child looks on, the first level is made.</summary>
    sealed class Beginning(SceneObject drawing) : Component
    {
        protected override void OnFirstFrame() => Run(Draw());

        IEnumerator<Wait> Draw()
        {
            yield return Wait.Seconds(0.1f);
            Task painted = Scenes.PaintAhead(drawing);
            yield return Wait.Until(() => painted.IsCompleted);
            drawing.Alpha = 0;
            Object.Add(drawing);
            yield return drawing.FadeTo(1, 0.5f);
            yield return Run(Sheet.Prepare(1));
        }
    }
}
