namespace Brotevo;

/// <summary>
/// Somebody whose part is written down from the first word to the last, with whatever happens between the words.
/// <code>
/// protected override IEnumerator&lt;Wait&gt; Story()
/// {
///     yield return Introduces(IntroductionConversation);
///     yield return Asks(FirstQuiz);
///     yield return Says(EndingConversation);
/// }
/// </code>
/// </summary>
public abstract class ScriptedNpc : NpcBehaviour
{
    /// <summary>He tells it once, however often he is met.</summary>
    public override bool Run(Action onFinish, Action<bool> onAnswerCallback)
    {
        if (!base.Run(onFinish, onAnswerCallback)) Run(Tell());
        return false;
    }

    protected abstract IEnumerator<Wait> Story();

    IEnumerator<Wait> Tell()
    {
        IEnumerator<Wait> story = Story();
        while (story.MoveNext()) yield return story.Current;
        Finish();
    }
}
