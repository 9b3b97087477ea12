namespace Kelmo.Games.Generics;

/// <summary>
/// Whose turn it is, for games in which something is repeated. An ear: listen. A hand: now you. It rings, and then it is said as well.
/// <code>new TurnSign("Your turn", Icon.Hand, Olive, Texts.Get("your-turn"), Sounds.Effect("sparkle"))</code>
/// </summary>
public sealed class TurnSign : SceneObject
{
    const float Width = 480, Height = 76;

    public TurnSign(string name, Icon icon, SKColor colour, string text, AudioClip sound) : base(name, at: Place.Top(56), active: false)
    {
        Add(new PlayWhenShown(sound));
        Add(new SpokenText(text) { Delay = sound.Length });
        Add(new PopIn());
        Add(new Image(Pen.Draw(pen => Wood.Box(pen, Width, Height, 36, Milk, 6, gleam: false))));
        Add(new Prop(RoundButton.Look(icon, colour), at: (50 - Width / 2, 0), scale: 0.62f));
        Add(new SceneObject("Text", at: (38, 0)) { new Label(text, Ui.Reading(350, 32) with { Lines = 1 }) });
    }
}
