namespace Kelmo.Games.DanielNaCova;

/// <summary>Three large pictures, each with a ring at its lower edge, and three numbers on the lawn.</summary>
static class GameScene
{
    const float Apart = 416, Rings = -156, Lawn = -298, NumbersApart = 134;

    /// <summary>From a ring to the middle of its picture.</summary>
    public static readonly Vector2 Above = new(0, 206);

    public static void Build(Scene scene)
    {
        var part = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(DCL1_UIController.Hearts);
        DCL1_ObjectInformation[] places = [.. Enumerable.Range(-1, Moments.PerPart).Select(_ => new DCL1_ObjectInformation { ring = new Prop(Pictures.Ring, name: "Ring", order: 1) })];
        DCL1_DragButtons[] numbers = [.. Enumerable.Range(1, Moments.All.Length).Select(id => new DCL1_DragButtons
        {
            id = id, places = places, look = new Image(Pictures.Numbers[(id - 1) % Moments.PerPart]) { Touchable = true },
            green = new Prop(Pictures.RightNumbers[(id - 1) % Moments.PerPart], name: "Green", active: false, order: 2),
        })];
        SceneObject[] pictures = [.. Pictures.Hung.Select((picture, i) => new Prop(picture, name: $"Picture {i + 1}", active: false) { IsFarOff = i >= Moments.PerPart })];
        var level = new DCL1_LevelController { scenes = pictures, buttons = numbers, buttonPlaces = places, levelBackground = part };

        SceneObject play = new("Round", active: false);
        DCL1_UIController ui = null!;
        ui = new DCL1_UIController
        {
            tutorial = Tutorial.Build(() => ui.Begin()), gameplay = play, lifeDisplay = hearts,
            victory = [.. Enumerable.Range(0, Moments.All.Length / Moments.PerPart).Select(i => PartPanel.Build(i, next: () => ui.Nextlevel(), leave: () => ui.QuitGame()))],
            defeat = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: Why.Hearts),
        };
        SceneObject[] rings = [.. places.Select((place, i) => Hook(place, (i - 1) * Apart, level))], discs = [.. numbers.Select((number, i) => Number(number, (i % Moments.PerPart - 1) * NumbersApart, rings, ui))];
        play.Add(
        [
            new SceneObject("Places") { rings, pictures },
            new SceneObject("Numbers") { discs },
            TopRow.Pause(ui.PauseGame), hearts,
            new SceneObject("Part", at: Place.Top(50)) { new Prop(Pictures.PartPlate), new SceneObject("Text") { part } },
            DCL1_AudioTexts.Button(Texts.Get("order"), at: Place.TopRight(166, 54)),
            new SceneObject("Help", at: Place.TopRight(66, 54)) { new RoundButton(Icon.Help, Plum, ui.HowToPlay, radius: 38) { Sound = null } },
            new CheckButton(() => level.Wrong, at: (0, Lawn + 12))
            {
                Comes = () => level.CanVerify && ui.IsPlaying,
                OnJudged = wrong =>
                {
                    level.VerifyAnswer();
                    if (wrong.Count > 0) ui.DecreaseLife();
                },
                OnRight = level.Win,
                OnWrong = _ => level.ResetLevel(),
            },
            new SceneObject("Hint", order: 5) { IdleHelp.HowToDrag(discs, rings, () => ui.IsPlaying && !level.CanVerify) },
        ]);
        scene.Add(
            Garden.Build(),
            new Canvas { ui, level, play, ui.tutorial, new SceneObject("Panels", order: 20) { ui.victory, ui.defeat, ui.MakePausePanel() } });
    }

    static SceneObject Hook(DCL1_ObjectInformation place, float x, DCL1_LevelController level) =>
        new("Place", at: (x, Rings)) { place, place.ring, new DropPlace(number => number.Get<DCL1_DragButtons>().id == place.id) { takesAll = true, onTaken = _ => level.Placed() } };

    static SceneObject Number(DCL1_DragButtons number, float x, SceneObject[] places, DCL1_UIController ui) =>
        new($"Number {number.id}", at: (x, Lawn), active: false, order: 2) { number, new DragPiece { targets = places, runs = () => ui.IsPlaying }, new SceneObject("Look") { number.look, number.green } };
}
