namespace Kelmo.Games.GiraGira;

/// <summary>
/// The fair as it looks in one week: it stands in the story's land on a bright day, the music goes with the story's mood, and the
/// curtains have another cloth each time.
/// </summary>
sealed class Theatre
{
    /// <summary>Feet stand on the ground here.</summary>
    public const float Boards = -300;

    static readonly SKColor[] cloths = [Pomegranate, Mix(Lake, Night, 0.25f), Plum, Cypress, Brick, Denim, Mix(Pomegranate, Plum, 0.5f)];

    readonly Picture land = StoryLook.Now.LandAt(Daylight.Noon);

    public Theatre(ThemeBook book)
    {
        int week = (int)book.Theme.Theme;
        Cloth = cloths[week % cloths.Length];
        Music = Sounds.Music("quiz-show", new Dress(Shift: week % 5 - 2, Pace: 1.02f, Lead: LeadOf(book.Film.Music)));
    }

    public SKColor Cloth { get; }

    public AudioClip Music { get; }

    public IEnumerable<SceneObject> Stage() => [new Prop(land), new Prop(Pictures.Bunting)];

    /// <summary>Who plays the tune.</summary>
    static string LeadOf(string tune) => tune switch
    {
        "praise" => "trumpet",
        "calm-lake" => "flute",
        "lullaby" => "musicbox",
        "desert" => "oud",
        "run" => "marimba",
        "storm" => "horn",
        _ => "clarinet",
    };
}
