namespace Kelmo.Games.JovemRico;

/// <summary>One run to Jesus: the lives, the money, and its two ends. The first one counts.</summary>
public sealed class OJR_GameController : Component
{
    public const int Lives = 4;

    /// <summary>So far he has come over a canal and past a snake.</summary>
    const float Learnt = 100;

    const float SecondsUnderMoney = 2, SecondsAtGoal = 1.5f;

    static readonly AudioClip lost = Sounds.Effect("heart-lost"), buried = Sounds.Effect("walls-fall"), arrived = Sounds.Effect("level-up");

    /// <summary>A broken heart flies up. He doesn't flicker: whoever flickers can't be hurt, and he can.</summary>
    static readonly Template hurt = new(() =>
    {
        var heart = new Prop(Ui.LostHeart, scale: 1.3f * GameScene.Pixel, name: "Lost heart", order: 8) { new PopIn() };
        heart.Add(new WhenShown(() => heart.MoveTo(heart.WorldPosition + new Vector2(0, 1.4f), 0.9f, Ease.OutQuad).Then(heart.Destroy)));
        return heart;
    });

    /// <summary>Who tries again has been told how to play.</summary>
    static readonly PerRun<bool> triesAgain = new();

    readonly FirstOnly end = new();

    public int m_life = Lives, m_coins;

    public readonly OJR_KiroMovement m_player = new();

    /// <summary>None outside of the level.</summary>
    public static OJR_GameController? Instance => Scenes.Find<OJR_GameController>();

    /// <summary>There are buttons to steer, and nothing has been decided yet.</summary>
    public bool IsPlaying => !end.IsTaken && Hud is not null;

    static OJR_HudController? Hud => Scenes.Find<OJR_HudController>();

    public void SetsCoins(int amount) => m_coins += amount;

    /// <summary>Who is still being told how to play loses nothing.</summary>
    public void LoseLife()
    {
        if (!IsPlaying) return;
        m_life--;
        lost.Play();
        hurt.Copy(at: m_player.Object.Position + new Vector2(0, 2.2f));
    }

    /// <summary>After the last life he sits under all his money; then one is told why, and may try again.</summary>
    public void ResetLevel()
    {
        if (!end.Take()) return;
        m_player.DeactivateMovement();
        buried.Play(0.5f);
        Object.Scene!.Add(new SceneObject("Heap", m_player.Object.Position, order: 6) { new PopIn(), new Prop(Pictures.Buried, scale: GameScene.Pixel) });
        m_player.Object.Child("Look")!.Active = false;
        Object.Later(SecondsUnderMoney, () => Hud?.ShowLost());
    }

    public static void TryAgain()
    {
        triesAgain.Value = true;
        Scenes.Load("Game");
    }

    /// <summary>He stands before Jesus.</summary>
    public void Arrive()
    {
        if (!end.Take()) return;
        Scenes.Remove("HUD");
        arrived.Play();
        Object.Later(SecondsAtGoal, () => Scenes.Load("Question"));
    }

    protected override void OnFirstFrame()
    {
        Scenes.Add(triesAgain.Value ? "HUD" : "Tutorial");
        triesAgain.Value = false;
    }

    protected override void OnFrame()
    {
        if (m_player.Object.X > Learnt) Led.Manages();
        if (m_life <= 0 && m_player.Enabled) ResetLevel();            // who has fallen is brought back to the roof first
    }
}

public sealed class OJR_KiroMovement : SteeredRunner
{
    /// <summary>Who has run off an edge can't jump any more.</summary>
    protected override void OnFrame()
    {
        if (!m_controller.m_collisions.m_below) m_grounded = false;
        base.OnFrame();
    }
}
