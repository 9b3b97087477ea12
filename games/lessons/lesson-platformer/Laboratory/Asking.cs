using Classes;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>A lamb wonders who takes care of it, and a hand taps one of two pictures: so it will be when somebody on the way asks.</summary>
sealed class Asking : SceneObject
{
    /// <summary>One round of it.</summary>
    public const float Seconds = 3.9f;

    const float Ground = -165, Aside = 222, Small = 0.55f, Edge = 9, Looks = 0.9f, Lingers = 2;

    readonly SceneObject lamb = new("Lamb", at: (-8, Ground), scale: 1.75f) { new AnimalView(Animals.Lamb) },
        open = new Prop(Card("Shepherd", AnswerButton.Open), at: (Aside, 0)), right = new("Right", at: (Aside, 0))
        {
            new Image(Card("Shepherd", AnswerButton.Right)), new Prop(Ui.Right, at: (-84, 66)),
        },
        corner = new("Corner", at: (Aside + 46, -52));                // pressed there, the card is still seen

    public Asking() : base("Asks")
    {
        Add(new Prop(Card("Wolf", AnswerButton.Open), at: (-Aside, 0)));
        Add([open, right, lamb, corner]);
        Add(new SceneObject("Question", at: (14, 108), scale: 0.85f) { new Image(TalkPanel.Thought), new Prop(TalkPanel.QuestionMark) });
        Add(new GuidedHand(Show));
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        Answer(false);
        yield return Wait.Seconds(Looks);
        yield return hand.Tap(corner, () => Answer(true));
        yield return Wait.Seconds(Lingers);
    }

    void Answer(bool isGiven)
    {
        (open.Active, right.Active) = (!isGiven, isGiven);
        if (isGiven) lamb.Hop(18, 0.5f);
    }

    static Picture Card(string scene, SKColor frame) => Pen.Draw(pen =>
    {
        Wood.Box(pen, AnswerPicture.Width * Small + 2 * Edge, AnswerPicture.Height * Small + 2 * Edge, 20, frame, 7, gleam: false);
        pen.At(0, 0, Small, () => AnswerPicture.Of(scene).Draw(pen.Canvas));
    });
}
