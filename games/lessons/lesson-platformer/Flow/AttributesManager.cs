using Kelmo.Games.LessonPlatformer;
using Settings;

namespace Settings
{
    /// <summary>While somebody works on a lesson, it may speak another language than the program.</summary>
    public sealed class BT_GameSettings
    {
        public bool DevelopmentMode { get; init; }

        /// <summary>Portuguese is 0, English 1, Spanish 2. Counts only in development.</summary>
        public int currentLanguage { get; init; }

        public int SelectedLanguage => DevelopmentMode ? currentLanguage : (int)LocalizationManager.Instance.CurrentLanguage;
    }
}

namespace Managers
{
    /// <summary>Holds the running lesson in the language that is chosen. Whoever needs to know something about it asks here.</summary>
    sealed class AttributesManager(Lesson lesson, BT_GameSettings settings) : Component
    {
        /// <summary>The name of its object.</summary>
        public const string Holder = "@ Attributes Manager";

        static readonly PerRun<AttributesManager?> newest = new();

        public static AttributesManager? instance => newest.Value.Alive() ? newest.Value : null;

        public Lesson currentClass { get; } = lesson.In(Term.Languages[settings.SelectedLanguage]);

        public BT_GameSettings settings { get; } = settings;

        /// <summary>A text in the language of the running lesson, which may be another one than the program's.</summary>
        public static string Says(Term text) => instance is { } running ? Term.Languages[running.settings.SelectedLanguage](text) : text.Now;

        protected override void OnCreated()
        {
            instance?.Object.Destroy();
            newest.Value = this;
        }

        protected override void OnFirstFrame() => MusicHandler.instance?.LaboratoryMusic();
    }
}
