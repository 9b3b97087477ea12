namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What is asked for, in words: who asks is seen below.</summary>
sealed class Question : SceneObject
{
    readonly Label question = new("", new TextStyle(37, Milk, Weight.Medium) { Width = 690, Lines = 1 });

    public Question(Place at) : base("Question", at) => Add(question);

    /// <summary>What the voice says. It speaks only the child's own language, and doesn't spell capitals.</summary>
    public string Spoken { get; private set; } = "";

    public void Show(string word, string language)
    {
        Active = true;
        string form = Texts.Get(language == Words.Own ? "ask.own" : "ask"), name = Texts.Get(language);
        question.Text = string.Format(null, form, word, name);
        Spoken = string.Format(null, form, word.ToLowerInvariant(), name).Replace("<b>", "").Replace("</b>", "");
    }

    public void Hide() => Active = false;
}
