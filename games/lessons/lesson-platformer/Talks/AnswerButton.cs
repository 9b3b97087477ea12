using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Classes;

/// <summary>One of the two answers. Pressed, it shows whether it was right, and keeps that in the report card.</summary>
sealed class AnswerButton : SceneObject
{
    const float Wide = 520, High = 116, Letters = 34, Ear = 34;

    readonly SpokenText voice = new();
    readonly SceneObject place = new("Press");
    readonly SKColor colour;
    readonly Action<AnswerButton> press;

    public AnswerButton(string name, Place at, SKColor colour, Action<AnswerButton> press) : base(name, at)
    {
        (this.colour, this.press) = (colour, press);
        Add(voice);
        Add(place);
        Add(new SceneObject("Read aloud", at: (Wide / 2 - 12, High / 2 - 8)) { voice.Button(Ear) });
    }

    public string description { get; private set; } = "";

    public bool correctAnswer { get; private set; }

    /// <summary>Under this number the answer is kept.</summary>
    public int currentQuestionId { get; set; }

    /// <summary>What is pressed.</summary>
    public SceneObject Card => place.Children[^1];

    public bool IsSpeaking => voice.IsSpeaking;

    public void Change(string NewText, bool isRight)
    {
        (description, correctAnswer) = (NewText, isRight);
        Paint(colour);
    }

    /// <summary>Hops at its own words.</summary>
    public void ReadAloud()
    {
        place.Hop(18, 0.4f);
        voice.Text = description;
    }

    public void Hush() => voice.Hush();

    public void PressButton(IEnumerable<AnswerButton> both)
    {
        BT_AudioHandler.Play(correctAnswer ? BT_AudioHandler.Right : BT_AudioHandler.Wrong);
        ReportCard.instance?.Keep(Lesson.Chosen, currentQuestionId, correctAnswer);
        this.Mark(correctAnswer, new Vector2(-Wide / 2 + 16, High / 2 - 12), seconds: 1.5f);
        foreach (AnswerButton it in both) it.Paint(it.correctAnswer ? Olive : Mix(Linen, Heather, 0.3f));
    }

    void Paint(SKColor with)
    {
        foreach (SceneObject old in place.Children.ToArray()) old.Destroy();
        place.Add(new SceneObject(description) { new AnswerCard(description, with, () => press(this)) });
    }

    /// <summary>Both are equally large, however long their words are.</summary>
    sealed class AnswerCard(string text, SKColor colour, Action press) : ToyButton(press, (pen, down) =>
    {
        const float Lip = 9;
        float sunk = down ? Lip * 0.75f : 0;
        pen.At(0, sunk, 1, () =>
        {
            Wood.Box(pen, Wide, High, 34, colour, Lip - sunk);
            new TextBlock(text, new TextStyle(Letters, On(colour), Weight.SemiBold) { Width = Wide - 70, Height = High - 22 }).Draw(pen.Canvas, 0, 0);
        });
    }), IReadable
    {
        public string Text => text;
    }
}
