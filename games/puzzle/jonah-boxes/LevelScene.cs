/*
 * Builds one playable land from its number. The constructor reads the land and makes the parts
 * that others must reach later: field, sign, friend, fence and game. Build then sets the camera
 * and adds what All puts together from these parts. During play the yard of boxes reports back
 * through sign.Fill and Open, and the buttons of the panels reach the game through Begin, GoOn,
 * Again and Leave.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A land seen from above: Jonah, the boxes, the holes and the gate, as levels.txt shows them.</summary>
sealed class LevelScene
{
    const float Pixel = Field.Pixel, Person = 0.72f;

    /// <summary>The land ends at the right edge, and the cross has the left side to itself.</summary>
    const float Middle = 5.62f, Margin = 0.15f;

    static readonly AudioClip steps = Sounds.Effect("step"), opens = Sounds.Effect("harp-up"),
        won = Sounds.Effect("level-up"), lost = Sounds.Effect("harp-down");

    readonly int number;
    readonly Land land;
    readonly Field field;
    readonly GateSign sign;
    readonly FigureView friend;
    readonly HJ2_GameManager game;

    LevelScene(int number)
    {
        (this.number, land) = (number, Land.Read(number));
        field = land.Field;
        // Has one place for each 'o' in the map. It must exist before Fence is called, which hangs
        // it on the shut gate.
        sign = new(land.Map.Signs.Count(it => it.Sign == 'o'), at: (-12, 30));
        friend = new(land.Friend, Gesture.Wave) { Also = [Gesture.Cheer], FacesLeft = true };
        SceneObject fence = Fence();
        // For the last land number + 1 equals Land.Count, so there is no transition and the
        // victory scene comes next. Only land 0 has a tutorial; elsewhere the canvas is null.
        game = new()
        {
            number = number, fance = fence, rightCollider = fence.Child("Barrier")!, initialTimer = land.Seconds, timerText = new Label("", Plate.Style), music = MenuScene.Song,
            transitionLevel = number + 1 < Land.Count, nextScene = number + 1 < Land.Count ? Land.SceneOf(number + 1) : "HistoriaDeJo2_Victory",
            youWinPanel = Hud.Won(GoOn), youLosePanel = Hud.Lost(Again, Leave), tutorialCanvas = number == 0 ? Hud.Tutorial(Begin) : null,
        };
    }

    public static void Build(Scene scene, int number)
    {
        var level = new LevelScene(number);
        // Half the rows and a little more: with 8 rows this is 4.15 around a centre at 4, so the
        // view goes from -0.15 to 8.15.
        Camera.HalfHeight = level.land.Map.Rows / 2f + Margin;
        Camera.Position = new Vector2(Middle, level.land.Map.Rows / 2f);
        scene.Add(level.All());
        if (level.land.Name == "beach") scene.Add(Fish());
    }

    /// <summary>
    /// Hands out the fence, friend and game that the constructor made, not new ones, so it is meant
    /// to be called once for each LevelScene.
    /// </summary>
    SceneObject[] All() =>
    [
        field.Land(),
        new("Yard") { new BoxYard(field) { Stored = sign.Fill, Solved = Open } },
        new("Ground") { Litter.Of(land) },
        game.fance,
        new("Friend", field.PlaceOf('E') + new Vector2(-0.12f, -0.32f)) { new ByHeight(), new SceneObject("Look", scale: Person * Pixel) { friend } },
        new("Way out", field.PlaceOf('E'), tag: "The_Trigger") { new BoxCollider(new Vector2(1, 1)) { IsSolid = false } },
        Jonah(),
        new("Afternoon", order: -20) { new Curtain(Clear(Apricot, 0.1f)) },
        new("Crown", at: (12.8f, -0.5f), scale: 2.8f * Pixel, order: -10) { new Image(land.Crown), new Sway(2, 5) },
        new("Game") { game, new HJ2_Sounds { victorySound = won, loseSound = lost } },
        Hud.Over(game, Land.SceneOf(number)),
    ];

    void Begin() => game.CloseTutorial();

    void GoOn() => game.GoToNextScene();

    void Again() => game.ClickRestartButton();

    void Leave() => game.ReturnMenu();

    /// <summary>
    /// Runs when the yard of boxes reports that it is solved.
    /// </summary>
    void Open()
    {
        game.OpenFence();
        friend.Do(Gesture.Cheer);
    }

    /// <summary>It has brought Jonah here, and looks after him.</summary>
    static SceneObject Fish() => new("Fish", at: (8.6f, 5.6f), order: Field.Flat)
    {
        new Swing { Vertical = 0.08f, Frequency = 1.3f },
        new SceneObject("Look", scale: 0.52f * Pixel) { new AnimalView(Animals.GreatFish) { FacesLeft = true } },
    };

    SceneObject Jonah()
    {
        // The same view is shown and handed to Strides, so the strides move the figure that is
        // seen.
        var view = new FigureView(Pictures.Jonah) { Also = Strides.All };
        return new SceneObject("Jonah", field.PlaceOf('@'), tag: "Player")
        {
            new HJ2_PlayerBehaviour { andando = steps }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.15f), scale: Person * Pixel) { view, new Strides(view) },
        };
    }

    SceneObject Fence()
    {
        Vector2 at = field.PlaceOf('G');
        return new("Fence", at, order: Field.OrderAt(at.Y))
        {
            new SceneObject("Look", scale: Pixel)
            {
                // The sign is part of the shut look only. The barrier stands outside the animator,
                // because the game gets it separately as rightCollider.
                new Animator
                {
                    { "Shut", new SceneObject("Shut") { new Image(Pictures.Gate[0]), sign } },
                    { "Open", Opening() },
                },
            },
            new SceneObject("Barrier", layer: Field.Layer) { new BoxCollider(Vector2.One), new Body(Moved.ByHand) },
        };
    }

    static SceneObject Opening() => new("Opening")
    {
        new Flipbook(12, Pictures.Gate) { Once = true }, new PlayWhenShown(opens), new SceneObject("Arrow", at: (64, 0)) { new PointingArrow(-90) },
    };
}
