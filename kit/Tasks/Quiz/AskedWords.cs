namespace Kelmo;

/// <summary>A question in words, and on their left a picture of what it speaks of, for children who can't read it.</summary>
/// <param name="style">With the width for both together.</param>
/// <param name="size">Of the picture.</param>
public sealed class AskedWords(TextStyle style, float size) : Component
{
    const float Apart = 22;

    readonly Label words = new("", style);
    readonly Image topic = new();

    public void Show(Question asked, string text)
    {
        Picture? about = QuestionTopic.Of(asked, ThemeBook.Now.Things);
        topic.Picture = about is null ? null : Ui.Centred(about, size);
        words.Text = text;
        words.Style = style with { Width = style.Width - (about is null ? 0 : size + Apart) };
        words.Object.X = about is null ? 0 : (size + Apart) / 2;
        topic.Object.X = -(words.Bounds.Width + Apart) / 2;
    }

    protected override void OnCreated() => Object.Add([new SceneObject("Words") { words }, new SceneObject("About") { topic }]);
}
