/*
 * Plays the game through a driven player and checks wood, lands, camera, signs, panels, bridge,
 * nightfall and music. The tests start from Begin, which loads the walk and taps the tutorial
 * away. They then set up their case directly, by placing the son or writing counters, instead of
 * walking there. Presses and waits let game time pass, so what is asserted after them is what the
 * running frames have made of that state.
 */
namespace Kelmo.Games.FilhoProdigo1;

public sealed class ProdigalSonMapTests
{
    static bool HasMusic => AudioController.Instance.Get<AudioSource>().IsPlaying;

    [Fact]
    public void A_tester_finds_wood_by_key_and_nobody_else_does()
    {
        using Play play = Begin();
        // The same key is pressed twice and only the switch between differs, so the count going
        // from 0 to 1 is owed to TestKeys alone.
        play.Press(Key.L);
        Assert.Equal(0, FP1_HudController.instance.m_logCounter);
        TestKeys.On = true;
        play.Press(Key.L);
        Assert.Equal(1, FP1_HudController.instance.m_logCounter);
    }

    /// <summary>Who changes map.txt is told here what went wrong.</summary>
    [Fact]
    public void Each_land_before_the_farm_has_its_wood_in_a_nook_and_all_can_be_reached()
    {
        using Play play = Begin();
        var lands = new Lands();
        Ways ways = play.Find<FP1_GameController>().ways;
        // Sorted land numbers must be exactly 0 to 4: a land with two pieces, one with none, or a
        // piece in land 5 all fail here.
        Assert.Equal([0, 1, 2, 3, 4], lands.Field.PlacesOf('P').Select(Lands.At).Order());
        // Exactly one of the four neighbours may be free, which makes the place a dead end. Two
        // free sides would make it a passage, none would wall it in.
        foreach (Vector2 log in lands.Field.PlacesOf('P'))
            Assert.Single(new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }, side => ways.IsFree((int)(log + side).X, (int)(log + side).Y));
        // Before the bridge is laid its own places must be out of reach from '@'. After five
        // pieces nothing may be left out of reach, so a walled-in corner in the map shows up here.
        Assert.Contains('=', ways.Lost('@'));
        for (int i = 0; i < 5; i++) play.Find<BridgeController>().AddLog();
        play.Wait(0.1f);
        Assert.Empty(ways.Lost('@'));
    }

    [Fact]
    public void Behind_an_edge_lies_the_next_land_and_the_way_back()
    {
        using Play play = Begin();
        SceneObject son = play.Find<FP1_PlayerScript>().Object;
        // He is set 1.5 places inside the left edge of land 2, near enough for half a second of
        // walking to take him over it.
        son.WorldPosition = new Vector2(2 * Lands.Wide + 1.5f, 9.5f);
        play.Press(Key.Left, 0.5f);
        Assert.Equal((1, Lands.ViewOf(1)), (play.Find<FP1_GameController>().m_indexMap, Camera.Position));
        // He must come out just beyond the edge, at most 1.8 places into land 1, not somewhere in
        // its middle.
        Assert.InRange(son.X, 2 * Lands.Wide - 1.8f, 2 * Lands.Wide);
        play.Press(Key.Left, 0.3f);
        play.Press(Key.Right, 0.7f);
        Assert.Equal(2, play.Find<FP1_GameController>().m_indexMap);
        // Land 0 was not entered on this walk, so it must still count as unseen though its
        // neighbour was visited.
        Assert.True(play.Find<FP1_GameController>().HasSeen(1) && !play.Find<FP1_GameController>().HasSeen(0));
    }

    [Fact]
    public void A_button_clears_only_while_the_son_stands_behind_it()
    {
        using Play play = Begin();
        SceneObject son = play.Find<FP1_PlayerScript>().Object, map = Scenes.Find("Map")!;
        Assert.Equal(1, map.Alpha);
        son.WorldPosition = map.WorldPosition - new Vector2(0, 0.8f);
        play.Wait(0.5f);
        // A range is enough, as it only matters that the button is pale yet still visible. Moved 3
        // aside and 2 away, he must get it back at full strength.
        Assert.InRange(map.Alpha, 0.2f, 0.6f);
        son.WorldPosition += new Vector2(3, -2);
        play.Wait(0.5f);
        Assert.Equal(1, map.Alpha);
    }

    [Fact]
    public void Who_walks_on_after_a_find_sees_the_board_laid_and_no_more()
    {
        using Play play = Begin();
        FP1_HudController hud = play.Find<FP1_HudController>();
        hud.AddLog();
        SceneObject son = play.Find<FP1_PlayerScript>().Object;
        float there = son.X;
        play.Wait(0.5f);
        play.Press(Key.Left, 0.3f);                                   // still held from before
        play.Tap(Vector2.Zero);                                       // small fingers tap on what comes
        // Half a second after the find neither a key nor a tap may close the panel. A second later
        // the same key must do it.
        Assert.True(hud.m_progress.Active);
        play.Wait(1);
        play.Press(Key.Left, 0.3f);
        Assert.False(hud.m_progress.Active);
        // More than half a place to the left shows that he really walks on, not just that the
        // panel has closed.
        Assert.True(son.X < there - 0.5f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void After_a_find_all_is_said_before_the_panel_goes(int found)
    {
        using Play play = Begin();
        FP1_HudController hud = play.Find<FP1_HudController>();
        // Earlier finds are made and their panel hidden first, so that only the last find is
        // measured: the first piece for 0, the fifth for 4.
        for (int i = 0; i < found; i++) hud.AddLog();
        hud.HideProgress();
        hud.AddLog();
        bool speaks = false;
        // While the panel is up this keeps the latest state of the voice, and once it is gone the
        // old value stays. So the assert sees whether she was still speaking in the last moment
        // the panel was shown.
        play.Until(() => !hud.m_progress.Active, seconds: 15, meanwhile: () => speaks = hud.m_progress.Active ? hud.voice.IsSpeaking : speaks);
        Assert.False(speaks);
    }

    [Fact]
    public void The_fathers_sign_comes_when_the_wood_is_found_and_is_pale_for_who_stands_behind_it()
    {
        using Play play = Begin();
        play.Wait(0.5f);
        Assert.DoesNotContain(Scenes.Objects(), it => it.Name == "Lookout");
        Scenes.Find("Log")!.Destroy();
        play.Wait(0.5f);
        SceneObject sign = Scenes.Objects().Single(it => it.Name == "Lookout");
        play.Find<FP1_PlayerScript>().Object.WorldPosition = sign.WorldPosition - new Vector2(0, 0.5f);
        // No frame has run since he was moved, so the sign is still at full strength. That proves
        // the paleness below comes from his standing there.
        Assert.Equal(1, sign.Alpha);
        play.Wait(0.5f);
        Assert.InRange(sign.Alpha, 0.2f, 0.6f);
    }

    [Fact]
    public void Only_five_pieces_of_wood_lead_over_the_bridge_and_then_time_counts_no_more()
    {
        using Play play = Begin();
        SceneObject son = play.Find<FP1_PlayerScript>().Object;
        // Two places to the left of the bridge's first place, on the near bank.
        Vector2 before = new Lands().Field.PlacesOf('=').MinBy(at => at.X) - new Vector2(2, 0);
        // He is placed, not walked, so the camera is set to the last land by hand before he tries
        // to cross.
        void Cross()
        {
            son.WorldPosition = before;
            play.Find<FP1_GameController>().SetCameraIndex(5);
            play.Press(Key.Right, 2);
        }
        for (int i = 0; i < 4; i++) play.Find<BridgeController>().AddLog();
        Cross();
        // With four pieces he may get at most 1.5 places past the bridge's first place, since the
        // start lies 2 before it and 3.5 are allowed.
        Assert.True(son.X < before.X + 3.5f && play.Find<FP1_GameController>().IsPlaying);
        play.Find<BridgeController>().AddLog();
        // Late enough that nightfall would soon come if time still counted on the far side.
        play.Find<FP1_HudController>().m_time = 295;
        Cross();
        Assert.Null(Scenes.Find<FP1_HudController>());
        Assert.InRange(Scenes.Find("Evening")!.Find<Curtain>()!.Colour.Alpha, 90, 255);      // it doesn't become day again
        play.Until(() => play.Scene == "Victory", seconds: 8);
    }

    [Fact]
    public void When_the_sun_is_down_one_panel_comes_and_nobody_walks()
    {
        using Play play = Begin();
        play.Wait(5);
        // Five seconds of standing still cost nothing. The short press after it sets the time
        // going before it is moved close to the end.
        Assert.Equal(0, play.Find<FP1_HudController>().m_time);
        play.Press(Key.Left, 0.2f);
        play.Find<FP1_HudController>().m_time = 298.5f;
        play.Until(() => play.CanTap("Again"), seconds: 3);
        SceneObject son = play.Find<FP1_PlayerScript>().Object;
        Vector2 there = son.Position;
        play.Press(Key.Left, 1);
        // Compared exactly: a whole second of holding the key may not shift him at all.
        Assert.Equal(there, son.Position);
        Assert.Single(Scenes.FindAll<GameOverModal>());
        Assert.False(HasMusic);
        play.Tap("Again");
        play.Wait(3);
        Assert.Equal(0, play.Find<BridgeController>().m_logCount);
        Assert.True(HasMusic);
    }

    /// <summary>
    /// Goes straight to "Game", past menu and story, and taps through the three tutorial pages. The
    /// last tap starts play, so a page added or removed there must be matched in this list.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("prodigal-son-map");
        Scenes.Load("Game");
        play.Wait(2.5f);
        foreach (string arrow in new[] { "On", "On", "End" })
        {
            play.Tap(arrow);
            play.Wait(0.6f);
        }
        return play;
    }
}
