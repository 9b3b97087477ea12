namespace Kelmo.Games.SansaoEDalila;

/// <summary>A button on a pillar, with its ring.</summary>
static class PushButton
{
    /// <summary>The ring's size where it touches the button.</summary>
    public const float Closed = 0.78f;

    const float RingBefore = 1.8f, Size = 1.3f;

    /// <summary>Who taps the golden ring beside the button means the button.</summary>
    const float Reach = 180;

    static readonly Template chips = Bursts.Of(12, 300, scale: 1.5f, Pictures.Chips);

    /// <param name="wayOn">For practice: what comes with the first good tap.</param>
    public static SceneObject At(float x, float y, SceneObject? wayOn = null)
    {
        SceneObject ring = new Prop(Pictures.Ring, scale: RingBefore, name: "Ring", active: false);
        SceneObject shine = new Prop(Pictures.ShiningRing, name: "Shine", active: false) { new SceneObject("Reach") { new TapArea(Reach, Reach) } };
        var button = new SD1_ButtonBehaviour
        {
            circleBorder = ring, shine = shine, tutorialButton = wayOn, chips = chips,
            normalSprite = Pictures.Button, clickedSprite = Pictures.PressedButton, litSprite = Pictures.WaitButton, nowSprite = Pictures.LitButton,
            rightClickSound = Sounds.Effect("stone-drop"), timeOutSound = Sounds.Effect("heart-lost"), wrongClickSound = Sounds.Effect("boing"),
            beatSound = Sounds.Effect("drum"), nowSound = Sounds.Effect("note-sol"),
        };
        return new SceneObject("Button", at: (x, y), scale: Size) { new Image(Pictures.Button) { Touchable = true }, button, new Press(button.Click), ring, shine };
    }
}
