namespace Kelmo.Games.Casamento1;

/// <summary>Hearts, invitations, clock, and a large button for the left thumb.</summary>
static class HudScene
{
    /// <summary>Over the roofs: on the road it would hide what one has to jump over.</summary>
    static readonly Place Signs = Place.Top(138);

    public static void Build(Scene scene)
    {
        Level level = Level.All[PBC1_GameManager.s_levelIndex];
        HeartRow hearts = TopRow.Hearts(level.Lives);
        var time = new Label("", Plate.Style);
        var timer = new Timer { TextSink = time, Runs = () => PBC1_GameManager.Instance?.Move.IsMade == true };
        var invitations = TopRow.Count(Pictures.Letter, level.Invitations);
        EndPanel late = LastPicture.Lost("late", Why.Time), lost = LastPicture.Lost("lost", Why.Hearts);
        var ends = new SceneObject("Game over", active: false) { late, lost };
        ends.IsFarOff = true;
        var white = new Cover();
        var flash = new Flash();
        var help = new PressHere(patience: 0.5f);
        var shown = new ShownJump(help, () => Lookout.IsRight, PBC1_UIManager.OnJumpButtonClick);
        var jump = new SceneObject("Jump", at: Place.BottomLeft(124, 124))
        {
            new RoundButton(Icon.Jump, Denim, shown.Press, radius: 90) { Key = Key.Space, OtherKey = Key.Up, AtOnce = true, Sound = null },
        };
        help.Add(jump, () => Lookout.IsSoon);
        scene.Add(new Canvas("Hud")
        {
            new PBC1_UIManager
            {
                m_timer = timer, m_xMarks = hearts, Invitations = invitations, Flash = flash,
                m_gameOverPanel = ends, m_gameOverTimePanel = late, m_gameOverLifePanel = lost, m_whiteImage = white,
            },
            timer,
            TopRow.Pause(PBC1_GameManager.SceneOf(PBC1_GameManager.s_levelIndex)), hearts, invitations, TopRow.Clock(time), jump,
            new SceneObject("Help") { help, shown },
            new FirstSight(Texts.Get("jump"), RoundButton.Look(Icon.Jump, Denim), isThere: () => Lookout.Seconds < 2.5f, Signs),
            flash, ends, white,
        });
    }
}
