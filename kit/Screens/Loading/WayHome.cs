namespace Kelmo;

/// <summary>How much is done, for who can't read numbers: a lamb walks home, and the stones behind it turn golden.</summary>
public sealed class WayHome : SceneObject
{
    const float Length = 430;
    const int Stones = 11;

    static readonly Picture pale = Row(Mix(Linen, Mushroom, 0.3f)), golden = Row(Sun);
    static readonly Picture house = Pen.Draw(pen => Buildings.House(pen, Milk, Coral, lit: true));

    readonly Image bar = new(golden) { Fill = 0 };
    readonly SceneObject lamb = new("Lamb", at: (-Length / 2, 10), scale: 1.1f) { Animals.Lamb.Moving() };
    readonly Label percent = new("0%", Ui.Title(40));

    public WayHome(Place at = default) : base("Way home", at)
    {
        Add(new Prop(pale));
        Add(new SceneObject("Done") { bar });
        Add(new Prop(house, at: (Length / 2 + 60, 0), scale: 1.25f));
        Add(lamb);
        Add(new SceneObject("Percent", at: (0, -74)) { percent });
    }

    /// <summary>From 0 to 1. The number is set apart from it: it doesn't glide.</summary>
    public float Fill
    {
        get => bar.Fill;
        set
        {
            bar.Fill = value;
            lamb.X = (value - 0.5f) * Length;
        }
    }

    /// <summary>Goes on to the part that is done now.</summary>
    public void Show(float progress)
    {
        const float Seconds = 0.2f;
        percent.Text = $"{MathF.Round(progress * 100)}%";
        this.StopTweens();
        float from = Fill;
        this.Animate(Seconds, t => Fill = float.Lerp(from, progress, t)).InRealTime();
    }

    static Picture Row(SKColor colour) => Pen.Draw(pen =>
    {
        for (int i = 0; i < Stones; i++) pen.Fill(Shape.Oval((i / (Stones - 1f) - 0.5f) * Length, i % 2 * 5, 16, 9), colour, 4);
    });
}
