using Kelmo.Games.LessonPlatformer;

namespace EnemyScripts;

/// <summary>A Grumo with a little thundercloud on his head, and evening around him. He lifts a drop over his head before he throws it.</summary>
sealed class EnemyLook(EnemyAttack enemy, AnimalView body, SceneObject cloud) : Component
{
    const float ShakeSeconds = 0.3f, ThrowSeconds = 0.3f;

    static readonly Picture
        lifts = (Pool.Grumo with { Mischief = Mischief.Lift, Holds = pen => pen.At(0, -30, 1.3f, () => Looks.Drop.Draw(pen.Canvas)) }).Standing,
        throws = (Pool.Grumo with { Mischief = Mischief.Push }).Standing;

    readonly Image gesture = new(throws);

    float high;

    protected override void OnCreated()
    {
        high = cloud.Y;
        Object.Add(new SceneObject("Gesture") { gesture });
    }

    protected override void OnFrame()
    {
        gesture.Flip = body.FacesLeft = !enemy.isFlipped;
        bool isThrowing = Time.Now - enemy.LastShot < ThrowSeconds;
        gesture.Picture = isThrowing ? throws : lifts;
        body.Enabled = !(gesture.Object.Active = isThrowing || enemy.IsAboutToThrow);
        float since = (float)(Time.Now - enemy.LastHit);
        cloud.Position = new Vector2(since < ShakeSeconds ? 12 * MathF.Sin(since * 60) : 0, high + 3 * MathF.Sin((float)Time.Now * 3));
        cloud.Alpha = since < ShakeSeconds ? 0.6f : 1;
    }
}
