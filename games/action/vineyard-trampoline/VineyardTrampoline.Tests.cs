/*
 * Plays the whole game through its own scenes and checks the rules: catching, hearts, the clock,
 * the waves of colour and steering. A test gets a running game from Begin, then drives it by a
 * fair player, by key presses, or by touching bunches directly, and waits with time limits until
 * something is seen. Events of the game's dispatcher are counted where a state alone would not
 * show how often something happened. The game manager is a shared instance and the worker is
 * looked up in the scene, so both mean something only after Begin.
 */
using Engine.Physics;

namespace Kelmo.Games.TrabalhadoresVinha1;

public sealed class VineyardTrampolineTests
{
    static TV1_GameManager Game => TV1_GameManager.Instance;

    /// <summary>
    /// Looked up anew at each use, so no worker is held over a change of scene. Where the scene has
    /// none, the first use of the result fails.
    /// </summary>
    static TV1_PlayerController Worker => Scenes.Find<TV1_PlayerController>()!;

    /// <summary>Who sees a ripe bunch only after most of its time still fills the basket.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_slow_child_catches_all_grapes(int luck)
    {
        using Play play = Begin(luck);
        var child = new FairPlayer(reaction: 0.8f);
        play.Until(() => play.Scene == "Final", seconds: 125, meanwhile: () => child.Play(play));
        play.Until(() => play.Sees("Grapes picked: 20"), seconds: 1);
    }

    /// <summary>Who does nothing touches nothing, and what rots costs nothing.</summary>
    [Fact]
    public void The_time_runs_out_with_the_grapes_caught_so_far()
    {
        using Play play = Begin();
        play.Until(() => play.Sees("2/20"), seconds: 60, meanwhile: play.Fairly);
        // The fair player stops here with two bunches caught. The pair taken next shows that he
        // lost no heart, and the last picture must name that same count, so nothing may be caught
        // while the clock runs down.
        Worker.Object.X = 0;                                           // nothing hangs low there
        (int caught, int lives) = (Game.m_grapesCollected, Game.m_currentLifes);
        play.Until(() => play.Scene == "Final", seconds: 122);
        Assert.Equal(TV1_GameManager.Lives, lives);
        play.Until(() => play.Sees($"Grapes picked: {caught}"), seconds: 1);
        play.Celebrate(seconds: 12);
    }

    /// <summary>Bunches that were touched while the screen turned white, or the clock at zero, once made a second end.</summary>
    [Fact]
    public void Five_wrong_bunches_end_the_game_and_what_is_touched_afterwards_counts_no_more()
    {
        using Play play = Begin();
        int ends = 0;
        Game.Dispatcher.Subscribe<OnGameEnd>(_ => ends++);
        // One wrong ripe bunch, if there is one, is touched at each step until the hearts are
        // gone. Afterwards the wanted ones are touched until the last scene comes: they must
        // neither raise the count nor send a second OnGameEnd.
        play.Until(() => ends > 0, seconds: 120, meanwhile: () => Touch(isWanted: false));
        Assert.Equal((0, 0), (Game.m_currentLifes, Game.m_grapesCollected));
        play.Until(() => play.Scene == "Final", seconds: 1.2f, meanwhile: () => Touch(isWanted: true));
        Assert.Equal(1, ends);
        play.Until(() => play.Sees("Grapes picked: 0"), seconds: 1);
    }

    /// <summary>His hand lies on the low bunch to his right.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Hands_catch_where_the_child_steers_and_not_where_he_only_stands(bool steers)
    {
        using Play play = Begin();
        Worker.Object.X = 40;
        for (int i = 0; i < 40; i++)
        {
            // A steering input of 0 moves him nowhere but still counts as steering, so both cases
            // stand at the same place for 40 × 0.5 = 20 seconds and differ only in this event.
            if (steers) Game.Dispatcher.Emit(new OnHorizontalInput(0));
            play.Wait(0.5f);
        }
        Assert.Equal((steers, TV1_GameManager.Lives), (Game.m_grapesCollected > 0, Game.m_currentLifes));
    }

    /// <summary>The colour stays until the last bunch is gone, and none can be caught while it grows.</summary>
    [Fact]
    public void A_wave_keeps_its_colour()
    {
        using Play play = Begin();
        TV1_GrapeManager grapes = play.Find<TV1_GrapeManager>();
        int calls = 0;
        Game.Dispatcher.Subscribe<OnGrapeColorChanged>(_ =>
        {
            calls++;
            Assert.DoesNotContain(grapes.m_grapes, grape => grape.Object.Active);
        });
        play.Until(() => calls > 5, seconds: 50, meanwhile: () =>
        {
            // Bunches that still grow are touched without pause, whatever their colour. Neither
            // grapes nor hearts may change by it, which the last check confirms.
            foreach (TV1_Grape grape in grapes.m_grapes.Where(grape => grape.Object.Active && !grape.IsRipe)) Touch(grape);
        });
        Assert.Equal((0, TV1_GameManager.Lives), (Game.m_grapesCollected, Game.m_currentLifes));
    }

    /// <summary>Else nobody sees which colour it has.</summary>
    [Fact]
    public void A_bunch_does_not_turn_dark_in_place_of_one_that_was_caught_there()
    {
        using Play play = Begin();
        TV1_Grape grape = play.Find<TV1_GrapeManager>().m_grapes.First(it => it.IsHigh);
        play.Until(() => grape.IsRipe, seconds: 3);
        float left = grape.Left;
        Touch(grape);
        // The second bunch outlives the time at which the first would have rotted. With 2 seconds
        // left it lasts 0.1 + 4 seconds and is looked at after 2.1: a darkening left over from the
        // first would show by then, its own is not yet due.
        grape.Show(GrapeColor.Green, growthTime: 0.1f, decayTime: 2 * left, SkiaSharp.SKColors.Brown);
        play.Wait(left + 0.1f);
        Assert.Equal(SkiaSharp.SKColors.White, grape.m_renderer.Tint);
    }

    [Fact]
    public void Many_presses_make_one_strong_jump_and_steering_ends_at_the_cloths_edge()
    {
        using Play play = Begin();
        List<bool> bounces = [];
        Game.Dispatcher.Subscribe<OnBounceBegin>(bounce => bounces.Add(bounce.PowerBounce));
        play.Until(() => Worker.Rising, seconds: 2);
        // Four presses fall into one rise. Only the next bounce may be strong; if presses were
        // stored up, the second would be strong too.
        for (int i = 0; i < 4; i++) play.Press(Key.Space);
        play.Until(() => bounces.Count == 2, seconds: 4);
        Assert.Equal([true, false], bounces);
        play.Press(Key.Right, seconds: 3);
        Assert.Equal(Worker.m_bounds.Most, Worker.Object.X);
        play.Until(() => Worker.Bouncing, seconds: 2);
        // While he is on the cloth, a press to the left must not move him from the edge he was
        // steered to.
        play.Press(Key.Left);
        Assert.Equal(Worker.m_bounds.Most, Worker.Object.X);
    }

    /// <summary>Whatever hands do that don't look: to and fro under the grapes, or anything at all.</summary>
    [Theory, InlineData(1, true), InlineData(2, true), InlineData(3, false), InlineData(4, false)]
    public void Who_never_looks_at_the_sign_loses_all_hearts(int luck, bool toAndFro)
    {
        using Play play = Begin(luck);
        // Seeded with the same luck as the game, so a case chooses the same keys and lengths at
        // each run.
        var hands = new Random(luck);
        int presses = 0, lives = TV1_GameManager.Lives, caught = 0;
        Game.Dispatcher.Subscribe<OnLifeCountChanged>(left => lives = left.Count);            // a long press may outlast the game
        Game.Dispatcher.Subscribe<OnGrapeCountChanged>(grapes => caught = grapes.Count);
        play.Until(() => lives == 0, seconds: 60, meanwhile: () =>
        {
            // Even presses go right and odd ones left, 1.5 seconds each. The other hands take one
            // of three keys for less than a second.
            if (toAndFro) play.Press(presses++ % 2 == 0 ? Key.Right : Key.Left, seconds: 1.5f);
            else play.Press(new[] { Key.Left, Key.Right, Key.Space }[hands.Next(3)], seconds: hands.NextSingle());
        });
        Assert.InRange(caught, 0, TV1_GameManager.Goal - 1);
    }

    /// <summary>
    /// Goes from the menu through the tutorial and returns once the grapes are running; the scene
    /// is asked first because the grape manager is searched for only in the game. The caller must
    /// dispose of the Play.
    /// </summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("vineyard-trampoline", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && play.Find<TV1_GrapeManager>().IsRunning, seconds: 10, meanwhile: play.ReadOn);
        return play;
    }

    static void Touch(bool isWanted)
    {
        TV1_GrapeManager grapes = Scenes.Find<TV1_GrapeManager>()!;
        // The comparison reads from the left: (colour is the wanted one) == isWanted. For a bunch
        // of another colour and isWanted false that is false == false, so it is taken. Where no
        // ripe bunch fits, nothing happens.
        if (grapes.m_grapes.Find(grape => grape.IsRipe && grape.CurrentColor == grapes.Wanted == isWanted) is TV1_Grape ripe) Touch(ripe);
    }

    /// <summary>
    /// Reports the contact straight to the bunch, so it does not matter how far away the worker is.
    /// </summary>
    static void Touch(TV1_Grape grape) => grape.OnContactBegin(Worker.Object.Get<Collider>());
}
