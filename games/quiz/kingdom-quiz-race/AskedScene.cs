namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The question in words, and below them large who or what it speaks of, beside the place that is empty: this one, which?</summary>
sealed class AskedScene : Component
{
    const float Size = 170, Apart = 100;

    readonly Label words = new("", new TextStyle(31, Cocoa, Weight.SemiBold) { Width = 296, Height = 114 });
    readonly Image topic = new();
    readonly SceneObject gap = new Prop(Pictures.Missing);

    public void Show(Question asked)
    {
        Picture? about = QuestionTopic.Of(asked, ThemeBook.Now.Things);
        topic.Picture = about is null ? null : Ui.Centred(about, Size);
        gap.X = about is null ? 0 : Apart;
        words.Text = asked.Ask.Now;
    }

    protected override void OnCreated()
    {
        gap.Y = -58;
        gap.Add(new Beckon(every: 2.4f));
        Object.Add([new SceneObject("Words", at: (46, 98)) { words }, new SceneObject("About", at: (-Apart, -58)) { topic }, gap]);
    }
}
