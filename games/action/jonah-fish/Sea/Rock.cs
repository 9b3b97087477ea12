using SkiaSharp;

namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>
/// Sleeps behind the small fish. Each fish that was found rubs a bit of moss off it, and below it is blue. Now and then it opens an
/// eye, and always when ten of a kind have been found.
/// </summary>
/// <param name="clean">So much of it is clean at first, and may be at last, from 0 to 1.</param>
sealed class Rock(float clean = 0, float cleaner = 0) : Component
{
    const float Sleeps = 8, Looks = 2.2f, Apart = 64, Round = 56;

    /// <summary>From the tail to the head, a little disorderly.</summary>
    static readonly Vector2[] spots =
    [
        .. from x in Enumerable.Range(0, 15)
           from y in Enumerable.Range(0, 6)
           let spot = new Vector2(-440 + x * Apart, 10 + y * Apart + x % 2 * Apart / 2)
           orderby spot.X + (x * 5 + y * 7) % 6 * 34
           select spot,
    ];

    readonly Image image = new(Pictures.Rock);
    readonly Picture asleep = Pictures.Rock, awake = Pictures.RockAwake;
    readonly Clip hole = new(new SKPath());
    float time, shown, next;

    public void Look() => time = Sleeps;

    /// <summary>There a fish swims now, from the rock's foot, and rubs.</summary>
    /// <param name="part">Of all that are to be found.</param>
    public Vector2 Rub(float part)
    {
        float now = float.Lerp(clean, cleaner, part);
        Object.Later(HJ1_FishController.Rubs, () => next = now);
        return spots[Math.Min((int)(now * spots.Length), spots.Length - 1)];
    }

    protected override void OnCreated()
    {
        Object.Add(image);
        if (cleaner > 0) Object.Add(new SceneObject("Great fish") { hole, new Prop(Pictures.GreatFish) });
        shown = next = clean;
        Uncover();
    }

    protected override void OnFrame()
    {
        time = (time + Time.Delta) % (Sleeps + Looks);
        image.Picture = time < Sleeps ? asleep : awake;
        if (shown == next) return;
        shown = Smooth.Towards(shown, next, Time.Delta * 0.05f);
        Uncover();
    }

    void Uncover()
    {
        float many = shown * spots.Length;
        hole.Shape = Shape.Build(all =>
        {
            for (int i = 0; i < many; i++)
            {
                float radius = Round * MathF.Min(1, many - i);
                all.AddOval(SKRect.Create(spots[i].X - radius, -spots[i].Y - radius, 2 * radius, 2 * radius), SKPathDirection.Clockwise);
            }
        });
    }
}
