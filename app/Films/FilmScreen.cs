namespace Kelmo.App;

/// <summary>Shows a film from edge to edge: the stage, the narrator's words below it, and at the end a sentence to take home.</summary>
public sealed class FilmScreen
{
    public const string Name = "Film";

    /// <summary>The page below the picture, on which the narrator's words stand.</summary>
    const float PageHeight = 118, WordsWidth = 1010, ArrowRadius = 66;

    static readonly TextStyle narration = new(32, Cocoa, Weight.Medium) { Width = WordsWidth, Height = PageHeight - 16 };

    static readonly TextStyle lesson = Ui.Reading(620, 44) with { Weight = Weight.Bold, Height = 130 };

    static readonly PerRun<(Film? Film, ThemeRow? Theme)> chosen = new();

    static readonly Picture page = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-700, -8, 1400, 20, 0), Clear(Plum, 0.25f));
        pen.Fill(Shape.Box(-700, 0, 1400, PageHeight + 40, 0), Milk, 0);
    });

    readonly Film film;
    readonly ThemeRow theme;
    readonly Label words = new("", narration);
    readonly FilmPlayer player;

    FilmScreen(Film film, ThemeRow theme)
    {
        (this.film, this.theme) = (film, theme);
        player = new(film, theme.Title) { words = words, curtain = new("Curtain") { new Curtain(Milk) }, strip = Strip(), opening = Opening(), end = End() };
    }

    /// <summary>Opens the film in place of the present screen.</summary>
    public static void Show(Film film, ThemeRow theme)
    {
        chosen.Value = (film, theme);
        Dravon.Loading.LoadingManager.Scene.Load(Name);
    }

    public static void Build(Scene scene)
    {
        if (chosen.Value is not ({ } film, { } theme)) throw new InvalidOperationException("No film was chosen");
        scene.Add(new FilmScreen(film, theme).All());
    }

    internal static string Narration(Term? words) => words is null ? "" : Ui.InEvenLines(words.Now, narration);

    /// <summary>Where the chosen film begins.</summary>
    internal static Picture? Land => chosen.Value.Film?.Scenes[0].Land;

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Sounds.Music(film.Music), volume: 0.16f) },
        new("Theatre") { player, player.FirstStage },
        player.opening,
        new Canvas(order: 20_000)                                     // before everything that plays
        {
            player.curtain,
            new SceneObject("Page", at: Place.Bottom(PageHeight)) { new Image(page) },
            player.strip,
            player.end,
            new SceneObject("Close", at: Place.TopLeft(66, 66)) { new RoundButton(Icon.Close, Pomegranate, Leave, radius: 44) { Key = Key.Escape, Once = true } },
        },
    ];

    SceneObject Strip() => new("Narration", at: Place.Bottom(PageHeight))
    {
        new SceneObject("Words", at: (-56, -PageHeight / 2)) { words },
        new SceneObject("Next", at: (640 - ArrowRadius - 14, 26 - PageHeight / 2))
        {
            new RoundButton(Icon.Next, Olive, () => player.GoOn(), ArrowRadius) { Key = Key.Right, Sound = null },
        },
    };

    /// <summary>The theme as it was seen on its card, and its title.</summary>
    SceneObject Opening() => new("Opening")
    {
        new Prop(ThemeLand.Of(theme.Theme), at: (0, Stage.Raised)),
        new SceneObject("Sign", at: (0, -206)) { new Prop(Art.ThemeMap.Landmark(theme.Number), scale: 1.38f), new PopIn() },
        new SceneObject("Title", at: (0, 216)) { new Label(theme.Title.Now, Ui.Title(84) with { Width = 1000 }) },
    };

    SceneObject End() => new("End", active: false)
    {
        Paper(),
        new SceneObject("Card", at: (0, 10))
        {
            new Panel(720, 520),
            new PopIn(),
            new Prop(Art.ThemeMap.Landmark(theme.Number), at: (0, -14), scale: 0.94f, name: "Landmark"),
            new SceneObject("Sentence", at: (0, -84)) { new Label(Ui.InEvenLines(film.TakeHome.Now, lesson), lesson) },
            new SceneObject("Again", at: Place.Bottom(20, -110)) { new RoundButton(Icon.Replay, Lake, () => Scenes.Load(Name), radius: 66) { Once = true } },
            new SceneObject("Play", at: Place.Bottom(20, 110)) { new RoundButton(Icon.Play, Olive, Leave, radius: 66) { Key = Key.Enter, Once = true }, new Beckon() },
        },
        new SpokenText(film.TakeHome.Now),
    };

    SceneObject Paper()
    {
        SceneObject it = new("Paper") { Ui.Dimmed(0.35f) };
        if (!film.IsQuiet) it.Add(new PaperRain());
        return it;
    }

    static void Leave() => Dravon.Loading.LoadingManager.Scene.Load("GameSelection");
}
