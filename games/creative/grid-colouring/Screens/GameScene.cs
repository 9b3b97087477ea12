namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The garden beside the palace, in whose window the king's drawing is seen, and all panels around the play.</summary>
static class GameScene
{
    static readonly Place middle = (160, 0), window = (-410, 74);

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
        var ray = new Line(34, Clear(Sun, 0.42f));
        SceneObject here = new Prop(Pictures.Shine, name: "Shine", active: false), there = new Prop(Pictures.Shine, name: "Shine", active: false);
        level = new SS1_LevelController { drawsSO = SS1_DrawInfos.Read(GameFiles.Here.Lines("drawings.txt")), buttonColors = colours, drawSprite = drawing, dug = dug, closeups = [garden, paper], quadsParent = beds };
        garden.Land.Add([new SceneObject("Dug") { dug }, beds, here]);
        garden.Land.Add(new FingerShine(here, there, ray, () => level.currentDraw.Section));
        paper.Land.Add([new Prop(Pictures.Lattice), new SceneObject("Drawing") { drawing }, there]);
        Image[] frames = [.. Enumerable.Range(0, 5).Select(_ => new Image(Pictures.EmptyFrame))];
        var pictures = new SceneObject("Scene", active: false) { Story.Pages(() => ui.CloseScene()) };
        ui = new SS1_UIController
        {
            historyGO = Story.Before(() => ui.CloseHistory()),
            gameplayGO = play, sceneGO = pictures, scenesPlaces = frames, scenes = Story.Pictures,
        };
        play.Add(level);
        play.Add(new SoundWhile(Sounds.Effect("birds"), () => !pictures.Active) { Volume = 0.4f });
        play.Add(
        [
            new Prop(Pictures.Lawn), new Prop(Pictures.Wall, at: (-200, 0)),
            new SceneObject("Garden", middle) { new Prop(Pictures.Paths), garden },
            new SceneObject("Window", window) { new Prop(Pictures.Window), paper },
            new Person(Cast.Solomon with { InRight = null }, at: (-410, -352), scale: 1.24f, Gesture.Glad),
            new SceneObject("Ray") { ray },
            new Bees(() => level.Quads, middle),
            .. frames.Select((frame, i) => new SceneObject("Place", Place.TopLeft(146 + i * 59, 56), scale: 0.8f) { frame }),
            .. colours,
            new SceneObject("Drawing before", at: (-568, -150)) { new RoundButton(Icon.Left, Denim, level.SubDrawIndex, radius: 40) },
            new SceneObject("Next drawing", at: (-256, -150)) { new RoundButton(Icon.Right, Denim, level.AddDrawIndex, radius: 40) },
            new SceneObject("Hint", Place.BottomLeft(66, 66)) { new RoundButton(Icon.Bulb, Plum, level.HelpButton, radius: 50) { Sound = null } },
            new SceneObject("Confirm", Place.BottomRight(66, 66)) { new RoundButton(Icon.Check, Olive, level.ConfirmButton, radius: 52) },
            TopRow.Pause(ui.PauseGame),
            new SceneObject("First flowers", order: 5) { new IdleHelp(() => new PointingHand(level.NextStep.WorldPosition - new Vector2(level.NextStep.WorldPosition.X > 500 ? 34 : 0, 0)), patience: 4) { Runs = () => level.IsFirstRow && !pictures.Active } },
            pictures,
        ]);
        play.IsFarOff = true;                         // behind the story
        scene.Add(new Canvas("Game") { ui, play, ui.historyGO, ui.MakePausePanel() });
    }
}
