using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Managers
{
    /// <summary>The way into the lesson of the week.</summary>
    public sealed class MainMenuHandler : Component
    {
        const float fadeInTime = 0.4f;

        readonly FirstOnly once = new();

        /// <summary>While somebody works on a lesson, the menu leads to <see cref="Theme"/>, whichever week the map has.</summary>
        public bool ForceClass { get; init; }

        public AppConstants.Theme Theme { get; init; }

        /// <summary>The screen of a lesson.</summary>
        public static string SceneOf(int lesson) => $"Aula {lesson}";

        /// <summary>Before anything of the menu is drawn, since it shows the lesson's land.</summary>
        public void ChooseClass()
        {
            if (ForceClass) AppController.SELECTED_WEEK = Theme;
        }

        public void CallPlayGame()
        {
            if (!once.Take()) return;
            BT_AudioHandler.Play(BT_AudioHandler.Begin);
            Object.Later(fadeInTime, () => Scenes.Load(SceneOf(Lesson.Chosen)));
        }

        public void QuitGame() => WayOut.ToShelf();

        protected override void OnFirstFrame() => MusicHandler.instance?.LaboratoryMusic();
    }
}

namespace Kelmo.Games.LessonPlatformer
{
    /// <summary>
    /// Where the week's story happens: on Kiro's side it is day, and on the other one something large of the story still waits for
    /// the light.
    /// </summary>
    static class MenuScene
    {
        const float Ground = -300, KiroSize = 1.9f;

        public static void Build(Scene scene) => Build(scene, new MainMenuHandler());

        public static void Build(Scene scene, MainMenuHandler menu)
        {
            menu.ChooseClass();
            Lesson lesson = Lesson.Read(Lesson.Chosen);
            scene.Add(
                new Prop(StoryLook.Now.Land),
                Waiting(lesson.Landmarks[0][0]),
                new Prop(Evening.Draw(Named.Colour(lesson.Evening)), at: (120, 0)),
                new SceneObject("Lamp", at: (-500, Ground), scale: 1.7f)
                {
                    new SceneObject("Glow", at: (30, 170)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp),
                },
                new Person(PlayerLook.Kiro, at: (-240, Ground), scale: KiroSize, Gesture.Wave),
                new SceneObject(BT_AudioHandler.Holder) { new BT_AudioHandler() },
                new SceneObject("Music") { new MusicHandler() },
                new SceneObject("Menu") { menu },
                new StartMenu(menu.CallPlayGame, menu.QuitGame));
            Scenes.PaintAhead(MainMenuHandler.SceneOf(lesson.Number));
            Scenes.PaintAhead(UiHandler.Scene);
        }

        /// <summary>As large beside Kiro as on the way, if there is room.</summary>
        static SceneObject Waiting(Landmark landmark)
        {
            const float Room = 5, Least = 1.15f;
            Visual view = landmark.View();
            return new("Waits", at: (370, Ground)) { landmark.Look(view, Looks.Place * Math.Clamp(Room / landmark.HeightOf(view), Least, KiroSize)) };
        }
    }
}
