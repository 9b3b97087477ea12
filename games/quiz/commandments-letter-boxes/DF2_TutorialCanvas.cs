namespace Kelmo.Games.DoisFundamentos2;

/// <summary>What to do: the picture tells the word, its letters go into the stone, and the green button judges.</summary>
static class DF2_TutorialCanvas
{
    public const string SceneName = "Tutorial";

    const float Left = -20, Row = 56, Below = -64;

    public static void Build(Scene scene)
    {
        var tutorial = new PagesOverGame();
        string word = Texts.Get("example");
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("spell"), TutorialPage.Window(
                [.. Begun(word, missing: 1), TutorialPage.Carry(Letter(word[1], 2, Below), At(1, Row))])),
            new TutorialPage(tutorial, Texts.Get("check"), TutorialPage.Window(
            [
                .. Begun(word, missing: -1),
                new Prop(RoundButton.Look(Icon.Check, Olive, radius: 46), at: (133, -48)),
                new SceneObject("Hand") { new PointingHand(new Vector2(174, -44)) },
            ])),
        ];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { tutorial, tutorial.m_panels } });
    }

    /// <summary>A mother who hugs her child, and what they say.</summary>
    static IEnumerable<SceneObject> Begun(string word, int missing)
    {
        yield return new Prop(Pictures.Slab);
        yield return DF2_ImageDescription.Framed("Love", at: (-230, 0), scale: 0.86f);
        yield return new Prop(RoundButton.Look(Icon.Sound, Plum, radius: 34), at: (-118, -84));
        for (int i = 0; i < word.Length; i++)
        {
            yield return new Prop(Pictures.Box, at: (At(i, Row).X, Row));
            yield return i == missing
                ? new SceneObject("Wanted", at: (At(i, Row).X, Row)) { new Label($"{word[i]}", Pictures.Wanted) }
                : Letter(word[i], i, Row);
        }
    }

    static Prop Letter(char letter, int place, float y) => new(Pictures.Stone(letter), at: (At(place, y).X, y));

    static Vector2 At(int place, float y) => new(Left + place * Pictures.BoxStep, y);
}
