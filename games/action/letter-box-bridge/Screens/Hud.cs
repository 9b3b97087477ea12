namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>What lies over the river, one after the other: the story, the explanation, hearts, quote, clock and arrows, and the panels.</summary>
sealed class Hud : Canvas
{
    /// <summary>So far away a red box does no harm before the next look.</summary>
    const float FromRed = 420;

    /// <summary>To the end of any bridge.</summary>
    const float AllTheWay = 5000;

    public Hud(Valley valley, RJ_Kiro kiro, RJ_KiroController controller) : base("Hud")
    {
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        QuoteRow[] quotes = [.. valley.Quotes.Select((quote, i) => new QuoteRow(quote, at: Place.Top(54, 54), active: i == 0))];
        // The story comes first.
        SceneObject play = new("Round", active: false) { IsFarOff = true }, tutorial = new("Tutorial", active: false) { IsFarOff = true };
        SceneObject[] story = StoryPictures.All();
        foreach (SceneObject later in story.Skip(1)) later.IsFarOff = true;
        Ui = new RJ_UIController
        {
            introduction = new StoryPages(Texts.Story("intro"), story, atEnd: CloseIntroduction), tutorial = tutorial, gameplay = play,
            boxTime = Lost("time", LastPicture.TooLate()), boxLife = Lost("life", LastPicture.Shocked()),
            lifeDisplay = hearts, timer = timer, quotes = quotes, kiro = kiro, Valley = valley,
            flowers = [.. valley.Quotes.Select((_, stage) => Gorge.Flowers(valley, stage))],
        };
        Explain(tutorial);
        var arrows = new Arrows(left: controller.moveLeft, right: controller.moveRight);
        play.Add(
        [
            TopRow.Pause(Ui.PauseGame), hearts, TopRow.Clock(timer), .. quotes,
            arrows, new ShownWay(arrows.Child("Cross")!, WayOn) { Carried = (() => kiro.Object, GoOn) },
        ]);
        Add(new SceneObject("Screen") { Ui });
        Add([play, Ui.introduction, tutorial, Ui.boxTime, Ui.boxLife, Ui.MakePausePanel()]);

        bool IsSearching() => RJ_GameManager.instance.isPlaying && !Ui.moving && kiro.canMove && !kiro.carrying && RJ_GameManager.instance.idLevel < valley.Quotes.Count;

        // A box doesn't lie there for long: who is led gets there with a tap.
        void GoOn(Vector2 way)
        {
            if (way.X > 0) controller.moveRight();
            else controller.moveLeft();
        }

        // To the next letter, to the bridge with each box, and at last to the cave.
        Vector2 WayOn()
        {
            if (Ui.moving || !kiro.canMove) return default;
            float way = !IsSearching() ? AllTheWay : WayTo(Ui.getNextLetter());
            return IsBarred(way) ? default : new Vector2(way, 0);
        }

        float WayTo(string letter) => Boxes().FirstOrDefault(it => it.letter == letter) is RJ_Box box ? box.Object.X - kiro.Object.X : 0;

        // A child who is told to go holds the arrow for a while.
        bool IsBarred(float way) => Boxes().Any(it => it.letter is null && MathF.Abs(it.Object.X - kiro.Object.X) < FromRed && it.Object.X > kiro.Object.X == way > 0);

        static IEnumerable<RJ_Box> Boxes() => Scenes.FindAll<RJ_Box>().Where(it => it.Object.Parent?.Name == "Boxes");
    }

    public RJ_UIController Ui { get; }

    static EndPanel Lost(string text, Why why)
    {
        return new(Texts.Get("over"), Texts.Get(text), again: BeginAnew, leave: () => RJ_GameManager.instance.GoToMenu(), why: why);

        static void BeginAnew()
        {
            Led.LosesAll();
            RJ_GameManager.instance.RestartGame();
        }
    }

    void CloseIntroduction() => Ui.CloseIntroduction();

    void Explain(SceneObject tutorial)
    {
        var pages = new PageTurner { AtEnd = () => Ui.CloseTutorial() };
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("catch"), StoryPictures.Catch()),
            new TutorialPage(pages, Texts.Get("shock"), StoryPictures.Beware()),
        ];
        tutorial.Add(pages);
        tutorial.Add(pages.m_panels);
    }
}
