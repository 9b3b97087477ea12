namespace Cinematics;

/// <summary>Days and nights go by over a seed that becomes a tree.</summary>
sealed class TimeLapse : SceneObject
{
    const float DaySeconds = 0.9f, Ground = -150;

    static readonly Picture[] plants = [Pen.Draw(Things.Sprout), Pen.Draw(Things.OliveTree), Pen.Draw(Things.MustardTree)];

    readonly SceneObject plant = new("Plant", at: (0, Ground));
    float time;

    public TimeLapse() : base("Time lapse", active: false)
    {
        var wheel = new SceneObject("Wheel", at: (0, Ground - 60)) { new Prop(Pen.Draw(Things.SunWithRays), at: (0, 420), scale: 1.6f), new Prop(Pen.Draw(Things.Moon), at: (0, -420), scale: 1.6f) };
        Add(new SceneObject("Sky") { new Fading(() => 0.5f - 0.5f * MathF.Cos(time / DaySeconds * MathF.Tau), Scenery.Hills, Scenery.Hills.In(Daylight.Night)) });
        Add(wheel);
        Add(new Prop(Hill, at: (0, Ground)));
        Add(plant);
        plant.Add(new Image(plants[0]));
        Add(new EachFrame(() =>
        {
            time += Time.Delta;
            wheel.Angle = -360 * time / DaySeconds;
        }));
    }

    static readonly Picture Hill = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 420, 1000, 430), Mix(Meadow, Olive, 0.3f)));

    public Wait Open(float seconds)
    {
        (Active, Alpha, time) = (true, 0, 0);
        plant.Animate(seconds + 2, t =>
        {
            float grown = Math.Clamp((t * (seconds + 2) - seconds / 2) / 2, 0, 1);
            plant.Get<Image>().Picture = plants[Math.Min((int)(grown * plants.Length), plants.Length - 1)];
            plant.Scale = new Vector2(1 + 1.3f * grown);
        });
        return this.FadeTo(1, seconds);
    }

    public Wait Close(float seconds) => this.FadeTo(0, seconds).Then(() => Active = false);
}
