namespace Kelmo.Games.HistoriaNaama2;

/// <summary>What went wrong, in pictures: after a lost life who was behind the gate, after the last one Naaman with his helmet.</summary>
public sealed class LosePanels : SceneObject
{
    static readonly Picture flames = Pen.Draw(Things.Flames), snake = Animals.Snake.Standing;

    readonly EndPanel youLosePanel, youLoseGamePanel;
    readonly SceneObject[] reasons =
    [
        Reason(new SceneObject("Bear", scale: 0.9f) { new AnimalView(Pictures.Bear with { Does = Doing.Rear }) { FacesLeft = false } }),
        Reason(new Prop(Pictures.Blaze, at: (-34, 84), scale: 0.56f), new Prop(Pictures.Nest, at: (92, 84), scale: 0.56f)),
        Reason(new Prop(Pictures.Fall, at: (190, 212), scale: 0.82f)),
        Reason(new Prop(snake, scale: 1.4f)),
        Reason(new Prop(flames, scale: 1.5f)),
        Reason(new Prop(Pictures.Boulder, at: (0, 42)), new Prop(Pictures.Boulder, at: (190, 180), scale: 0.6f)),
    ];

    /// <param name="again">The same phase once more.</param>
    /// <param name="anew">From the first one on.</param>
    public LosePanels(Action again, Action leave, Action anew) : base("Lost")
    {
        youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again, leave, why: new Why(Why.Heart,
            [new Person(Cast.Naaman, at: (230, Why.Ground), scale: 0.95f, Gesture.Afraid), .. reasons]));
        youLoseGamePanel = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), anew, leave, why: new Why(Why.Hearts,
            new Person(Cast.Naaman with { Head = Head.None, Mood = Mood.Sad }, at: (60, Why.Ground), scale: 1.15f, Gesture.Sit),
            new Prop(Pictures.FishBowl, at: (200, Why.Ground + 4), scale: 1.25f)));
        Add([youLosePanel, youLoseGamePanel]);
    }

    /// <param name="phase">Counted from 1.</param>
    public void Show(int phase, bool isLast)
    {
        for (int i = 0; i < reasons.Length; i++) reasons[i].Active = i + 1 == phase;
        (isLast ? youLoseGamePanel : youLosePanel).Active = true;
    }

    static SceneObject Reason(params SceneObject[] things) => new("Reason", at: (40, Why.Ground)) { things };
}
