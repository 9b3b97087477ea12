namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The garden from the tower, the king's drawing beside it, and all panels around the play.</summary>
static class GameScene
{
    static readonly Place middle = (160, 0), easel = (-432, 62);

    public static void Build(Scene scene)
    {
        SS1_UIController ui = null!;
        SS1_LevelController level = null!;
        SceneObject beds = new("Beds") { new Sowing(quad => level.PaintQuad(quad)) }, play = new("Gameplay", active: false);
        beds.Add(Enumerable.Range(0, SS1_DrawInfos.Beds).Select(i => SS1_Quad.Make(Pictures.PlaceOf(i))));
        PictureTab[] tabs = [.. Pictures.Seeds.Select((seeds, i) => new PictureTab(seeds, colour: Pictures.GroundOf(i), width: 92, height: 92))];
        SceneObject[] colours = [.. tabs.Select((tab, i) => new SceneObject($"Colour {i}", Place.Right(67, 288 - i * 113)) { tab })];
        _ = new Choice(tabs, color => level.SetColorInfo(color));
        Image drawing = new(), dug = new();
        Closeup garden = new("Beds seen"), paper = new("Paper") { Scale = new Vector2(Pictures.Drawn) };
        SceneObject here = new Prop(Pictures.Shine, name: "Shine", active: false), there = new Prop(Pictures.Shine, name: "Shine", active: false);
        level = new SS1_LevelController { drawsSO = SS1_DrawInfos.Read(GameFiles.Here.Lines("drawings.txt")), buttonColors = colours, drawSprite = drawing, dug = dug, closeups = [garden, paper], quadsParent = beds };
        garden.Land.Add([new SceneObject("Dug") { dug }, beds, here]);
        garden.Land.Add(new FingerShine(here, there, () => level.currentDraw.Section));
        paper.Land.Add([new Prop(Pictures.Lattice), new SceneObject("Drawing") { drawing }, there]);
        Image[] frames = [.. Enumerable.Range(0, 5).Select(_ => new Image(Pictures.EmptyFrame))];
        var goal = new SceneObject("Objectives", active: false) { Goal.Page(() => ui.CloseObjective()) };
        var pictures = new SceneObject("Scene", active: false) { Story.Pages(() => ui.CloseScene()) };
        ui = new SS1_UIController
        {
            historyGO = Story.Before(() => ui.CloseHistory()), objectiveGO = goal, objectives = goal.Children, tutorialGO = new SS1_Tutorial(() => ui.CloseTutorial()),
            gameplayGO = play, sceneGO = pictures, scenesPlaces = frames, scenes = Story.Pictures,
        };
        play.Add(level);
        play.Add(new SoundWhile(Sounds.Effect("birds"), () => !pictures.Active) { Volume = 0.4f });
        play.Add(
        [
            new Prop(Pictures.Lawn), new Prop(Pictures.Tower, at: (-203, 0)),
            new SceneObject("Garden", middle) { new Prop(Pictures.Paths), garden },
            new SceneObject("Easel", easel) { new Prop(Pictures.Easel), paper },
            new Bees(() => level.Quads, middle),
            new Prop(Pictures.Can, Place.BottomLeft(84, 12), scale: 0.95f, name: "Can"),
            .. frames.Select((frame, i) => new SceneObject("Place", Place.TopLeft(146 + i * 59, 56), scale: 0.8f) { frame }),
            .. colours,
            new SceneObject("Drawing before", at: (-578, -156)) { new RoundButton(Icon.Left, Denim, level.SubDrawIndex, radius: 40) },
            new SceneObject("Next drawing", at: (-286, -156)) { new RoundButton(Icon.Right, Denim, level.AddDrawIndex, radius: 40) },
            new SceneObject("Hint", at: (-432, -196)) { new RoundButton(Icon.Bulb, Plum, level.HelpButton, radius: 50) { Sound = null } },
            new SceneObject("Confirm", Place.BottomRight(66, 66)) { new RoundButton(Icon.Check, Olive, level.ConfirmButton, radius: 52) },
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(colours.Skip(1), () => level.Quads.All(quad => quad.colorInfo == "0")) },
            pictures,
        ]);
        play.IsFarOff = ui.tutorialGO.IsFarOff = goal.IsFarOff = true;                         // behind the story
        scene.Add(new Canvas("Game") { ui, play, ui.historyGO, goal, ui.tutorialGO, ui.MakePausePanel() });
    }
}
