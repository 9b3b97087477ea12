namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The foot of the mountain in the red evening, and the cloud whose golden light answers.</summary>
sealed class Foot : SceneObject
{
    const float CalmSeconds = 1.6f;

    readonly SceneObject light;

    float answer;

    /// <param name="isBeside">The mountain stands on the right, beside the tablets.</param>
    public Foot(string land, bool isBeside = false) : base("Foot of the mountain", order: -20)
    {
        Picture there = land == nameof(Scenery.Sinai) && isBeside ? Pictures.Sinai : Named.Scenery(land);
        Add(new Prop(there.In(Daylight.Evening)));
        Add(new SceneObject("Cloud", at: (isBeside ? 416 : 0, 186)) { new Prop(Pictures.Cloud) { new Swing { Horizontal = 8, Frequency = 0.3f } }, (light = new SceneObject("Light", at: (0, 24)) { new Image(Pictures.Light) }) });
        Add(new EachFrame(Pulse));
    }

    /// <summary>From 0 to 1: how brightly it flares up.</summary>
    public void Answer(float strength) => answer = MathF.Max(answer, strength);

    void Pulse()
    {
        float pulse = MathF.Sin((float)Time.Now * 1.7f);
        answer = MathF.Max(0, answer - Time.Delta / CalmSeconds);
        light.Alpha = MathF.Min(1, 0.6f + 0.12f * pulse + answer);
        light.Scale = new Vector2(0.8f + 0.06f * pulse + answer * 0.9f);
    }
}
