namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Kiro walks while an arrow is held, and takes what he walks over. Who bumps into a Grumo sees stars for a while.</summary>
public sealed class PSI_KiroController : Component
{
    const float StunSeconds = 3, BlinkSeconds = 0.4f;

    /// <summary>Further out the screen's edge would cut off the broken heart.</summary>
    const float HeartsRight = 560;

    public required FigureView view;

    /// <summary>Go round his head while he is dizzy.</summary>
    public required SceneObject stars;

    public required Tube tube1, tube2;

    /// <summary>What jumps out of him when it costs a heart.</summary>
    public required Template brokenHeart;

    public required AudioClip shock, bigCoin;

    /// <summary>Units a second.</summary>
    public float speed = 350;

    bool paralised;

    static PSI_GameManager Game => PSI_GameManager.instance;

    public bool isParalised() => paralised;

    public void Up() => Step(Vector2.UnitY);

    public void Down() => Step(-Vector2.UnitY);

    public void Right() => Step(Vector2.UnitX);

    public void Left() => Step(-Vector2.UnitX);

    /// <summary>A coin was taken; dizzy as he may be, it counts.</summary>
    public void score(int valor)
    {
        if (!Game.isPlaying) return;
        Game.collectedCoins += valor;
        int half = Game.coinsToGet / 2, more = Game.collectedCoins - half;
        bool wasFull = tube1.IsFull;
        (wasFull ? tube2 : tube1).Catch(Object.WorldPosition);
        tube1.Fill(Game.collectedCoins, of: half);
        if (more > 0) tube2.Fill(more, of: half);
        if (tube1.IsFull && !wasFull) tube2.Waits = false;
        if (tube1.IsFull && !wasFull || tube2.IsFull) bigCoin.Play();
        if (Game.collectedCoins >= Game.coinsToGet) PSI_UIController.Instance.victory();
    }

    /// <summary>Into a Grumo. The last heart is gone at once, but while he is dizzy a coin that rolls under his feet may still win.</summary>
    public void Bump()
    {
        if (paralised || !Game.isPlaying) return;
        Game.lives--;
        PSI_UIController.Instance.decreaseLife();
        shock.Play();
        brokenHeart.Copy(at: new Vector2(MathF.Min(Object.X, HeartsRight), Object.Y + 150));
        Run(Stun());
    }

    protected override void OnFrame()
    {
        if (paralised) view.Do(Gesture.Stagger);                      // whoever was walking would else come to rest first
    }

    IEnumerator<Wait> Stun()
    {
        paralised = true;
        for (float time = 0; time < StunSeconds; time += BlinkSeconds)
        {
            stars.Active = !stars.Active;
            yield return Wait.Seconds(MathF.Min(BlinkSeconds, StunSeconds - time));
        }
        paralised = stars.Active = false;
        view.Do(Gesture.Idle);
        lifeOver();
    }

    void lifeOver()
    {
        if (Game.lives <= 0) PSI_UIController.Instance.defeatLife();
    }

    void Step(Vector2 way)
    {
        if (!paralised && Game.isPlaying) Object.Position = Vector2.Clamp(Object.Position + way * speed * Time.Delta, Hall.Walk.Least, Hall.Walk.Most);
    }
}
