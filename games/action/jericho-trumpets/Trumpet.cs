namespace Kelmo.Games.MurosDeJerico;

/// <summary>A priest and his trumpet, with its sign on his hat. Any of it can be tapped.</summary>
public sealed class Trumpet : SceneObject
{
    /// <summary>How long it swells and sinks again when it is blown.</summary>
    public const float Seconds = 1.5f;

    const float Apart = 172, Tall = 1.06f, Mouth = 100 * Tall, Hat = 188 * Tall, Swollen = 1.2f, Flies = 0.55f;

    /// <summary>Of who can't be tapped and doesn't blow.</summary>
    static readonly SKColor resting = new(176, 172, 190), bright = new(255, 255, 255);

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
    public Trumpet(int note, Action tap, Func<bool> listens) : base($"Trumpet {note}", at: ((note - 3) * Apart, -268))
    {
        SignedColour own = Horns.ColourOf(note);
        float side = Horns.IsMirrored(note) ? -1 : 1;
        this.note = new Template(() => new Prop(Horns.Note(note), name: "Note"));
        Add(new SceneObject("Reach", at: (0, 130)) { new TapArea(Apart - 6, 330), new Tap(tap) });
        Add(shine = new Prop(light, at: (0, 130), scale: 1.2f, name: "Shine") { Alpha = 0 });
        // Seven men don't blink together.
        var priest = new Person(Pictures.Priest(own), scale: Tall, facesLeft: side < 0) { View = { Haste = 0.8f + 0.07f * note } };
        Image sound = new(Horns.Picture(note)), mark = new(own.Spot(34));
        Add(priest);
        Add(sign = new SceneObject("Sign", at: (side * 4, Hat)) { mark });
        Add(horn = new SceneObject("Horn", at: (side * 12, Mouth)) { new SceneObject("Sound", scale: 0.86f) { sound } });
        Add(spawner = new SceneObject("Spawner", at: (side * 34, 230)));
        Add(new EachFrame(() =>
        {
            sounds -= Time.Delta;
            priest.View.Tint = sound.Tint = mark.Tint = sounds > 0 || listens() ? bright : resting;
            shine.Alpha = Math.Clamp(4 * sounds, 0, 1);
        }));
    }

    /// <param name="stone">Where the note flies and stays; without it, it fades.</param>
    /// <returns>Seconds until it is there.</returns>
    public float Blow(Vector2? stone)
    {
        sounds = Seconds;
        horn.StopTweens();                                            // it may still sound from the note before
        horn.ScaleTo(Swollen, Seconds / 3);
        horn.Later(Seconds * 2 / 3, () => horn.ScaleTo(1, Seconds / 3));
        sign.PunchScale(new Vector2(0.3f), 0.5f);
        SceneObject copy = note.Copy(spawner);
        copy.Add(new PopIn());
        if (stone is Vector2 to) copy.MoveTo(to, Flies, Ease.InOutQuad).Then(copy.Destroy);
        else
        {
            copy.MoveTo(spawner.WorldPosition + new Vector2(0, 46), Seconds, Ease.OutQuad);
            copy.FadeTo(0, 0.3f).After(Seconds - 0.3f);
            copy.Later(Seconds, copy.Destroy);
        }
        return Flies;
    }
}
