/*
 * Teaches the game in three looping pictures, then hands over to play. In each picture a local
 * Tell runs without end and starts its round by putting back what the last round moved or hid.
 * Walk and Do set the son's gesture and return a wait, which Tell must yield to hold the story
 * until it is over. When the pages end, Begin swaps the tutorial for the HUD and lets the game
 * run.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Three moving pictures over the whole screen: find the wood, it grows into a bridge, the father comes.</summary>
static class TutorialScene
{
    /// <summary>
    /// Feet lies 60 under Row, so figures stand on the way while wood and bridge are placed by its
    /// middle.
    /// </summary>
    const float Size = 1.6f, Row = -110, Feet = Row - 60, OnBank = -40;

    /// <summary>
    /// Water is asked for before sand, so the brook cuts the way in columns 5 and 6. That gap is
    /// where the bridge goes.
    /// </summary>
    static readonly Picture
        meadow = Above.Ground(10, 6, (_, y) => y == 1 ? Soil.Sand : Soil.Grass),
        brook = Above.Ground(10, 6, (x, y) => x is 5 or 6 ? Soil.Water : y == 1 ? Soil.Sand : x < 5 ? Soil.Stubble : Soil.Grass);

    public static void Build(Scene scene) =>
        scene.Add(new Canvas("Tutorial") { new StoryPages(Texts.Story("how"), [FindWood(), LayBridge(), MeetFather()], Begin, Icon.Play, isTyped: true) });

    /// <summary>
    /// The HUD is added before play is switched on. Without a running game controller the last line
    /// does nothing.
    /// </summary>
    static void Begin()
    {
        Scenes.Remove("Tutorial");
        Scenes.Add("HUD");
        FP1_GameController.Found?.IsPlaying = true;
    }

    /// <summary>Beside the way lies wood. Once he has it, his father's face shows him where to go on.</summary>
    static SceneObject FindWood()
    {
        SceneObject son = Walker(Pictures.Son, 1.3f), log = new Prop(Pictures.Log, scale: 1.4f, name: "Wood");
        SceneObject sign = new("Sign", at: (250, -30), scale: 1.1f) { new Prop(Pictures.Halo), new Prop(Pictures.Pointer), new Prop(Pictures.Face) };
        (Picture Tree, float X, float Y)[] trees =
        [
            (Above.FruitTree, -570, 20), (Above.Bush, -420, 40), (Above.Tree, -130, 40), (Above.Bush, 20, 24), (Above.FruitTree, 470, 50),
            (Above.Bush, -330, -300), (Above.Tree, 130, -310),
        ];
        return new("Find wood")
        {
            new Prop(meadow, scale: Size), trees.Select(it => new Prop(it.Tree, at: (it.X, it.Y), Size, name: "Tree")),
            son, log, sign, new Retold(Tell),
        };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (son.Position, log.Position, log.Alpha, sign.Active) = (new(-560, Feet), new(-170, Row - 20), 1, false);
                // He stops 70 short of the wood, which lies at -170.
                yield return Walk(son, to: -240, 1.3f);
                // Not waited for: the wood rises and vanishes in 0.4 seconds while he cheers for
                // 0.8, so it is gone before the sign appears.
                log.SlideTo(son.Position + new Vector2(0, 250), 0.4f, Ease.OutQuad).Then(() => log.Alpha = 0);
                yield return Do(son, Gesture.Cheer, 0.8f);
                sign.Active = true;
                yield return sign.PunchScale(new Vector2(0.3f), 0.5f);
                // 760 lies beyond the right edge of the meadow, so his jump back to the start of
                // the next round isn't seen.
                yield return Walk(son, to: 760, 3);
            }
        }
    }

    /// <summary>Five pieces close it, one after the other.</summary>
    static SceneObject LayBridge()
    {
        SceneObject son = Walker(Pictures.Son, 1.15f), father = Father();
        SceneObject[] logs = [.. Enumerable.Range(0, 5).Select(i => new Prop(Pictures.Log, scale: 1.15f, name: "Wood"))];
        Image[] bridge = [new(), new()];
        return new("Lay bridge") { Crossing(bridge), father, son, logs, new Retold(Tell) };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                son.Position = new(OnBank, Feet);
                Lay(bridge, 0);
                // The wood lies in a zigzag from x = -570 to -154, in steps of 104.
                for (int i = 0; i < logs.Length; i++) (logs[i].Position, logs[i].Alpha) = (new(-570 + i * 104, Row - (i % 2 == 0 ? 20 : 110)), 1);
                yield return Do(son, Gesture.Idle, 0.6f);
                // Counted down, so the piece nearest the water goes first and none slides across
                // those still lying there.
                for (int i = logs.Length - 1; i >= 0; i--)
                {
                    int laid = logs.Length - i;
                    // Places are 42 apart: the first piece goes to 22, the fifth to 22 + 4 * 42 =
                    // 190.
                    yield return logs[i].SlideTo(new Vector2(22 + (laid - 1) * 42, Row), 0.55f, Ease.InOutQuad);
                    // The loose piece is hidden just as the bridge gains its plank, or the same
                    // wood would be seen twice.
                    logs[i].Alpha = 0;
                    Lay(bridge, laid);
                }
                yield return Do(son, Gesture.Cheer, 2);
            }
        }
    }

    static SceneObject MeetFather()
    {
        SceneObject son = Walker(Pictures.Son, 1.15f), father = Father();
        SceneObject hug = new("Hug", at: (375, Feet), scale: 1.2f) { new Pair(Cast.Father, Pictures.Son, Touch.Hug).View() };
        Image[] bridge = [new(), new()];
        // The bridge is whole from the start and isn't touched by Tell.
        Lay(bridge, 5);
        return new("Meet father") { Crossing(bridge), father, son, hug, new Retold(Tell) };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (son.Position, son.Alpha, father.Alpha, hug.Alpha) = (new(-300, Feet), 1, 1, 0);
                // He stops at 320 and his father stands at 430. The hug at 375, midway between,
                // then takes the place of both.
                yield return Walk(son, to: 320, 2.4f);
                (son.Alpha, father.Alpha, hug.Alpha) = (0, 0, 1);
                yield return Wait.Seconds(2.4f);
            }
        }
    }

    /// <summary>
    /// The two bridge pieces sit on the water columns, at 64 and 192. They have room for six
    /// planks, and the fixed one at 234 fills the sixth, so five pieces close the bridge.
    /// </summary>
    static SceneObject Crossing(Image[] bridge) => new("Crossing")
    {
        new Prop(brook, scale: Size), new Prop(Above.Bush, at: (452, 36), scale: Size, name: "Tree"),          // else its flowers grow out of the father's head
        bridge.Select((it, i) => new SceneObject("Bridge", at: (64 + i * 128, Row), scale: Size) { it }),
        new Prop(Above.Plank, at: (64 + 128 + 42, Row), scale: Size),
    };

    /// <summary>
    /// The first piece takes up to three planks and the second the rest: 2 gives 2 and 0, 4 gives 3
    /// and 1, 5 gives 3 and 2.
    /// </summary>
    static void Lay(Image[] bridge, int planks)
    {
        bridge[0].Picture = Above.Bridge(Math.Min(3, planks));
        bridge[1].Picture = Above.Bridge(Math.Max(0, planks - 3));
    }

    static SceneObject Walker(Figure figure, float scale) => new("Walker", scale: scale) { new FigureView(figure) { Also = [Gesture.Walk, Gesture.Cheer] } };

    static SceneObject Father() => new("Father", at: (430, Feet), scale: 1.2f) { new FigureView(Cast.Father, Gesture.Wave) };

    /// <summary>
    /// Returns at once with the slide's wait. The walking gesture stays on after he arrives, until
    /// Do sets another.
    /// </summary>
    static Wait Walk(SceneObject son, float to, float seconds)
    {
        son.Find<FigureView>()!.Do(Gesture.Walk);
        return son.SlideTo(new Vector2(to, Feet), seconds, Ease.Linear);
    }

    static Wait Do(SceneObject son, Gesture gesture, float seconds)
    {
        son.Find<FigureView>()!.Do(gesture);
        return Wait.Seconds(seconds);
    }
}
