namespace Kelmo.Games.FilhoProdigo1;

/// <summary>One moving picture over the whole screen: find the wood, the bridge grows, the father waits behind it.</summary>
static class TutorialScene
{
    const float Size = 1.6f, Row = -110;

    static readonly Picture land = Above.Ground(10, 6, (x, y) => x is 5 or 6 ? Soil.Water : y == 1 ? Soil.Sand : x < 5 ? Soil.Stubble : Soil.Grass);

    public static void Build(Scene scene)
    {
        Image[] bridge = [new(), new()];
        SceneObject son = Walker(Pictures.Son, 1.15f), father = Walker(Cast.Father, 1.2f), hug = new("Hug", at: (395, Row - 60), scale: 1.2f) { new Pair(Cast.Father, Pictures.Son, Touch.Hug).View() };
        SceneObject[] logs = [.. Enumerable.Range(0, 5).Select(i => new Prop(Pictures.Log, at: PlaceOf(i), scale: 1.15f, name: "Wood"))];
        var page = new SceneObject("Page")
        {
            new Prop(land, scale: Size), bridge.Select((it, i) => new SceneObject("Bridge", at: (64 + i * 128, Row), scale: Size) { it }), new Prop(Above.Plank, at: (64 + 128 + 42, Row), scale: Size),
            logs, father, son, hug, new Retold(() => Tell(son, father, hug, logs, bridge)),
        };
        scene.Add(new Canvas("Tutorial", order: 100) { new StoryPages(Texts.Story("how"), [page], Begin, Icon.Play, isTyped: true) });
    }

    static void Begin()
    {
        Scenes.Remove("Tutorial");
        Scenes.Add("HUD");
        FP1_GameController.Found?.IsPlaying = true;
    }

    static SceneObject Walker(Figure figure, float scale) => new("Walker", scale: scale) { new FigureView(figure) { Also = [Gesture.Walk, Gesture.Cheer, Gesture.Wave] } };

    static Vector2 PlaceOf(int log) => new(-470 + log * 108, Row + (log % 2 == 0 ? -20 : -110));

    static IEnumerator<Wait> Tell(SceneObject son, SceneObject father, SceneObject hug, SceneObject[] logs, Image[] bridge)
    {
        FigureView view = son.Find<FigureView>()!;
        while (true)
        {
            (son.Position, father.Position, son.Alpha, father.Alpha, hug.Alpha) = (new Vector2(-560, Row - 60), new Vector2(430, Row - 60), 1, 1, 0);
            father.Find<FigureView>()!.Do(Gesture.Wave);
            for (int i = 0; i < 2; i++) bridge[i].Picture = Above.Bridge(0);
            for (int i = 0; i < logs.Length; i++) (logs[i].Position, logs[i].Alpha) = (PlaceOf(i), 1);
            yield return Wait.Seconds(0.5f);
            view.Do(Gesture.Walk);
            for (int i = 0; i < logs.Length; i++)
            {
                yield return son.SlideTo(new Vector2(logs[i].X, Row - 60), 0.6f, Ease.Linear);
                SceneObject log = logs[i];
                int laid = i + 1;
                log.SlideTo(new Vector2(22 + i * 42, Row), 0.5f, Ease.InOutQuad).Then(() =>
                {
                    log.Alpha = 0;
                    bridge[0].Picture = Above.Bridge(Math.Min(3, laid));
                    bridge[1].Picture = Above.Bridge(Math.Max(0, laid - 3));
                });
            }
            yield return son.SlideTo(new Vector2(340, Row - 60), 2, Ease.Linear);
            (son.Alpha, father.Alpha, hug.Alpha) = (0, 0, 1);
            yield return Wait.Seconds(2);
        }
    }
}
