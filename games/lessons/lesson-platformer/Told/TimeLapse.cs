namespace Cinematics;

/// <summary>Days and nights go by over a seed that becomes a tree.</summary>
sealed class TimeLapse : SceneObject
{
    const float DaySeconds = 1.8f, Ground = -150;

    /// <summary>How many go by; then the sun stays beside the tree.</summary>
    const float Days = 4.1f;

    static readonly Picture[] plants = [Pen.Draw(Things.Sprout), Pen.Draw(Things.MustardTree)];

    /// <summary>Without a sun and a moon of their own: those go round.</summary>
    static readonly Picture day = Land.Wide(land =>
    {
        land.DaySky();
        land.Clouds(Milk, (230, 176, 1.1f), (1120, 236, 0.8f));
        Hills(land, Meadow);
    }), night = Land.Wide(land =>
    {
        land.NightSky();
        land.Stars(40, 300);
        Hills(land, Mix(Meadow, Night, 0.6f));
    });

    readonly SceneObject plant = new("Plant", at: (0, Ground));
    float time;

    public TimeLapse() : base("Time lapse", active: false)
    {
        var wheel = new SceneObject("Wheel", at: (0, Ground - 60))
        {
            new Prop(Pen.Draw(Things.SunWithRays), at: (0, 420), scale: 1.6f), new Prop(Pen.Draw(Things.Moon), at: (0, -420), scale: 1.6f),
        };
        Add(new SceneObject("Sky") { Light(day, night) });
        Add(wheel);
        Add(new SceneObject("Hill", at: (0, Ground)) { Light(Hill(Mix(Meadow, Olive, 0.3f)), Hill(Mix(Cypress, Night, 0.5f))) });
        Add(plant);
        plant.Add(new Image(plants[0]));
        Add(new EachFrame(() =>
        {
            time = MathF.Min(time + Time.Delta, Days * DaySeconds);
            wheel.Angle = -360 * time / DaySeconds;
        }));
    }

    /// <summary>What grows there in the end.</summary>
    public static Picture Grown => plants[^1];

    public Wait Open(float seconds)
    {
        (Active, Alpha, time) = (true, 0, 0);
        plant.Animate(seconds + 2, t =>
        {
            float grown = Math.Clamp((t * (seconds + 2) - seconds / 2) / 2, 0, 1);
            bool isTree = grown > 0.3f;
            plant.Get<Image>().Picture = plants[isTree ? 1 : 0];
            plant.Scale = new Vector2(isTree ? 1.7f * grown : 1 + 2 * grown);
        });
        return this.FadeTo(1, seconds);
    }

    public Wait Close(float seconds) => this.FadeTo(0, seconds).Then(() => Active = false);

    Fading Light(Picture byDay, Picture byNight) =>
        new(() => 0.5f - 0.5f * MathF.Cos(time / DaySeconds * MathF.Tau), byDay, byNight) { Seconds = DaySeconds / 3 };

    static Picture Hill(SKColor colour) => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 420, 1000, 430), colour));

    static void Hills(Land land, SKColor colour)
    {
        land.Hill(Mix(colour, Lilac, 0.55f), 330, 290, 340, 280, 330, 300, 350);
        land.Hill(Mix(colour, Mint, 0.3f), 420, 380, 430, 440, 400, 430, 380);
        land.Grain();
    }
}
