namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The story, page by page: a picture that fills the screen, a roll above it with the words, and the button that leads on.</summary>
sealed class Papyrus : SceneObject
{
    const float HalfHeight = 90;

    public Papyrus(SceneObject[] pictures, Func<Label, SpokenText, Animator, SceneObject, PapyrusPages> make) : base("Story")
    {
        var text = new Label("", Ui.Reading(740, 36) with { Height = 140 });
        var voice = new SpokenText();
        var paper = new Prop(Pictures.Papyrus, name: "Paper");
        SceneObject upper = new Prop(Pictures.Roll, at: (0, HalfHeight)), lower = new Prop(Pictures.Roll, at: (0, -HalfHeight));
        var roll = new Animator { { "Open", true, new Motion(0.8f, (_, t) => Unroll(paper, upper, lower, Ease.OutCubic(t))) } };
        PapyrusPages pages = null!;
        var next = new SceneObject("Next", at: Place.BottomRight(96, 92)) { new RoundButton(Icon.Next, Olive, () => pages.NextText(), radius: 64) { Key = Key.Right }, new Beckon() };
        pages = make(text, voice, roll, next);
        pages.pictures = pictures;
        Add(pictures);
        Add(new SceneObject("Papyrus", at: Place.Top(128))
        {
            paper, upper, lower,
            new SceneObject("Text") { text },
            new SceneObject("Read aloud", at: (-424, -HalfHeight)) { voice.Button() },
            roll, voice, pages,
        });
        Add(next);
        Unroll(paper, upper, lower, 0.05f);
    }

    /// <summary>Back to the menu, in the corner of the screen.</summary>
    public static SceneObject Leave() => new("Leave", at: Place.TopLeft(60, 56))
    {
        new RoundButton(Icon.Home, Lake, () => NM2_GameManager.instance.GoToMenu(), radius: 42) { Key = Key.Escape, Once = true },
    };

    static void Unroll(SceneObject paper, SceneObject upper, SceneObject lower, float open)
    {
        paper.Scale = new Vector2(1, open);
        upper.Y = HalfHeight * open;
        lower.Y = -HalfHeight * open;
    }
}

/// <summary>Texts that are numbered: "story.1", "story.2" and so on.</summary>
static class Story
{
    public static List<string> Of(string term, Func<Term, string> language) => [.. Enumerable.Range(1, 3).Select(i => language(Texts.All($"{term}.{i}")))];
}
