using Kelmo.Games.LessonPlatformer;
using Managers;
using SkiaSharp;

namespace Classes;

/// <summary>
/// One of the two answers, as a lamp with a picture below it. Pressed, it shows whether it was right: then it burns. That is kept in the
/// report card.
/// </summary>
sealed class AnswerButton : SceneObject
{
    const float Wide = 376, High = 388, Letters = 40, LargeLetters = 50, Ear = 34, Edge = 16;

    /// <summary>The frame of both until one is pressed: in two colours, one of them would seem to be chosen already.</summary>
    public static readonly SKColor Open = Apricot;

    public static readonly SKColor Right = Olive;

    static readonly Picture bowl = Pen.Draw(pen => Looks.DrawBowl(pen, Mix(Heather, Night, 0.15f))), litBowl = Pen.Draw(pen =>
    {
        pen.At(44, -34, 0.5f, () => Looks.Glow.Draw(pen.Canvas));
        Looks.DrawBowl(pen, Mix(Sun, Clay, 0.35f));
        pen.Fill(Shape.Drop(44, -34, 20), Sun, 4);
    });

    readonly SpokenText voice = new() { WaitsToBeAsked = true };
    readonly SceneObject place = new("Press");
    readonly Image lamp = new(bowl);
    readonly Action<AnswerButton> press;

    public AnswerButton(string name, Place at, Action<AnswerButton> press) : base(name, at)
    {
        this.press = press;
        Add(voice);
        Add(place);
        Add(new SceneObject("Lamp", at: (0, High / 2 - 6), order: -1) { lamp });
        Add(new SceneObject("Read aloud", at: (Wide / 2 - 26, 40 - High / 2)) { voice.Button(Ear) });
    }

    public string description { get; private set; } = "";

    public bool correctAnswer { get; private set; }

    /// <summary>Under this number the answer is kept.</summary>
    public int currentQuestionId { get; set; }

    /// <summary>What is pressed.</summary>
    public SceneObject Card => place.Children[^1];

    public bool IsSpeaking => voice.IsSpeaking;

    Picture? Shows { get; set; }

    /// <param name="shows">Left out where nothing can be drawn: then the words are large.</param>
    public void Change(string NewText, bool isRight, Picture? shows)
    {
        (description, correctAnswer, Shows) = (NewText, isRight, shows);
        voice.Prepare(NewText);
        lamp.Picture = bowl;
        Paint(Open);
    }

    /// <summary>Hops at its own words.</summary>
    public void ReadAloud()
    {
        place.Hop(18, 0.4f);
        voice.Say();
    }

    public void Hush() => voice.Hush();

    public void PressButton(IEnumerable<AnswerButton> both)
    {
        BT_AudioHandler.Play(correctAnswer ? BT_AudioHandler.Star : BT_AudioHandler.Wrong);
        ReportCard.instance?.Keep(AttributesManager.instance!.currentClass.Number, currentQuestionId, correctAnswer);
        this.Mark(correctAnswer, new Vector2(-Wide / 2 + 24, High / 2 - 20), seconds: 1.5f);
        foreach (AnswerButton it in both)
        {
            it.Paint(it.correctAnswer ? Right : Mix(Linen, Heather, 0.3f));
            if (it.correctAnswer) it.lamp.Picture = litBowl;
        }
    }

    void Paint(SKColor with)
    {
        foreach (SceneObject old in place.Children.ToArray()) old.Destroy();
        place.Add(new SceneObject(description) { new AnswerCard(description, with, Shows, () => press(this)) });
    }

    /// <summary>Both are equally large, however long their words are.</summary>
    sealed class AnswerCard(string text, SKColor colour, Picture? shows, Action press) : ToyButton(press, (pen, down) =>
    {
        const float Lip = 9;
        float sunk = down ? Lip * 0.75f : 0, foot = High - AnswerPicture.Height - 2 * Edge;
        pen.At(0, sunk, 1, () =>
        {
            Wood.Box(pen, Wide, High, 34, colour, Lip - sunk, gleam: shows is null);
            if (shows is not null) pen.At(0, Edge + (AnswerPicture.Height - High) / 2, 1, () => shows.Draw(pen.Canvas));
            TextStyle style = shows is null
                ? new(LargeLetters, On(colour), Weight.SemiBold) { Width = Wide - 50, Height = High - 60 }
                : new(Letters, On(colour), Weight.SemiBold) { Width = Wide - 2 * Edge - Ear - 40, Height = foot };
            new TextBlock(text, style).Draw(pen.Canvas, shows is null ? 0 : -Ear * 0.7f, shows is null ? 0 : (High - foot) / 2 - 4);
        });
    }, new SKRect(-Wide / 2 - 6, -High / 2 - 6, Wide / 2 + 6, High / 2 + 16)), IReadable
    {
        public string Text => text;
    }
}
