namespace Kelmo.Games.ParabolaJoioTrigo;

public sealed class TaresRaceTests
{
    const string Game = "tares-race";

    static PJT1_GameManager Manager => PJT1_GameManager.instance;

    /// <summary>A child of three sees the light and needs more than two seconds to have a finger on it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_slow_child_gets_through_the_first_level(int luck)
    {
        using Play play = Begin(luck);
        PlayLevel(play, seconds: 2.2f);
        Assert.True(play.Sees(Texts.Get("won.text")));
    }

    /// <summary>A child of six needs little more than a second to have a finger on the light.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void An_attentive_child_gets_through_all_levels(int luck)
    {
        using Play play = Begin(luck);
        for (int level = 1; level <= PJT1_GameManager.Levels; level++)
        {
            Assert.Equal(level, PJT1_GameManager.Level);
            PlayLevel(play, seconds: 1.3f);
            Assert.True(play.Sees(Texts.Get("won.text")));
            play.Wait(1);
            play.Tap("Next");
            if (level == PJT1_GameManager.Levels) break;
            Scenes.Load("Game");                                      // as the pause does: the level stays the same
            Start(play);
        }
        play.Until(() => play.Scene == "Victory", seconds: 2);
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 20);
    }

    /// <summary>Nobody taps any more: every hole gets its weeds once, and the next try begins with a clean field and the same level.</summary>
    [Fact]
    public void Without_further_taps_the_sowers_get_all_eleven_holes()
    {
        using Play play = Begin();
        play.Wait(60);
        Assert.Equal(0, Manager.m_grumoPoints);                       // nobody sets out before the first move
        play.Press(Key.Up);
        play.Until(() => play.Sees(Texts.Get("lost.text")), seconds: 90);
        Assert.Equal((0, 11), (Manager.m_playerPoints, Manager.m_grumoPoints));
        Assert.All(Manager.m_holes, hole => Assert.True(hole.CheckTrigo()));
        play.Wait(2);
        play.Tap("Again");
        play.Until(() => play.Sees(Texts.Get("preview.1")), seconds: 1);
        Start(play);
        Assert.Equal((0, 0, 1), (Manager.m_playerPoints, Manager.m_grumoPoints, PJT1_GameManager.Level));
        Assert.All(Manager.m_holes, hole => Assert.False(hole.CheckTrigo()));
        play.Wait(30);
        Assert.Equal(0, Manager.m_grumoPoints);
    }

    /// <summary>The sower on his way gives up, is cross for a second and goes back to his round; the next light comes 3 or 4 s later.</summary>
    [Fact]
    public void Whoever_is_beaten_gives_up()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => Manager.m_isLit, seconds: 5);
        play.Wait(0.5f);
        PJT1_EnemyBehavior sower = Manager.m_enemies[0];
        Assert.True(sower.m_shouldPlant);
        SceneObject light = Manager.LitHole!.Highlighted;
        play.Tap(light);
        Assert.Equal((1, 0), (Manager.m_playerPoints, Manager.m_grumoPoints));
        Assert.False(sower.m_shouldPlant);
        Vector2 place = sower.Object.Position;
        play.Wait(0.8f);
        Assert.Equal(place, sower.Object.Position);
        play.Wait(1.9f);
        Assert.NotEqual(place, sower.Object.Position);
        Assert.False(Manager.m_isLit);
        play.Until(() => Manager.m_isLit, seconds: 1.5f);
        Assert.Equal((1, 0), (Manager.m_playerPoints, Manager.m_grumoPoints));
    }

    /// <summary>On a slow machine the sowers are as fast as on a good one.</summary>
    [Theory]
    [InlineData(2, 1.2f, 1)]
    [InlineData(4, 1.75f, 1)]
    [InlineData(8, 2.5f, 1)]
    [InlineData(4, 1.75f, 3)]
    public void The_way_takes_its_time_at_any_frame_rate(float units, float seconds, float framesAtOnce)
    {
        using Play play = Begin();
        play.Until(() => Manager.m_isLit, seconds: 5);
        SceneObject sower = Manager.m_enemies[0].Object;
        sower.Position = Manager.LitHole!.Object.Position - new Vector2(units * Creep.Unit, 0);
        Manager.m_enemies[0].ActivateShouldPlant(Manager.LitHole!);
        Time.Scale = framesAtOnce;
        play.Wait((seconds - 0.1f) / framesAtOnce);
        Assert.Equal(0, Manager.m_grumoPoints);
        play.Wait(0.2f / framesAtOnce);
        Assert.Equal(1, Manager.m_grumoPoints);
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 10, meanwhile: play.ReadOn);
        Start(play);
        return play;
    }

    /// <summary>Puts the level's card away.</summary>
    static void Start(Play play) => play.Until(() => Manager.m_playable, seconds: 10, meanwhile: play.ReadOn);

    /// <summary>Taps each light so long after it has come, if it is still there.</summary>
    static void PlayLevel(Play play, float seconds) => play.Until(() => Scenes.Find<PJT1_ResultManager>() is not null, seconds: 100, meanwhile: () =>
    {
        if (Manager.LitHole is not PJT1_HoleBehavior hole) return;
        play.Wait(seconds);
        if (Manager.LitHole == hole) play.Tap(hole.Highlighted);
    });
}
