namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>What one would see from the mat if it weren't dark: the town, the tablets, one's own hands. With each letter it gets lighter.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 0, Pace: 0.95f, Lead: "oud"));

    public static void Build(Scene scene)
    {
        var time = new Label("", Plate.Style);
        var question = new Label("", new TextStyle(38, Milk, Weight.Bold) { Width = 740, Lines = 1 });
        var asked = new Image(Pictures.Asked(1));
        SpokenText voice = new(), letter = new();
        CCB2_GameController game = null!;
        var night = new Darkness(() => game.Dark) { Order = 10 };
        var chart = new CCB2_BrailleController();
        var mat = new Mat(night, chart);
        EndPanel[] panels = [.. Enumerable.Range(1, CCB2_GameController.Levels).Select(level => new EndPanel(Texts.Get("right"), Texts.Get($"told.{level}"), next: () => game.NextLevel(), shows: Story.Told(level)))];
        game = new CCB2_GameController(mat) { m_clockText = time, m_questionObj = question, Asked = asked, Voice = voice, Letter = letter, m_successPanels = panels };
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Music), new SoundWhile(Sounds.Effect("crowd"), () => true) { Volume = 0.25f } },
            new Prop(Pictures.Town),
            new Prop(Pictures.Carpet, at: Place.Bottom(0)),
            new Prop(Pictures.Bowl, at: (556, -316)),
            night, mat, new SceneObject("Asked", at: (0, -26), order: 20) { asked },
            new Hands(() => game.Letters),
            new SceneObject("Help", order: 40) { IdleHelp.HowToDrag(game.LooseLetters, game.Boxes, () => game.IsPlaying) },
            new Canvas
            {
                new SceneObject("Game") { game, voice, letter },
                chart,
                new SceneObject("Question", at: Place.Top(56, -26)) { new Image(Pictures.Strip), question },
                new SceneObject("Say again", at: Place.Top(56, -432)) { voice.Button() },
                TopRow.Pause("Game"), TopRow.Clock(time),
                new SceneObject("Hint", at: (566, -6)) { new RoundButton(Icon.Bulb, Plum, game.LoadHints, radius: 44) },
                panels,
            });
    }
}
