/*
 * Puts together the scene in which the levels are played, from the story to the falling stones.
 * The field initialisers make the hall, the buttons and the rocks; the constructor hands them with
 * all panels to one SD1_UIManager, which runs the course of the game. All then lays everything on
 * one canvas and decides what starts out of sight. The panels do nothing themselves: their
 * callbacks lead back to the manager.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>The hall with its buttons, and all panels around the play.</summary>
sealed class GameScene
{
    /// <summary>Where the stones come to lie at the end, one after the other: from the sides to the middle. None hits Samson, who has won.</summary>
    static readonly (float X, float Y)[] heap = [(-560, -240), (560, -250), (-390, -290), (390, -280), (-530, -80), (540, -90), (-215, -310), (220, -315)];

    readonly Term[] levels = Texts.Story("card"), won = Texts.Story("won");
    readonly Term lost = Texts.All("lost.text");
    readonly Hall hall = new();
    /// <summary>
    /// Rock i belongs to place i of the heap, and the manager lets them fall in this order, so the
    /// order of the heap is the order of the fall.
    /// </summary>
    readonly SceneObject[] buttons = [.. Hall.Places.Select(place => PushButton.At(place.X, place.Y))], rocks = [.. heap.Select((_, i) => Rock(i))];
    readonly SceneObject hearts = new("Hearts", Place.TopLeft(150, 54)), play = new("Gameplay", active: false), stones = new("Stones", active: false);
    readonly SD1_UIManager ui;

    GameScene()
    {
        // Made once and shared: the card shows the very tally whose count the manager sets when it
        // prepares the level.
        Tally[] goals = [.. levels.Select(_ => LevelCard.Goal())];
        // The field ui is still null while this initialiser runs. Card, Won and Lost therefore
        // reach it only inside lambdas, which read it when a button is pressed; passing
        // ui.StartGame directly would fail here.
        ui = new()
        {
            historyGO = Story.Before(Lead), tutorialGO = Tutorial(), gameplayGO = play, rockGO = stones,
            levelGO = [.. levels.Select((_, level) => Card(level, goals[level]))], goals = goals,
            victoryGO = [.. won.Select((_, level) => Won(level))], defeatGO = Lost(),
            lifeDisplay = hearts, life = new(() => new Prop(Ui.Heart, name: "Heart")), barCount = hall.Crack,
            leftCol = hall.LeftPillar, rightCol = hall.RightPillar, leftColumn = Pictures.Pillars, rightColumn = Pictures.Pillars,
            rocks = rocks, dust = new(() => new SceneObject("Dust", scale: 1.8f) { Particles.Burst(12, 560, Pictures.Dust) }),
            victorySound = Sounds.Effect("cheer"), defeatSound = Sounds.Effect("harp-down"), rockSound = Sounds.Effect("crash"),
            gameover = lost, levelAudio = levels, victoryAudio = won,
        };
        play.Add(new SD1_LevelController { gameButtons = [.. buttons.Select(button => button.Get<SD1_ButtonBehaviour>())] });
        play.Add([new SceneObject("Buttons") { buttons }, hearts, TopRow.Pause(ui.PauseGame), Help(), .. ui.levelGO, .. ui.victoryGO, ui.defeatGO]);
        // The place holds the resting point and the rock hangs 900 above it, so that sliding the
        // rock to a local height of 0 brings it to its own spot.
        stones.Add(heap.Select((place, i) => new SceneObject("Place", at: place) { rocks[i] }));
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All()
    {
        SceneObject room = hall.Build();
        ui.tutorialGO.IsFarOff = stones.IsFarOff = true;
        // Only level 0 opens with the story; on a new try in a later level the play is in view
        // from the start.
        room.IsFarOff = play.IsFarOff = SD1_GameManager.instance.levelIndex == 0;                  // behind the story
        return [room, new Canvas("Game") { ui, play, ui.historyGO, ui.tutorialGO, stones, new SceneObject("Panels", order: 20) { ui.MakePausePanel() } }];
    }

    /// <summary>A hand on the place whose ring closes, which presses when it is golden.</summary>
    ComesBack Help()
    {
        // Both lambdas ask for the last lit button anew, so the hand follows when another one
        // lights.
        var hand = new PointingHand(default(Vector2))
        {
            PressesWhile = () => SD1_LevelController.instance.Last.canClick, Moving = () => [SD1_LevelController.instance.Last.Object.Position + new Vector2(20, -20)],
        };
        return new(new("Hand") { hand }, buttons, done: () => ui.buttonsPressed, runs: () => SD1_GameManager.instance.GetGameState());
    }

    /// <summary>From the story to the tutorial, from there to the first level.</summary>
    void Lead() => ui.ChangeModeState();

    SceneObject Card(int level, Tally goal) => LevelCard.Make(level, levels[level].Now, goal, () => ui.StartGame(), () => ui.SayLevel());

    /// <summary>
    /// Lead is called twice: after the story it opens this tutorial, and at the tutorial's end,
    /// with the story closed, it opens the play.
    /// </summary>
    SceneObject Tutorial()
    {
        SD1_Tutorial pages = new() { AtEnd = Lead };
        pages.m_panels = [new TutorialPage(pages, Texts.Get("tutorial"), new Lesson()), new Practice(pages.NextTutorialPage)];
        return new("Tutorial", active: false) { pages, pages.m_panels };
    }

    EndPanel Won(int level)
    {
        // Levels count from 0, so level 0 reads as 1; the last one has a text without a number.
        string text = level == won.Length - 1 ? Texts.Get("all") : Texts.Get("passed") + (level + 1);
        return new(won[level].Now, text, leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), isSaid: false, shows: LastPicture.Cracked(level)) { IsFarOff = true };
    }

    EndPanel Lost() => new(Texts.Get("lost"), lost.Now, again: () => ui.RestartGame(), leave: () => ui.QuitGame(), isSaid: false, why: LastPicture.Tired());

    static Prop Rock(int number) => new(Pictures.Stones[number % Pictures.Stones.Length], at: (0, 900), scale: 0.95f, name: "Stone");
}
