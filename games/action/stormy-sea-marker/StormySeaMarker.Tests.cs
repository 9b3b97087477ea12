namespace Kelmo.Games.JesusAndaSobreAsAguas2;

public sealed class StormySeaMarkerTests
{
    static JAA2_GameController Game => JAA2_GameController.instance;

    [Theory, InlineData(1), InlineData(2)]
    public void Five_good_stops_lead_to_Jesus(int luck)
    {
        using Play play = Begin(luck);
        for (int level = 1; level <= 5; level++)
        {
            Assert.Equal(level, Game.m_level);
            StopOn(play, JAA2_GameController.JesusImage);
            play.Wait(1);
            Assert.Equal(level == 5, Game.m_allBalls.Has(level - 1));
            if (level == 5) break;
            play.Until(() => Game.m_blueBar.Active && Game.m_allowClicking && !Game.m_highlight.Active, seconds: 9);
            Assert.True(Game.m_allBalls.Has(level - 1));
            Assert.True(Game.m_allCards[level + 1].Active);
        }
        play.Until(() => JAA2_GameController.Found is null, seconds: 6);
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 60, meanwhile: play.ReadOn);
    }

    [Fact]
    public void The_third_fright_stops_the_sea_and_the_way_begins_again()
    {
        using Play play = Begin();
        for (int lives = 3; lives > 0; lives--)
        {
            Assert.Equal(lives, Game.GetLife());
            StopOn(play, JAA2_GameController.ScaredImage);
            play.Wait(3.2f);
        }
        play.Until(() => play.CanTap("Again"), seconds: 5);
        Assert.Equal(0, Time.Scale);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.Equal((3, 1, 1f), (Game.GetLife(), Game.m_level, Time.Scale));
        Assert.Equal(3, Game.m_hearts.Left);
    }

    /// <summary>The last heart is about to break, or Jesus is nearly reached, and the child leaves by the pause.</summary>
    [Theory]
    [InlineData(JAA2_GameController.ScaredImage, 2)]
    [InlineData(JAA2_GameController.JesusImage, 5)]
    public void Nothing_of_the_sea_lies_over_the_menu(string picture, int seconds)
    {
        for (int left = 8; left > 4; left--)
        {
            using Play play = Play.Game("stormy-sea-marker");
            Scenes.Load("Again");
            play.Until(() => JAA2_GameController.Found is not null, seconds: 5);
            (Game.m_lives, Game.m_level) = (1, 5);
            StopOn(play, picture);
            for (int frame = seconds * 60 - left; frame > 0; frame--) play.Frame();
            play.Tap("Pause");
            play.Wait(0.5f);
            play.Tap("Leave");
            play.Until(() => play.Scene == "Menu", seconds: 2);
            play.Wait(1);
            Assert.DoesNotContain(World.Current.Scenes.Loaded, scene => scene.Name is JAA2_GameOverController.SceneName or GameScene.Victory);
        }
    }

    [Fact]
    public void Who_begins_again_from_the_pause_is_on_the_sea_at_once()
    {
        using Play play = Begin();
        JAA2_GameController before = Game;
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Restart");
        play.Until(() => JAA2_GameController.Found is JAA2_GameController now && now != before, seconds: 2);
        play.Until(() => JAA2_GameController.Found is null, seconds: 200, meanwhile: play.Fairly);
        play.Until(() => play.Sees(Texts.Get("end.1")), seconds: 5);
    }

    /// <summary>Each child tries the button at once, and has seen nothing yet.</summary>
    [Fact]
    public void The_moon_shines_on_Jesus_first()
    {
        using Play play = Begin();
        play.Until(() => Game.Stopped is not null, seconds: 10);
        Assert.True(Game.IsOnJesus);
    }

    [Fact]
    public void Two_taps_at_once_are_one()
    {
        using Play play = Begin();
        play.Until(() => Game.Stopped?.Name == JAA2_GameController.ScaredImage, seconds: 60);
        Game.CheckCollision();
        Game.CheckCollision();
        play.Wait(3.2f);
        Assert.Equal(2, Game.GetLife());
    }

    /// <summary>A child would rather pull him to Jesus, and has done nothing wrong.</summary>
    [Fact]
    public void Whoever_pulls_Kiro_loses_nothing()
    {
        using Play play = Begin();
        play.Until(() => Game.Stopped?.Name == JAA2_GameController.ScaredImage, seconds: 60);
        Vector2 kiro = Room.Of(Scenes.Find("Kiro on the water")!).Middle;
        play.Tap(kiro);
        play.Wait(3.2f);
        Assert.Equal(3, Game.GetLife());
        play.Until(() => Game.Stopped?.Name == JAA2_GameController.ScaredImage, seconds: 60);
        play.Tap(new Vector2(kiro.X + 300, kiro.Y));
        play.Wait(3.2f);
        Assert.Equal(2, Game.GetLife());
    }

    [Theory, InlineData(0.2f), InlineData(0.6f), InlineData(1), InlineData(1.5f), InlineData(2.5f)]
    public void Who_taps_without_looking_loses_all_hearts(float pause)
    {
        using Play play = Begin();
        play.Until(() => play.CanTap("Again"), seconds: 120, meanwhile: () =>
        {
            play.Press(Key.Space);
            play.Wait(pause);
        });
    }

    /// <summary>A child of four sees Jesus under the marker, and needs a moment until the finger is down.</summary>
    [Theory, InlineData(0.4f), InlineData(0.7f), InlineData(1)]
    public void A_slow_child_arrives(float thinks)
    {
        using Play play = Begin();
        float seen = 0;
        int frights = 0;
        play.Until(() => JAA2_GameController.Found is null, seconds: 300, meanwhile: () =>
        {
            seen = Game.IsOnJesus || seen > 0 ? seen + Time.Delta : 0;
            frights = 3 - Game.GetLife();
            if (seen < thinks) return;
            play.Press(Key.Space);
            seen = 0;
        });
        Assert.InRange(frights, 0, 1);
    }

    /// <summary>To the moment when the marker begins to move.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("stormy-sea-marker", luck: luck);
        play.Tap("Play");
        play.Until(() => JAA2_GameController.Found is not null, seconds: 90, meanwhile: play.ReadOn);
        return play;
    }

    static void StopOn(Play play, string picture)
    {
        play.Until(() => Game.Stopped?.Name == picture && Game.m_allowClicking, seconds: 60);
        play.Press(Key.Space);
    }
}
