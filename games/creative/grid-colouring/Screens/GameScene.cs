/*
 * Puts the play screen together and hands it to the scene as one canvas. The constructor makes the
 * colour buttons, then the level controller that scales them, then fills garden and drawing, and
 * last makes the panels and their ui controller. Garden and drawing use the same bed places and
 * are shown the same section, so a bed and its pane correspond although the paper is smaller.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The garden beside the palace, in whose window the king's drawing is seen, and all panels around the play.</summary>
sealed class GameScene
{
    const float Wide = SS1_DrawInfos.Side * Pictures.Bed;

    static readonly Place middle = (160, 0), window = (-410, 74);

    readonly Closeup garden = new("Beds seen"), paper = new("Paper") { Scale = new Vector2(Pictures.Drawn) };
    readonly Image drawing = new(), dug = new();
    readonly Image[] frames = [.. Enumerable.Range(0, 5).Select(_ => new Image(Pictures.EmptyFrame))];
    readonly Line ray = new(34, Clear(Sun, 0.42f));
    /// <summary>
    /// Made in the order of a drawing's digits: child i is bed i, and the level controller compares
    /// it with digit i of ColorInfos.
    /// </summary>
    readonly SceneObject pictures, beds = new("Beds") { Enumerable.Range(0, SS1_DrawInfos.Beds).Select(i => SS1_Quad.Make(Pictures.PlaceOf(i))) };
    readonly SceneObject[] colours;
    readonly SceneObject bulb, confirm;
    readonly SS1_LevelController level;
    readonly SS1_UIController ui;

    GameScene()
    {
        // Comes first because the level controller must be given the buttons. Their callback reads
        // level only when it is called, so the field may still be empty here.
        colours = Colours();
        level = new()
        {
            drawsSO = SS1_DrawInfos.Read(GameFiles.Here.Lines("drawings.txt")),
            buttonColors = colours, drawSprite = drawing, dug = dug, closeups = [garden, paper], quadsParent = beds,
        };
        // Needs level already: PaintQuad is bound to it at once, not looked up later as in a
        // lambda.
        LayOut();
        bulb = new("Hint", Place.BottomLeft(66, 66)) { new RoundButton(Icon.Bulb, Plum, level.HelpButton, radius: 50) { Sound = null } };
        confirm = new("Confirm", Place.BottomRight(66, 66)) { new RoundButton(Icon.Check, Olive, level.ConfirmButton, radius: 52) };
        pictures = new("Scene", active: false) { Story.Pages(() => ui!.CloseScene()) };
        SceneObject goal = new("Objectives", active: false) { Goal.Page(() => ui!.CloseObjective()) };
        // Gameplay() runs before ui is assigned, so it may use ui only inside lambdas. Bulb,
        // confirm and pictures go into its list as they are and must be set before this.
        ui = new()
        {
            historyGO = Story.Before(() => ui!.CloseHistory()),
            objectiveGO = goal, objectives = goal.Children,
            tutorialGO = new("Tutorial", active: false) { SS1_Tutorial.Page(() => ui!.CloseTutorial()) },
            gameplayGO = new("Gameplay", active: false) { Gameplay() },
            sceneGO = pictures, scenesPlaces = frames, scenes = Story.Pictures,
        };
        ui.gameplayGO.Add(level);
        ui.gameplayGO.Add(new SoundWhile(Sounds.Effect("birds"), () => !pictures.Active) { Volume = 0.4f });
        ui.objectiveGO.IsFarOff = ui.tutorialGO.IsFarOff = ui.gameplayGO.IsFarOff = true;      // behind the story
    }

    public static void Build(Scene scene)
    {
        SS1_UIController ui = new GameScene().ui;
        scene.Add(new Canvas("Game") { ui, new Prop(Pictures.Lawn), ui.gameplayGO, ui.historyGO, ui.objectiveGO, ui.tutorialGO, ui.MakePausePanel() });
    }

    SceneObject[] Gameplay() =>
    [
        new Prop(Pictures.Wall, at: (-200, 0)),
        new SceneObject("Garden", middle) { new Prop(Pictures.Paths), garden },
        new SceneObject("Window", window) { new Prop(Pictures.Window), paper },
        new Person(Cast.Solomon with { InRight = null }, at: (-410, -352), scale: 1.24f, Gesture.Glad),
        new SceneObject("Ray") { ray },
        new Bees(() => level.Quads, middle),
        .. frames.Select((frame, i) => new SceneObject("Place", Place.TopLeft(146 + i * 59, 56), scale: 0.8f) { frame }),
        .. colours,
        new SceneObject("Drawing before", at: (-568, -150)) { new RoundButton(Icon.Left, Denim, level.SubDrawIndex, radius: 40) },
        new SceneObject("Next drawing", at: (-256, -150)) { new RoundButton(Icon.Right, Denim, level.AddDrawIndex, radius: 40) },
        bulb, confirm,
        TopRow.Pause(() => ui.PauseGame()),
        new SceneObject("Next step", order: 5)
        {
            new IdleHelp(ShowNextStep, patience: 4) { Runs = () => SS1_LevelController.IsOpen && Led.Now && !pictures.Active },
            IdleHelp.HowToChoose([.. colours, bulb, confirm], () => SS1_LevelController.IsOpen && !Led.Now && !pictures.Active),
        },
        pictures,
    ];

    SceneObject[] Colours()
    {
        // Seeds are in the order of the colour numbers, so a tab's index is also the digit that
        // SetColorInfo gets.
        PictureTab[] tabs = [.. Pictures.Seeds.Select((seeds, i) => new PictureTab(seeds, colour: Pictures.GroundOf(i), width: 92, height: 92))];
        _ = new Choice(tabs, color => level.SetColorInfo(color));
        return [.. tabs.Select((tab, i) => new SceneObject($"Colour {i}", Place.Right(62, 288 - i * 113)) { tab })];
    }

    /// <summary>The garden and the king's drawing have the same places, and what the finger touches shines in both.</summary>
    void LayOut()
    {
        SceneObject here = new Prop(Pictures.Shine, name: "Shine", active: false), there = new Prop(Pictures.Shine, name: "Shine", active: false);
        // Dug lies below the beds because a white bed is almost clear: the soil's marks show
        // through until a flower covers them.
        garden.Land.Add([new SceneObject("Dug") { dug }, new SceneObject("Soil") { new TapArea(Wide, Wide), beds, new Sowing(level.PaintQuad) }, here]);
        // The section is asked for through a lambda, since currentDraw is empty until StartLevel
        // and changes with the drawing.
        garden.Land.Add(new FingerShine(here, there, ray, () => level.currentDraw.Section));
        paper.Land.Add([new Prop(Pictures.Lattice), new SceneObject("Drawing") { drawing }, there]);
    }

    PointingHand ShowNextStep()
    {
        // When nothing is left to plant, NextStep is null and the hand points at the tick.
        Vector2 place = (level.NextStep ?? confirm).WorldPosition;
        // Beyond 500 the hand moves 34 inwards: 560 becomes 526, while 400 stays.
        bool isAtEdge = place.X > 500;
        return new PointingHand(isAtEdge ? place - new Vector2(34, 0) : place);
    }
}
