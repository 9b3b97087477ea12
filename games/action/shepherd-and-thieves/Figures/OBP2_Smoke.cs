namespace Kelmo.Games.OBomPastor2;

/// <summary>All that is left of a thief: a puff of smoke, and his false beard, which falls down.</summary>
public sealed class OBP2_Smoke : Component
{
    const float Seconds = 0.9f, Height = 130;

    static readonly Template puff = Bursts.Smoke();

    public static readonly Template Template = new(() =>
    {
        var smoke = new OBP2_Smoke();
        return new SceneObject("Smoke", order: 10)
        {
            smoke,
            new Prop(Pictures.FalseBeard, at: (0, Height), scale: 1.2f, order: 30) { new Animator("fall") { { "fall", new Motion(Seconds, Fall).AtEnd(smoke.Hide) } } },
        };
    });

    public void Hide() => Object.Destroy();

    protected override void OnCreated() => puff.Copy(Object, Object.ToWorld(new Vector2(0, 100)));

    /// <summary>Up with a jump, down to the ground, and gone.</summary>
    static void Fall(SceneObject beard, float t)
    {
        beard.Y = Height + 260 * t - 390 * t * t;
        beard.Angle = 50 * t;
        beard.Alpha = Math.Clamp(5 * (1 - t), 0, 1);
    }
}
