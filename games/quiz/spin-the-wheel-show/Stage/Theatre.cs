using Kelmo.Films;

namespace Kelmo.Games.GiraGira;

/// <summary>
/// The open-air theatre as it looks in one week: the evening's light and the music go with the story's mood, the painted sets show
/// its places, and the curtains have another cloth each time.
/// </summary>
sealed class Theatre
{
    /// <summary>Feet stand on the boards here.</summary>
    public const float Boards = -232;

    static readonly SKColor[] cloths = [Pomegranate, Mix(Lake, Night, 0.25f), Plum, Cypress, Brick, Denim, Mix(Pomegranate, Plum, 0.5f)];

    readonly Picture evening, frame;
    readonly Picture[] sets;

    public Theatre(ThemeBook book)
    {
        int week = (int)book.Theme.Theme;
        var (high, low, beam, hour, lead) = MoodOf(book.Film.Music);
        Cloth = cloths[week % cloths.Length];
        Music = Sounds.Music("quiz-show", new Dress(Shift: week % 5 - 2, Pace: 1.02f, Lead: lead));
        evening = Pictures.Evening(high, low, beam);
        frame = Pictures.Frame(Cloth, beam);
        sets = [.. book.Film.Scenes.GroupBy(scene => scene.Place).OrderByDescending(same => same.Count()).Select(same => Pictures.Set(same.Key.In(hour)))];
    }

    public SKColor Cloth { get; }

    public AudioClip Music { get; }

    /// <summary>The stage with one of its sets; the first shows the place where most of the story happens.</summary>
    public IEnumerable<SceneObject> Stage(int set) =>
    [
        new Prop(evening),
        new SceneObject("Set", at: (0, 42)) { new Hauled(), new Image(sets[set % sets.Length]) },
        new Prop(frame),
    ];

    /// <summary>Sky above, sky below, light of the lamps, the hour that is painted on the sets, and who plays the tune.</summary>
    static (SKColor High, SKColor Low, SKColor Beam, Daylight Painted, string Lead) MoodOf(string tune) => tune switch
    {
        "praise" => (Mix(Night, Plum, 0.5f), Mix(Lilac, Rose, 0.4f), Sun, Daylight.Dawn, "trumpet"),
        "calm-lake" => (Mix(Night, Cocoa, 0.2f), Mix(Night, Lake, 0.7f), Mint, Daylight.Evening, "flute"),
        "lullaby" => (Mix(Night, Cocoa, 0.35f), Mix(Night, Denim, 0.6f), Linen, Daylight.Evening, "musicbox"),
        "desert" => (Mix(Plum, Cocoa, 0.4f), Mix(Coral, Sand, 0.3f), Apricot, Daylight.Evening, "oud"),
        "run" => (Mix(Night, Denim, 0.3f), Mix(Denim, Apricot, 0.45f), Sky, Daylight.Dawn, "marimba"),
        "storm" => (Mix(Night, Cocoa, 0.45f), Mix(Heather, Night, 0.4f), Lilac, Daylight.Storm, "horn"),
        _ => (Mix(Plum, Night, 0.45f), Mix(Apricot, Rose, 0.5f), Rose, Daylight.Night, "clarinet"),
    };

    /// <summary>A set comes down on its ropes while the curtains open.</summary>
    sealed class Hauled : Component
    {
        protected override void OnEnabled()
        {
            Object.StopTweens();
            Object.Y = 640;
            Object.SlideTo(new Vector2(0, 42), 0.9f, Ease.Back(0.8f)).After(0.3f);
        }
    }
}
