namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>What to do, in two moving pictures that fill the screen: push a box for a plank, then lay the planks for the sheep.</summary>
static class TutorialScene
{
    const float Size = 1.6f, Row = -110;

    static readonly Picture
        yard = Above.Ground(10, 6, (x, y) => x < 5 ? Soil.Rock : Soil.Grass),
        brook = Above.Ground(10, 6, (x, y) => x is 5 ? Soil.Water : y == 1 ? Soil.Sand : Soil.Grass);

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new Canvas { new StoryPages(Texts.Story("how"), [Push(), Cross()], atEnd: () => Scenes.Load("Game"), Icon.Play) });

    static SceneObject Push()
    {
        Image hole = new(Above.Hole);
        SceneObject shepherd = Shepherd(), box = new Prop(Above.Crate, at: (-170, Row), scale: Size), plank = new Prop(Pictures.ShiningPlank, at: (400, Row), scale: Size);
        return new SceneObject("Push")
        {
            new Prop(yard, scale: Size),
            new SceneObject("Walls") { new[] { (90f, 256f), (90f, 128f), (90f, -128f), (90f, -256f) }.Select(at => new Prop(Above.Wall(Fabric.Stone, Sides.Up | Sides.Down, Pictures.Stone), at: (at.Item1, Row + at.Item2), scale: Size)) },
            new SceneObject("Hole", at: (90, Row), scale: Size) { hole }, plank, box, shepherd,
            new Prop(RoundButton.Look(Icon.Right, Denim, 64), at: (-480, -216)), new SceneObject("Hand") { new PointingHand(new(-480, -230), new(-480, -231)) { Drags = true } },
            new Retold(() => Pushes(shepherd, box, hole, plank)),
        };
    }

    static SceneObject Cross()
    {
        Image bridge = new(Above.Bridge(0));
        SceneObject shepherd = Shepherd(), sheep = new("Sheep", at: (430, Row - 40), scale: 1.1f) { new AnimalView(Animals.LostLamb) { FacesLeft = true } };
        SceneObject[] planks = [.. Enumerable.Range(0, 3).Select(i => new Prop(Above.Plank, scale: Size, name: "Plank"))];
        return new SceneObject("Cross the brook")
        {
            new Prop(brook, scale: Size), new SceneObject("Bridge", at: (64, Row), scale: Size) { bridge }, planks, sheep, shepherd,
            new Retold(() => Crosses(shepherd, bridge, planks, sheep)),
        };
    }

    static SceneObject Shepherd() => new("Shepherd", scale: 1.15f) { new FigureView(Cast.Shepherd) { Also = [Gesture.Walk, Gesture.Push, Gesture.Cheer] } };

    static IEnumerator<Wait> Pushes(SceneObject shepherd, SceneObject box, Image hole, SceneObject plank)
    {
        var view = shepherd.Find<FigureView>()!;
        while (true)
        {
            (shepherd.Position, box.X, box.Alpha, hole.Picture, plank.Alpha) = (new Vector2(-300, Row - 50), -170, 1, Above.Hole, 1);
            view.Do(Gesture.Idle);
            yield return Wait.Seconds(0.6f);
            view.Do(Gesture.Push);
            shepherd.SlideTo(new Vector2(-40, Row - 50), 1.8f, Ease.Linear);
            yield return box.SlideTo(new Vector2(90, Row), 1.8f, Ease.Linear);
            (box.Alpha, hole.Picture) = (0, Above.FilledHole);
            view.Do(Gesture.Walk);
            yield return shepherd.SlideTo(new Vector2(350, Row - 50), 2, Ease.Linear);
            plank.Alpha = 0;
            view.Do(Gesture.Cheer);
            yield return Wait.Seconds(1.6f);
        }
    }

    static IEnumerator<Wait> Crosses(SceneObject shepherd, Image bridge, SceneObject[] planks, SceneObject sheep)
    {
        var view = shepherd.Find<FigureView>()!;
        while (true)
        {
            (shepherd.Position, bridge.Picture) = (new Vector2(-330, Row - 50), Above.Bridge(0));
            view.Do(Gesture.Idle);
            for (int i = 0; i < 3; i++) (planks[i].Position, planks[i].Alpha) = (new Vector2(-230 + i * 62, Row), 1);
            yield return Wait.Seconds(0.7f);
            for (int i = 0; i < 3; i++)
            {
                yield return planks[2 - i].SlideTo(new Vector2(22 + i * 42, Row), 0.5f, Ease.InOutQuad);
                (planks[2 - i].Alpha, bridge.Picture) = (0, Above.Bridge(i + 1));
            }
            view.Do(Gesture.Walk);
            yield return shepherd.SlideTo(new Vector2(320, Row - 50), 2.6f, Ease.Linear);
            view.Do(Gesture.Cheer);
            yield return sheep.JumpTo(sheep.Position, 50, 0.5f);
            yield return sheep.JumpTo(sheep.Position, 50, 0.5f);
            yield return Wait.Seconds(0.8f);
        }
    }
}
