/*
 * Shows the screen that follows when the wolf has found Kiro, and lets the game go on from its
 * button. The constructor builds the whole screen once, inactive, and each Show only stores a
 * callback and reveals it after a short delay. OnClick runs that callback and hides the screen,
 * ready for the next time. The controller has to sit on an object outside CanvasWolf, since it
 * keeps time while that is inactive.
 */
namespace Labirinto;

/// <summary>The wolf has seen Kiro: it yawns on the lid of the jar, and he tiptoes back behind it.</summary>
sealed class WolfGotYouController : Component
{
    /// <summary>After the red light has been seen.</summary>
    const float Foot = -128, Comes = 0.6f;

    Action? m_callback;

    public WolfGotYouController()
    {
        // The button gets a variable of its own because the pointing hand is made for it and then
        // added to it.
        SceneObject again = new("Again", at: (0, -226)) { new Beckon(), new RoundButton(Icon.Replay, Olive, OnClick, radius: 62) { Key = Key.Enter } };
        again.Add(WayOn.HandFor(again));
        CanvasWolf = new SceneObject("Wolf got you", active: false)
        {
            Ui.Dimmed(0.5f),
            new SceneObject("Panel")
            {
                new Panel(820, 580, Texts.Get("found"), Plum), new PopIn(),
                new SceneObject("Picture", at: (0, 78))
                {
                    new SceneWindow(720, 300,
                        new Prop(Pictures.Lane), new Prop(Pictures.FoundLight, at: (40, 40), scale: 1.35f, flip: true) { Angle = 20 },
                        new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (-235, Foot), scale: 1.05f, Gesture.Walk, facesLeft: true),
                        new Prop(Pictures.Jar, at: (110, Foot - 10), scale: 1.15f),
                        new SceneObject("Wolf", at: (115, Foot + 132), scale: 1.25f) { new AnimalView(Pictures.YawningWolf) { FacesLeft = true } }),
                },
                new SceneObject("Text", at: (0, -128))
                {
                    new Label(Texts.Get("found.text"), Ui.Reading(640, 36)), new SpokenText(Texts.Get("found.text")) { Delay = 1.2f },
                },
                again,
            },
            TopRow.Home(),
        };
    }

    public SceneObject CanvasWolf { get; }

    /// <summary>It is there or on its way.</summary>
    public bool IsShown { get; private set; }

    /// <summary>
    /// IsShown is true from this call on, 0.6 seconds before anything can be seen, so others can
    /// already tell that the screen is coming.
    /// </summary>
    public void Show(Action callback)
    {
        (m_callback, IsShown) = (callback, true);
        Object.Later(Comes, () => CanvasWolf.Active = true);
    }

    public void OnClick()
    {
        // During the delay a click does nothing. Afterwards the callback runs first, so IsShown is
        // still true while it works.
        if (!CanvasWolf.Active) return;
        m_callback?.Invoke();
        CanvasWolf.Active = IsShown = false;
    }
}
