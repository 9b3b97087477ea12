namespace Kelmo.Games.TesouroCeu;

/// <summary>The more its lid is lifted, the more light comes out.</summary>
sealed class Chest : SceneObject
{
    const float Beaming = 2.4f, Bright = 42;

    readonly SceneObject lid = new Prop(Pictures.Lid, name: "Lid"), crack = new Prop(Pictures.Crack, name: "Crack");

    /// <param name="at">The middle of its body's upper edge.</param>
    public Chest(Vector2 at, float lift, float scale = 1) : base("Chest", at, scale)
    {
        Add([new Prop(Pictures.Gold, at: (0, -6)), lid, new Prop(Pictures.Body), crack]);
        Add(new EachFrame(Shine));
        Lift = lift;
        Shine();
    }

    public float Lift { get => lid.Y; set => lid.Y = value; }

    /// <summary>The light breathes.</summary>
    void Shine()
    {
        float strength = MathF.Min(1, 0.5f + Lift / Bright);
        crack.Y = Lift / 2;
        crack.Scale = new Vector2(1, strength * (1 + 0.12f * MathF.Sin((float)(Time.Now % Beaming) / Beaming * MathF.Tau)));
        crack.Alpha = strength;
    }
}
