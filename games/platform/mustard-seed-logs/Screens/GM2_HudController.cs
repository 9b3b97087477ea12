namespace Kelmo.Games.GraoMostarda2;

/// <summary>Clock, birds, and the strength that rises and sinks as long as the jump button is held.</summary>
public sealed class GM2_HudController : FoundSingleton<GM2_HudController>
{
    const int AllBirds = 3;

    /// <summary>Up to these heights of the marker a jump has one leaf, or two.</summary>
    const float OneLeaf = -1, TwoLeaves = 170;

    public float m_minBarHeight = -150, m_maxBarHeight = 320, m_barSpeed = 150, m_startTime = 180, m_time;

    public bool m_changeBarPos, m_goingUp = true;

    public int m_birdCount;

    /// <summary>Its height is the strength.</summary>
    public required SceneObject m_jumpBar;

    /// <summary>One for each level, with its birds in their colours.</summary>
    public required FoundRow[] m_allBirds;

    public required Label m_timerText;
    public required EndPanel Won, Lost;

    /// <summary>Its hand lies on the jump button, or on an arrow.</summary>
    public required ShownWay Help { get; init; }

    /// <summary>Left and right.</summary>
    public required SteerCross Cross { get; init; }

    /// <summary>Time runs from the child's first move in a level on.</summary>
    public required FirstMove Move { get; init; }

    /// <summary>So strong the jump would be if the button came up now.</summary>
    public int Power => m_jumpBar.Y <= OneLeaf ? 1 : m_jumpBar.Y <= TwoLeaves ? 2 : 3;

    /// <summary>The press has ended, but the flower isn't high enough yet, or the next log has slid away.</summary>
    bool growsOn;

    static GM2_GameController Game => GM2_GameController.instance;

    /// <summary>A new attempt.</summary>
    public void Begin(int round)
    {
        (m_time, m_birdCount, m_changeBarPos, growsOn, Move.IsMade) = (0, 0, false, false, false);
        for (int i = 0; i < m_allBirds.Length; i++)
        {
            m_allBirds[i].Clear();
            m_allBirds[i].Active = i == round;
        }
        m_jumpBar.Y = m_minBarHeight;
        CalculatesTime(m_startTime);
    }

    public void GetJump()
    {
        if (!Game.m_playable || growsOn) return;
        (m_changeBarPos, m_goingUp) = (true, true);
        m_jumpBar.Y = m_minBarHeight;
    }

    bool IsHighEnough => Power >= Lookout.Leaves;

    /// <summary>Nobody sees for how long a hand presses: after it the flower grows on until it is as high as the next log, and waits for that one.</summary>
    public void LetJump()
    {
        if (!m_changeBarPos) return;
        growsOn = (growsOn || Help.Followed is not null) && Lookout.Leaves > 0 && !(IsHighEnough && Lookout.IsCaught());
        if (growsOn) return;
        m_changeBarPos = false;
        if (GM2_GameController.Found is { m_playable: true, m_player.m_onGround: true } game)
            game.ChangeSpeed(Power);      // none when the game is left meanwhile
        m_jumpBar.Y = m_minBarHeight;
    }

    /// <summary>One more is awake; the third ends the level.</summary>
    public void GetBird(GM2_BirdScript bird)
    {
        if (m_birdCount >= AllBirds) return;
        m_birdCount++;
        m_allBirds[bird.Number / AllBirds].Find(bird.Number % AllBirds, from: Camera.ToScreen(bird.Object.WorldPosition));
        Run(Song.Sing(bird.Number + 1));
        if (m_birdCount == AllBirds) End(Won);
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.W) && Scenes.Find<GM2_BirdScript>() is GM2_BirdScript bird) GetBird(bird);
        if (!Game.m_playable) return;
        if (Cross.Way.X != 0) Game.MovePlayer(MathF.Sign(Cross.Way.X));
        if (m_changeBarPos && !(growsOn && IsHighEnough)) RunBar();
        if (growsOn) LetJump();
        if (Move.IsMade) m_time += Time.Delta;
        CalculatesTime(m_startTime - m_time);
        if (m_startTime - m_time < 1) End(Lost);
    }

    void RunBar()
    {
        m_jumpBar.Y += (m_goingUp ? m_barSpeed : -m_barSpeed) * Time.Delta;
        if (m_jumpBar.Y >= m_maxBarHeight) m_goingUp = false;
        else if (m_jumpBar.Y <= m_minBarHeight) m_goingUp = true;
    }

    void CalculatesTime(float seconds) => m_timerText.Text = ClockText.Long(seconds);

    void End(EndPanel panel)
    {
        if (Game.Rounds.End(panel)) Game.m_playable = false;
    }
}
