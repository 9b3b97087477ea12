/*
 * Watches the object it sits on, which needs a BoxCollider and a JCP_PlayerMovement. Each frame it
 * notes the position while both lower corners rest on firm ground, and below the water line it
 * starts SwimBack, which switches movement off, waits, and puts the object back at the noted
 * place.
 */
using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Friends who fall into the lake are soon back where they last stood firmly: that costs seconds, never a heart.</summary>
sealed class LakeRescue : Component
{
    const float WaterLine = 0.4f, SecondsInWater = 0.7f;

    static readonly AudioClip splash = Sounds.Effect("splash");
    static readonly Template drops = new(() => new SceneObject("Splash", scale: Level.Pixel, order: 20) { Particles.Burst(14, 420, Pictures.Drop) });

    Vector2 firm;
    bool isSwimming;

    protected override void OnFirstFrame() => firm = Object.WorldPosition;

    protected override void OnFrame()
    {
        // Keeps a second rescue from starting on the next frame while the first one still waits.
        if (isSwimming) return;
        if (StandsFirmly) firm = Object.WorldPosition;
        if (Object.WorldPosition.Y < WaterLine) Run(SwimBack());
    }

    /// <summary>With the first and the last foot, and on nothing that moves away.</summary>
    bool StandsFirmly
    {
        get
        {
            Area body = Get<BoxCollider>().Bounds;
            return IsFirm(body.Least) && IsFirm(new Vector2(body.Most.X, body.Least.Y));
        }
    }

    /// <summary>
    /// The ray starts 0.1 above the foot and is 0.2 long, so it finds ground up to 0.1 below. Rafts
    /// and lifts are on the ground layer too, but their JCP_Oscilate rules them out.
    /// </summary>
    static bool IsFirm(Vector2 foot) =>
        Colliders.Ray(foot + new Vector2(0, 0.1f), -Vector2.UnitY, 0.2f, LayerMask.Of(Level.Ground)) is Hit hit && hit.Collider.Object.Find<JCP_Oscilate>() is null;

    IEnumerator<Wait> SwimBack()
    {
        var movement = Get<JCP_PlayerMovement>();
        isSwimming = true;
        AudioController.Instance.Play(splash, AudioController.SoundType.SoundEffect2D);
        drops.Copy(at: Object.WorldPosition + new Vector2(0, 1));
        movement.Enabled = false;
        yield return Wait.Seconds(SecondsInWater);
        Object.WorldPosition = firm;
        // Cleared before movement is switched on again, or the speed of the fall would carry over.
        movement.m_velocity = Vector2.Zero;
        movement.Enabled = true;
        movement.BlinkEffect();
        isSwimming = false;
    }
}
