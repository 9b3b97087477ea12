namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>
/// Every few seconds the sheep's bell rings, in the ear on its side, and notes fly into the view from there. Once the sheep is
/// found, sparks come from the fire in the same way.
/// </summary>
public sealed class Bell(Func<Vector2?> from, Func<bool> isFound) : Component
{
    const float Every = 3.2f, First = 0.8f, Flight = 1.5f, Near = 3, Quiet = 0.25f, Hearing = 40;

    static readonly Vector2 edge = new(535, 196);

    /// <summary>Where the arrows lie that steer him: farther left and lower they would hide the sign.</summary>
    static readonly Vector2 arrows = new(-200, -10);

    readonly AudioSource ear = new() { Loop = false };
    readonly AudioClip bell = Sounds.Effect("bell"), fire = Sounds.Effect("fire");
    float left = First;

    protected override void OnCreated() => Object.Add(ear);

    protected override void OnFrame()
    {
        if (from() is not Vector2 way) return;
        left -= Time.Delta;
        if (left > 0) return;
        left = Every;
        Ring(way);
    }

    void Ring(Vector2 way)
    {
        float far = way.Length();
        if (!AudioController.Instance.IsSoundMuted)
        {
            (ear.Volume, ear.Pan) = (MathF.Max(Quiet, 1 - far / Hearing) * 0.8f, Math.Clamp(way.X / MathF.Max(far, 1), -0.9f, 0.9f));
            ear.Play(isFound() ? fire : bell);
        }
        if (far < Near) return;                                       // he sees it
        Vector2 to = way / far, aside = new(-to.Y, to.X);
        Vector2 at = to * MathF.Min(edge.X / MathF.Max(MathF.Abs(to.X), 0.01f), edge.Y / MathF.Max(MathF.Abs(to.Y), 0.01f));
        if (at.X < arrows.X && at.Y < arrows.Y) at *= arrows.X / at.X;
        Run(Fly(isFound(), at, to, aside));
    }

    /// <summary>At the edge an arrow points to the sheep, or to the fire, and one note after the other flies into the view.</summary>
    IEnumerator<Wait> Fly(bool isFire, Vector2 at, Vector2 to, Vector2 aside)
    {
        var look = new SceneObject("Look")
        {
            new MakesRoom(pale: 0),                                   // else the sheep seems to be in the bear's belly
            new Prop(Pictures.Pointer) { Angle = float.RadiansToDegrees(MathF.Atan2(to.Y, to.X)) }, new Prop(isFire ? Pictures.FireSign : Pictures.SheepSign),
        };
        if (!isFire) look.Add(new SceneObject("Bell", at: (0, -50), scale: 0.5f) { new Image(Pictures.Bell), new Sway(20, 0.5f) });
        var sign = new SceneObject("Call", at) { new PopIn(), look };
        Object.Add(sign);
        for (int i = 0; i < 3; i++)
        {
            var note = new Prop(isFire ? Pictures.Spark : Pictures.Notes[i], at - to * 50, scale: 1.25f, name: "Note");
            Object.Add(note);
            note.SlideTo(at * (0.63f - 0.11f * i) + aside * (i - 1) * 46, Flight, Ease.OutQuad).Then(() => note.FadeTo(0, 0.4f).Then(note.Destroy));
            yield return Wait.Seconds(0.25f);
        }
        yield return Wait.Seconds(Flight - 0.4f);
        sign.FadeTo(0, 0.4f).Then(sign.Destroy);
    }
}
