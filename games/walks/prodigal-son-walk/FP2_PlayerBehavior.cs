/*
 * Turns a walking direction into movement and the things he touches into calls on the game. Move
 * and Stop only store the direction; the Stroll and the step sound added in OnCreated read it
 * through lambdas. OnContactBegin looks at the tag of what he met and tells FP2_GameController,
 * the bear or the signpost. Vanish and ComeBack are a pair: each sets IsGone, the look's alpha and
 * the collider together, and while IsGone is true he neither walks nor starts anything by contact.
 */
namespace Kelmo.Games.OFilhoProdigo;

/// <summary>The son: walks as he is told, and what he touches acts by its tag.</summary>
/// <param name="look">What vanishes in a fright.</param>
public sealed class FP2_PlayerBehavior(SceneObject look) : Component, IContactListener
{
    /// <summary>Places a second.</summary>
    public const float m_moveSpeed = 5;

    /// <summary>
    /// LevelScene.Bear narrows its trigger by twice this value, so that contact begins by where his
    /// middle is and not his edge.
    /// </summary>
    public const float Radius = 0.36f;

    static readonly Template dust = Bursts.Smoke(Field.Pixel), stars = Bursts.Stars(Field.Pixel);

    readonly AudioClip m_heartClip = Sounds.Effect("heart-won"), m_audio = Sounds.Effect("step"), passed = Sounds.Effect("star");
    readonly CircleCollider m_col = new(Radius);
    Vector2 way;

    /// <summary>For a moment after a fright.</summary>
    public bool IsGone { get; private set; }

    public void Move(Vector2 direction) => way = direction;

    public void Stop() => way = default;

    /// <summary>Only a cloud of dust and a broken heart are left of him.</summary>
    public void Vanish()
    {
        (IsGone, look.Alpha, m_col.Enabled) = (true, 0, false);
        dust.Copy(at: Object.WorldPosition);
        var heart = new Prop(Why.Heart, Object.WorldPosition, 0.9f * Field.Pixel, name: "Broken heart", order: -5);
        Object.Scene!.Add(heart);
        // It rises one place in 1.6 seconds, while the fade waits 1.2 and takes 0.6, so the heart
        // destroys itself after about 1.8 seconds.
        heart.MoveTo(heart.Position + Vector2.UnitY, 1.6f, Ease.OutQuad);
        heart.FadeTo(0, 0.6f).After(1.2f).Then(() => heart.Destroy());
    }

    public void ComeBack()
    {
        (IsGone, look.Alpha, m_col.Enabled) = (false, 1, true);
        Scenes.Find<FollowCamera>()?.Jump();
    }

    public void OnContactBegin(Collider other)
    {
        if (IsGone || FP2_GameController.Found is not FP2_GameController game) return;
        switch (other.Object.Tag)
        {
            case "Collectable":
                game.HeartCollected();
                m_heartClip.Play();
                stars.Copy(at: other.Object.WorldPosition);
                // Comes last, since the stars need the heart's position.
                other.Object.Destroy();
                break;
            case "Enemy": game.PlayerDeath(); break;
            case "The_Trigger": game.NextLevel(); break;
            // The tag sits on the trigger "Near", a child of "Bear"; the behaviour hangs on that
            // parent.
            case "URSO": other.Object.Parent!.Find<FP2_AttackingEnemyBehavior>()!.Hit(); break;
            case "Respawn":
                // Set at each touch, lit or not, so going back to an earlier signpost makes that
                // one count again. Only the first touch makes Light return true and plays the
                // sound.
                game.SetRespawnPosition(other.Object.WorldPosition);
                if (other.Object.Find<Signpost>()!.Light()) passed.Play();
                break;
            case "FOGUETE": game.PlayDadCutscene(); break;
        }
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == "URSO") other.Object.Parent!.Find<FP2_AttackingEnemyBehavior>()!.Forget();
    }

    protected override void OnCreated()
    {
        Object.Add(m_col);
        // The direction is kept during a fright and only masked here, so he walks on after
        // ComeBack if Stop was not called meanwhile.
        Object.Add(new Stroll(() => IsGone ? default : way) { Speed = m_moveSpeed });
        Object.Add(new SoundWhile(m_audio, () => way != default && !IsGone) { Volume = 0.15f });
    }

    protected override void OnFirstFrame()
    {
        // Until he touches a signpost, he begins again where the level put him.
        FP2_GameController.Found?.SetRespawnPosition(Object.WorldPosition);
        Scenes.Find<FollowCamera>()?.Jump();                          // the view is still where the last level ended
    }
}
