namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>A story, page by page: a picture that fills the screen, a roll above it with the words, and the buttons that lead on and out.</summary>
sealed class Papyrus : SceneObject
{
    const float HalfHeight = 90;

    public Papyrus(PapyrusPages story, SceneObject[] pictures) : base("Story")
    {
        var paper = new Prop(Pictures.Papyrus, name: "Paper");
        SceneObject upper = new Prop(Pictures.Roll), lower = new Prop(Pictures.Roll);
        story.pictures = pictures;
        story.text = new Label("", Ui.Reading(740, 36) with { Height = 140 });
        story.voice = new SpokenText();
        story.papirusAnim = new Animator { { "Open", true, new Motion(0.8f, (_, t) => Unroll(Ease.OutCubic(t))) } };
        story.button = new SceneObject("Next", WayOn.Corner) { new Beckon(), new RoundButton(Icon.Next, Olive, story.NextText, radius: 70) { Key = Key.Right, OtherKey = Key.Enter } };
        Add(pictures);
        Add(new SceneObject("Papyrus", at: Place.Top(128))
        {
            paper, upper, lower,
            new SceneObject("Text") { story.text },
            new SceneObject("Read aloud", at: (-424, -HalfHeight)) { story.voice.Button() },
            story.papirusAnim, story.voice, story,
        });
        Add(story.button);
        Add(TopRow.Home(() => NM2_GameManager.instance.GoToMenu()));
        Unroll(0.05f);

        void Unroll(float open)
        {
            paper.Scale = new Vector2(1, open);
            upper.Y = HalfHeight * open;
            lower.Y = -HalfHeight * open;
        }
    }
}
