namespace Kelmo.Games.OBomPastor2;

/// <summary>A puff of smoke, and out of it runs the thief in his mask.</summary>
public sealed class OBP2_Smoke : Component
{
    const float Seconds = 1.3f, Far = 900;

    static readonly Template puff = Bursts.Smoke();

    public static readonly Template Template = new(() => new SceneObject("Smoke", order: 10) { new OBP2_Smoke() });

    public void Hide() => Object.Destroy();

    protected override void OnFirstFrame()
    {
        int side = Object.X < 0 ? -1 : 1;
        var thief = new Person(Cast.Robber, gesture: Gesture.Run, facesLeft: side < 0);
        Object.Add(thief);
        thief.MoveTo(new Vector2(side * Far, Object.WorldPosition.Y), Seconds, Ease.InQuad).Then(Hide);
        puff.Copy(Object, Object.ToWorld(new Vector2(0, 100)));
    }
}
