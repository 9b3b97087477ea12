namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The foot of the mountain, and a golden light that answers.</summary>
sealed class Foot : SceneObject
{
    const float CalmSeconds = 1.6f;

    /// <summary>So its trees stand at the edge of the screen and not behind the people.</summary>
    const float Near = 1.35f;

    readonly SceneObject light = new Prop(Pictures.Light, at: (0, 120));

    float answer;

    public Foot(string land) : base("Foot of the mountain", order: -20)
    {
        Add([new Prop(Named.Scenery(land), at: (0, 50), scale: Near), light]);
        Add(new EachFrame(Pulse));
    }

    /// <summary>From 0 to 1: how brightly it flares up.</summary>
    public void Answer(float strength) => answer = MathF.Max(answer, strength);

    void Pulse()
    {
        answer = MathF.Max(0, answer - Time.Delta / CalmSeconds);
        light.Alpha = MathF.Min(1, answer * 1.4f);
        light.Scale = new Vector2(2 + answer * 0.9f);
    }
}
