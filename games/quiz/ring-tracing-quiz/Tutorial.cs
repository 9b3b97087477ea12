namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Run from letter to letter; a wrong one costs a heart, and there is a way to another picture.</summary>
static class Tutorial
{
    const string Word = "ABC";

    static readonly Vector2 a = new(-250, -40), b = new(20, 62), c = new(-70, -62);

    public static SceneObject Build(Action begin)
    {
        var turner = new PageTurner { AtEnd = begin };
        var way = new Line(12, Clear(Sun, 0.9f));
        foreach (Vector2 at in new[] { a, b, c }) way.Add(at);
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("trace"), TutorialPage.Window(
                new Prop(Pictures.Nile, at: (0, -70), scale: 0.62f),
                new SceneObject("Way") { way },
                Wanted(0, a), Wanted(1, b), Wanted(2, c),
                TutorialPage.LeadsTo((110, 0), 0.7f), new Prop(Pictures.Drawn("Heart"), at: (270, 4), scale: 0.46f),
                new SceneObject("Wanted", at: (-244, 74), scale: 0.8f) { Word.Select((letter, i) => new Prop(Pictures.Tile(letter, Pictures.ColourOf(Word, i)), at: ((i - 1) * 70, 0))) },
                new SceneObject("Hand") { new PointingHand(a, b, c) { Drags = true } })),
            new TutorialPage(turner, Texts.Get("skip"), TutorialPage.Window(
                new Prop(Pictures.Nile, at: (0, -70), scale: 0.62f),
                Ring('A', new(-300, 0), Shine.Right), Ring('C', new(-190, 0), Shine.Wrong), new Prop(Ui.LostHeart, at: (-100, 0), scale: 1.5f),
                new Prop(Pictures.InStars("Heart"), at: (26, 0), scale: 0.26f),
                new Prop(RoundButton.Look(Icon.Skip, Lake, radius: 50), at: (146, 0)),
                new Prop(Pictures.InStars("Sun with rays"), at: (282, 0), scale: 0.36f) { new Sway(8) })),
        ];
        return new SceneObject("Tutorial") { Ui.Dimmed(), turner, turner.m_panels };
    }

    static Prop Wanted(int letter, Vector2 at) => new(Pictures.Ring(Word[letter], Shine.Normal, Pictures.ColourOf(Word, letter)), at: (at.X, at.Y));

    static Prop Ring(char letter, Vector2 at, Shine shine) => new(Pictures.Ring(letter, shine), at: (at.X, at.Y));
}
