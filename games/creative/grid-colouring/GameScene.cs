/*
 * Builds the garden game as one tree: story, goal and tutorial pages, and the play with its beds,
 * colours, easel and buttons. Two controllers are tied in: level gets the planting, the choice of
 * colour and the buttons below the easel, ui the closing of pages and the pause. The play starts
 * inactive.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The garden from the tower, the king's drawing beside it, and all panels around the play.</summary>
static class GameScene
{
    static readonly Place middle = (166, 18), easel = (-388, 36);

    public static void Build(Scene scene)
    {
        // Both are filled in further down. The lambdas made before that catch the variables, not
        // their values, so none of them may be called until then.
        SS1_UIController ui = null!;
        SS1_LevelController level = null!;
        SceneObject beds = new("Beds"), play = new("Gameplay", active: false);
        // Bed i is child i, at the place of i; the digits of a drawing are matched to beds by this
        // index.
        beds.Add(Enumerable.Range(0, SS1_DrawInfos.Beds).Select(i => SS1_Quad.Make(Pictures.PlaceOf(i), quad => level.PaintQuad(quad))));
        PictureTab[] tabs = [.. Pictures.Seeds.Select(seeds => new PictureTab(seeds, colour: Pictures.Leaves, width: 72, height: 74))];
        // The position in the list is the colour's digit. Tab 0 stands at a height of 262, tab 1
        // at 158.
        SceneObject[] colours = [.. tabs.Select((tab, i) => new SceneObject($"Colour {i}", Place.Right(70, 262 - i * 104)) { tab })];
        _ = new Choice(tabs, color => level.SetColorInfo(color));
        var drawing = new Image();
        // Both get the same position from FingerShine. The one on the easel lies in an object
        // scaled by Drawn / Bed, so a step of one bed there becomes a step of one drawn bed.
        SceneObject here = new Prop(Pictures.Shine, name: "Shine", active: false), there = new Prop(Pictures.Shine, name: "Shine", active: false);
        level = new SS1_LevelController { drawsSO = SS1_DrawInfos.Read(GameFiles.Here.Lines("drawings.txt")), buttonColors = colours, drawSprite = drawing, quadsParent = beds };
        // The ui and the row at the top must share these five, hence an array and not a bare
        // Select.
        Image[] frames = [.. Enumerable.Range(0, 5).Select(_ => new Image(Pictures.EmptyFrame))];
        var goal = new SceneObject("Objectives", active: false) { Goal.Page(() => ui.CloseObjective()) };
        var pictures = new SceneObject("Scene", active: false) { Story.Pages(() => ui.CloseScene()) };
        // Reads goal.Children right here, so the goal needs its page before this.
        ui = new SS1_UIController
        {
            historyGO = Story.Before(() => ui.CloseHistory()), objectiveGO = goal, objectives = goal.Children, tutorialGO = new SS1_Tutorial(() => ui.CloseTutorial()),
            gameplayGO = play, sceneGO = pictures, scenesPlaces = frames, scenes = Story.Pictures,
        };
        play.Add(level);
        play.Add(new SoundWhile(Sounds.Effect("birds"), () => !pictures.Active) { Volume = 0.4f });
        // Handlers such as level.AddDrawIndex and ui.PauseGame are bound as this list is made, so
        // both controllers must be set by now.
        play.Add(
        [
            new Prop(Pictures.Lawn), Garden.Between(),
            new SceneObject("Garden", middle) { new FingerShine(here, there), new Prop(Pictures.Paths), beds, here },
            new SceneObject("Easel", easel) { new Prop(Pictures.Easel), new SceneObject("Drawing") { drawing }, new SceneObject("Same place", scale: Pictures.Drawn / Pictures.Bed) { there } },
            new Bees(() => level.Quads, middle),
            new Prop(Pictures.Rail, Place.Bottom(66)),
            new Prop(Pictures.Can, Place.BottomLeft(58, 10), scale: 1.5f, name: "Can"),
            .. frames.Select((frame, i) => new SceneObject("Place", Place.TopLeft(150 + i * 70, 56), scale: 0.92f) { frame }),
            .. colours,
            new SceneObject("Drawing before", at: (-414, -214)) { new RoundButton(Icon.Left, Denim, level.SubDrawIndex, radius: 40) },
            new SceneObject("Next drawing", at: (-318, -214)) { new RoundButton(Icon.Right, Denim, level.AddDrawIndex, radius: 40) },
            new SceneObject("Hint", at: (-212, -214)) { new RoundButton(Icon.Bulb, Plum, level.HelpButton, radius: 44) { Sound = null } },
            new SceneObject("Confirm", Place.BottomRight(74, 78)) { new RoundButton(Icon.Check, Olive, level.ConfirmButton, radius: 58) },
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(colours, () => level.Quads.All(quad => quad.colorInfo == "0")) },
            pictures,
        ]);
        play.IsFarOff = ui.tutorialGO.IsFarOff = goal.IsFarOff = true;                         // behind the story
        scene.Add(new Canvas("Game") { ui, play, ui.historyGO, goal, ui.tutorialGO, ui.MakePausePanel() });
    }
}
