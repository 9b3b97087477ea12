namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>Each pane throws a beam of its colour into the hall, from the window outwards.</summary>
sealed class ColouredLight : SceneObject
{
    const float Strength = 0.45f, Seconds = 0.8f;

    static readonly SKColor[] colours = [Coral, Sun, Lilac, Apricot, Rose, Sky];

    int lit;

    public ColouredLight() : base("Light") { }

    /// <param name="height">Of the pane.</param>
    public void Let(float height, bool isLeft)
    {
        int side = isLeft ? -1 : 1;
        var beam = new SceneObject("Beam", at: (side * GlassPanel.Side / 2, height))
        {
            new Image(Pictures.Beam) { Tint = colours[lit++ % colours.Length] }, new Sway(1.5f, 5),
        };
        beam.Scale = new Vector2(side, 1);
        beam.Alpha = 0;
        Add(beam);
        beam.FadeTo(Strength, Seconds);
    }

    /// <summary>For the next person.</summary>
    public void GoOut()
    {
        foreach (SceneObject beam in Children) beam.FadeTo(0, Seconds).Then(beam.Destroy);
    }
}
