namespace Kelmo.Games.MurosDeJerico;

/// <summary>A priest and his trumpet, with its sign before his feet. Any of it can be tapped.</summary>
public sealed class Trumpet : SceneObject
{
    /// <summary>How long it swells and sinks again when it is blown.</summary>
    public const float Seconds = 1.5f;

    const float Apart = 172, Mouth = 92, Tall = 0.92f, Swollen = 1.2f, Pale = 0.5f;

    static readonly Picture light = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 170, Sun);
        pen.Glow(0, 0, 130, Mix(Sun, Milk, 0.6f));
    });

    readonly SceneObject horn, sign, shine;
    readonly Template note;
    readonly SceneObject spawner;
    float sounds;

    /// <param name="note">From 0 for do to 6 for si.</param>
    /// <param name="listens">Whether a tap counts: then its sign shines.</param>
    public Trumpet(int note, Action tap, Func<bool> listens) : base($"Trumpet {note}", at: ((note - 3) * Apart, -202))
    {
        SignedColour own = Horns.ColourOf(note);
        float side = Horns.IsMirrored(note) ? -1 : 1;
        Sign = own.Spot(30);
        this.note = new Template(() => new Prop(Horns.Note(note), name: "Note"));
        Add(new SceneObject("Reach", at: (0, 20)) { new TapArea(Apart - 6, 320), new Tap(tap) });
        Add(shine = new Prop(light, at: (0, 70), name: "Shine") { Alpha = 0 });
        Add(new Person(Pictures.Priest(own), scale: Tall, facesLeft: side < 0) { View = { Haste = 0.8f + 0.07f * note } });         // seven men don't blink together
        Add(horn = new SceneObject("Horn", at: (side * 12, Mouth)) { new Image(Horns.Picture(note)) });
        Add(sign = new SceneObject("Sign", at: (0, -108)) { new Image(own.Spot(42)) });
        Add(spawner = new SceneObject("Spawner", at: (side * 34, 176)));
        Add(new EachFrame(() =>
        {
            sounds -= Time.Delta;
            sign.Alpha = sounds > 0 || listens() ? 1 : Pale;
            shine.Alpha = Math.Clamp(4 * sounds, 0, 1);
        }));
    }

    /// <summary>Its colour and sign, small.</summary>
    public Picture Sign { get; }

    public void Blow()
    {
        sounds = Seconds;
        horn.StopTweens();                                            // it may still sound from the note before
        horn.ScaleTo(Swollen, Seconds / 3);
        horn.Later(Seconds * 2 / 3, () => horn.ScaleTo(1, Seconds / 3));
        sign.PunchScale(new Vector2(0.3f), 0.5f);
        SceneObject copy = note.Copy(spawner);
        copy.Add(new PopIn());
        copy.MoveTo(spawner.WorldPosition + new Vector2(0, 46), Seconds, Ease.OutQuad);
        copy.FadeTo(0, 0.3f).After(Seconds - 0.3f);
        copy.Later(Seconds, copy.Destroy);
    }
}
