namespace Kelmo.App;

/// <summary>Shows a film from edge to edge: the stage, the narrator's words below it, and at the end a sentence to take home.</summary>
public static class FilmScreen
{
    public const string Name = "Film";

    /// <summary>The page below the picture, on which the narrator's words stand.</summary>
    const float PageHeight = 118, WordsWidth = 1010, ArrowRadius = 66;

    static readonly TextStyle narration = new(32, Cocoa, Weight.Medium) { Width = WordsWidth, Height = PageHeight - 16 };

    static readonly TextStyle lesson = Ui.Reading(620, 44) with { Weight = Weight.Bold, Height = 130 };

    static readonly PerRun<(Film? Film, ThemeRow? Theme)> chosen = new();

    /// <summary>Where a film was left before its end. A key is soon hit, and nobody likes to begin anew.</summary>
    static readonly PerRun<(int Theme, int Scene)> left = new();

    static readonly Picture page = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-700, -8, 1400, 20, 0), Clear(Plum, 0.25f));
        pen.Fill(Shape.Box(-700, 0, 1400, PageHeight + 40, 0), Milk, 0);
    });

    /// <summary>Opens the film in place of the present screen.</summary>
    public static void Show(Film film, ThemeRow theme)
    {
        chosen.Value = (film, theme);
        Dravon.Loading.LoadingManager.Scene.Load(Name);
    }

    public static void Build(Scene scene)
    {
        if (chosen.Value is not ({ } film, { } theme)) throw new InvalidOperationException("No film was chosen");
        FilmPlayer? player = null;
        var words = new Label("", narration);
        var curtain = new SceneObject("Curtain") { new Curtain(Milk) };
        var strip = new SceneObject("Narration", at: Place.Bottom(PageHeight))
        {
            new SceneObject("Words", at: (-56, -PageHeight / 2)) { words },
            new SceneObject("Next", at: (640 - ArrowRadius - 14, 26 - PageHeight / 2)) { new RoundButton(Icon.Next, Olive, () => player!.GoOn(), ArrowRadius) { Key = Key.Right, Sound = null } },
        };
        SceneObject end = End(film.TakeHome, theme);
        SceneObject opening = Opening(theme);
        player = new FilmPlayer(film, theme.Title, left.Value.Theme == theme.Number ? left.Value.Scene : 0) { words = words, curtain = curtain, strip = strip, opening = opening, end = end };
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music(film.Music), volume: 0.16f) },
            new SceneObject("Theatre") { player, player.FirstStage },
            opening,
            new Canvas(order: 20_000)                                 // before everything that plays
            {
                curtain,
                new SceneObject("Page", at: Place.Bottom(PageHeight)) { new Image(page) },
                strip,
                end,
                new SceneObject("Close", at: Place.TopLeft(66, 66)) { new RoundButton(Icon.Close, Pomegranate, () => Leave(player.IsOver ? 0 : player.Scene), radius: 44) { Key = Key.Escape, Once = true } },
            });
    }

    internal static string Narration(Term? words) => words is null ? "" : Ui.InEvenLines(words.Now, narration);

    /// <summary>Where the chosen film begins.</summary>
    internal static Picture? Land => chosen.Value.Film?.Scenes[0].Land;

    /// <param name="scene">Where it goes on the next time.</param>
    static void Leave(int scene)
    {
        left.Value = (chosen.Value.Theme!.Number, scene);
        Dravon.Loading.LoadingManager.Scene.Load("GameSelection");
    }

    static void BeginAnew()
    {
        left.Value = default;
        Scenes.Load(Name);
    }

    /// <summary>The theme as it was seen on its card, and its title.</summary>
    static SceneObject Opening(ThemeRow theme) => new("Opening")
    {
        new Prop(ThemeLand.Of(theme.Theme), at: (0, Stage.Raised)),
        new SceneObject("Sign", at: (0, -206)) { new Prop(Art.ThemeMap.Landmark(theme.Number), scale: 1.38f), new PopIn() },
        new SceneObject("Title", at: (0, 216)) { new Label(theme.Title.Now, Ui.Title(84) with { Width = 1000 }) },
    };

    static SceneObject End(Term takeHome, ThemeRow theme) => new("End", active: false)
    {
        new SceneObject("Paper") { Ui.Dimmed(0.35f), new PaperRain() },
        new SceneObject("Card", at: (0, 10))
        {
            new Panel(720, 520),
            new PopIn(),
            new Prop(Art.ThemeMap.Landmark(theme.Number), at: (0, -14), scale: 0.94f, name: "Landmark"),
            new SceneObject("Sentence", at: (0, -84)) { new Label(Ui.InEvenLines(takeHome.Now, lesson), lesson) },
            new SceneObject("Again", at: Place.Bottom(20, -110)) { new RoundButton(Icon.Replay, Lake, BeginAnew, radius: 66) { Once = true } },
            new SceneObject("Play", at: Place.Bottom(20, 110)) { new RoundButton(Icon.Play, Olive, () => Leave(0), radius: 66) { Key = Key.Enter, Once = true }, new Beckon() },
        },
        new SpokenText(takeHome.Now),
    };
}
