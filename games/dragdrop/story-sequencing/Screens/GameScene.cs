/*
 * Builds the playing scene and ties its parts together. The constructor makes the level with its
 * pictures and numbers, then the screens, and gathers the playing field under one round, which
 * stays inactive until the tutorial ends and Begin wakes it. From then on numbers are dragged to
 * the rings, the check button asks the level which are wrong, and its callbacks take a heart, win
 * the part or reset it.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>Three large pictures, each with a ring at its lower edge, and three numbers on the lawn.</summary>
sealed class GameScene
{
    const float Apart = 416, Rings = -156, Lawn = -298, NumbersApart = 170;

    /// <summary>Over the cover that lies on the round while it is judged: else nobody could press "again" at first.</summary>
    const int OverAll = 1000;

    /// <summary>From a ring to the middle of its picture.</summary>
    public static readonly Vector2 Above = new(0, 206);

    readonly SceneObject round = new("Round", active: false);
    readonly SceneObject[] rings, numbers;
    readonly DCL1_LevelController level;
    readonly DCL1_UIController ui;

    GameScene()
    {
        // The same array goes to the level and to each disc, so that all of them speak of the same
        // three places.
        DCL1_ObjectInformation[] places =
        [
            .. Enumerable.Range(0, Moments.PerPart).Select(_ => new DCL1_ObjectInformation { ring = new Prop(Pictures.Ring, name: "Ring", order: 1) }),
        ];
        level = new()
        {
            scenes = [.. Pictures.Hung.Select((picture, i) => new Prop(picture, name: $"Picture {i + 1}", active: false) { IsFarOff = i >= Moments.PerPart })],
            buttons = [.. Enumerable.Range(0, Moments.All.Length).Select(i => Disc(i, places))],
            buttonPlaces = places, levelBackground = new Label("", Plate.Style),
        };
        ui = new()
        {
            tutorial = Tutorial.Build(Begin), gameplay = round, lifeDisplay = TopRow.Hearts(DCL1_UIController.Hearts),
            victory = [.. Enumerable.Range(0, Moments.All.Length / Moments.PerPart).Select(Won)], defeat = Lost(),
        };
        // The order counts from here: Number hands the rings to its DragPiece, and Round needs
        // both arrays as well as level and ui.
        rings = [.. places.Select((place, i) => Hook(place, (i - 1) * Apart))];
        numbers = [.. level.buttons.Select((number, i) => Number(number, (i % Moments.PerPart - 1) * NumbersApart))];
        round.Add(Round());
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Garden.Build(),
        new Canvas { ui, level, round, ui.tutorial, new SceneObject("Panels", order: OverAll) { ui.victory, ui.defeat, ui.MakePausePanel() } },
    ];

    SceneObject[] Round() =>
    [
        new SceneObject("Places") { rings, level.scenes },
        new SceneObject("Numbers") { numbers },
        TopRow.Pause(ui.PauseGame), ui.lifeDisplay,
        new SceneObject("Part", at: Place.Top(50)) { new Prop(Pictures.PartPlate), new SceneObject("Text") { level.levelBackground } },
        DCL1_AudioTexts.Button(Texts.Get("order"), at: Place.TopRight(166, 54)),
        new SceneObject("Help", at: Place.TopRight(66, 54)) { new RoundButton(Icon.Help, Plum, ui.HowToPlay, radius: 38) { Sound = null } },
        Tick(),
        new SceneObject("Hint", order: 5)
        {
            IdleHelp.HowToDrag(numbers, rings, IsOpen, liftsLaid: true, leads: true),
            new Stuck(() => level.buttonPlaces.Count(place => place.IsRight), IsOpen),
        },
    ];

    /// <summary>A number is missing, or in the wrong place.</summary>
    bool IsOpen() => ui.IsPlaying && !(level.CanVerify && !level.Wrong.Any());

    /// <summary>
    /// Handed to the tutorial while ui is still being made, so it reads the field only when the
    /// last page is turned. Passing ui.Begin there directly would fail on null.
    /// </summary>
    void Begin() => ui.Begin();

    SceneObject Won(int part) => PartPanel.Build(part, next: () => ui.Nextlevel(), leave: () => ui.QuitGame());

    EndPanel Lost() => new(Texts.Get("over"), Texts.Get("over.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: Why.Hearts);

    CheckButton Tick() => new(() => level.Wrong, at: (0, Lawn + 12))
    {
        Comes = () => level.CanVerify && ui.IsPlaying,
        Apart = 0.3f,
        OnJudged = wrong =>
        {
            level.VerifyAnswer();
            if (wrong.Count > 0) ui.DecreaseLife();
        },
        OnRight = level.Win,
        OnWrong = _ => level.ResetLevel(),
    };

    /// <summary>
    /// The test reads place.id when it is asked, not now, so the same three places can serve each
    /// part with other ids.
    /// </summary>
    SceneObject Hook(DCL1_ObjectInformation place, float x) => new("Place", at: (x, Rings))
    {
        place, place.ring,
        new DropPlace(number => number.Get<DCL1_DragButtons>().id == place.id)
        {
            takesAll = true, onTaken = _ => level.Placed(), onLeft = number => number.Object.Get<DCL1_DragButtons>().Leave(place),
        },
    };

    /// <summary>
    /// The id counts through all nine, while the face counts within the part: index 4 becomes id 5
    /// and shows the 2, with the green 2 to match.
    /// </summary>
    static DCL1_DragButtons Disc(int index, DCL1_ObjectInformation[] places) => new()
    {
        id = index + 1, places = places, look = new Image(Pictures.Numbers[index % Moments.PerPart]) { Touchable = true },
        green = new Prop(Pictures.RightNumbers[index % Moments.PerPart], name: "Green", active: false, order: 2),
    };

    /// <summary>
    /// The nine numbers share three spots on the lawn: index 4 gives (4 % 3 - 1) * 170 = 0, the
    /// middle, as do 1 and 7. They begin inactive, else three would lie on each spot.
    /// </summary>
    SceneObject Number(DCL1_DragButtons number, float x) => new($"Number {number.id}", at: (x, Lawn), active: false, order: 2)
    {
        number, new DragPiece { targets = rings, canLeave = true, runs = () => ui.IsPlaying, onPick = number.Shrink },
        new SceneObject("Look") { number.look, number.green },
    };
}
