namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The picture of a word, and the sign of the language in which it is wanted: the same two as in the word book.</summary>
sealed class Question : SceneObject
{
    readonly Label question = new("", new TextStyle(32, Cocoa, Weight.Medium) { Width = 270, Height = 116 });
    readonly Image meaning = new(), sign = new();

    public Question(Place at, Action sayAgain) : base("Question", at)
    {
        Add(new Prop(Pictures.QuestionPaper));
        Add(new SceneObject("Say again", at: (-306, 0)) { new RoundButton(Icon.Sound, Plum, sayAgain, radius: 38) { Sound = null } });
        Add(new SceneObject("Meaning", at: (-202, 0)) { meaning });
        Add(new SceneObject("Words", at: (-2, 0)) { question });
        Add(new SceneObject("Language", at: (236, 2), scale: 1.12f) { sign, new Sway(2) });
    }

    /// <summary>What the voice says. It speaks only the child's own language, and doesn't spell capitals.</summary>
    public string Spoken { get; private set; } = "";

    public void Show(int number, string word, string language)
    {
        Active = true;
        meaning.Picture = WordSigns.All[number];
        string form = Texts.Get(language == Words.Own ? "ask.own" : "ask"), name = Texts.Get(language);
        question.Text = string.Format(null, form, word, name);
        Spoken = string.Format(null, form, word.ToLowerInvariant(), name).Replace("<b>", "").Replace("</b>", "");
        sign.Picture = Words.Sign(language);
        this.PunchScale(new(0.06f), 0.4f, vibrato: 4);
    }

    public void Hide() => Active = false;

    /// <summary>Hops: this is the language that was asked for.</summary>
    public void PointOutLanguage() => Child("Language")!.PunchScale(new(0.25f), 0.8f, vibrato: 4);
}
