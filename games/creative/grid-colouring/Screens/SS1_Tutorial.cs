/*
 * Plays a round by itself to show how it is done. Page makes the objects and gives StartTutorial
 * to the guided hand; each step there waits for the hand, whose tap calls Press or Plant to change
 * what is seen. It works on pictures of its own and never touches the level controller.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The hand takes the yellow flower, plants the three beds to which the sun leads from the window, and presses the tick.</summary>
sealed class SS1_Tutorial
{
    const int White = 0, Yellow = 2, Red = 4;
    const float Large = 1.45f, Apart = 104, Column = 330, Small = 0.66f, Chosen = 1.2f, Presses = 0.3f, Admired = 1.6f;

    readonly Image[] flowers = [.. Enumerable.Range(0, 3).Select(_ => new Image(Pictures.Beds[White]))];
    readonly SceneObject[] quads, panes;
    readonly SceneObject yellowColor = Colour(Yellow, y: 2),
        confirmButton = new Prop(RoundButton.Look(Icon.Check, Olive, radius: 34), at: (Column, -80), name: "Tick");
    readonly Line ray = new(30, Clear(Sun, 0.5f));
    readonly AudioClip click = Sounds.Effect("tap"), paint = Sounds.Effect("fits"), win = Sounds.Effect("level-up");

    SS1_Tutorial()
    {
        quads = [.. flowers.Select((flower, i) => new SceneObject("Bed", at: (-36 + i * Apart, 0), Large)
        {
            new Prop(Pictures.Dug), new SceneObject("Flower") { flower },
        })];
        // Pane i belongs to bed i, both from left to right; Plant relies on this when it draws the
        // ray between them.
        panes = [.. flowers.Select((_, i) => new Prop(Pictures.Beds[Yellow], at: ((i - 1) * 84, -10), scale: 1.2f))];
    }

    public static TutorialPage Page(Action close)
    {
        var tutorial = new SS1_Tutorial();
        return new(Texts.Get("tutorial"), close, say: null, TutorialPage.Window(tutorial.All()));
    }

    SceneObject[] All() =>
    [
        new Prop(Pictures.Lawn), new Prop(Pictures.Wall, at: (-140, 0)),
        new SceneObject("Window", at: (-264, -14), scale: 0.56f) { new Prop(Pictures.Window), panes },
        .. quads,
        new SceneObject("Ray") { ray },
        Colour(Red, y: 80), yellowColor, confirmButton,
        new GuidedHand(StartTutorial),
    ];

    static SceneObject Colour(int number, float y) => new("Colour", at: (Column, y))
    {
        new Prop(Cards.Face(Pictures.Seeds[number], colour: Pictures.GroundOf(number), width: 92, height: 92), scale: Small),
    };

    IEnumerator<Wait> StartTutorial(GuidedHand hand)
    {
        // A run leaves yellow flowers and enlarged buttons behind, so each run first puts back
        // bare beds and normal sizes.
        foreach (Image flower in flowers) flower.Picture = Pictures.Beds[White];
        yellowColor.Scale = confirmButton.Scale = Vector2.One;
        yield return Wait.RealSeconds(0.5f);
        yield return hand.Tap(yellowColor, () => Press(yellowColor));
        for (int i = 0; i < quads.Length; i++)
        {
            // A for loop has one i for all its rounds. The copy keeps each tap at its own bed,
            // even if the lambda is called after i has moved on.
            int bed = i;
            yield return hand.Tap(quads[bed], () => Plant(bed));
        }
        ray.Clear();
        yield return hand.Tap(confirmButton, () => Press(confirmButton));
        hand.FadeTo(0, Presses).InRealTime();
        win.Play();
        foreach (SceneObject quad in quads) quad.PunchScale(new Vector2(0.3f), 0.6f, vibrato: 4).InRealTime();
        yield return Wait.RealSeconds(Admired);
    }

    void Press(SceneObject button)
    {
        click.Play();
        button.ScaleTo(Chosen, Presses).InRealTime();
    }

    void Plant(int bed)
    {
        paint.Play();
        flowers[bed].Picture = Pictures.Beds[Yellow];
        // Without this the points of the bed before would stay in the line.
        ray.Clear();
        // The pane sits inside the scaled window and the bed outside it, so both places go through
        // world coordinates into the ray's own.
        ray.Add(ray.Object.ToOwn(panes[bed].WorldPosition));
        ray.Add(ray.Object.ToOwn(quads[bed].WorldPosition));
    }
}
