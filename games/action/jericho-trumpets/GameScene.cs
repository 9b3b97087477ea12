namespace Kelmo.Games.MurosDeJerico;

/// <summary>Seven priests in a row, and above them whose turn it is.</summary>
sealed class GameScene
{
    static readonly Picture plate = Pen.Draw(pen => Wood.Box(pen, 300, 52, 26, Milk, 5, gleam: false));

    static readonly string[] notes = ["do", "re", "mi", "fa", "sol", "la", "si"];

    readonly Label banner = new("", Plate.Style);
    readonly Image wall = new(Pictures.Cracks[0]);
    readonly NoteRow row = new(at: (0, 42));
    readonly Mistake mistake = new(at: (134, 0));
    readonly City city;
    readonly Trumpet[] trumpets;
    readonly MJ1_LevelController level;
    readonly MJ1_UIController ui;

    GameScene()
    {
        city = new City(top: 236, wall, -2.5f);
        trumpets = Trumpets();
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
            wrongAnswerPopUp = Wrong(),
            correctAnswerPopUps = [.. Texts.Story("header").Zip(Texts.Story("text"), (header, text) => Right(header.Now, text.Now))],
            lastPopUp = Right(Texts.Get("last"), Texts.Get("last.text")),
            correctAnswerSound = Sounds.Effect("right"), wrongAnswerSound = Sounds.Effect("wrong"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        city,
        new SceneObject("Painted ahead") { Pictures.Cracks.Select(cracks => new Prop(cracks, active: false) { IsFarOff = true }) },
        row,
        new SceneObject("Trumpets") { trumpets },
        new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(trumpets, () => level.Listens, together: true, right: () => level.Next) },
        new Canvas("Game")
        {
            level, ui,
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Level", at: Place.TopRight(172, 52)) { new Image(plate), banner },
            ui.memorizePopUp, ui.yourTurnPopUp,
            ui.correctAnswerPopUps, ui.lastPopUp, ui.wrongAnswerPopUp, ui.MakePausePanel(),
        },
    ];

    Trumpet[] Trumpets()
    {
        Action[] hits =
        [
            () => level.HitDO(), () => level.HitRE(), () => level.HitMI(), () => level.HitFA(), () => level.HitSOL(), () => level.HitLA(), () => level.HitSI(),
        ];
        return [.. hits.Select((hit, note) => new Trumpet(note, hit, () => level.Listens))];
    }

    EndPanel Wrong() =>
        new(Texts.Get("wrong"), Texts.Get("wrong.text"), again: () => ui.Memorize(), leave: () => ui.QuitGame(), why: LastPicture.BirdInTrumpet(mistake));

    EndPanel Right(string header, string text) =>
        new(header, text, leave: () => ui.QuitGame(), next: () => ui.Memorize(), shows: LastPicture.Shaken(() => level.levelIndex));
}
