/*
 * Tells the player in two spoken messages that something was found, then hands control back. Show
 * plays the cheer and starts Tell, which fades one text out and the other in, waits for the voice,
 * hides the balloon and calls back.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Two short messages in one balloon, the second in place of the first. Then the game goes on.</summary>
public sealed class OP1_BaloonMenu : SceneObject
{
    const float First = 3, Second = 1, Stays = 1;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, 620, 116, 40, Milk, 7, gleam: false));

    readonly AudioClip Congratulations = Sounds.Effect("cheer");
    readonly SceneObject FirstMessage, SecondMessage;
    readonly SpokenText voice = new();
    readonly Steps steps = new();

    public OP1_BaloonMenu(Place at) : base("Balloon", at)
    {
        Add(Menu = new SceneObject("Menu", active: false)
        {
            new Image(paper), voice, new SceneObject("Sheep", at: (-236, -42), scale: 0.85f) { new AnimalView(Animals.LostLamb) },
            (FirstMessage = new SceneObject("First", at: (50, 0)) { new Label(Texts.Get("found.1"), Ui.Reading(440, 34)) }),
            (SecondMessage = new SceneObject("Second", at: (50, 0)) { new Label(Texts.Get("found.2"), Ui.Reading(440, 34)) }),
        });
        // Hangs on the balloon itself and not on Menu, which is inactive at first and is switched
        // off by Tell.
        Add(steps);
    }

    public SceneObject Menu { get; }

    public void Show(Action? onFinishCallBack)
    {
        Congratulations.Play();
        steps.Begin(Tell(onFinishCallBack));
    }

    IEnumerator<Wait> Tell(Action? next)
    {
        (Menu.Active, FirstMessage.Alpha, SecondMessage.Alpha) = (true, 1, 0);
        Menu.PunchScale(new Vector2(0.2f), 1, vibrato: 2);
        voice.Text = Texts.Get("found.1");
        // A voice of 2 seconds still gives a fade of 3, one of 5 seconds gives 5.
        yield return FirstMessage.FadeTo(0, MathF.Max(First, voice.Seconds), Ease.InQuad);          // as long as it is heard
        yield return Said();
        voice.Text = Texts.Get("found.2");
        yield return SecondMessage.FadeTo(1, Second);
        yield return Said();
        yield return Wait.Seconds(Stays);
        // Hidden before the callback, so whatever that switches on no longer meets an open
        // balloon.
        Menu.Active = false;
        next?.Invoke();
    }

    Wait Said() => Wait.Until(() => !voice.IsSpeaking);

    sealed class Steps : Component
    {
        public void Begin(IEnumerator<Wait> steps)
        {
            // A second Show ends a telling still under way, and the callback of that one is then
            // not reached.
            StopRoutines();
            Run(steps);
        }
    }
}
