namespace MuralhasDeJerico2;

/// <summary>A priest beside the line. With each round the sound of his horn runs across the road, to the tower that then falls.</summary>
sealed class Horn : SceneObject
{
    const int Waves = 5;

    const float Mouth = 0.9f, Apart = 0.14f, Seconds = 0.7f;

    static readonly Template wave = new(() => new Prop(Pictures.Wave, scale: 0.7f * Field.Pixel, name: "Wave", order: Field.OrderAt(0)));

    readonly AudioClip call = Sounds.Effect("ram-horn");
    readonly float road;

    /// <param name="road">So far the sound has to run.</param>
    public Horn(Vector2 at, float road) : base("Horn", at, order: Field.OrderAt(at.Y))
    {
        this.road = road;
        Add(new SceneObject("Look", scale: 0.9f * Field.Pixel) { new FigureView(Cast.PriestWithHorn) });
    }

    public void Blow()
    {
        call.Play();
        for (int i = 0; i < Waves; i++) this.Later(i * Apart, Send);
    }

    void Send()
    {
        Vector2 from = WorldPosition + new Vector2(0.7f, Mouth);
        SceneObject one = wave.Copy(at: from);
        one.MoveTo(from + new Vector2(road, 0), Seconds, Ease.Linear);
        one.ScaleTo(one.Scale * 1.6f, Seconds).Then(one.Destroy);
    }
}
