namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>A word is missing: tap its plank, and it flies there. Then who brings a heart when he is tapped, and whom no hand should touch.</summary>
static class TutorialScene
{
    /// <summary>Of the planks on the first page, and how high the verse is there.</summary>
    const float Small = 0.86f, Above = 78;

    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("catch"), TutorialPage.Window(Land(), Caught(Verse.All[0].Missing[0], Verse.All[1].Missing[0]))),
            new TutorialPage(pages, Texts.Get("hearts"), TutorialPage.Window(
                Land(), new Prop(Pictures.Rope, at: (0, 120)),
                Swing("Kiro", Pictures.KiroPlank, -185), new Prop(Ui.Right, at: (-48, -64), scale: 1.4f),
                Swing("Grumo", Pictures.GrumoPlank, 177), new Prop(Ui.Wrong, at: (314, -64), scale: 1.4f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-200, 0)) })),
        ];
        scene.Add(Garden.Land(() => 0), Garden.Trunks(), new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }

    static SceneObject Land() => new("Land", at: (0, 56), scale: 0.62f) { new Prop(Pictures.Dawn), new Prop(Pictures.Trees) };

    static SceneObject Swing(string name, Picture plank, float x) => new(name, at: (x, 120)) { new Prop(Pictures.Cords), new Prop(plank) };

    /// <summary>A hand taps the right plank, and its picture flies into the gap: again and again.</summary>
    static SceneObject Caught(string missing, string other)
    {
        bool presses = false;
        string[] words = Texts.Get("example").Split(' ');
        Vector2 plank = new(-180, 34), sign = plank + Pictures.SignOnPlank * Small, gap = new(Pictures.ExampleWord(words.IndexOf(missing)), Above);
        Prop flying = new(Signs.Of(missing)!, sign, Pictures.SignScale * Small, name: "Flying"), tick = new(Ui.Right, gap + new Vector2(66, 26), name: "Tick", active: false) { new PopIn(seconds: 0.25f) };
        return new("Lesson")
        {
            new Retold(Steps),
            new Prop(Pictures.Example(words, missing), at: (0, Above)),
            new SceneObject("Right", plank, Small) { MenuScene.Hanging(missing) }, new SceneObject("Wrong", at: (180, plank.Y), Small) { MenuScene.Hanging(other) },
            flying, tick, new SceneObject("Hand") { new PointingHand(sign + new Vector2(52, 12)) { PressesWhile = () => presses } },
        };

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                (flying.Position, tick.Active) = (sign, false);
                yield return Wait.Seconds(1);
                presses = true;
                yield return Wait.Seconds(0.3f);
                flying.SlideTo(gap, 0.6f, Ease.InOutQuad);
                yield return Wait.Seconds(0.6f);
                (presses, tick.Active) = (false, true);
                yield return Wait.Seconds(1.6f);
            }
        }
    }
}
