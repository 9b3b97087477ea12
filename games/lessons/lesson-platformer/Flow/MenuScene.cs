using PlayerScripts;

namespace Managers
{
    /// <summary>The way into the lesson of the week.</summary>
    public sealed class MainMenuHandler : Component
    {
        const float fadeInTime = 0.4f;

        readonly FirstOnly once = new();

        /// <summary>The lesson that the theme asks for.</summary>
        public int Theme { get; init; }

        /// <summary>The screen of a lesson.</summary>
        public static string SceneOf(int lesson) => $"Aula {lesson}";

        public void CallPlayGame()
        {
            if (!once.Take()) return;
            BT_AudioHandler.Play(BT_AudioHandler.Begin);
            Object.Later(fadeInTime, () => Scenes.Load(SceneOf(Theme)));
        }

        public void QuitGame() => WayOut.ToShelf();
    }
}

namespace Kelmo.Games.LessonPlatformer
{
    /// <summary>Where the week's story happens: on Kiro's side it is day, and on the other one something large of the story still waits for the light.</summary>
    static class MenuScene
    {
        const float Ground = -300;

        public static void Build(Scene scene)
        {
            var menu = new Managers.MainMenuHandler { Theme = Lesson.Chosen };
            Lesson lesson = Lesson.Read(menu.Theme);
            Landmark waits = lesson.Landmarks[0][0];
            Visual view = waits.View();
            scene.Add(
                new Prop(StoryLook.Now.Land),
                new SceneObject("Waits", at: (370, Ground)) { waits.Look(view, Looks.Place * 1.15f) },
                new Prop(Evening.Draw(Named.Colour(lesson.Evening)), at: (120, 0)),
                new SceneObject("Lamp", at: (-500, Ground), scale: 1.7f) { new SceneObject("Glow", at: (30, 170)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp) },
                new Person(PlayerLook.Kiro, at: (-240, Ground), scale: 1.9f, Gesture.Wave),
                new SceneObject("Audio Handler") { new Managers.BT_AudioHandler(), new Managers.MusicHandler() },
                new SceneObject("Menu") { menu },
                new StartMenu(menu.CallPlayGame, menu.QuitGame));
            Scenes.PaintAhead(Managers.MainMenuHandler.SceneOf(menu.Theme));
            Scenes.PaintAhead(Managers.UiHandler.Scene);
        }
    }
}
