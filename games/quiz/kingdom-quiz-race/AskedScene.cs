namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The question in words, and below them who or what it speaks of, beside the place that is empty. At the end the right answer lies in it.</summary>
sealed class AskedScene : Component
{
    readonly Label words = new("", new TextStyle(31, Cocoa, Weight.SemiBold) { Width = 296, Height = 114 });
    readonly AskedPair pair = new(at: (0, -58), size: 150);

    public void Show(Question asked)
    {
        pair.Ask(asked);
        words.Text = asked.Ask.Now;
    }

    /// <param name="from">Its card.</param>
    public void Reveal(Answer right, Vector2 from, bool isRight) => pair.Judge(right, from, isRight);

    protected override void OnCreated() => Object.Add([new SceneObject("Words", at: (46, 98)) { words }, pair]);
}
