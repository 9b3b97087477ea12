namespace Kelmo.Games.Generics;

/// <summary>
/// The way through a game that seeks: tutorial, preview, level, result, the next preview. Preview and result lie over the level that
/// was played last, and ask it how it went. The card lists its scenes:
/// <code>
/// static readonly SearchStory story = new(kitchen, street) { Lost = LastPicture.StillLooking };
/// { "Game", scene => story.Tutorial(scene, loaf, jar) }, { "LevelPreview", story.Preview },
/// { "Level1", scene => story.Level(scene, 1) }, { "Level2", ... }, { "GameResult", story.Result }
/// </code>
/// Terms: <c>find</c>, <c>closer</c>, <c>preview.kitchen</c> for each place, <c>won</c>, <c>won.text</c>, <c>won.last</c>, <c>lost</c>, <c>lost.text</c>.
/// </summary>
public class SearchStory(params SearchPlace[] places)
{
    const string PreviewScene = "LevelPreview", ResultScene = "GameResult";

    /// <summary>Who is sad with the child, for a level that was lost.</summary>
    public required Func<Why> Lost { get; init; }

    /// <summary>After the last level.</summary>
    public string End { get; init; } = "Victory";

    /// <summary>The one after a level that was won, else the same again.</summary>
    static int Next => SearchGame.Found is not SearchGame game ? 1 : game.m_playerWon ? game.m_level + 1 : game.m_level;

    public void Level(Scene scene, int level)
    {
        SearchPlace place = places[level - 1];
        SearchPicture picture = place.Picture();
        var bar = new SearchBar(picture.Sought.Select(it => it.Picture), Place.Top(62));
        var clock = new Label("", Plate.Style);
        var hud = new Canvas("Hud") { TopRow.Pause($"Level{level}"), bar, TopRow.Clock(clock) };
        ComeCloser? closer = level == 1 ? new() : null;
        if (closer is not null) hud.Add(closer);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(place.Music) },
            new Prop(place.Land), picture,
            new SceneObject("Game") { NewGame(level, clock, picture, bar) },
            new SceneObject("Help", order: 5)
            {
                new IdleHelp(() => picture.Next is Inhabitant next ? new PointingHand(next.Middle) : null, first: 5, patience: Led.Rests) { Runs = () => IsPlaying() && Led.Now },
                IdleHelp.HowToChoose(picture.SomeToTry(), () => IsPlaying() && !Led.Now),
            },
            hud);

        bool IsPlaying() => SearchGame.Found is { m_playable: true } && closer?.IsTelling != true;
    }

    /// <summary>The scene "Game": explains how to seek, before the first preview.</summary>
    /// <param name="thing">Sought on the page, half hidden behind the other one.</param>
    public void Tutorial(Scene scene, Picture thing, Picture before)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Add(PreviewScene) };
        tutorial.m_panels = SearchPages.Of(tutorial, places[0], thing, before);
        scene.Add(new Prop(places[0].Land), new Canvas { tutorial, tutorial.m_panels });
        PaintAhead();
    }

    public void Preview(Scene scene)
    {
        int level = Next;
        SearchPlace place = places[level - 1];                        // whole behind the page: so it is painted when the level opens
        scene.Add(new Canvas
        {
            new Curtain(Cocoa), new Prop(place.Land), place.Picture(),
            new TutorialPage(PreviewText(level, place), () => Scenes.Load($"Level{level}"), say: null,
                TutorialPage.Window([.. place.Look(TutorialPage.WindowWidth), .. Signs(level)])),
        });
    }

    public void Result(Scene scene)
    {
        bool isWon = SearchGame.Found is not { m_playerWon: false }, isLast = isWon && Next > places.Length;
        EndPanel panel =
            isLast ? new(Texts.Get("won"), Texts.Get("won.last"), next: () => Scenes.Load(End))
            : isWon ? new(Texts.Get("won"), Texts.Get("won.text"), next: GoOn, shows: EndPanel.Window(places[Next - 1].Look(580)))
            : new(Texts.Get("lost"), Texts.Get("lost.text"), again: GoOn, leave: () => Scenes.Load(TopRow.Menu), why: Lost());
        panel.Active = true;
        scene.Add(new Canvas { panel });
        if (!isLast) PaintAhead();
    }

    protected virtual SearchGame NewGame(int level, Label clock, SearchPicture picture, SearchBar bar) =>
        new() { m_level = level, m_clockText = clock, m_picture = picture, m_collect = bar };

    protected virtual string PreviewText(int level, SearchPlace place) => Texts.Get($"preview.{place.Name}");

    /// <summary>What else the preview shows.</summary>
    protected virtual IEnumerable<SceneObject> Signs(int level) => [];

    /// <summary>While the child reads or listens: a whole crowd takes a moment.</summary>
    void PaintAhead() => Scenes.PaintAhead(places[Next - 1].Picture());

    static void GoOn()
    {
        Scenes.Add(PreviewScene);
        Scenes.Remove(ResultScene);
    }
}
