namespace Kelmo.Games.Marnova;

/// <summary>The morning sun, which wanders over wall and board while the lesson goes on.</summary>
sealed class SunPatch : SceneObject
{
    const float Seconds = 240;

    static readonly Picture light = Pen.Draw(pen => pen.Mark(Shape.Round(26, -90, -190, 90, -150, 150, 190, -30, 150), Clear(Mix(Sun, Milk, 0.5f), 0.32f)));

    public SunPatch() : base("Sun", at: (170, 60))
    {
        Add(new Image(light));
        Add(new WhenShown(() => this.SlideTo(new Vector2(-420, 40), Seconds, Ease.Linear)));
    }
}
