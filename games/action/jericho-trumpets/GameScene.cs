namespace Kelmo.Games.MurosDeJerico;

/// <summary>Seven priests in a row, and above them whose turn it is.</summary>
static class GameScene
{
    static readonly Picture plate = Pen.Draw(pen => Wood.Box(pen, 300, 52, 26, Milk, 5, gleam: false));

    static readonly string[] notes = ["do", "re", "mi", "fa", "sol", "la", "si"];

    public static void Build(Scene scene)
    {
        MJ1_LevelController level = null!;
        MJ1_UIController ui = null!;
        Action[] hits = [() => level.HitDO(), () => level.HitRE(), () => level.HitMI(), () => level.HitFA(), () => level.HitSOL(), () => level.HitLA(), () => level.HitSI()];
        Trumpet[] trumpets = [.. hits.Select((hit, note) => new Trumpet(note, hit, () => level.Listens))];
        var banner = new Label("", Plate.Style);
        var wall = new Image(Pictures.Cracks[0]);
        var city = new City(top: 236, wall, -2.5f);
        var row = new NoteRow(at: (0, 42));
        var mistake = new Mistake(at: (134, 0));
        Term[] headers = Texts.Story("header"), texts = Texts.Story("text");

        EndPanel Right(string header, string text) => new(header, text, leave: () => ui.QuitGame(), next: () => ui.Memorize(), shows: LastPicture.Shaken(() => level.levelIndex));

        level = new MJ1_LevelController
        {
            SoundSceneItems = [.. trumpets], musicalNotesAudio = [.. notes.Select(note => Sounds.Effect("note-" + note))],
            levelText = banner, wall = wall, wallSprites = [.. Pictures.Cracks], city = city, row = row, mistake = mistake,
            touchTrumpetSound = Sounds.Effect("tap"), crackSound = Sounds.Effect("crash"),
        };
        ui = new MJ1_UIController
        {
            memorizePopUp = new TurnSign("Listen", Icon.Ear, Plum, Texts.Get("memorize"), Sounds.Effect("drum")),
            yourTurnPopUp = new TurnSign("Your turn", Icon.Hand, Olive, Texts.Get("your-turn"), Sounds.Effect("sparkle")),
            wrongAnswerPopUp = new EndPanel(Texts.Get("wrong"), Texts.Get("wrong.text"), again: () => ui.Memorize(), leave: () => ui.QuitGame(), why: LastPicture.BirdInTrumpet(mistake)),
            correctAnswerPopUps = [.. headers.Zip(texts, (header, text) => Right(header.Now, text.Now))],
            lastPopUp = Right(Texts.Get("last"), Texts.Get("last.text")),
            correctAnswerSound = Sounds.Effect("right"), wrongAnswerSound = Sounds.Effect("wrong"),
        };
        scene.Add(
            city,
            new SceneObject("Painted ahead") { Pictures.Cracks.Select(cracks => new Prop(cracks, active: false) { IsFarOff = true }) },
            row,
            new SceneObject("Trumpets") { trumpets },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(trumpets, () => level.Listens, together: true) },
            new Canvas("Game")
            {
                level, ui,
                TopRow.Pause(ui.PauseGame),
                new SceneObject("Level", at: Place.TopRight(172, 52)) { new Image(plate), banner },
                ui.memorizePopUp, ui.yourTurnPopUp,
                ui.correctAnswerPopUps, ui.lastPopUp, ui.wrongAnswerPopUp, ui.MakePausePanel(),
            });
    }
}
