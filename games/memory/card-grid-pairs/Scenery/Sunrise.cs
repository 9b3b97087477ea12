/*
 * Raises a sun from behind the wall and keeps count of the found pairs in its rays. Prepare has to
 * run for each level before Light, as it lays out the pale rays and sets the count back to zero.
 * Light then takes the next ray, sends a light to it from each card, and colours the ray on
 * arrival. The height follows the morning function in every frame, apart from the rays.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>The sun behind the rooster. It has a ray for each pair of the level, pale at first: found, their light flies there.</summary>
public sealed class Sunrise : SceneObject
{
    const float Radius = 205, Low = -70, High = 6, From = 50, To = 134;

    /// <summary>Where the wall hides it.</summary>
    const float Horizon = -246;

    static readonly Picture
        disc = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, Radius * 1.6f, Clear(Sun, 0.5f));
            pen.Mark(Shape.Oval(0, 0, Radius, Radius), Mix(Sun, Apricot, 0.25f));
        }),
        empty = Pen.Draw(pen => pen.Stroke(Ray, Clear(Sun, 0.75f), 5)),
        lit = Pen.Draw(pen => pen.Fill(Ray, Mix(Sun, Milk, 0.2f), 6));

    readonly SceneObject rays = new("Rays"), body = new("Body");
    int found;

    /// <param name="morning">From 0 to 1 through all levels.</param>
    public Sunrise(Func<float> morning) : base("Sun", at: (Rooftop.Rooster.X - 16, 0))
    {
        // The clipped window reaches from the horizon at -246 up to 360: 606 high with its middle
        // at 57. The body is a child of that window, so 57 is taken off its heights, and Low
        // becomes -127.
        const float Sky = 360 - Horizon, Middle = (360 + Horizon) / 2;
        body.Y = Low - Middle;
        body.Add([new Prop(disc), rays]);
        Add(new SceneObject("Sky", at: (0, Middle)) { new Clip(900, Sky, 0), body });
        // The step depends on the frame's time, so the sun glides to a new height when the morning
        // jumps by a level.
        Add(new EachFrame(() => body.Y = Smooth.Towards(body.Y, float.Lerp(Low, High, morning()) - Middle, 30 * Time.Delta)));
    }

    /// <summary>
    /// A property, so the static pictures above can use it whatever the order of the fields. It is
    /// upright and centred on 0, and turns about its own middle.
    /// </summary>
    static SKPath Ray => Shape.Box(-17, -44, 34, 88, 17);

    public void Prepare(int pairs)
    {
        found = 0;
        // Goes through a copy, since destroying a ray changes the list of children. The old ones
        // must be gone before Light counts from 0 again.
        foreach (SceneObject old in rays.Children.ToArray()) old.DestroyNow();
        for (int i = 0; i < pairs; i++)
        {
            // A single pair gets the ray straight up, which also avoids a division by zero. Five
            // pairs stand at 134, 113, 92, 71 and 50 degrees, from left to right.
            float angle = pairs == 1 ? 90 : float.Lerp(To, From, i / (pairs - 1f)), turn = float.DegreesToRadians(angle);
            rays.Add(new Prop(empty, at: (Radius + 56) * new Vector2(MathF.Cos(turn), MathF.Sin(turn)), scale: pairs > 6 ? 0.8f : 1) { Angle = angle - 90 });
        }
    }

    /// <summary>Two equal cards shine, and one more ray has its light.</summary>
    public void Light(params ReadOnlySpan<SceneObject> cards)
    {
        if (found == rays.Children.Count) return;
        // The count goes up at the start of the flight, so a pair found meanwhile gets the next
        // ray.
        SceneObject ray = rays.Children[found++];
        foreach (SceneObject card in cards)
        {
            var light = new Prop(lit, order: 1);
            Add(light);
            Vector2 from = card.WorldPosition;
            // The start is fixed, but the ray's place is read anew in each frame because the sun
            // may be rising. The sine adds an arc, 150 high halfway.
            Vector2 Way(float t) => Vector2.Lerp(from, ray.WorldPosition, t) + new Vector2(0, 150 * MathF.Sin(t * MathF.PI));
            light.Animate(0.9f, t => light.WorldPosition = Way(t), Ease.InOutQuad).Then(() =>
            {
                light.Destroy();
                ray.Get<Image>().Picture = lit;
                ray.PunchScale(new Vector2(0.3f), 0.4f);
            });
        }
    }
}
