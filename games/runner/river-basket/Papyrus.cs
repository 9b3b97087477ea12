namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The roll on which the story stands, with the button that leads on.</summary>
sealed class Papyrus : SceneObject
{
    public Papyrus(Func<Label, SpokenText, Animator, SceneObject, PapyrusPages> make, Place at = default) : base("Papyrus", at)
    {
        var text = new Label("", Ui.Reading(700, 38));
        var voice = new SpokenText();
        var paper = new Prop(Pictures.Papyrus, name: "Paper");
        SceneObject upper = new Prop(Pictures.Roll, at: (0, 160)), lower = new Prop(Pictures.Roll, at: (0, -160));
        var roll = new Animator { { "Open", true, new Motion(0.8f, (_, t) => Unroll(paper, upper, lower, Ease.OutCubic(t))) } };
        PapyrusPages pages = null!;
        var next = new SceneObject("Next", at: (400, -190)) { new RoundButton(Icon.Next, Olive, () => pages.NextText(), radius: 56) { Key = Key.Right } };
        pages = make(text, voice, roll, next);
        Add(paper);
        Add(upper);
        Add(lower);
        Add(new SceneObject("Text") { text });
        Add(new SceneObject("Read aloud", at: (-400, -190)) { voice.Button() });
        Add(next);
        Add(roll);
        Add(voice);
        Add(pages);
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
        upper.Y = 160 * open;
        lower.Y = -160 * open;
    }
}

/// <summary>Texts that are numbered: "story.1", "story.2" and so on.</summary>
static class Story
{
    public static List<string> Of(string term, Func<Term, string> language) => [.. Enumerable.Range(1, 3).Select(i => language(Texts.All($"{term}.{i}")))];
}
