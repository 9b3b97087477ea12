using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The moon goes to and fro over Jesus and the waves. A tap stops it: on Jesus, Kiro goes a step further; on a fright, a heart breaks.</summary>
public sealed class JAA2_GameController : FoundSingleton<JAA2_GameController>
{
    const float FarFromJesus = 240;

    public const string JesusImage = "Jesus Image", ScaredImage = "Scared Image";

    const int LastLevel = 5;

    const float MarkerSpeed = 100;

    const float GoodSeconds = 5, BadSeconds = 2, RestSeconds = 1;

    /// <summary>Kiro aims a little past his place, else he would creep the last bit.</summary>
    const float Beyond = 3, Arrived = 0.2f;

    static readonly AudioClip step = Sounds.Effect("harp-up"), fright = Sounds.Effect("heart-lost");

    public int m_level = 1, m_lives = 3;

    public required SceneObject m_player;

    /// <summary>All who glide over the sea, and the moon with its light.</summary>
    public required SceneObject m_greenBar, m_blueBar;

    public required bool m_blueGoingRight;

    /// <summary>Each picture, whether it goes to the right, and its units a second.</summary>
    public required SceneObject[] m_allCards;
    public required bool[] m_goingRight;
    public required float[] m_barSpeed;

    /// <summary>Where all of them turn, on both sides of the middle.</summary>
    public float m_limit = 401;

    public required Highlight m_highlight;

    public required FoundRow m_allBalls;

    public bool m_movingPlayer;

    /// <summary>The places that Kiro still has before him.</summary>
    public required List<float> m_kiroPositions;

    public required HeartRow m_hearts;

    public required SceneObject m_whiteImage, m_ost;

    public required Advice Advice { get; init; }

    public bool m_allowClicking = true;

    Animator m_playerAnimator = null!;
    int jesus;

    public int GetLife() => m_lives;

    /// <summary>On whom the moon shines now, the front-most of them. While Kiro walks it is behind the clouds.</summary>
    public SceneObject? Stopped => !m_blueBar.Active ? null : Colliders.AllAt(m_blueBar.WorldPosition).Select(it => it.Object as Card).MaxBy(it => it?.Rank);

    /// <summary>The light is on Jesus: this is the moment to tap.</summary>
    public bool IsOnJesus => m_allowClicking && Stopped?.Name == JesusImage;

    /// <summary>The light is on somebody who is scared, and so far from Jesus that it won't reach him in a moment.</summary>
    public bool IsOnAFright => m_allowClicking && Stopped?.Name == ScaredImage && MathF.Abs(m_allCards[jesus].X - m_blueBar.X) > FarFromJesus;

    public void CheckCollision()
    {
        if (!m_allowClicking || Stopped is not SceneObject hit) return;
        hit.Get<AudioSource>().Play();
        if (hit.Name is JesusImage or ScaredImage) Run(ShowResult(hit, isGood: hit.Name == JesusImage));
        else hit.PunchScale(new Vector2(0.2f), 0.5f, vibrato: 3);
    }

    protected override void OnFirstFrame()
    {
        m_playerAnimator = m_player.Get<Animator>();
        jesus = Array.FindIndex(m_allCards, it => it.Name == JesusImage);
        Led.Level = m_level - 1;
    }

    protected override void OnFrame()
    {
        if (m_movingPlayer && m_kiroPositions.Count > 0)
        {
            Advice.Open();
            if (!m_highlight.Active) Walk();
            if (m_movingPlayer) return;
        }
        if (m_highlight.Active) return;
        Advice.Close();
        Slide(m_blueBar, ref m_blueGoingRight, MarkerSpeed);
        for (int i = 0; i < m_allCards.Length; i++)
            if (m_allCards[i].Active) Slide(m_allCards[i], ref m_goingRight[i], m_barSpeed[i]);
    }

    void Slide(SceneObject it, ref bool goesRight, float speed)
    {
        it.X += (goesRight ? speed : -speed) * Time.Delta;
        if (goesRight ? it.X >= m_limit : it.X <= -m_limit) goesRight = !goesRight;
    }

    void Walk()
    {
        float place = m_kiroPositions[0];
        m_player.X = float.Lerp(m_player.X, place + Beyond, MathF.Min(1, Time.Delta));
        if (MathF.Abs(m_player.X - place) >= Arrived) return;
        m_player.X = place;
        m_kiroPositions.RemoveAt(0);
        m_movingPlayer = false;
        m_playerAnimator.SetBool("Walk", false);
        m_blueBar.Active = true;
        StartAfar();
    }

    /// <summary>The light still lies on Jesus: another tap there would win without looking. So it comes anew from the far side.</summary>
    void StartAfar()
    {
        m_blueGoingRight = m_allCards[jesus].X > 0;
        m_blueBar.X = m_blueGoingRight ? -m_limit : m_limit;
    }

    IEnumerator<Wait> ShowResult(SceneObject hit, bool isGood)
    {
        m_allowClicking = false;
        m_highlight.Show(hit);
        if (isGood)
        {
            if (m_level == LastLevel) m_allBalls.Find(LastLevel - 1, from: hit.WorldPosition);
            Advice.Ends = m_movingPlayer = true;
        }
        yield return Wait.Seconds(isGood ? GoodSeconds : BadSeconds);
        if (World.Current.Scenes.IsLeaving) yield break;              // what follows would lie over the next screen
        if (isGood) m_movingPlayer = false;
        m_highlight.Active = false;
        if (isGood) AddLevel();
        else BrakeHeart();
        yield return Wait.Seconds(RestSeconds);
        m_allowClicking = true;
    }

    void AddLevel()
    {
        if (m_level >= LastLevel)
        {
            MinigameManager.instance!.PlayNext();
            return;
        }
        step.Play();
        m_blueBar.Active = false;
        m_movingPlayer = true;
        m_playerAnimator.SetBool("Walk", true);
        m_allBalls.Find(m_level - 1, from: m_allCards[jesus].WorldPosition);
        Led.Level = m_level++;
        m_allCards[m_level].Active = true;
    }

    void BrakeHeart()
    {
        m_whiteImage.Active = true;
        fright.Play();
        m_hearts.Show(m_lives - 1);
        if (m_lives > 1)
        {
            m_lives--;
            return;
        }
        m_blueBar.Active = m_ost.Active = false;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        JAA2_GameOverController.Show();
    }
}
